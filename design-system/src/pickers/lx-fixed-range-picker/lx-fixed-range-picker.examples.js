/**
 * Three French samples open on months, quarters and years; quarter index 4 counts months, so
 * floor(4 / 3) = 1 marks April to June.
 */
const french = { locale: 'fr', monthlyText: 'Mois', quarterlyText: 'Trimestre', annualText: 'Année', referenceYear: 2026 };

export default [
  {
    title: 'Un mois, un trimestre, une année',
    props: [
      { ...french, preSelectedMonth: { monthName: 'mars', relatedYear: '2026' } },
      { ...french, tabsSelected: 1, preSelectedQuarter: { index: 4 } },
      { ...french, tabsSelected: 2, preSelectedYear: '2026' },
    ],
  },
];
