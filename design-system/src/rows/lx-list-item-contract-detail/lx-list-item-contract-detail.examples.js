export default [
  {
    title: 'Contrat',
    ground: 'sheet',
    props: [
      {
        primaryText: 'Horizon Multisupport',
        smallIcon: './assets/img/icons/g55-info-circle.svg',
        secondaryText: 'N° 0042210563',
        secondColumnPrimaryText: '48 312,67 €',
        secondColumnSecondaryText: 'Au 22/12/2026',
        textList: ['Camille Aubertin', 'Assurance vie'],
      },
      { primaryText: 'Horizon Retraite', secondColumnPrimaryText: '12 450,00 €' },
    ],
  },
];
