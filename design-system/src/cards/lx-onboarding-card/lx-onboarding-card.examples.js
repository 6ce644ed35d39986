/**
 * Sample data for the onboarding card: variations on one page of text, then a version for a dark
 * ground. Later keys override the spread page, as where its description is repeated four times.
 */
const page = {
  icon1: 'f40-light-bulb',
  componentText: 'Tous vos contrats au même endroit',
  description: 'Consultez vos garanties, vos échéances et vos documents quand vous en avez besoin.',
};
/**
 * One sentence in two pieces, in reading order: plain text, then a clickable part whose url is a
 * fragment of the current page.
 */
const terms = [
  { text: 'En continuant, vous acceptez' },
  { text: 'les conditions d’utilisation', clickableActive: true, url: '#conditions' },
];

/**
 * The ground belongs to the group, not to a card's props; the white title colour in the same group
 * goes with it, so change them together.
 */
export default [
  {
    title: 'Carte',
    props: [
      page,
      { ...page, actionText: 'En savoir plus', closeIcon: 'ios-close' },
      {
        ...page,
        actionText: 'Continuer',
        actionType: 'button',
        isDescriptionWithLink: true,
        descriptionWithLink: terms,
        isFontSmaller: true,
      },
      {
        ...page,
        actionText: 'En savoir plus',
        disableFixedWidth: true,
        padding: true,
        isMarginDisable: true,
        description: `${page.description} `.repeat(4),
      },
    ],
  },
  {
    title: 'Sur fond sombre',
    ground: 'red',
    props: [{ ...page, backImage: false, titleColor: 'white', isDescriptionWithLink: true, descriptionWithLink: terms }],
  },
];
