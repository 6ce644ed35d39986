/*
 * Shows the map in two states: with address search and markers, then starting at the customer's
 * position with a bubble.
 */
import { fakeMaps } from '../fake-maps.js';

globalThis.lxMaps ??= fakeMaps();
/**
 * With `isDevice`, the share button sends `shareLocation` instead of opening an e-mail.
 */
const place = { style: { height: '48rem' }, controlIconActive: true, positionIconActive: true, navigationActive: true, isDevice: true };
const buttons = { updateIconZUK: true, shareIconZUK: true, locateIconZUK: true, navigateIconZUK: true };
/**
 * Without `icon`, `isOpen` picks the pin: the first marker gets the green one, the second the
 * default.
 */
const arrayOfMarker = [
  { lat: 48.85, lng: 2.35, isOpen: true, tappable: true },
  { lat: 48.86, lng: 2.36, tappable: true },
];

export default [
  {
    title: 'Recherche et repères, ma position',
    props: [
      { ...place, ...buttons, searchBarText: 'Rechercher une adresse', enableMultiMarker: true, arrayOfMarker },
      {
        ...place,
        ...buttons,
        showSearchBar: false,
        showMyMarker: true,
        currentPosition: { latitude: 48.85, longitude: 2.35 },
        firstTitle: 'Vous êtes ici',
        secondText: 'Paris 4e',
        iconLink: 'ios-arrow-dropright',
      },
    ],
  },
];
