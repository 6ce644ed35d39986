/**
 * Gives one example appointment whose `freeHours` adds the second, free-time step.
 */
export default [
  {
    title: 'Un rendez-vous',
    ground: 'sheet',
    props: [
      {
        appointment: { redLabel: '09:00', blackLabel: 'Camille Moreau', greyLabel: 'Bilan de vos contrats', freeHours: '2 heures libres' },
      },
    ],
  },
];
