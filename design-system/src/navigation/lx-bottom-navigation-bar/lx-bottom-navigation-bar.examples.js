/**
 * Sample props for the bottom navigation bar, with one item highlighted and with none.
 */
const item = (text, highlighted = false) => ({ icon: 'person-outline', text, destination: text, highlighted });
const bar = { style: { position: 'relative', display: 'block', height: '6.4rem' } };

/**
 * The arrow around `item` keeps the index that `map` passes out of `highlighted`.
 */
export default [
  {
    title: 'Un choix, aucun',
    props: [
      { ...bar, navigationItems: [item('Accueil', true), item('Contrats'), item('Profil')] },
      { ...bar, navigationItems: ['Accueil', 'Contrats', 'Documents', 'Profil'].map((text) => item(text)) },
    ],
  },
];
