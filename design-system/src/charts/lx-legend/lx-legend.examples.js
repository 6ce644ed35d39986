/**
 * Sample legend entries, of which only the first has a subtitle; the others get no element for it.
 */
const legendItems = [
  { color: '#c5281c', value: 12, textTitle: 'Trajets', textSubtitle: 'cette semaine' },
  { color: '#71ceb9', value: 4, textTitle: 'Alertes' },
  { color: '#f3dd7a', value: 128, textTitle: 'Kilomètres' },
];

export default [{ title: 'Une colonne, deux colonnes', ground: 'white', props: [{ legendItems }, { legendItems, columnNumber: 2 }] }];
