/*
 * Supplies two lists of declaration scripts as plain data. The legal list holds the same script
 * objects as the home events, picked by code, so an edit there shows here, and a changed code
 * would leave the list empty without an error. The two scripts written here ask for the
 * circumstances first, through `when`, and for the details on a second screen; neither has
 * conditional questions or `finds`.
 */
import { homeEvents } from './home-events.ts';
import { ask, needed, type Script } from './script.ts';

/**
 * The prefix keeps the events' answers apart, since answers are kept by question identifier:
 * `when('DOM')` gives DOM_DATE and DOM_RECIT.
 */
const when = (id: string) => [
  needed('saisir_une_date', `${id}_DATE`, 'Quand cela s’est-il passé ?', { libelleRecap: 'Date' }),
  needed('grand_texte', `${id}_RECIT`, 'Que s’est-il passé ?'),
];

/** Legal disputes, which are declared by an online request. */
export const legalEvents: Script[] = homeEvents.filter(({ code }) => code === 'PJMRH');

/** Events for claims that aren't about a home, a vehicle or a legal dispute, such as those about professional goods and pets. */
export const otherEvents: Script[] = [
  {
    code: 'DOMDIV',
    name: 'Dommage ou perte',
    description: 'Matériel, marchandises, effets personnels',
    icon: 'f54-other-claims',
    screens: {
      DOM_DIV_ALG_01: { title: 'Circonstances', questions: when('DOM') },
      DOM_DIV_ALG_02: {
        title: 'Dommages',
        questions: [
          needed('saisir_une_chaine', 'DOM_BIEN', 'Quel bien est endommagé ou perdu ?', { libelleRecap: 'Bien' }),
          ask('saisir_un_decimal', 'DOM_PRIX', 'Prix d’achat en euros'),
          ask('fichier_multiple', 'DOM_PHOTOS', 'Photos des dommages'),
        ],
      },
    },
  },
  {
    code: 'ANIMAL',
    name: 'Maladie ou accident d’un animal',
    description: 'Soins, opération, médicaments',
    icon: 'a14-pet-insurance',
    screens: {
      ANIMAL_ALG_01: { title: 'Circonstances', questions: when('ANIMAL') },
      ANIMAL_ALG_02: {
        title: 'Soins',
        questions: [
          needed('saisir_une_chaine', 'ANIMAL_NOM', 'Comment s’appelle votre animal ?', { libelleRecap: 'Animal' }),
          ask('fichier', 'ANIMAL_FACTURE', 'Facture du vétérinaire', { infos: 'Au format PDF, JPG ou PNG' }),
        ],
      },
    },
  },
];
