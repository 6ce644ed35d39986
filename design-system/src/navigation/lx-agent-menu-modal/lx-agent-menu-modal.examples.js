const agentMenu = {
  agentInfo: { name: 'Camille', surname: 'Moreau', description: 'Votre agence de Saint-Jean-de-Luz' },
  agentMenuItems: [
    { title: 'Appeler', image: 'g12-phone-r' },
    { title: 'Écrire un message', image: 'g01-ask-question-r' },
    { title: 'Prendre rendez-vous', image: 'g15-appointment-red' },
  ],
};

/** Adds a button that opens the menu. Escape, or a tap on an item or beside the menu, closes the menu. */
function openByButton(menu) {
  menu.before(Object.assign(document.createElement('button'), { textContent: 'Ouvrir', onclick: () => menu.create() }));
  for (const name of ['escaped', 'agentMenuItemClick']) menu.addEventListener(name, () => menu.dismiss());
}

export default [
  {
    title: 'Au-dessus de la barre, sur toute la hauteur',
    props: [
      { agentMenu, after: openByButton },
      { agentMenu: { ...agentMenu, openWithFullHeight: true }, after: openByButton },
    ],
  },
];
