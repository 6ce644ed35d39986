/**
 * Sample props for the distribution bar: 12, 5 and 2 add up to 19, so the first part takes about
 * 63 % of the width.
 */
const dataToSet = [
  { value: 12, color: '#26713a', textTitle: 'Trajets calmes', textSubtitle: 'cette semaine' },
  { value: 5, color: '#f3dd7a', textTitle: 'Trajets moyens' },
  { value: 2, color: '#c5281c', textTitle: 'Trajets nerveux' },
];

/**
 * `leftText` repeats that sum by hand, as the component does not write the total itself.
 */
export default [
  {
    title: 'Avec textes et légende',
    ground: 'white',
    props: [{ dataToSet, showCentralText: true, leftText: '19', rightText: 'trajets cette semaine', showLegend: true }],
  },
];
