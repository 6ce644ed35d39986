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
  /** Beside those of the loader and the message. */
  states?: Type<unknown>[];
  /** Read anew at each question. */
  isApp?: () => boolean;
  environment?: Partial<Environment>;
  /** Any address opens unless told otherwise. */
  routes?: Routes;
  /** What the test needs otherwise: `{ provide: CustomerApiService, useValue: api }`. */
  providers?: (Provider | EnvironmentProviders)[];
}

/** The app around what is tested: a store, a router, back ends that the test plays, and nothing that leaves the test. */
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
    /** The message on screen. */
    message: () => store.selectSnapshot(StickyBoxState.shown)?.message.text,
    isLoading: () => store.selectSnapshot(LoaderState.isVisible),
  };
}
