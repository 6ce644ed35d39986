/**
 * Shows `lx-list-item-4` in two groups of rows. The first holds help rows whose sentences are
 * built from pieces of text, some of them links; these constants hold what several of the rows
 * share. The second group shows the other forms: a picture or font icon at the right, an overline
 * in place of the title, and a red sentence.
 */
const help = { padding: true, imgLeftBigActive: true, imgLeftBig: true, icon: 'f22-callback', subtitle: true, subtitleRed: false };
/**
 * `text` is the number as people read it, while `url` holds the bare digits to dial.
 */
const phone = { text: '01.99.00.30.30', clickableActive: true, url: 'tel:0199003030' };

/**
 * Rows spread `help` first and then add their own texts. The last help row leaves it out, so it
 * has no picture or title, only a sentence. In the second group `icon1` is a picture name with
 * `imgRight` but a font icon name with `iconRight`.
 */
export default [
  {
    title: 'Assistance et contacts',
    ground: 'sheet',
    props: [
      {
        ...help,
        title: 'Besoin d’assistance ?',
        arrayText: [{ text: '• Appelez votre assistance 24h/24 et 7j/7 au' }, phone],
        secondSubtitle: [
          { text: '• Ou demandez votre dépanneuse 24h/24 7j/7 sur le site' },
          { text: 'Allo Dépannage', clickableActive: true, url: 'https://depannage-en-ligne.example' },
          { text: 'et suivez son arrivée.' },
        ],
      },
      {
        ...help,
        threeLineFirstTex: true,
        title: 'Besoin d’un dépannage d’urgence (plombier, serrurier...) ?',
        arrayText: [
          { text: 'Écrivez-nous à' },
          { text: 'assistance-prevention@orvantis.example', clickableActive: true, url: 'mailto:assistance-prevention@orvantis.example' },
        ],
      },
      { padding: true, subtitle: true, arrayText: [{ text: 'Un service dédié à la réparation vous répond au' }, phone] },
    ],
  },
  {
    title: 'Document, autres formes',
    ground: 'sheet',
    props: [
      {
        padding: true,
        componentText: 'Comprendre le déroulement de votre sinistre',
        imgLeftBigActive: true,
        icon: 'g07-pdf-document',
        imgRight: true,
        icon1: 'f12-download-arrow',
      },
      {
        padding: true,
        inverseTitles: true,
        overline: 'Étape 1',
        titleInverse: 'Votre demande',
        iconRight: true,
        icon1: 'ios-arrow-forward',
      },
      { padding: true, title: 'Délai dépassé', subtitle: true, subtitleRed: true, arrayText: [{ text: 'Renvoyez votre dossier.' }] },
    ],
  },
];
