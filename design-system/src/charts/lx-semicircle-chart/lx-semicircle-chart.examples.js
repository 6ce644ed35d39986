/**
 * Shows the half ring without and with its legend, from one shared configuration. The values add
 * up to 25, which `textTitle` repeats by hand because the chart doesn't calculate a total.
 */
const dataToSet = [
  { value: 12, color: '#c5281c', textTitle: 'Trajets' },
  { value: 8, color: '#f3dd7a', textTitle: 'Alertes' },
  { value: 5, color: '#71ceb9', textTitle: 'Pauses' },
];
// The texts grow with the chart.
const chart = {
  dataToSet,
  padding: true,
  showCentralText: true,
  textTitle: '25',
  textSubtitle: 'cette semaine',
  style: { 'max-width': '20rem' },
};

export default [
  { title: 'Sans et avec légende', ground: 'sheet', props: [chart, { ...chart, showLegend: true, style: { 'max-width': '36rem' } }] },
];
