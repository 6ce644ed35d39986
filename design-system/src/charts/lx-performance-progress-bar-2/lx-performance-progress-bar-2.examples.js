/**
 * Shows the bar with and without picture, percentage and colour; `progressBarValue` is a width
 * including its percent sign.
 */
export default [
  {
    title: 'Un objectif',
    ground: 'sheet',
    props: [
      {
        padding: true,
        icon: 'b02-health-insurance',
        title: 'Conduite souple',
        percentageLabel: '82 %',
        progressBarValue: '82%',
        progressBarColor: '#26713a',
      },
      { padding: true, title: 'Pauses', progressBarValue: '35%' },
    ],
  },
];
