/**
 * Sample data for the plain offer card, with and without its pictures, then with long texts.
 */
const offer = {
  padding: true,
  iconLeftActive: true,
  iconLeft: 'assets/img/icons/card_verisure.svg',
  titleText: 'Télésurveillance',
  subtitle: 'Deux mois offerts pour protéger votre domicile.',
};
const more = { iconRightActive: true, iconRight: 'ios-more' };

/**
 * Setting iconLeftActive to false hides the left picture even though iconLeft is still set. The
 * map yields two cards that differ in one flag: false allows two subtitle lines, true four on
 * large screens.
 */
export default [
  { title: 'Avec et sans icône', props: [offer, { ...offer, ...more, iconLeftActive: false }] },
  {
    title: 'Textes longs, sur deux et quatre lignes',
    props: [false, true].map((isMoreSubtitleLine) => ({
      ...offer,
      ...more,
      isMoreSubtitleLine,
      titleText: 'Télésurveillance de votre résidence principale et de vos résidences secondaires',
      subtitle: 'Deux mois offerts pour protéger votre domicile et vos proches, de jour comme de nuit, où que vous soyez. '.repeat(2),
    })),
  },
];
