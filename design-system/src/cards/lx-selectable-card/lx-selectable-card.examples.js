/**
 * Sample props for the selectable card in its three uses: linking to a service, offering a choice,
 * and sitting in a carousel. The link fields are kept apart so that the choices can leave them
 * out.
 */
const link = { linkText: 'Consulter un médecin', linkIcon: 'ios-arrow-dropright' };
const card = {
  cardActive: true,
  image: 'teleconsultation_carousel',
  componentTitle: 'Téléconsultation',
  subtitle: 'Consultez un généraliste ou un spécialiste 24h/24 et 7j/7, où que vous soyez.',
};
const choice = { ...card, image: 'f40-light-bulb', componentTitle: 'Auto', subtitle: 'Votre véhicule et ses conducteurs' };
const news = { ...card, image: 'f09-edit', isCarouselCard: true };

/**
 * The badge needs both `status` and `badgeTitle`, and no `checkbox`. In the carousel,
 * `leftIconColor: 'yellow'` colours the circle behind the picture, while `coloredBackground` drops
 * that circle's colour.
 */
export default [
  {
    title: 'Vers un service',
    props: [
      { ...card, ...link, isThreelineConfiguration: true },
      { ...card, ...link, badgeTitle: 'Nouveau', colorBadge: 'green', status: true, estimateTimeLabel: '5 minutes' },
    ],
  },
  {
    title: 'À choisir',
    props: [
      { ...choice, checkbox: { type: 'checkbox', checked: true, id: 'auto' } },
      { ...choice, checkbox: { type: 'checkbox', id: 'habitation' } },
      { ...choice, checkbox: { type: 'radio', checked: true, id: 'mensuel' } },
      { ...choice, checkbox: { type: 'radio', disabled: true, id: 'annuel' } },
    ],
  },
  {
    title: 'Dans un carrousel',
    props: [
      { ...news, ...link, leftIconColor: 'yellow' },
      { ...news, ...link, coloredBackground: true },
    ],
  },
];
