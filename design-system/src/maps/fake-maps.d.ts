/*
 * Types a simulated map service that also exposes its recorded calls and maps.
 */
import type { MapOptions, MapPoint, MapsService } from '../shared/maps';

export function fakeMaps(): MapsService & {
  calls: unknown[][];
  maps: (Required<MapOptions> & { field: HTMLElement; moveTo(point: MapPoint): void })[];
};
