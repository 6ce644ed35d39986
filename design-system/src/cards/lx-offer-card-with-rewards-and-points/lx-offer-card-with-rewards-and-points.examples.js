/**
 * Sample data for the card with a reward and points, from a full offer to a bare one. The badge
 * and the link have their own flags, isBadgeActive and isLinkPresent, so their texts alone show
 * nothing. Both images are given as URLs, while linkIcon is a name in the icon font.
 */
const offer = {
  leftImage: 'assets/img/icons/card_tamiro.svg',
  isBadgeActive: true,
  badgeText: 'Nouveau',
  colorBadge: 'green',
  topText: 'Programme bien-être',
  componentText: 'Bon d’achat sport',
  rewardText: '30 € offerts',
  description: 'À valoir sur votre prochain équipement.',
  expirationDate: 'Jusqu’au 31/12/2026',
  pointLabel: '1 200',
  pointImage: 'assets/img/icons/full-star.svg',
  isLinkPresent: true,
  linkText: 'En profiter',
  linkIcon: 'ios-arrow-dropright',
  isBoxShadowOnHoverPresent: true,
};

/**
 * The second sample has no description or date, so the foot of its card holds the points alone.
 * The points label is shown as given, which is why '1 200' already has its space.
 */
export default [
  {
    title: 'Récompense, points seuls',
    props: [offer, { componentText: 'Marche du dimanche', pointLabel: '50', pointImage: offer.pointImage }],
  },
  {
    title: 'Textes longs',
    props: [
      {
        ...offer,
        badgeText: 'Offre réservée aux nouveaux adhérents',
        componentText: 'Bon d’achat sport et bien-être pour vous et tous les membres de votre famille à charge, en magasin et en ligne',
        description:
          'À valoir sur votre prochain équipement, hors promotions et cartes cadeaux, dans tous les magasins partenaires. '.repeat(3),
      },
    ],
  },
];
