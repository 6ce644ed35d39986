const card = (title, image, more) => ({ title, image, ...more });
const moreMenu = {
  headerLogoImageSrc: 'assets/img/Orvantis_logo_Horizontal_red.svg',
  backText: 'Retour',
  cardItems: [
    card('Vos relevés sont en ligne', 'g06-my-claims', { cardType: 'news', subtitle: 'Consultez-les depuis vos documents.' }),
    card('Mes remboursements', 'b02-health-insurance', { subtitle: '3 nouveaux' }),
    card('Mes attestations', 'f15-my-documents', { cardItems: [card('Habitation', 'a74-house-red'), card('Auto', 'a09-car-insurance')] }),
    card('Ma carte verte', 'a09-car-insurance'),
    card('Téléconsultation', 'b19-medical-assistance', { cardType: 'single-blocked', subtitle: 'Bientôt' }),
  ],
  listItems: [{ title: 'Mes réglages' }, { title: 'Besoin d’aide ?' }],
};

/** Adds a button that opens the menu. Escape and the back button of the first level close the menu. */
function openByButton(menu) {
  menu.before(Object.assign(document.createElement('button'), { textContent: 'Ouvrir', onclick: () => menu.create() }));
  menu.addEventListener('escaped', () => menu.dismiss());
  menu.addEventListener('navigationChange', ({ detail }) => detail.fromLevelDepth === 0 && menu.dismiss());
}

export default [
  {
    title: 'Avec un logo, avec un titre',
    props: [
      { moreMenu, after: openByButton },
      {
        moreMenu: { ...moreMenu, firstLevelHeaderType: 'title', secondLevelHeaderType: 'cardTitle', headerTitle: 'Plus' },
        after: openByButton,
      },
    ],
  },
];
