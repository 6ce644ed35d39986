/**
 * Sample data for the offer card with a link, grouped by how the card gets its size and by its
 * type. Samples that give no type are classic cards, the default.
 */
const link = { linkText: 'En savoir plus', linkIcon: 'ios-arrow-dropright' };
/**
 * Both areWidthAndHeightAuto and isEllipsisPresent: false are needed for the card to measure how
 * many lines of its description fit; with either one missing, the description gets the fixed cut.
 */
const service = {
  cardActive: true,
  padding: true,
  areWidthAndHeightAuto: true,
  isEllipsisPresent: false,
  isBoxShadowOnHoverPresent: true,
  image: 'card_tamiro',
  componentTitle: 'Programme bien-être',
  subtitle: 'Bougez, dormez mieux et gagnez des récompenses.',
};
/**
 * Without areWidthAndHeightAuto, the description is cut after a fixed number of lines, however
 * long it is.
 */
const offer = {
  cardActive: true,
  padding: true,
  ...link,
  image: 'card_verisure',
  componentTitle: 'Télésurveillance',
  subtitle: service.subtitle,
};
/**
 * The trailing space keeps the sentences apart when the text is repeated.
 */
const long = 'Vos consultations, vos ordonnances et vos remboursements au même endroit, à toute heure et où que vous soyez. ';

/**
 * In the first group, the sample 26rem high puts three copies of the long text into a limited
 * height, while the one before it can grow with its text. The teaser needs topTitle, bodyTitle and
 * bodyDescriptionText, since it ignores the classic title and subtitle.
 */
export default [
  {
    title: 'À la taille de sa place',
    props: [
      { ...service, badgeTitle: 'Inactif', colorBadge: '#6f7072', ...link },
      service,
      { ...service, subtitle: long.repeat(3) },
      { ...service, subtitle: long.repeat(3), style: { height: '26rem' }, ...link },
    ],
  },
  {
    title: 'De taille fixe',
    props: [
      { ...offer, subtitle: long, badgeTitle: 'Nouveau', colorBadge: 'green' },
      {
        ...offer,
        topText: 'Parrainage',
        rewardText: '30 € offerts',
        subtitle2: 'Jusqu’au 31/12/2026',
        badgeTitle: 'Nouveau',
        colorBadge: 'green',
      },
    ],
  },
  {
    title: 'Avec un bandeau',
    props: [
      {
        ...link,
        type: 'teaser',
        topTitle: 'Auto',
        topSubtitle: 'Votre deuxième véhicule',
        isRightIconPresent: true,
        image: 'card_riskwell',
        bodyTitle: 'Deux mois offerts',
        bodyDescriptionText: long,
      },
    ],
  },
];
