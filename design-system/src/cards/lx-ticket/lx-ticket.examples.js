/**
 * Supplies sample props for the ticket card, as a list of titled examples whose `props` array
 * holds one object per card. The examples spread the same base ticket and then add or override
 * what they are about. The spread has to come first, because a later property replaces an earlier
 * one of the same name.
 */
const ticket = {
  style: { padding: '0 1.6rem' },
  topText: 'SANTÉ',
  componentText: 'Téléconsultation',
  leftIcon: 'b02-health-insurance.svg',
  badgeText: 'Confirmée',
  badgeColor: 'green',
  leftLabel: 'Début',
  leftDate: '14/01/2027',
  leftSubtitle: '10 h 30',
  rightLabel: 'Fin',
  rightDate: '14/01/2027',
  rightSubtitle: '11 h',
  firstAction: 'Rejoindre',
  secondAction: 'Annuler',
  seeDetailsText: 'Voir le détail',
};
/**
 * The ticket shows the countdown if any of the four parts is above 0, so `seconds: 0` is fine
 * beside 3 days.
 */
const timerInputs = {
  remainingTime: { days: 3, hours: 4, minutes: 12, seconds: 0, daysLabel: 'jours', hoursLabel: 'heures', minutesLabel: 'minutes' },
  orangeThreshold: { days: 2 },
  redThreshold: { days: 1 },
  componentText: 'Temps restant :',
};

/**
 * `isButtonAreaPresent: true` removes the actions, and `areActionsButtons: false` gives a bar on
 * small screens only.
 */
export default [
  { title: 'Avec un décompte', ground: 'wide', props: [{ ...ticket, timerInputs, rightIcon: 'g55-info-circle.svg' }] },
  {
    title: 'Actions en barre sur téléphone',
    ground: 'wide',
    props: [{ ...ticket, areActionsButtons: false, firstActionIcon: 'f22-callback.svg', secondActionIcon: 'close-circle.svg' }],
  },
  { title: 'Sans action', ground: 'wide', props: [{ ...ticket, isButtonAreaPresent: true }] },
  {
    title: 'Textes longs',
    ground: 'wide',
    props: [
      {
        ...ticket,
        topText: 'ASSURANCE MULTIRISQUE HABITATION RÉSIDENCE SECONDAIRE',
        componentText: 'Visite de l’expert mandaté après la fuite',
        leftLabel: 'Passage de l’expert entre',
        rightSubtitle: 'au plus tard, en votre présence',
        firstAction: 'Confirmer le rendez-vous avec l’expert',
      },
    ],
  },
];
