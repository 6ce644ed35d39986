/**
 * Supplies one sample office in small and in large text. Here `weekTable` is a single row that
 * stands for all five working days, not an array.
 */
const office = {
  week: ['Dimanche', 'Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'],
  weekTable: { weekdays: 'Du lundi au vendredi', time1: '08:30', time2: '12:30', time3: '13:30', time4: '17:30' },
  weekendTable: { weekenddays: 'Samedi - Dimanche', openWeekend: false },
  openingTime: 'HEURES D’OUVERTURE',
  open: 'Ouvert',
  closed: 'Fermé',
  closedText: 'Fermé',
  badgeActive: true,
  padding: true,
};

export default [
  { title: 'Petit texte', ground: 'sheet', props: [{ ...office, isTextSmall: true }] },
  { title: 'Grand texte', ground: 'sheet', props: [office] },
];
