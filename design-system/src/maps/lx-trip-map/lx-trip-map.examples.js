/*
 * Supplies one sample trip for the trip map, with a fake map service unless one is already there.
 */
import { fakeMaps } from '../fake-maps.js';

globalThis.lxMaps ??= fakeMaps();
const tripMapItems = ['d', 'A', 'M', 'F', 'a'].map((status, at) => ({
  latitude: 48.85 + at * 0.004,
  longitude: 2.35 + at * 0.005,
  status,
}));

export default [{ title: 'Un trajet', props: [{ tripMapItems, style: { height: '24rem' } }] }];
