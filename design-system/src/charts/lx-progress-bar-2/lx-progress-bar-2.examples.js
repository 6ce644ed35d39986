/**
 * Places three dated milestones over a three-part bar: the middle date lies 33 of 96 months along,
 * so its marker sits near 34%.
 */
const milestoneObject = [
  {
    milestone: [
      { date: '2024-03-01', label: 'Ouverture' },
      { date: '2026-12-01', label: 'Aujourd’hui' },
      { date: '2032-03-01', label: 'Échéance' },
    ],
    valueProgress: [
      { value: 50, color: '#c5281c', label: 'Versé' },
      { value: 20, color: '#f3dd7a', label: 'Gagné' },
      { value: 30, color: '#71ceb9', label: 'À venir' },
    ],
  },
];

export default [{ title: 'Étapes d’un placement', ground: 'sheet', props: [{ milestoneObject, padding: true }] }];
