import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';

/** Longitude and latitude of the offices' towns. */
const TOWNS: Record<string, [number, number]> = {
  LYON: [4.8566, 45.7578],
  RENNES: [-1.6811, 48.1089],
  TOULOUSE: [1.4508, 43.6071],
};

const routes: Routes = {
  'POST /oapi/oapi-ws/api/conquete/salesforces/contacts': async ({ request }) => {
    await customerIn(request);
    return { body: {} };
  },
  'GET /map/geocoding/{address}.json': ({ values }) => {
    const found = Object.entries(TOWNS).filter(([town]) => decodeURIComponent(values['address']!).toUpperCase().includes(town));
    const features = found.map(([town, coordinates]) => ({
      type: 'Feature',
      place_name: town,
      center: coordinates,
      geometry: { type: 'Point', coordinates },
    }));
    return { body: { type: 'FeatureCollection', features } };
  },
};

export default routes;
