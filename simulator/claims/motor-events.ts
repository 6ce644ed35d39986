/*
 * Holds the scripts for claims about a vehicle, in the same form as those for a home. Besides the
 * answers, they use facts that the app sends along: the drivers become choices, and the kind of
 * vehicle decides which events are available and what broken glass leads to. Conditions may refer
 * to an earlier screen, since the engine gathers the answers of all posted screens before it
 * selects the questions. Most results are returned as elements, but the fire event writes to the
 * facts directly.
 */
import { BACK_ENDS_PORT } from '../addresses.ts';
import { EXAMPLE } from './insurers.ts';
import { answered, ask, needed, type Script } from './script.ts';

/**
 * Unlike the home events, each event that uses this also asks for the place, as a vehicle has no
 * fixed one. The prefix keeps the ids apart, as in 'ACC_DATE' and 'INC_DATE'.
 */
const when = (id: string) => [
  needed('saisir_une_date', `${id}_DATE`, 'Quand cela s’est-il passé ?', { libelleRecap: 'Date' }),
  ask('heure', `${id}_HEURE`, 'À quelle heure environ ?', { libelleRecap: 'Heure' }),
  needed('saisir_une_adresse', `${id}_ADRESSE`, 'Où cela s’est-il passé ?', { libelleRecap: 'Lieu' }),
];

/**
 * Both questions accept several files, and neither is asked with `needed`, so this last screen can
 * be finished without adding one.
 */
const proofs = (id: string) => [
  ask('fichier_multiple', `${id}_CONSTAT`, 'Constat amiable ou récépissé de plainte'),
  ask('fichier_multiple', `${id}_PHOTOS`, 'Photos du véhicule'),
];

/** Labels of the fields that the garage locator fills in, in its order. */
const GARAGE = [
  'Identifiant',
  'Garage',
  'Adresse',
  'Complément d’adresse',
  'Code postal',
  'Ville',
  'Téléphone',
  'Code partenaire',
  'Code expert',
];

/**
 * The order of the screens matters in the accident script: whether the vehicle was parked is asked
 * before who drove it, because the second question depends on the first. The garage fields get
 * their ids from their position in `GARAGE`: 'Identifiant' is 'ACC_GARAGE_1' and 'Code expert' is
 * 'ACC_GARAGE_9'. The indexes marked for the summary count from 0, so 1, 2, 4, 5 and 6 are the
 * name, address, postcode, town and telephone. Inserting a label shifts both.
 */
