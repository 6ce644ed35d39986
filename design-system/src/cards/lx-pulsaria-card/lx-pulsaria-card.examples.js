/**
 * Sample props for the wellness invitation: one filled-in object that the two groups below reuse.
 */
const card = {
  iconLeft: 'a75-bicycle',
  componentText: 'Bougez, gagnez',
  subtitle: 'Chaque semaine active vous rapproche d’une récompense.',
  icon1: 'ios-close',
  text: 'Découvrir le programme',
  icon3: 'ios-arrow-dropright',
};

/**
 * Without `iconLeft`, `text` and `icon3`, the second card loses its left button and link.
 */
export default [
  { title: 'Avec un lien, un texte seul', props: [card, { subtitle: card.subtitle, icon1: card.icon1 }] },
  {
    title: 'Textes longs',
    props: [{ ...card, componentText: 'Bougez, dormez mieux et gagnez des récompenses', subtitle: `${card.subtitle} `.repeat(4) }],
  },
];
