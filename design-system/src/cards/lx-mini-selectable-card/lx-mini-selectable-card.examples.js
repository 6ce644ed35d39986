/**
 * Builds offers and property sets for lx-mini-selectable-card that reach both of its layouts: a
 * pair for one or two offers, a carousel from three on.
 */
const offer = (componentText, price, image) => ({ topText: 'Formule', componentText, price, subtitle: 'par mois', image });
/**
 * Price length picks the text size: '9 €' (3 characters) is standard, '14 €' (4) is 'four', '1 240
 * €' (7) is 'long'. Five offers make two pages on large screens.
 */
const offers = [
  offer('Essentielle', '9 €', 'products/a74-house.svg'),
  offer('Confort', '14 €', 'products/a74-house.svg'),
  offer('Confort +', '19,5 €', 'products/a74-house.svg'),
  offer('Intégrale', '1 240 €', 'products/a74-house.svg'),
  offer('Sur mesure et sans franchise', '21 €', 'products/a74-house.svg'),
];
/**
 * The slot name must match the one in the component's bubble, or the text isn't shown.
 */
const html = '<p slot="bubble-container" style="margin: 0; padding: 1.6rem">Incendie, dégât des eaux et vol sont couverts.</p>';

export default [
  { title: 'Cinq cartes', ground: 'wide', props: [{ cardList: offers, html }] },
  {
    title: 'Trois cartes, la deuxième choisie',
    ground: 'wide',
    props: [{ cardList: offers.slice(0, 3), cardIndex: 1, isBubbleFullWidth: true, html }],
  },
  {
    title: 'Deux cartes, une carte',
    props: [
      { cardList: offers.slice(0, 2), html },
      { cardList: offers.slice(0, 1), html },
    ],
  },
];
