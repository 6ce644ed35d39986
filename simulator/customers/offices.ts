/**
 * One table of opening hours is built from three kinds of day and shared by three offices: an
 * agent's, a broker's and an employee's. The customer records take an office's reseau and
 * codeIntermediaire into their general data and put the whole office into bureaux, so both places
 * agree on who serves the customer.
 */
const weekday = { heureOuverture1: '09:00', heureFermeture1: '12:30', heureOuverture2: '14:00', heureFermeture2: '18:00' };
/**
 * Closed hours are null, not left out, so that each day has the same four keys.
 */
const closed = { heureOuverture1: null, heureFermeture1: null, heureOuverture2: null, heureFermeture2: null };
/**
 * The spread must stand first: the morning hours then replace its nulls, and the afternoon stays
 * null. With the spread last, Saturday would be closed.
 */
const saturday = { ...closed, heureOuverture1: '09:00', heureFermeture1: '12:00' };

/**
 * The three offices hold this same object, not copies. An office with other hours needs an object
 * of its own.
 */
const horaires = {
  lundi: weekday,
  mardi: weekday,
  mercredi: weekday,
  jeudi: weekday,
  vendredi: weekday,
  samedi: saturday,
  dimanche: closed,
};

/** The agents, brokers and offices that serve the customers. */
export const offices = {
  agent: {
    codeIntermediaire: '0069031',
    flagDemandeDeRappel: true,
    email: 'agence.tilleuls@orvantis.example',
    reseau: { code: 'CR01', libelle: 'AGENT' },
    urlPhotoAgence: null,
    bureau: {
      idPointVente: '690310',
      nom: 'Agence des Tilleuls',
      telephone1: '0465710831',
      email: 'agence.tilleuls@orvantis.example',
      adresse: {
        ligne1: 'Agence des Tilleuls',
        ligne2: null,
        ligne3: '4 place des Tilleuls',
        ligne4: '69003',
        ligne5: 'LYON',
        ligne6: null,
      },
      horaires,
    },
  },
  broker: {
    codeIntermediaire: '0035012',
    flagDemandeDeRappel: true,
    email: 'contact@courtage-armor.example',
    reseau: { code: 'CR02', libelle: 'COURTIER' },
    urlPhotoAgence: null,
    bureau: {
      idPointVente: '350120',
      nom: 'Courtage Armor',
      telephone1: '0261910274',
      email: 'contact@courtage-armor.example',
      adresse: {
        ligne1: 'Courtage Armor',
        ligne2: null,
        ligne3: '18 quai de la Vilaine',
        ligne4: '35000',
        ligne5: 'RENNES',
        ligne6: null,
      },
      horaires,
    },
  },
  employee: {
    codeIntermediaire: '0031007',
    flagDemandeDeRappel: true,
    email: 'conseil.toulouse@orvantis.example',
    reseau: { code: 'CR05', libelle: 'SALARIE' },
    urlPhotoAgence: null,
    bureau: {
      idPointVente: '310070',
      nom: 'Espace Conseil Toulouse',
      telephone1: '0536490412',
      email: 'conseil.toulouse@orvantis.example',
      adresse: {
        ligne1: 'Espace Conseil',
        ligne2: null,
        ligne3: '22 allée des Platanes',
        ligne4: '31000',
        ligne5: 'TOULOUSE',
        ligne6: null,
      },
      horaires,
    },
  },
};
