/**
 * Supplies sample data for the `lx-hero-header-3` element: the default export lists named cases,
 * and each `props` array holds one set of properties for it. The constants are shared between
 * cases, so a change to `ctas` shows up in both cases that use it. The second case pairs a long
 * title with no `cardInput`, which leaves the service cards out.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const ctas = [
  { id: 1, icon: icon('f03-report-damage'), text: 'Déclarer un sinistre' },
  { id: 2, icon: icon('g12-phone'), text: 'Assistance' },
  { id: 3, icon: icon('b11-medical-guide'), text: 'Carte de tiers payant' },
];
const linkInput = { textLink: 'Consulter un médecin', iconLink: 'ios-arrow-dropright-circle' };
const cardInput = [
  {
    id: 1,
    title: 'Téléconsultation',
    subtitle: 'Consultez un généraliste ou un spécialiste 24h/24 et 7j/7, où que vous soyez.',
    image: 'teleconsultation_carousel',
    isthreeLineConfiguration: true,
    linkInput,
  },
  {
    id: 2,
    title: 'Réseau de soins',
    subtitle: 'Des opticiens et des dentistes partenaires près de chez vous.',
    image: 'white_card_carousel',
    linkInput: { ...linkInput, textLink: 'En savoir plus' },
  },
];
/**
 * Passed without title, services or quick actions, so nothing arrives to start the fade-in and the
 * placeholders stay.
 */
const lazy = { isLazyLoadingActive: true, isCardAnimationPresent: true, isCtaAnimationPresent: true };

export default [
  { title: 'Accueil', ground: 'wide', props: [{ titleHeader: 'BONJOUR CAMILLE', ctas, cardInput }] },
  { title: 'Sans service', ground: 'wide', props: [{ titleHeader: 'SOCIÉTÉ NOUVELLE DES ÉTABLISSEMENTS DES TILLEULS ARGENTÉS', ctas }] },
  { title: 'En attente', ground: 'wide', props: [lazy] },
  {
    title: 'Fidélité',
    ground: 'wide',
    props: [
      {
        isLoyaltyConfiguration: true,
        subTitle: [{ text: 'Vos avantages, ' }, { text: 'nos conditions', isClickable: true }],
        loyaltyFirstButtonTitle: 'Mes points',
        loyaltyFirstButtonSubtitle: '9 730',
        loyaltySecondButtonTitle: 'Mes remises',
        loyaltySecondButtonSubtitle: '140 €',
      },
    ],
  },
];
