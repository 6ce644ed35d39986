/**
 * Sample amounts that stack to 15400.5; with the benchmark of 20000, the axis is asked to reach
 * 15400.5 + 1.25 × 4599.5, about 21150.
 */
const graphBarData = [
  { value: 12000, backgroundColor: '#c5281c', label: 'Versé' },
  { value: 3400.5, backgroundColor: '#71ceb9', label: 'Gagné' },
];

/**
 * The second set leaves out `currencyPosition`, so its symbol goes before the amounts.
 */
export default [
  {
    title: 'Épargne et objectif',
    ground: 'white',
    props: [
      {
        padding: true,
        graphBarData,
        currencySymbol: '€',
        currencyPosition: 'right',
        benchmark: { value: 20000, label: 'Objectif', backgroundColor: '#54514e' },
      },
      { graphBarData, currencySymbol: '€', lateralNumberNotPresent: true },
    ],
  },
];
