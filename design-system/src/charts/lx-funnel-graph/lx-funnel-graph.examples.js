/**
 * Sample funnel sections given as 60, 100, 20, which the component sorts to 100, 60, 20 before it
 * draws them.
 */
const legendData = [
  {
    value: 60,
    titleText: 'Devis demandés',
    bodyText: '600',
    bodyPercentageText: '60 %',
    percentageColor: '#8a5200',
    descriptionText: 'ce mois-ci',
  },
  {
    value: 100,
    titleText: 'Visites',
    bodyText: '1 000',
    bodyPercentageText: '100 %',
    percentageColor: '#26713a',
    descriptionText: 'ce mois-ci',
  },
  {
    value: 20,
    titleText: 'Contrats signés',
    bodyText: '200',
    bodyPercentageText: '20 %',
    percentageColor: '#c5281c',
    descriptionText: 'ce mois-ci',
  },
];
/**
 * Colours go by position after sorting, so the first belongs to the section of 100, not to the
 * first entry above.
 */
const colorPattern = ['#c5281c', '#f3dd7a', '#71ceb9'];

export default [
  {
    title: 'Avec et sans textes',
    ground: 'sheet',
    props: [
      { legendData, colorPattern },
      { legendData, colorPattern, showLegend: false },
    ],
  },
];
