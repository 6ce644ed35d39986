/**
 * Holds example data for the second-level contract card: a plain contract, a long title, an
 * editable title with details and dates, and a countdown. The examples spread these shared sets
 * and override single values after them, as with `badgeRight: false`.
 */
const active = { badgeActive: true, badgeRight: true, badgetitle: 'Actif', colorbadge: 'green' };
/**
 * `item1` is the label of `numberPolicy`; the card shows that line only when it has the number,
 * too.
 */
const card = {
  padding: true,
  ...active,
  componentTitle: 'MON ASSURANCE AUTO',
  placeholder: 'DA-393-MK RENAULT',
  item1: 'Mon contrat :',
  numberPolicy: '0041729380',
};
const dates = {
  text1: 'Effet :',
  date1: '01/03/2021',
  text2: 'Échéance :',
  date2: '01/03/2027',
  colordate2: 'var(--color-accent-alert-error)',
};
const details = { details1: 'Formule :', detailedContent1: 'Tous risques', details2: 'Franchise :', detailedContent2: '250 €' };

/**
 * `details1` can stand alone, as in "Contrat de groupe". The countdown needs both `isTimerPresent`
 * and `timerInputs`; it starts at 3 days and 4 hours, above the thresholds of 2 days and 1 day.
 */
export default [
  { title: 'Contrat', props: [card, { ...card, badgetitle: 'Inactif', colorbadge: 'gray', details1: 'Contrat de groupe' }] },
  {
    title: 'Titre long',
    props: [
      {
        ...card,
        componentTitle: 'ASSURANCE MULTIRISQUE HABITATION RÉSIDENCE SECONDAIRE',
        placeholder: 'APPARTEMENT, BÂTIMENT C, 112 BOULEVARD DES TILLEULS ARGENTÉS, 64200 SAINT-JEAN-DE-LUZ',
      },
    ],
  },
  {
    title: 'Titre à modifier, détails et dates',
    props: [
      {
        ...card,
        ...details,
        ...dates,
        pointer: true,
        iconRight: true,
        icon: 'f09-edit',
        badgeRight: false,
        exclamationIcon: 'g23-esclamation-mark-circle',
      },
      { ...card, ...details, ...dates, newConf: true, formHasError: true },
    ],
  },
  {
    title: 'Avec un décompte',
    props: [
      {
        ...card,
        isTimerPresent: true,
        timerInputs: {
          remainingTime: { days: 3, hours: 4, minutes: 12, seconds: 0, daysLabel: 'jours', hoursLabel: 'heures', minutesLabel: 'minutes' },
          orangeThreshold: { days: 2 },
          redThreshold: { days: 1 },
          componentText: 'Temps restant :',
          isDivided: true,
        },
      },
    ],
  },
];
