/**
 * Shows one person with and without stars and dot; a `vote` of 3.5 gives three full stars, one
 * half and one empty.
 */
const person = {
  padding: true,
  icon1: 'default.jpg',
  text1: 'Camille Moreau',
  text2: 'Conseillère à Lyon',
  icon2: 'chevron-right-new.svg',
};

export default [
  {
    title: 'Avec et sans étoiles',
    ground: 'sheet',
    props: [{ ...person, starsVisible: true, vote: 3.5, showNotification: true, notificationColor: '#26713a' }, person],
  },
];
