/**
 * Feeds the multi-line graph two sets of props that share three series. Each series has six
 * values, one for each year in `xAxisData`.
 */
const chartData = [
  {
    chartData: [5, 12, 22, 31, 38, 52],
    lineColor: '#c5281c',
    text1: 'Dynamique',
    text2: '+ 5,2 %',
    percentageColor: 'green',
    text3: 'Risque élevé',
  },
  {
    chartData: [5, 9, 14, 18, 24, 30],
    lineColor: '#7b98b1',
    text1: 'Équilibré',
    text2: '+ 3,1 %',
    percentageColor: 'green',
    text3: 'Risque modéré',
  },
  {
    chartData: [5, 6, 8, 9, 11, 12],
    lineColor: '#71ceb9',
    text1: 'Prudent',
    text2: '- 0,4 %',
    percentageColor: 'red',
    text3: 'Risque faible',
  },
];

/**
 * With `yMaxValue` 60 the axis steps by 12, so the five labels match their heights. In the second
 * set, null selects the component's fallback labels, whereas omitted props would stay empty
 * arrays.
 */
export default [
  {
    title: 'Profils de gestion',
    ground: 'sheet',
    props: [
      {
        chartData,
        showLegend: true,
        xAxisData: ['2021', '2022', '2023', '2024', '2025', '2026'],
        yAxisData: ['60 k€', '48 k€', '36 k€', '24 k€', '12 k€'],
        xAxisText: 'Années',
        yAxisText: 'Épargne',
        yMaxValue: 60,
      },
      { chartData, xAxisData: null, yAxisData: null },
    ],
  },
];
