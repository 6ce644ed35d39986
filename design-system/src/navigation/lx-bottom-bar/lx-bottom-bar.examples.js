const bar = {
  barButtons: [
    { label: 'Accueil', image: 'a74-house-red' },
    { label: 'Contrats', image: 'f36-policy-documents' },
    { buttonType: 'agent', label: 'Mon agence', image: 'CM', imageType: 'initials' },
    { label: 'Documents', image: 'f15-my-documents' },
    { buttonType: 'more', label: 'Plus', image: 'ios-more', imageType: 'iconName' },
  ],
  agentMenu: {
    agentInfo: { name: 'Camille', surname: 'Moreau', description: 'Votre agence de Saint-Jean-de-Luz' },
    agentMenuItems: [{ title: 'Appeler', image: 'g12-phone-r' }],
  },
  moreMenu: {
    firstLevelHeaderType: 'title',
    headerTitle: 'Plus',
    backText: 'Retour',
    cardItems: [
      {
        title: 'Mes attestations',
        image: 'f15-my-documents',
        cardItems: [{ cardType: 'news', title: 'Carte verte prête', image: 'a09-car-insurance' }],
      },
      { title: 'Mes remboursements', image: 'b02-health-insurance' },
    ],
    listItems: [{ title: 'Mes réglages' }],
  },
  call: ['selectButton', 0, false],
};
/** Puts the bar at the foot of the window, as in the app. */
const foot = { position: 'fixed', right: 0, bottom: 0, left: 0 };

export default [
  { title: 'Blanche, rouge', props: [bar, { ...bar, colorTheme: 'red' }] },
  { title: 'Au pied de la fenêtre', props: [{ ...bar, style: foot }] },
];
