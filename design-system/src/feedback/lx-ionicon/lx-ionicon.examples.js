/**
 * Supplies the examples of lx-ionicon in two titled groups of property sets: one icon per name at
 * 2.4rem, then a single icon at its default size, enlarged, and enlarged with a colour.
 */
const names = [
  'ios-arrow-back',
  'ios-arrow-forward',
  'ios-close-circle-outline',
  'md-add-circle',
  'menu',
  'search',
  'ion-logo-github',
  'lx-i-locked',
  'lx-i-mic-outline',
];

export default [
  { title: 'Dessins', props: names.map((name) => ({ name, size: '2.4rem' })) },
  {
    title: 'Taille et couleur',
    props: [
      { name: 'ios-close-circle' },
      { name: 'ios-close-circle', size: '4.8rem' },
      { name: 'ios-close-circle', size: '4.8rem', color: 'var(--color-brand-primary-01)' },
    ],
  },
];
