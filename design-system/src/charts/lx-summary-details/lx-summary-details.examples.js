/**
 * Shows one trip with all three pictures. The duration "1:5:30" appears as "01:05:30", and the
 * ring gets a width of 110 in windows above 991 pixels and 50 below 430.
 */
export default [
  {
    title: 'Résumé d’un trajet',
    ground: 'sheet',
    props: [
      {
        canvasData: [
          { data: 82, color: '#26713a' },
          { data: 18, color: '#e4e1de' },
        ],
        widthCanvas: 100,
        timeSpentOnTravel: '1:5:30',
        timeSubtitle: '48 km',
        icon1: 'assets/img/icons/b02-health-insurance.svg',
        icon2: 'assets/img/icons/b02-health-insurance.svg',
        icon3: 'assets/img/icons/b02-health-insurance.svg',
        textFirstIcon: '2 freinages',
        textSecondIcon: '1 virage',
        textThirdIcon: '0 appel',
      },
    ],
  },
];
