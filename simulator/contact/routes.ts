/*
 * Accepts contact requests with an empty answer, and serves an invented map of the offices' towns.
 * The streets are computed once, when the module loads, and travel inside the style itself, so no
 * tiles are needed. Geocoding knows just the towns in `TOWNS`.
 */
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';

/** Longitude and latitude of the offices' towns. */
const TOWNS: Record<string, [number, number]> = {
  LYON: [4.8566, 45.7578],
  RENNES: [-1.6811, 48.1089],
  TOULOUSE: [1.4508, 43.6071],
};

/** Returns streets around a place, about every 200 metres. */
function streetsAround([longitude, latitude]: [number, number]): [number, number][][] {
  const steps = Array.from({ length: 21 }, (_, at) => at - 10);
  // The 0.12 terms tilt the grid a little. The factors differ because a degree of longitude is
  // shorter than one of latitude here.
  const at = (east: number, north: number): [number, number] => [
    longitude + (east + north * 0.12) * 0.0026,
    latitude + (north - east * 0.12) * 0.0018,
  ];
  // The offsets 0.3 and 0.4 keep the town's centre between streets.
  return steps.flatMap((step) => [
    [at(step + 0.3, -10), at(step + 0.3, 10)],
    [at(-10, step + 0.4), at(10, step + 0.4)],
  ]);
}

const STREETS = { type: 'MultiLineString', coordinates: Object.values(TOWNS).flatMap(streetsAround) };

const routes: Routes = {
  'POST /oapi/oapi-ws/api/conquete/salesforces/contacts': async ({ request }) => {
    await customerIn(request);
    return { body: {} };
  },
  'GET /map/geocoding/{address}.json': ({ values }) => {
    // An address that names no known town gives an empty list, not an error.
    const found = Object.entries(TOWNS).filter(([town]) => decodeURIComponent(values['address']).toUpperCase().includes(town));
    const features = found.map(([town, coordinates]) => ({
      type: 'Feature',
      place_name: town,
      center: coordinates,
      geometry: { type: 'Point', coordinates },
    }));
    return { body: { type: 'FeatureCollection', features } };
  },
  'GET /map/style.json': () => ({
    body: {
      version: 8,
      sources: {
        streets: { type: 'geojson', data: STREETS, attribution: '<a href="https://cartes.example/" target="_blank">© Cartes</a>' },
      },
      layers: [
        { id: 'ground', type: 'background', paint: { 'background-color': '#ebe7e2' } },
        { id: 'streets', type: 'line', source: 'streets', paint: { 'line-color': '#ffffff', 'line-width': 7 } },
      ],
    },
  }),
};

export default routes;
