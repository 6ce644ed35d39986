/**
 * Supplies one set of texts to an open and a closed bar; 23 000 of 35 000 gives the 66%.
 */
const bar = {
  padding: true,
  icon: 'b02-health-insurance',
  title: 'Pas de la semaine',
  missingValue: 'encore 12 000',
  progressBarValue: '66%',
  smallProgressBarValue: '40%',
  currentValue: '23 000',
  maxValue: '35 000',
};

/**
 * `hasArrow` makes the second one start closed, with the thin 40% bar in place of the end texts.
 */
export default [
  {
    title: 'Ouverte, fermée',
    ground: 'sheet',
    props: [
      { ...bar, firstExtraBarValue: '100%', secondExtraBarValue: '50%' },
      { ...bar, hasArrow: true, progressBarColor: '#26713a' },
    ],
  },
];
