/**
 * Shows the bar with two labels, then four; `progressBar` is a plain number, here 65 for 325 € of
 * 500 €.
 */
const bar = { padding: true, topLeftLabel: 'Franchise atteinte', topRightLabel: '65 %', progressBar: 65 };

export default [
  {
    title: 'Deux et quatre textes',
    ground: 'sheet',
    props: [
      bar,
      {
        ...bar,
        bottomLeftLabel: '325 €',
        bottomRightLabel: '500 €',
        bottomRightLabelColor: '#54514e',
        progressBarColor: '#26713a',
        backgroundColor: '#f7f5f3',
      },
    ],
  },
];
