/**
 * Supplies sample slides for the `lx-hero-header-customer` element. The variants build on `car` by
 * spreading it, so an edit there reaches every case.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const car = {
  urlImage: icon('products/a09-car-insurance'),
  primaryText: 'Formule Tous Risques',
  secondaryText: 'AB-123-CD',
  smallIcon: icon('chevron-right-circle-white'),
  multipleBadge: [{ badgeTitle: 'Actif', badgeBgColor: 'green' }],
};
/**
 * The ring needs the percentage and both colours. At 65 its dash offset is 300 - 3 * 65 = 105,
 * which leaves about two thirds of the circle drawn.
 */
const progress = { percentageProgressBar: 65, percentageProgressColor: '#7ed321', percentageProgressBorderColor: 'rgb(255 255 255 / 50%)' };
/**
 * Rebuilds `multipleBadge` from the one in `car`, because the spread alone would replace the list
 * and lose the first badge.
 */
const marked = {
  ...car,
  ...progress,
  multipleBadge: [...car.multipleBadge, { badgeTitle: 'Carte verte', badgeBgColor: 'white' }],
  showTopIconBadge: true,
  topIconBadgeIconUrl: icon('g73-clock'),
  topIconBadgeBgColor: 'white',
  showBadgeUnderIcon: true,
  badgeUnderIconTitle: '65 %',
  badgeUnderIconBgColor: 'orange',
};
const ctas = [
  { id: 1, icon: icon('f03-report-damage'), text: 'Déclarer un sinistre' },
  { id: 2, icon: icon('g12-phone'), text: 'Assistance' },
];

export default [
  {
    title: 'Une image, avec son avancement et ses badges',
    ground: 'wide',
    props: [{ agents: [car] }, { agents: [marked, { ...car, primaryText: 'Appartement, 12 rue des Tilleuls, Saint-Jean-de-Luz' }] }],
  },
  { title: 'Avec des actions rapides', ground: 'wide', props: [{ agents: [{ ...car, ...progress }], isCtaConfiguration: true, ctas }] },
];
