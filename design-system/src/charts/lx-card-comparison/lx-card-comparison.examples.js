/**
 * Example props for the card; the second set leaves out `isLeftLabelPresent`, so its left side
 * shows the default text despite having data.
 */
const comparison = {
  padding: true,
  topText: 'Freinages',
  leftDataSet: [{ value: 30, color: '#c5281c' }],
  rightDataSet: [{ value: 70, color: '#26713a' }],
  isRightLabelPresent: true,
};

export default [
  {
    title: 'Deux semaines, une seule',
    ground: 'sheet',
    props: [
      { ...comparison, isLeftLabelPresent: true },
      { ...comparison, defaultTextNoBar: 'Pas de trajet' },
    ],
  },
];
