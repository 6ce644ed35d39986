/**
 * Supplies one sample office for the day-by-day hours, in small and in large text. The day names
 * start with Sunday, and the rows take their names from the same array, so the two match.
 */
const week = ['Dimanche', 'Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'];
const morning = { time1: '08:30', time2: '12:30' };
const day = { ...morning, time3: '13:30', time4: '18:00' };
/**
 * `slice(1, 6)` takes Lundi to Vendredi; Mercredi gets two times, the other days four.
 */
const office = {
  week,
  weekTable: week.slice(1, 6).map((weekdays) => ({ weekdays, ...(weekdays === 'Mercredi' ? morning : day) })),
  weekendTable: { weekenddays: 'Samedi - Dimanche', openWeekend: false },
  openingTime: 'HEURES D’OUVERTURE',
  openBadge: 'Ouvert',
  closedBadge: 'Fermé',
  closedText: 'Fermé',
  badgeActive: true,
  padding: true,
};

export default [
  { title: 'Petit texte', ground: 'sheet', props: [{ ...office, isTextSmall: true }] },
  { title: 'Grand texte', ground: 'sheet', props: [office] },
];
