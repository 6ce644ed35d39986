import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class TrackingService {
  sendTrackEvent(_key: string, _parameters?: Record<string, unknown>): void {}
}
