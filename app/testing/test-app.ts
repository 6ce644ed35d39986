import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import type { EnvironmentProviders, Provider, Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router, Routes, provideRouter, withRouterConfig } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { withNgxsRouterPlugin } from '@ngxs/router-plugin';
import { Store, provideStore } from '@ngxs/store';
import { DeviceService } from 'app/core/device/device.service';
import type { Environment } from 'app/core/environment/environment';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { TrackingService } from 'app/core/tracking/tracking.service';

interface Options {
  /** States that the test needs, in addition to those of the loader and of the message on screen. */
  states?: Type<unknown>[];
  /** Whether the device is the phone app. Called at each check, so the result may change during a test. */
  isApp?: () => boolean;
  environment?: Partial<Environment>;
  /** By default, every URL can be opened. */
  routes?: Routes;
  /** Other providers that the test needs: `{ provide: CustomerApiService, useValue: api }`. */
  providers?: (Provider | EnvironmentProviders)[];
}

/** Sets up the app around the tested code: a store, a router, simulated back ends, and mocks for the tracking and the telemetry. */
export function testApp({
  states = [],
  isApp = () => false,
  environment = {},
  routes = [{ path: '**', children: [] }],
  providers = [],
}: Options = {}) {
  const trackError = vi.fn();
  const sendTrackEvent = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideHttpClientTesting(),
      provideRouter(routes, withRouterConfig({ resolveNavigationPromiseOnError: true })),
      provideStore([LoaderState, StickyBoxState, ...states], withNgxsRouterPlugin()),
      provideTranslateService(),
      { provide: DeviceService, useValue: { isApp } },
      { provide: EnvironmentService, useValue: { environment: { oapiUrl: 'https://oapi', apigeeUrl: 'https://apigee', ...environment } } },
      { provide: TelemetryService, useValue: { trackError, trackInfo: () => undefined } },
      { provide: TrackingService, useValue: { sendTrackEvent, sendTrackRouteForData: vi.fn() } },
      ...providers,
    ],
  });
  const store = TestBed.inject(Store);
  return {
    store,
    http: TestBed.inject(HttpTestingController),
    router: TestBed.inject(Router),
    trackError,
    sendTrackEvent,
    /** Returns the translation key of the message on screen. */
    message: () => store.selectSnapshot(StickyBoxState.shown)?.message.text,
    isLoading: () => store.selectSnapshot(LoaderState.isVisible),
  };
}
