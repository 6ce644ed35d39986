/**
 * Supplies sample props for the hint card, with a short and a long description.
 */
const icons = './assets/img/icons';
const tip = {
  titleText: 'Le saviez-vous ?',
  description: 'Votre contrat couvre aussi les objets que vous emportez en voyage.',
  primaryIcon: `${icons}/f40-light-bulb.svg`,
  showMoreText: 'Lire la suite',
  showMoreIconClose: `${icons}/plus-outline-red.svg`,
  showMoreIconOpen: `${icons}/minus-outline-red.svg`,
};

/**
 * `showMoreActive` forces the link under a short text; twelve repeats are meant to pass three
 * lines.
 */
export default [
  { title: 'Texte court', props: [tip, { ...tip, showMoreActive: true }, { description: tip.description }] },
  { title: 'Texte long', props: [{ ...tip, description: `${tip.description} `.repeat(12) }] },
];
