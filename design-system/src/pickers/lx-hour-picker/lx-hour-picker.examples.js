/**
 * Shows the half-hour wheel with padding and a French title.
 */
export default [{ title: 'À faire défiler', ground: 'sheet', props: [{ padding: true, title: 'Heure du rappel' }] }];
