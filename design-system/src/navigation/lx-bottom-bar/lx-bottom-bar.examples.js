/**
 * Shows the bottom bar with both of its menus filled, once in the default colours and once in red.
 * `call` names `selectButton` with the arguments 0 and false, which selects the first button
 * without reporting it. The first card has cards of its own, so the menu has a second level to
 * open.
 */
const bar = {
  barButtons: [
    { label: 'Accueil', image: 'a74-house-red' },
    { label: 'Contrats', image: 'f36-policy-documents' },
    { buttonType: 'agent', label: 'Mon agence', image: 'CM', imageType: 'initials' },
    { label: 'Santé', image: 'b02-health-insurance' },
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
  // Keeps the agent's button off the text above.
  style: { 'margin-top': '3.2rem' },
};

/**
 * The copy is shallow: both bars share the same buttons and menus and differ only in `colorTheme`.
 */
export default [{ title: 'Blanche, rouge', props: [bar, { ...bar, colorTheme: 'red' }] }];
