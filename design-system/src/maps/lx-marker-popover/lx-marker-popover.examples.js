/**
 * Shows the bubble as a two-line label and as a box, with a style that keeps it in the normal page
 * flow.
 */
const style = { position: 'static', display: 'block', width: 'max-content', transform: 'none' };

/**
 * Neither example sets `iconName`, so both draw the fallback chevron picture.
 */
export default [
  {
    title: 'Deux lignes, une boîte',
    props: [
      { style, topText: 'Vous êtes ici', bottomText: 'Paris 4e' },
      {
        style,
        isTooltipMarker: true,
        topText: 'Agence du Marais',
        arrayBottomText: ['12 rue des Archives', 'Ouverte jusqu’à 18 h'],
        textLink: 'Voir',
      },
    ],
  },
];
