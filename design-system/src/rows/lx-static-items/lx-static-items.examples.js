/**
 * Supplies two sample funds for the static row. Amounts, shares and dates are strings formatted
 * beforehand, since the row prints them unchanged. The first fund sets no `percentageColor`, so
 * its percentage gets no inline colour.
 */
export default [
  {
    title: 'Fonds',
    ground: 'sheet',
    props: [
      {
        padding: true,
        color: '#c5281c',
        componentTitle: 'Fonds en euros Horizon',
        firstSubtitle: 'Fonds en euros',
        secondSubtitle: 'Part du contrat :',
        percentage: '56,75 %',
        valueFund: '27 417,44 €',
        valueFundString: 'Au 18/12/2026',
      },
      {
        padding: true,
        color: '#b7aacb',
        componentTitle: 'Actions Europe',
        firstSubtitle: 'Unités de compte',
        secondSubtitle: 'Depuis un an :',
        percentage: '+ 6 %',
        percentageColor: 'green',
        valueFund: '9 120,44 €',
        valueFundString: '73,410 parts',
      },
    ],
  },
];
