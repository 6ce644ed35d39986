/**
 * Shows the same payment in `lx-list-item-8` with a date in a circle, then with a picture.
 */
const payment = {
  padding: true,
  firstLineText1: '12 décembre',
  firstLineText2: 'Remboursé',
  secondLineText1: 'Consultation',
  secondLineText2: '25,00 €',
  icon2: 'ios-arrow-forward',
  isIcon2IonicIcon: true,
};

/**
 * `isIconBoxIcon` makes the second row use `icon1` instead of the circle's texts; either
 * third-line text would be enough to add that line.
 */
export default [
  {
    title: 'Date ou image, troisième ligne',
    ground: 'sheet',
    props: [
      { ...payment, iconBoxColor: '#c5281c', iconBoxText1: '12', iconBoxText2: 'déc.' },
      {
        ...payment,
        isIconBoxIcon: true,
        icon1: 'b14-pharmacy.svg',
        isFirstLineText1Red: true,
        secondLineText2Color: '#26713a',
        thirdLineTextLeft: 'Reste à charge',
        thirdLineTextRight: '1,00 €',
      },
    ],
  },
];
