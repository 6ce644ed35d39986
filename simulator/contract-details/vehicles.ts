/*
 * Provides sample records of a van, a motorcycle, a caravan and a trailer. The motorcycle is the
 * first two-wheeler of a recorded contract with another number plate; the copy is shallow, so its
 * nested values are still those of the imported JSON. The others are written out in full and get
 * their guarantees from the guarantee helper, some with an amount built by euros or share. Dates
 * are DDMMYYYY without separators: 16052018 is 16 May 2018.
 */
import scooter from '../../assets/demo/contract-details/details-contrat/0048815273.json' with { type: 'json' };
import { guarantee } from './guarantees.ts';

const euros = (valeur: number) => ({ type: 'EURO', valeur }) as const;
/**
 * A percentage carries a lower and an upper amount as well, which euros doesn't have. They are the
 * same for every use: share(0.1) gives the value 0.1 with 150 and 800, for the caravan as for the
 * trailer.
 */
const share = (valeur: number) => ({ type: 'POURCENTAGE', valeur, minMontant: 150, maxMontant: 800 }) as const;

/**
 * Spread at the start of the van, the caravan and the trailer, so a field of the same name written
 * after it would win. The motorcycle doesn't use it and keeps what its recording says.
 */
const kept = { codePostalGarage: '69003', communeGarage: 'LYON', garageClos: false, prenomTitulaireCarteGrise: 'Camille' };

/** Vehicles that the recorded contracts don't have. */
export const vehicles = {
  /** Insured with an older motor product. */
  van: {
    ...kept,
    immatriculation: 'BW-618-HR',
    marque: 'CITROEN',
    modele: 'JUMPY',
    puissance: 7,
    miseEnCirculation: '22062012',
    dateAcquisition: '03092015',
    nomTitulaireCarteGrise: 'AUBERTIN',
    vehiculeAcheteParProfessionnel: 'auto.vehicule.vehAcheteParProfessionnel',
    valeurANeuf: 24600,
    valeurAchat: 11200,
    contrat: 'AUTO_PRO',
    usage: 'auto.vehicule.usageTournee',
    bonus: 0.64,
    malus: 0,
    conducteurs: [
      {
        type: 'auto.vehicule.conducteurPpal',
        nom: 'AUBERTIN',
        prenom: 'Camille',
        dateNaissance: '12041981',
        permis: [{ categorie: 'B', date: '17062000' }],
      },
    ],
    libelleAmenagementInterieur: 'auto.vehicule.amenagementInterieur4RouesPro',
    montantAmenagementInterieur: 3500,
    typeOndravaFcOuHorsSerie: false,
    montantAccessoire: 0,
    montantContenu: 2000,
    libelleContenu: null,
    garanties: [
      guarantee('auto.vehicule.garantieLibelleRespCivile'),
      guarantee('auto.vehicule.garantieLibelleBrisDeGlace', true, euros(90)),
      guarantee('auto.vehicule.garantieLibelleVol', true, euros(450)),
      guarantee('auto.vehicule.garantieLibelleDommageCollision', false),
    ],
    garantiesService: [guarantee('auto.vehicule.garantieLibelleAssistance0km')],
    garantiesConfort: [],
  },
  motorcycle: { ...scooter.vehiculeDeuxRoues[0], immatriculation: 'HB-274-CT' },
  caravan: {
    ...kept,
    immatriculation: 'ES-402-ZB',
    marque: 'CARAVELAIR',
    modele: 'ANTARES 406',
    poids: 1100,
    genre: 'Caravane',
    valeurAssuree: 14500,
    miseEnCirculation: '16052018',
    dateAcquisition: '16052018',
    nomTitulaireCarteGrise: 'AUBERTIN',
    valeurANeuf: 16900,
    contrat: 'CARAVANE',
    usage: 'auto.vehicule.usagePriveLoisir',
    conducteurs: [],
    garanties: [
      guarantee('auto.caravane.responsabiliteCivileEtDefense'),
      guarantee('auto.caravane.evenementMajeursEtClimatiques'),
      guarantee('auto.caravane.incendiesVolEtTentativeDeVol', true, share(0.1)),
      guarantee('auto.caravane.brisDesGlaces', true, euros(75)),
      guarantee('auto.caravane.dommagesTousAccidents', false),
    ],
  },
  trailer: {
    ...kept,
    immatriculation: 'FT-951-LM',
    marque: 'ERDE',
    modele: '163',
    poids: 500,
    genre: 'Remorque bagagère',
    valeurAssuree: 900,
    miseEnCirculation: '04032020',
    contrat: 'REMORQUE',
    conducteurs: [],
    garanties: [guarantee('auto.remorque.garantie.responsabilite'), guarantee('auto.remorque.garantie.vol', true, share(0.1))],
  },
};
