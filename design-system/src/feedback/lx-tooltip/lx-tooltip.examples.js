/**
 * Shows the tooltip closed, with a different icon for each state, and opened at once by `tooltip:
 * true`.
 */
const help = { iconOne: 'g55-info-circle', iconTwo: 'g55-info-circle' };

export default [
  {
    title: 'Fermée, ouverte',
    props: [
      { iconOne: 'close-circle', iconTwo: 'g54-info-outline-r', tooltipText: 'Texte court' },
      { ...help, tooltip: true, tooltipText: 'Votre IBAN est inscrit sur votre relevé d’identité bancaire.' },
    ],
  },
];
