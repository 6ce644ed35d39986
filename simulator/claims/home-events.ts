/*
 * Holds the scripts for claims about a home: for each event its screens, their questions and the
 * results that the answers lead to. The engine shows the screens in the order in which they are
 * written and asks a question with `isAsked` only while its condition holds. It calls `finds` for
 * each reply about an event with screens, passing the answers of the finished screens only. A
 * result can thus appear in the middle of the questions and vanish again when the customer goes
 * back.
 */
import { BACK_ENDS_PORT } from '../addresses.ts';
import { EXAMPLE } from './insurers.ts';
import { answered, ask, needed, repeatable, type Script } from './script.ts';

/**
 * Built from `BACK_ENDS_PORT`, so the links still reach the back ends when that port is set in the
 * environment.
 */
const partner = (path: string) => `http://localhost:${BACK_ENDS_PORT}/partners/${path}`;

/** Returns a card for the last page, with an icon, a text and a link. */
const card = (icon: string, text: string, link: string, address: string) => `${icon}|${text}|<a href="${address}">${link}</a>`;

/**
 * The prefix keeps the ids of the events apart: 'DDE' gives 'DDE_DATE' and 'INC' gives 'INC_DATE'.
 * The engine finds posted answers by these ids, so changing a prefix loses the answers of a claim
 * already under way. The place isn't asked here; events that need it have a question of their own.
 */
const when = (id: string) => [
  ask('sous_titre', `${id}_TITRE`, 'Les circonstances', { infos: 'Ces informations nous aident à traiter votre dossier plus vite.' }),
  needed('saisir_une_date', `${id}_DATE`, 'Quand cela s’est-il passé ?', { libelleRecap: 'Date' }),
  ask('heure', `${id}_HEURE`, 'À quelle heure environ ?', { libelleRecap: 'Heure' }),
];

/**
 * Returns a list of questions, so it is spread where a screen asks more than this. `question`
 * decides how the object's name is asked: the theft event passes `needed`, as its screen is about
 * nothing but the objects, while the others keep `ask`. The year and the price are always asked
 * with `ask`.
 */
const damagedObjects = (id: string, heading = 'Bien endommagé', question = ask) =>
  repeatable(`${id}_OBJET`, heading, 'Ajouter un bien', [
    question('saisir_une_chaine', `${id}_OBJET_NOM`, 'De quoi s’agit-il ?', { libelleRecap: 'Bien' }),
    ask('saisir_une_annee', `${id}_OBJET_ANNEE`, 'Année d’achat'),
    ask('saisir_un_decimal', `${id}_OBJET_PRIX`, 'Prix d’achat en euros', { infosBulle: 'Indiquez le prix payé, toutes taxes comprises.' }),
  ]);

/**
 * The advice holds several tips in one text, separated by "|", so a tip can't contain that
 * character itself. The events that use these questions put them on their last screen.
 */
const proofs = (id: string) => [
  ask('texte_riche', `${id}_CONSEIL`, 'Des photos nettes suffisent', {
    infos: 'Photographiez chaque dommage de près et de loin|Gardez les biens endommagés jusqu’à notre accord',
    infosBulle: 'f40-light-bulb',
  }),
  ask('fichier', `${id}_FACTURE`, 'Facture ou devis', { infos: 'Au format PDF, JPG ou PNG' }),
  ask('fichier_multiple', `${id}_PHOTOS`, 'Photos des dommages'),
];

/**
 * Names must differ within this list, because the engine finds the script by the label that the
 * customer chose, not by its code. Answers are kept as labels too: a text given to `answered` has
 * to repeat the choice exactly, including its accents and typographic apostrophes. Rewording 'Une
 * inondation' in one place only would hide the instructions for floods. An event with empty
 * `screens`, such as the legal one at the end, is complete as soon as it is chosen.
 */
