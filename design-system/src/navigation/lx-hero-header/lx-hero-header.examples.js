/**
 * Supplies sample people and settings for the `lx-hero-header` element, as named cases in the
 * default export. Where a case has two entries in `props`, they show the same element with
 * different data, such as one person and then two.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const agentIcons = [
  { id: 'call', icon: icon('call-circle'), alt: 'appel', label: 'Appeler', showIcon: true },
  { id: 'callback', icon: icon('callback-circle'), alt: 'rappel', label: 'Être rappelé', showIcon: true, notification: true },
];
const person = { urlImage: icon('e12-man-agent'), name: 'Camille Aubertin', agentIcons };
/**
 * Has initials and no `urlImage`, so the initials are drawn in place of a photo.
 */
const insured = { agentInitials: 'CA', name: 'Camille Aubertin', surname: 'Née le 12/04/1981', text: '2 81 04 64 483 012 07', agentIcons };
const ctas = [
  { id: 1, icon: icon('f03-report-damage'), text: 'Déclarer un sinistre' },
  { id: 2, icon: icon('g12-phone'), text: 'Assistance' },
];
/**
 * Used with one empty person, since placeholders are drawn inside a slide and an empty list has
 * none. With no name, photo or initials, the placeholders stay.
 */
const lazy = {
  isLazyLoadingActive: true,
  isAgentAnimationPresent: true,
  isAgentActionAnimationPresent: true,
  isBadgeAnimationPresent: true,
};

export default [
  {
    title: 'Un conseiller, plusieurs',
    ground: 'wide',
    props: [
      { agentsImage: [person] },
      { agentsImage: [{ ...person }, { ...person, name: 'Agence de Saint-Jean-de-Luz' }], isEmitId: true },
    ],
  },
  {
    title: 'Textes plus petits',
    ground: 'wide',
    props: [{ agentsImage: [insured, { ...insured, name: 'Paul Aubertin' }], isSubtitleSmall: true }],
  },
  {
    title: 'Avec des actions rapides et des badges',
    ground: 'wide',
    props: [
      {
        agentsImage: [{ ...person, badge: true, badgeTitle: 'Disponible', badgeBgColor: 'green' }],
        isCtaConfiguration: true,
        ctas,
      },
    ],
  },
  { title: 'En attente', ground: 'wide', props: [{ ...lazy, agentsImage: [{ agentIcons: [] }] }] },
];
