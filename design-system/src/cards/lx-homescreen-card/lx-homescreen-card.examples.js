/**
 * Property sets for lx-homescreen-card, spread from one notice: as it is, with space around it,
 * and with long texts. `icon1` and `iconFooter` name font icons, `icon2` a picture.
 */
const notice = {
  componentText: 'Prévention',
  icon1: 'ios-close',
  icon2: 'f40-light-bulb',
  titleDescription: 'Vigilance orange : vents violents',
  description: 'Rentrez ce qui peut s’envoler et reportez vos déplacements.',
  iconFooter: 'ios-arrow-forward',
  footerTitle: 'Lire les conseils',
};

export default [
  {
    title: 'Avis',
    props: [
      notice,
      { ...notice, padding: true },
      { ...notice, componentText: `${notice.description} `.repeat(2), description: `${notice.description} `.repeat(5) },
    ],
  },
];
