/**
 * Property sets for lx-interactive-card: closed, open from the start, and closed without the left
 * picture under a long title. `html` is not a property of the component, whose slot is rendered
 * only while the card is open.
 */
const card = {
  shadowPresence: true,
  isLeftIconPresent: true,
  iconLeftClosed: 'f40-light-bulb',
  iconLeftOpened: 'f40-light-bulb',
  iconClosed: 'ios-arrow-down',
  iconOpened: 'ios-arrow-up',
  componentTopTitle: 'Que faire après un dégât des eaux ?',
  componentDownTitle: 'Coupez l’eau, protégez vos biens et prévenez vos voisins.',
  html: '<lx-primary-button big outline-button padding="false" text="Déclarer un sinistre"></lx-primary-button>',
};

export default [
  {
    title: 'Fermée, ouverte',
    props: [
      card,
      { ...card, isOpen: true },
      { ...card, isLeftIconPresent: false, componentTopTitle: `${card.componentTopTitle} `.repeat(5) },
    ],
  },
];
