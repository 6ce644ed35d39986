/**
 * Supplies one sample week in French, with Monday and Tuesday already selected.
 */
const radioButtons = ['Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi', 'Dimanche'].map((day, at) => ({
  day,
  selected: at < 2,
}));

export default [{ title: 'Jours de rappel', ground: 'sheet', props: [{ padding: true, radioButtons }] }];
