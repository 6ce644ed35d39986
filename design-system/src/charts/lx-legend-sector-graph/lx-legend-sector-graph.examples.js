/**
 * Sample shares that add up to 100; three entries without `showTotal` are laid out in three
 * columns.
 */
const legend = [
  { sectionTitle: 'Sécurité sociale', sectionPercentage: 33, color: '#71ceb9' },
  { sectionTitle: 'Complémentaire', sectionPercentage: 48, color: '#c5281c' },
  { sectionTitle: 'Reste à charge', sectionPercentage: 19, color: '#f3dd7a' },
];
const detailedLegend = [
  { detailTitle: 'Nombre de parts', detailValue: '73,410' },
  { detailTitle: 'Valeur de la part', detailValue: '124,24 €' },
];

/**
 * `sectionName` and `dotColor` repeat an entry of `legend` by hand, because the details view does
 * not look them up there.
 */
export default [
  { title: 'Toutes les parts', ground: 'sheet', props: [{ legend }] },
  {
    title: 'Une part choisie',
    ground: 'sheet',
    props: [{ legend, detailedLegend, showSectionClicked: true, sectionName: 'Complémentaire', dotColor: '#c5281c' }],
  },
];
