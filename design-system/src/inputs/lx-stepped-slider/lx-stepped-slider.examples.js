/**
 * Five steps put index 3 at 75 percent and index 1 at 25, left of the middle.
 */
const slider = { steps: ['Rien', 'Peu', 'Moyen', 'Assez', 'Tout'], leftLabel: 'Prudent', rightLabel: 'Audacieux' };

export default [
  {
    title: 'Depuis la gauche, depuis le milieu',
    ground: 'white',
    props: [
      { ...slider, initialIndex: 3 },
      { ...slider, isStartFromCenter: true, initialIndex: 1 },
    ],
  },
];
