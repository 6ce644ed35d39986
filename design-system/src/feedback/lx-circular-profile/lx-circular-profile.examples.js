/**
 * Shows the disc with the name alone, then with an icon, which appears only because `textIcon` is
 * set too.
 */
const profile = { imgProfile: 'assets/img/icons/default.jpg', valueInput: 'Camille', placeholder: 'Votre prénom', link: 'Modifier' };

export default [
  {
    title: 'Nom seul, avec une icône',
    ground: 'sheet',
    props: [profile, { ...profile, textIcon: 'Cliente depuis 2012', icon: 'chevron-right-circle-white.svg', backgroundColor: '#2b2624' }],
  },
];
