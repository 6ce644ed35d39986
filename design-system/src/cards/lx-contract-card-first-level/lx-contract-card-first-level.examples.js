/**
 * Composes the example contracts and claims for the first-level card from small property sets. The
 * sets are spread in order, so a later one, or a property written after it, replaces earlier
 * values. The groups then vary one aspect at a time, such as the badge, the notice, the tooltip or
 * the actions.
 */
const card = { padding: true, icon: 'products/b02-health-insurance', iconRight: 'ios-arrow-forward' };
const active = { badgeActive: true, badgetitle: 'Actif', colorbadge: 'green' };
/**
 * `text` isn't set, so `details` alone forms the first line of details. `iconRight`, which comes
 * from `card`, is also what lets the tooltip example show its tooltip.
 */
const health = { ...card, ...active, numberPolicy: 'SANTÉ', componentTitle: 'Complémentaire Équilibre', details: 'Contrat : 0038114207' };
/**
 * The card needs both values: without a title, it shows no quick action.
 */
const reimbursement = { quickAction: true, quickActionTitle: 'Demander un remboursement' };
/**
 * Replaces the icon of `card`, so it must spread that first. `details` and `text1` become two
 * separate lines.
 */
const claim = {
  ...card,
  icon: 'products/a09-car-insurance',
  numberPolicy: 'AUTO',
  componentTitle: 'DA-393-MK RENAULT',
  details: 'Sinistre n° 4210987',
  text1: 'Survenu le 14/12/2026',
};
/**
 * On large screens, this gives a link and a button side by side. On small ones, the card shows
 * only primary buttons, so the first entry renders nothing there.
 */
const buttons = [
  { linkWithIcon: { active: true, text: 'Suivre mon dossier', icon: 'ios-arrow-dropright' } },
  { primaryButton: { active: true, text: 'Déclarer un sinistre' } },
];

/**
 * Overrides must follow the spreads: "Clos" and "gray" would be lost if `active` came after them.
 * The ghost card keeps its badge and details in the data, but shows neither.
 */
export default [
  {
    title: 'Contrats',
    props: [
      { ...health, ...reimbursement },
      {
        ...health,
        numberPolicy: 'AUTO',
        icon: 'products/a09-car-insurance',
        componentTitle: 'Formule Tous Risques',
        details: 'Contrat : 0041729380',
      },
      {
        ...health,
        ...reimbursement,
        numberPolicy: 'ÉPARGNE',
        icon: 'products/d23-growing',
        componentTitle: 'Assurance vie Horizon',
        details: 'Contrat : 9101/552/0837',
        notificationText: 'Votre proposition d’arbitrage expire le 22/12/2026',
        isNotificationPositive: false,
        quickActionTitle: 'Voir la proposition',
      },
    ],
  },
  {
    title: 'Sinistres',
    props: [
      { ...claim, ...active, badgetitle: 'En cours' },
      { ...claim, ...active, badgetitle: 'Clos', colorbadge: 'gray' },
    ],
  },
  {
    title: 'Textes longs',
    props: [
      {
        ...health,
        numberPolicy: 'ASSURANCE MULTIRISQUE HABITATION RÉSIDENCE SECONDAIRE',
        componentTitle: 'APPARTEMENT, BÂTIMENT C, 112 BOULEVARD DES TILLEULS ARGENTÉS, 64200 SAINT-JEAN-DE-LUZ',
      },
    ],
  },
  {
    title: 'Sans ombre ni action, avec une aide, en retrait',
    props: [
      {
        ...active,
        padding: true,
        pointer: false,
        borderPresence: false,
        icon: 'f36-policy-documents',
        componentTitle: 'Dossier : 20240918',
        text: 'Affilié(e) : Camille Aubertin',
        text1: 'Garantie : Incapacité',
        text2: 'Date de survenance : 18/09/2024',
      },
      {
        ...health,
        isTooltipPresent: true,
        tooltipText: 'Ce contrat couvre toute la famille.',
        iconOne: 'g55-info-circle',
        iconTwo: 'g55-info-circle',
      },
      { ...health, isGhost: true },
    ],
  },
  {
    title: 'Avec un lien, avec des boutons',
    props: [
      { ...health, ...reimbursement, isActionLinkWithIcon: true, quickActionIcon: 'ios-arrow-dropright' },
      { ...health, isLarge: true, ctaConfiguration: { buttons } },
    ],
  },
];