export const homeEvents: Script[] = [
  {
    code: 'DDEMRH',
    name: 'Dégât des eaux',
    description: 'Fuite, infiltration, débordement',
    icon: 'a03-tap-water',
    screens: {
      DDE_MRH_ALG_01: {
        title: 'Circonstances',
        questions: [
          ...when('DDE'),
          needed('choix_unique', 'DDE_ORIGINE', 'D’où vient l’eau ?', {
            choices: ['Une canalisation', 'Un appareil ménager', 'La toiture ou la façade', 'Une inondation', 'Je ne sais pas'],
          }),
          ask('composant_front', 'DDE_CONSIGNES', 'CONSIGNES_INONDATION', { isAsked: answered('DDE_ORIGINE', 'Une inondation') }),
          ask('grand_texte', 'DDE_RECIT', 'Que s’est-il passé ?', { isAsked: answered('DDE_ORIGINE', 'Je ne sais pas') }),
          needed('oui_non', 'DDE_DOMMAGES', 'Votre logement ou vos biens sont-ils endommagés ?', { reponseParDefaut: 'Oui' }),
        ],
      },
      DDE_MRH_ALG_02: {
        title: 'Lieu',
        questions: [
          needed('saisir_une_adresse', 'DDE_ADRESSE', 'À quelle adresse ?', { libelleRecap: 'Adresse' }),
          ask('saisir_un_nombre', 'DDE_ETAGE', 'À quel étage ?', {
            libelleRecap: 'Étage',
            infosBulle: 'Indiquez 0 pour le rez-de-chaussée.',
          }),
        ],
      },
      DDE_MRH_ALG_03: {
        title: 'Tiers',
        questions: [
          needed('oui_non', 'DDE_VOISIN', 'Un voisin est-il concerné ?', {
            infosBulle: 'Par exemple, la fuite vient de chez lui ou l’atteint.',
          }),
          ...[
            needed('saisir_une_chaine', 'DDE_VOISIN_NOM', 'Son nom'),
            ask('saisir_un_telephone', 'DDE_VOISIN_TEL', 'Son téléphone'),
            ask('email', 'DDE_VOISIN_MAIL', 'Son e-mail'),
            ask('choisir_un_assureur', 'DDE_VOISIN_ASSUREUR', 'Son assureur', { texteObservation: EXAMPLE }),
          ].map((question) => ({ ...question, isAsked: answered('DDE_VOISIN', 'Oui') })),
        ],
      },
      DDE_MRH_ALG_04: {
        title: 'Dommages',
        questions: [
          needed('choix_multiple', 'DDE_PIECES', 'Quelles pièces sont touchées ?', {
            choices: ['Cuisine', 'Salle de bains', 'Séjour', 'Chambre', 'Cave ou garage'],
          }),
          ...damagedObjects('DDE'),
        ],
      },
      DDE_MRH_ALG_05: { title: 'Justificatifs', questions: proofs('DDE') },
    },
    // The text and the card are returned from the first reply on, whatever the answers.
    // `SANS_DECLA` needs 'Non' on the first screen and so appears from the second screen on;
    // otherwise `false` is spread, which adds nothing. `card` joins its parts with "|", so none of
    // them may contain that character.
    finds: (answers) => ({
      ...(answered('DDE_DOMMAGES', 'Non')(answers) && { SANS_DECLA: 'OUI' }),
      COMPOSANT_FUSEE: 'Nous vous répondons sous deux jours ouvrés.|Gardez les biens endommagés jusqu’à notre accord.',
      PARAMS_SORTIE_GENERIQUE_RICHE_1: card(
        'f40-light-bulb',
        'Une entreprise de notre réseau peut assécher votre logement.',
        'Trouver une entreprise',
        partner('assechement'),
      ),
    }),
  },
  {
    code: 'VOLMRH',
    name: 'Vol ou vandalisme',
    description: 'Cambriolage, tentative de vol',
    icon: 'a02-burglary',
    screens: {
      VOL_MRH_ALG_01: {
        title: 'Circonstances',
        questions: [
          ...when('VOL'),
          needed('choix_unique', 'VOL_LIEU', 'Où cela s’est-il passé ?', {
            choices: ['Dans mon logement', 'Dans une dépendance', 'Hors de chez moi'],
          }),
        ],
      },
      VOL_MRH_ALG_02: {
        title: 'Plainte',
        questions: [
          needed('oui_non', 'VOL_PLAINTE', 'Avez-vous porté plainte ?', { infos: 'La plainte est nécessaire pour être indemnisé.' }),
          ask('saisir_un_departement', 'VOL_DEPARTEMENT', 'Dans quel département ?', {
            texteObservation: '69',
            isAsked: answered('VOL_PLAINTE', 'Oui'),
          }),
        ],
      },
      VOL_MRH_ALG_03: { title: 'Biens', questions: damagedObjects('VOL', 'Bien volé ou endommagé', needed) },
      VOL_MRH_ALG_05: { title: 'Justificatifs', questions: proofs('VOL') },
    },
    // The place is asked on the first screen, so a theft away from home gives this result as soon
    // as that screen is finished, with the questions about the complaint still open. If the
    // customer goes back and chooses another place, the empty result makes the engine drop these
    // elements again.
    finds: (answers): Record<string, string> =>
      answered('VOL_LIEU', 'Hors de chez moi')(answers)
        ? {
            ETAPE_SORTIE_GENERIQUE: 'MAINTENANT',
            PARAMS_SORTIE_GENERIQUE:
              'CONTACT|Ce vol ne se déclare pas en ligne.|Votre interlocuteur examine avec vous ce que prévoit votre contrat.',
          }
        : {},
  },
  {
    code: 'IMRH',
    name: 'Incendie',
    description: 'Incendie, explosion, foudre',
    icon: 'a01-fire',
    screens: {
      INC_MRH_ALG_01: { title: 'Circonstances', questions: when('INC') },
      INC_MRH_ALG_03: {
        title: 'Dommages',
        questions: [
          needed('oui_non', 'INC_HABITABLE', 'Pouvez-vous encore habiter votre logement ?'),
          ask('non_modifiable', 'INC_ASSISTANCE', 'Appelez l’assistance : elle vous aide à trouver où dormir.', {
            isAsked: answered('INC_HABITABLE', 'Non'),
          }),
          ...damagedObjects('INC'),
        ],
      },
      INC_MRH_ALG_04: { title: 'Justificatifs', questions: proofs('INC') },
    },
  },
  {
    code: 'BDGMRH',
    name: 'Bris de glace',
    description: 'Fenêtre, baie vitrée, miroir',
    icon: 'a13-glass-insurance',
    screens: {
      A0A11: { title: 'Circonstances', questions: when('BDG') },
      A0A13: {
        title: 'Dommages',
        questions: [
          needed('choix_unique', 'BDG_VITRAGE', 'Qu’est-ce qui est cassé ?', {
            choices: ['Une fenêtre', 'Une baie vitrée', 'Une véranda', 'Un miroir'],
          }),
          ask('saisir_un_nombre', 'BDG_NOMBRE', 'Combien ?'),
        ],
      },
    },
  },
  {
    code: 'RVMRH',
    name: 'Responsabilité civile',
    description: 'Vous avez causé un dommage à quelqu’un',
    icon: 'a08-third-party-liability',
    screens: {
      RC_MRH_ALG_01: {
        title: 'Circonstances',
        questions: [...when('RC'), needed('grand_texte', 'RC_RECIT', 'Que s’est-il passé ?')],
      },
      RC_MRH_ALG_03: { title: 'Dommages', questions: [needed('oui_non', 'RC_BLESSE', 'Quelqu’un est-il blessé ?')] },
      RC_MRH_ALG_04: {
        title: 'Tiers',
        questions: repeatable('RC_TIERS', 'Personne concernée', 'Ajouter une personne', [
          needed('saisir_une_chaine', 'RC_TIERS_NOM', 'Son nom'),
          ask('saisir_un_telephone', 'RC_TIERS_TEL', 'Son téléphone'),
        ]),
      },
      RC_MRH_ALG_05: { title: 'Justificatifs', questions: proofs('RC') },
    },
    // The injury is asked on the second of four screens, so this result comes before the other
    // person and the documents have been asked about. Both the message and the card depend on
    // 'Oui'; any other answer leaves neither.
    finds: (answers): Record<string, string> =>
      answered('RC_BLESSE', 'Oui')(answers)
        ? {
            ETAPE_SORTIE_GENERIQUE: 'MAINTENANT',
            PARAMS_SORTIE_GENERIQUE: 'FERMER|Un conseiller vous appelle aujourd’hui.',
            PARAMS_SORTIE_GENERIQUE_RICHE_1: card('f22-callback', 'Vous préférez nous appeler ?', 'Voir les numéros', partner('urgences')),
          }
        : {},
  },
  {
    code: 'DEMRH',
    name: 'Dommage électrique',
    description: 'Surtension, foudre sur un appareil',
    icon: 'a50-connection',
    screens: {
      DoElec_MRH_ALG_01: { title: 'Circonstances', questions: when('DOE') },
      DoElec_MRH_ALG_03: {
        title: 'Dommages',
        questions: [
          ...damagedObjects('DOE'),
          needed('oui_non', 'DOE_PARTENAIRE', 'Voulez-vous faire réparer l’appareil par notre partenaire ?', { reponseParDefaut: 'Non' }),
        ],
      },
    },
    // The question is on the last screen, so the partner's address is only returned once the
    // declaration is complete. It is an element here, unlike in the motor scripts, where the fire
    // event sets the field of the same name in the facts.
    finds: (answers): Record<string, string> =>
      answered('DOE_PARTENAIRE', 'Oui')(answers) ? { urlPartenaire: partner('reparation-appareils') } : {},
  },
  {
    code: 'ENMRH',
    name: 'Événement naturel',
    description: 'Tempête, grêle, inondation, sécheresse',
    icon: 'a05-storm-hail',
    screens: {
      EvtNat_MRH_ALG_01: {
        title: 'Circonstances',
        questions: [
          ...when('NAT'),
          needed('choix_unique', 'NAT_NATURE', 'De quoi s’agit-il ?', {
            choices: ['Tempête', 'Grêle ou neige', 'Inondation', 'Sécheresse'],
          }),
        ],
      },
      EvtNat_MRH_ALG_03: { title: 'Dommages', questions: damagedObjects('NAT') },
    },
    // Takes no answers into account, so the same two elements are in each reply, from the first
    // screen to the end. The step is 'FIN' here, where the results that depend on an answer use
    // 'MAINTENANT'.
    finds: () => ({
      ETAPE_SORTIE_GENERIQUE: 'FIN',
      PARAMS_SORTIE_GENERIQUE: 'FERMER|Votre déclaration est enregistrée.|Un expert vous appelle pour convenir d’un rendez-vous.',
    }),
  },
  {
    code: 'PJMRH',
    name: 'Protection juridique',
    description: 'Litige avec un voisin, un artisan…',
    icon: 'd04-legal-expenses',
    screens: {},
  },
];
