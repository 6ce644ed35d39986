/**
 * Sample gauge whose value of 40 fills 40 % of the semicircle and leaves 60 % grey.
 */
const gauge = {
  descriptionTitle: 'Votre profil :',
  statusDescription: 'équilibré',
  bodyTitle: 'Niveau de risque',
  lowerValueText: '0',
  higherValueText: '100',
  graphValue: 40,
  colorGraphPercentage: '#c5281c',
};

/**
 * The picture needs both `showCentralIcon` and `centralIcon`; either one alone shows nothing.
 */
export default [
  {
    title: 'Jauge, avec une image',
    ground: 'sheet',
    props: [gauge, { ...gauge, graphValue: 75, showCentralIcon: true, centralIcon: 'b02-health-insurance' }],
  },
];
