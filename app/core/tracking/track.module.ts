import { ModuleWithProviders, NgModule } from '@angular/core';
import { TRACK_EVENT_DIRECTIVES } from './track-event.directives';
import { TRACK_CONFIG, TrackConfig } from './track.service';

/** The directives that report clicks, choices and focus from any template. */
@NgModule({ imports: TRACK_EVENT_DIRECTIVES, exports: TRACK_EVENT_DIRECTIVES })
export class TrackModule {
  /** For the root module. With a configuration, tracking starts by itself; without one, by `TrackingService`. */
  static forRoot(config?: TrackConfig): ModuleWithProviders<TrackModule> {
    return { ngModule: TrackModule, providers: [{ provide: TRACK_CONFIG, useValue: config }] };
  }
}
