const labelsX = ['Janv.', 'Févr.', 'Mars', 'Avr.', 'Mai', 'Juin'];

/**
 * The line's colours run from zero to the top of the axis, so in the second set 12 is close to the
 * start colour.
 */
export default [
  {
    title: 'Valeur d’un contrat',
    ground: 'sheet',
    props: [
      { padding: true, labelsX, chartData: [8200, 9100, 8800, 11400, 12100, 14350], unit: '€', showCompactNumber: true },
      {
        labelsX,
        chartData: [12, 40, 31, 62, 80, 95],
        unit: '%',
        startLineGradientColor: '#c5281c',
        endLineGradientColor: '#26713a',
      },
    ],
  },
];
