import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { backEnd } from 'app/core/http/back-end';

/** Longitude and latitude. */
export type Coordinates = [number, number];

interface FeatureCollection {
  features: { geometry: { coordinates: Coordinates } }[];
}

@Injectable({ providedIn: 'root' })
export class GeocodingService {
  private readonly environment = inject(EnvironmentService);
  private readonly map = backEnd('mapGeocodingUrl');

  /** Fails for an address that isn't known. */
  coordinatesFromAddress(address: string): Observable<Coordinates> {
    const token = this.environment.environment.mapAccessToken;
    return this.map
      .get<FeatureCollection>('{address}.json?access_token={token}', { address, token })
      .pipe(map(({ features }) => features[0]!.geometry.coordinates));
  }
}
