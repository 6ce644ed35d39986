/**
 * Example props for filter chips, one of them without a cross, and for a long text.
 */
export default [
  {
    title: 'Filtres',
    props: [
      {
        elementsList: [
          { tag: 'Du 01/12/2026 au 22/12/2026' },
          { tag: 'Arbitrage' },
          { tag: 'Minimum 100 €' },
          { tag: 'Tous', hideCloseIcon: true },
        ],
        // Plays the part of the page: it drops the tapped item and assigns a new array, which
        // renders the chips again.
        after: (element) =>
          element.addEventListener(
            'update',
            ({ detail }) => (element.elementsList = element.elementsList.filter((item) => item !== detail)),
          ),
      },
    ],
  },
  {
    title: 'Texte long',
    props: [
      { elementsList: [{ tag: 'Versements libres programmés sur le contrat Orvantis Avenir Retraite Individuelle et ses avenants' }] },
    ],
  },
];
