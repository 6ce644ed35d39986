/**
 * Sample props for the claim stepper: one claim with two completed steps, a current one and two to
 * come, drawn once in full and once with the completed steps hidden.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const labels = { daysLabel: 'jours', hoursLabel: 'heures', minutesLabel: 'minutes' };
/**
 * The steps cover different content. The first is collapsed, so its description appears only after
 * a tap, while the second starts expanded. The current one has 2 days, 5 hours and 40 minutes
 * left, less than its orange threshold of 3 days.
 */
const claimSteps = [
  {
    status: 'completed',
    claimTopText: 'Déclaration',
    subtitle: '14/12/2026',
    hideStep: true,
    description: { text: 'Déclaré dans l’espace client.' },
  },
  {
    status: 'completed',
    claimTopText: 'Étude du dossier',
    subtitle: '15/12/2026',
    progressTitle: 'Garantie acquise',
    progressDate: 'le 15/12/2026',
  },
  {
    status: 'current',
    claimTopText: 'Expertise',
    subtitle: 'Des documents manquent',
    subtitleIcon: icon('g23-esclamation-mark-circle'),
    countdown: {
      text: 'Temps restant',
      startRemainingTime: { days: 2, hours: 5, minutes: 40, ...labels },
      orangeRemainingTime: { days: 3 },
    },
    alert: { alertText: 'L’expert attend vos documents pour fixer le montant des réparations.', alertButtonText: 'Envoyer' },
    progressIcon: icon('g73-clock'),
    progressTitle: 'Expert mandaté',
    progressDate: 'le 18/12/2026',
    description: {
      text: 'Préparez avant sa visite :',
      textList: ['la carte grise', 'les photos des dommages', 'le devis du garage'],
      link: '#',
      linkText: 'Comment se passe une expertise ?',
    },
  },
  { status: 'incompleted', claimTopText: 'Indemnisation', hideStep: true },
  { status: 'incompleted', claimTopText: 'Clôture du dossier', hideStep: true },
];
const texts = { hideCompletedStepsText: 'Masquer', showCompletedStepsText: 'Afficher', previousStepsText: 'étapes terminées' };
/**
 * Gives each example its own step objects, so a flag set on a step in one can't show in the other.
 * Nested objects such as `countdown` are still shared.
 */
const copy = () => claimSteps.map((step) => ({ ...step }));

/**
 * The button for completed steps needs more than one of them and at least one other step; here 2
 * of 5 are completed, so the second example shows "2 étapes terminées".
 */
export default [
  { title: 'Toutes les étapes', ground: 'white', props: [{ ...texts, claimSteps: copy() }] },
  { title: 'Étapes terminées masquées', ground: 'white', props: [{ ...texts, claimSteps: copy(), hideStepsCompleted: true }] },
];
