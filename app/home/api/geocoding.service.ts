/*
 * Looks up an address through the map back end and reduces the answer to the first match.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { backEnd } from 'app/core/http/back-end';

/** Longitude and latitude. */
export type Coordinates = [number, number];

const PLACES = { features: [{ geometry: { coordinates: ['number'] } }] } as const;

@Injectable({ providedIn: 'root' })
export class GeocodingService {
  private readonly environment = inject(EnvironmentService);
  /**
   * This is the back end; the bare map in the pipe below is the RxJS operator.
   */
  private readonly map = backEnd('mapGeocodingUrl');

  /** Returns the coordinates of an address. Fails if the address is unknown. */
  coordinatesFromAddress(address: string): Observable<Coordinates> {
    const token = this.environment.environment.mapAccessToken;
    return this.map.get(PLACES, '{address}.json?access_token={token}', { address, token }).pipe(
      map(({ features }) => {
        // A missing or empty list of features, or a first one without coordinates, leaves both
        // values undefined.
        const [longitude, latitude] = features?.[0]?.geometry?.coordinates ?? [];
        // Compared with undefined because 0 is a valid coordinate: [0, 51.5] passes.
        if (longitude === undefined || latitude === undefined) throw new Error('The address is not known');
        return [longitude, latitude];
      }),
    );
  }
}