export const motorEvents: Script[] = [
  {
    code: 'VPAUTO',
    name: 'Accident',
    description: 'Collision, choc, sortie de route',
    icon: 'a24-other-breakdown',
    screens: {
      ACC_ALG_01: { title: 'Circonstances', questions: when('ACC') },
      // From this screen on, the app also sends the vehicle's drivers, whom the next screen offers as choices.
      ACC_AUTO_R3: { title: 'Véhicule', questions: [needed('oui_non', 'ACC_STATIONNEMENT', 'Le véhicule était-il en stationnement ?')] },
      ACC_ALG_02: {
        title: 'Déroulement',
        questions: [
          needed('choix_unique', 'ACC_CONDUCTEUR', 'Qui conduisait ?', {
            // Computed anew for each reply, so the choices follow the drivers sent with it. With
            // one driver, Léa Morel, they are "Léa Morel" and "Une autre personne"; without a
            // list, only the latter remains. That last label is repeated in the conditions of the
            // two questions below and must stay the same there.
            choicesFrom: ({ conducteurs = [] }) => [...conducteurs.map(({ prenom, nom }) => `${prenom} ${nom}`), 'Une autre personne'],
            isAsked: answered('ACC_STATIONNEMENT', 'Non'),
          }),
          needed('saisir_une_chaine', 'ACC_CONDUCTEUR_NOM', 'Son nom', { isAsked: answered('ACC_CONDUCTEUR', 'Une autre personne') }),
          ask('saisir_une_annee', 'ACC_CONDUCTEUR_PERMIS', 'Année de son permis', {
            isAsked: answered('ACC_CONDUCTEUR', 'Une autre personne'),
          }),
          ask('grand_texte', 'ACC_RECIT', 'Que s’est-il passé ?'),
        ],
      },
      ACC_ALG_05: {
        title: 'Tiers',
        questions: [
          needed('oui_non', 'ACC_TIERS', 'Un autre véhicule est-il concerné ?'),
          ...[
            ask('saisir_une_chaine', 'ACC_TIERS_IMMAT', 'Son immatriculation'),
            needed('choisir_un_assureur', 'ACC_TIERS_ASSUREUR', 'Son assureur', { texteObservation: EXAMPLE }),
          ].map((question) => ({ ...question, isAsked: answered('ACC_TIERS', 'Oui') })),
        ],
      },
      ACC_ALG_06: {
        title: 'Dommages',
        questions: [
          needed('choix_multiple', 'ACC_PARTIES', 'Quelles parties sont endommagées ?', {
            choices: ['Avant', 'Arrière', 'Côté gauche', 'Côté droit', 'Toit', 'Vitres'],
          }),
        ],
      },
      ACC_ALG_07: {
        title: 'Réparations',
        questions: [
          ask('rechercher_carrossier_v2', 'ACC_GARAGE', 'Choisissez un garage agréé'),
          ...GARAGE.map((label, index) =>
            ask('reponse_garage', `ACC_GARAGE_${index + 1}`, label, { aRecapituler: [1, 2, 4, 5, 6].includes(index) }),
          ),
        ],
      },
      ACC_ALG_08: { title: 'Justificatifs', questions: proofs('ACC') },
    },
  },
  {
    code: 'VOLAUTO',
    name: 'Vol ou vandalisme',
    description: 'Vol, tentative de vol, dégradation',
    icon: 'a18-stolen-car',
    screens: {
      VOL_AUTO_ALG_1: { title: 'Circonstances', questions: when('VOL') },
      VOL_AUTO_ALG_2: { title: 'Véhicule', questions: [needed('oui_non', 'VOL_RETROUVE', 'Avez-vous encore le véhicule ?')] },
      VOL_AUTO_ALG_4: {
        title: 'Dommages',
        questions: [
          ask('saisir_un_nombre', 'VOL_KILOMETRES', 'Kilométrage'),
          ...[
            ask('rechercher_carrossier', 'VOL_GARAGE', 'Trouver un garage agréé'),
            ask('saisir_une_chaine', 'VOL_GARAGE_NOM', 'Garage'),
            ask('saisir_une_chaine', 'VOL_GARAGE_ADRESSE', 'Adresse'),
            ask('saisir_une_chaine', 'VOL_GARAGE_CP', 'Code postal'),
            ask('saisir_une_chaine', 'VOL_GARAGE_VILLE', 'Ville'),
          ].map((question) => ({ ...question, isAsked: answered('VOL_RETROUVE', 'Oui') })),
        ],
      },
      VOL_AUTO_ALG_6: { title: 'Justificatifs', questions: proofs('VOL') },
    },
  },
  {
    code: 'VIAUTO',
    name: 'Incendie',
    description: 'Incendie, explosion, foudre',
    icon: 'a16-burning-car',
    screens: {
      INC_AUTO_ALG_01: { title: 'Circonstances', questions: when('INC') },
      INC_AUTO_ALG_03: {
        title: 'Dommages',
        questions: [
          needed('oui_non', 'INC_ROULE', 'Le véhicule peut-il encore rouler ?'),
          ask('grand_texte', 'INC_RECIT', 'Que s’est-il passé ?'),
        ],
      },
      INC_AUTO_ALG_06: { title: 'Justificatifs', questions: proofs('INC') },
    },
    // Sets the field in both cases, since the document comes back with the value of the reply
    // before: an address set after 'Non' would otherwise stay when the customer goes back and
    // answers 'Oui'. The engine works on a copy, so the posted document isn't changed.
    finds: (answers, facts) => {
      // A vehicle that can't be driven any more is examined by an expert.
      facts.urlPartenaire = answered('INC_ROULE', 'Non')(answers) ? `http://localhost:${BACK_ENDS_PORT}/partners/expertise` : '';
      // The result is already in the facts, so there are no elements to add.
      return {};
    },
    // For a caravan or a trailer the engine skips the screens and reports the questionnaire as
    // complete right after the event is chosen, just as for an event without screens.
    isUnavailable: ({ bienAssure }) => bienAssure === 'caravane' || bienAssure === 'remorque',
  },
  {
    code: 'BDGAUTO',
    name: 'Bris de glace',
    description: 'Pare-brise, vitres, optiques de phares',
    icon: 'a17-car-glass-breakage',
    screens: {
      BDG_AUTO_CPT_01: {
        title: 'Circonstances',
        questions: [
          ...when('BDG'),
          needed('choix_unique', 'BDG_ELEMENT', 'Qu’est-ce qui est cassé ?', { choices: ['Le pare-brise', 'Une vitre', 'Un phare'] }),
        ],
      },
    },
    // A car's broken glass needs no online declaration, so the app shows the green card page in place of the questions.
    finds: (_, { bienAssure }): Record<string, string> =>
      bienAssure === 'vehiculeQuatreRoues' ? { AUTO_ALG_BDG: 'OUI' } : { AUTO_CPT_BDG: 'OUI' },
  },
  {
    code: 'PJAUTO',
    name: 'Protection juridique',
    description: 'Litige avec un garage, un vendeur…',
    icon: 'd04-legal-expenses',
    screens: {},
  },
];
