import { ModuleWithProviders, NgModule } from '@angular/core';
import { TRACK_EVENT_DIRECTIVES } from './track-event.directives';
import { TRACK_CONFIG, TrackConfig } from './track.service';

/** The directives with which templates report clicks, choices and focus. */
@NgModule({ imports: TRACK_EVENT_DIRECTIVES, exports: TRACK_EVENT_DIRECTIVES })
export class TrackModule {
  /** For the root module. With a configuration, tracking starts by itself; without one, `TrackingService` starts it. */
  static forRoot(config?: TrackConfig): ModuleWithProviders<TrackModule> {
    return { ngModule: TrackModule, providers: [{ provide: TRACK_CONFIG, useValue: config }] };
  }
}
