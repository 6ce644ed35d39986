/**
 * Shows the same four columns selectable, then locked without grid or axis numbers. Each
 * `barTopLabel` is the written-out sum of `data`, as in 1400 + 420 + 90 = 1 910, so change both
 * together.
 */
const dataSet = [
  { label: '2022', data: [1200, 300], barTopLabel: '1 500 €' },
  { label: '2023', data: [1400, 420, 90], barTopLabel: '1 910 €' },
  { label: '2024', data: [1100, 380], barTopLabel: '1 480 €' },
  { label: '2025', data: [1650, 510, 240], barTopLabel: '2 400 €' },
];
/**
 * Matched to `data` by position: the third colour appears only in 2023 and 2025.
 */
const colors = ['#c5281c', '#f3dd7a', '#71ceb9'];

export default [
  {
    title: 'Au choix, une colonne choisie, sans lignes',
    ground: 'sheet',
    props: [
      { dataSet, colors, padding: true, enableClick: true, enablePointers: true, pointerColor: '#181716', preselectedBar: 1 },
      { dataSet, colors, showVerticalGrid: false, showHorizontalGrid: false, showYLabels: false, isGraphLocked: true },
    ],
  },
];
