const labelsX = ['2026-07-01', '2026-08-01', '2026-09-01', '2026-10-01', '2026-11-01', '2026-12-01'];

/**
 * Index 5 selects the last of the six values, 124.24. The second set has no `chartData`, so its
 * four labels go with the four default values.
 */
export default [
  {
    title: 'Valeur d’une part',
    ground: 'white',
    props: [
      {
        padding: true,
        labelsX,
        chartData: [118.2, 121, 119.4, 123.75, 122.1, 124.24],
        selectedData: 5,
        showSelectedInfo: true,
        locale: 'fr-FR',
        unit: ' €',
        activeColor: '#c5281c',
      },
      { labelsX: ['Janvier', 'Février', 'Mars', 'Avril'], showBackgroundLine: false },
    ],
  },
];
