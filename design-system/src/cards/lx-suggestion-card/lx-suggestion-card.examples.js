/**
 * Sample props for the suggestion card: a hint with two texts and an outdated-data notice, varied
 * by text, markup and action.
 */
const card = { padding: true, noWidthLimit: true, whiteBackground: true, icon: 'f40-light-bulb' };
const hint = { ...card, description: 'Préparez vos factures avant de commencer.', alert: 'Vous pouvez joindre jusqu’à 12 fichiers.' };
const outdated = { ...card, icon: 'g23-esclamation-mark-circle', description: 'Vos données ne sont peut-être plus à jour.' };

/**
 * An empty `alert` centres the remaining text beside the picture; an empty `icon` removes the
 * picture and the left margin. Each card with an action sets exactly one of `isLinkUnderline`,
 * `linkPresent` and `buttonActive`, since two together would show none.
 */
export default [
  {
    title: 'Conseil, avis',
    props: [
      hint,
      { ...hint, alert: '' },
      { ...hint, whiteBackground: false },
      { ...hint, icon: '', description: '' },
      {
        ...hint,
        isEllipsisActive: false,
        alert:
          '<p>En cas d’inondation :</p><ul part="instruction-list"><li>coupez <b part="bold">le gaz et l’électricité</b>,</li><li>appelez <a href="tel:112">le 112</a>.</li></ul>',
      },
    ],
  },
  {
    title: 'Avec une action',
    props: [
      { ...outdated, isLinkUnderline: true, text: 'Être rappelé', iconRightPresence: true, iconTopRight: 'ios-arrow-forward' },
      { ...outdated, linkPresent: true, text: 'Être rappelé', icon2: 'ios-call' },
      { ...outdated, buttonActive: true, textButton: 'Être rappelé' },
    ],
  },
  { title: 'Texte coupé', props: [{ ...hint, alert: 'Vous pouvez joindre jusqu’à 12 fichiers de 30 Mo. '.repeat(20) }] },
];
