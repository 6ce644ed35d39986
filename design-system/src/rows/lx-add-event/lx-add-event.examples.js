/**
 * Gives one example row, with padding and every text filled in.
 */
export default [
  {
    title: 'Une étape de plus',
    ground: 'sheet',
    props: [{ padding: true, topText: 'Un autre rendez-vous ?', textLink: 'Ajouter', iconLink: 'ios-add' }],
  },
];
