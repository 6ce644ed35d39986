/**
 * Shows the label as a button with an arrow and as a box with a link, both in the normal page
 * flow.
 */
const style = { position: 'static', display: 'block', width: 'max-content', transform: 'none' };

/**
 * Only the box sets `color`; the first example keeps the default red.
 */
export default [
  {
    title: 'Étiquette, boîte',
    props: [
      { style, text: 'Vous êtes ici', secondText: 'Paris 4e', iconMarker: true },
      {
        style,
        tooltipMarker: true,
        text: 'Agence du Marais',
        textArray: ['12 rue des Archives'],
        textLink: 'Itinéraire',
        iconLink: 'ios-arrow-forward',
        color: '#2b2624',
      },
    ],
  },
];
