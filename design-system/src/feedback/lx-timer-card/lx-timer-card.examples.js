/**
 * Example props for a countdown as one card, in separate boxes and paused. The variants replace
 * the `remainingTime` of `card` but keep its thresholds, so each one gets another colour.
 */
const labels = { daysLabel: 'jours', hoursLabel: 'heures', minutesLabel: 'minutes', secondsLabel: 'secondes' };
const card = {
  componentText: 'Temps restant',
  remainingTime: { days: 2, hours: 5, minutes: 40, seconds: 12, ...labels },
  orangeThreshold: { days: 1 },
  redThreshold: { hours: 1 },
};
/**
 * 5 h 40 min is below the threshold of one day but above that of one hour: orange.
 */
const soon = { ...card, remainingTime: { hours: 5, minutes: 40, ...labels } };
/**
 * 40 min 5 s is below one hour: red.
 */
const late = { ...card, remainingTime: { minutes: 40, seconds: 5, ...labels }, areSecondsVisible: true };
/**
 * Labels without numbers count as no time left.
 */
const none = { ...card, remainingTime: labels, noTimeAvailableDashes: true };

export default [
  { title: 'En une carte', ground: 'white', props: [card, soon, late, none] },
  {
    title: 'En cases',
    ground: 'white',
    props: [card, soon, late, none].map((props) => ({ ...props, isDivided: true, hideComponentText: true })),
  },
  { title: 'Arrêté', ground: 'white', props: [{ ...card, timerPaused: true }] },
];
