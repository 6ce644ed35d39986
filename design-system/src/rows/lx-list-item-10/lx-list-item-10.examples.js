/**
 * Shows a full row; `kvtIcon` makes `icon1` a picture name, while `icon2` names a font icon.
 */
export default [
  {
    title: 'Un véhicule',
    ground: 'sheet',
    props: [
      {
        padding: true,
        icon1: 'a09-car-insurance',
        kvtIcon: true,
        text1: 'Véhicule',
        text2: 'RENAULT Clio',
        text3: 'DA-393-MK',
        icon2: 'ios-arrow-forward',
      },
    ],
  },
];
