/*
 * Supplies one example of the address panel, drawn on a simulated map.
 */
import { fakeMaps } from '../fake-maps.js';

// A map service that is already set stays in place, so its recorded calls are kept.
globalThis.lxMaps ??= fakeMaps();

export default [
  {
    title: 'Adresse avec son plan',
    props: [
      {
        padding: true,
        lat: 48.85,
        lng: 2.35,
        positionLabel: 'Votre agence',
        address: '12 rue des Archives, 75004 Paris',
        iconLeft: 'center-location',
        textLink: 'Itinéraire',
        iconLink: 'ios-arrow-forward',
      },
    ],
  },
];
