/**
 * Shows the same office in small and in normal text.
 */
const week = ['Dimanche', 'Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'];
const morning = { time1: '08:30', time2: '12:30' };
/**
 * Monday gets two ranges and Tuesday one; Wednesday and the weekend have no times, so both show
 * "Fermé".
 */
const office = {
  week,
  weekTable: [
    { weekdays: 'Lundi', ...morning, time3: '13:30', time4: '17:30' },
    { weekdays: 'Mardi', ...morning },
    { weekdays: 'Mercredi' },
  ],
  weekendTable: { weekenddays: 'Samedi - Dimanche', openWeekend: false },
  closedText: 'Fermé',
};

export default [{ title: 'Petit et grand texte', ground: 'white', props: [{ ...office, isTextSmall: true }, office] }];
