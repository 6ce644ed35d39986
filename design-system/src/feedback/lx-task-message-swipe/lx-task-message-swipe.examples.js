/**
 * Example props for one task row with initials and two coloured buttons, which appear after a
 * swipe to the left.
 */
export default [
  {
    title: 'À balayer vers la gauche',
    ground: 'sheet',
    props: [
      {
        padding: true,
        text: 'Rappeler Camille Moreau',
        showInitials: true,
        initials: 'CM',
        taskOptions: [
          { text: 'Fait', color: '#26713a' },
          { text: 'Plus tard', color: '#54514e' },
        ],
      },
    ],
  },
];
