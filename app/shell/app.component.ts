/*
 * Draws the frame of the app, with loader, message box and router outlet, and starts the services
 * that run in the background. The constructor starts what has to follow navigation from the first
 * page on. `ngOnInit` first migrates the stored preferences, and only then does `initializeApp`
 * start remote configuration, tracking, logs and the network listener. A failure of the migration
 * or the remote configuration is reported but doesn't stop the start.
 */
import { Component, Injector, OnInit, afterNextRender, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { DeviceService } from 'app/core/device/device.service';
import { NetworkService } from 'app/core/device/network.service';
import { SplashScreenService } from 'app/core/device/splash-screen.service';
import { buildEnvironment } from 'app/core/environment/build-environment';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { later } from 'app/core/platform/later';
import { RemoteConfigService } from 'app/core/remote-config/remote-config.service';
import { StorageService } from 'app/core/storage/storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { customerVariables } from 'app/customer/rules/customer-variables';
import { InstallPromptService } from './install-prompt/install-prompt.service';
import { loaderFollowsCode } from './loader/loader-follows-code';
import { menusFollowNavigation } from './menus/menus-follow-navigation';
import { pagesComeFilled } from './page-container/pages-come-filled';
import { WayBackService } from './way-back.service';

/**
 * The import stands inside a function, so the code for phones isn't part of the first download; a
 * browser never asks for it here.
 */
const startPhoneServices = later(() => import('./start-up/phone-services').then((m) => m.startPhoneServices));

/** Root component. Starts everything that runs as long as the app. */
@Component({
  selector: 'app-root',
  standalone: false,
  styleUrl: './app.component.scss',
  template: `
    <ion-app>
      <ecl-loader />
      <ecl-sticky-box />
      <ion-router-outlet id="main-content" />
    </ion-app>
    @if (debugInformation()) {
      <p id="app-debug-information">{{ debugInformation() }}</p>
    }
  `,
})
export class AppComponent implements OnInit {
  private readonly device = inject(DeviceService);
  private readonly environment = inject(EnvironmentService);
  private readonly injector = inject(Injector);
  private readonly installPrompt = inject(InstallPromptService);
  private readonly network = inject(NetworkService);
  private readonly remoteConfig = inject(RemoteConfigService);
  private readonly storage = inject(StorageService);
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly tracking = inject(TrackingService);

  /** Shows testers of the phone app which back ends they use. */
  protected readonly debugInformation = computed(() => {
    // The result is either a label or a falsy value, which hides the paragraph: it is false in a
    // browser and for 'prod', and an empty label shows nothing either.
    const { env, envInfoLabel } = this.environment.environment;
    return this.device.isApp() && env !== 'prod' && envInfoLabel;
  });

  constructor() {
    // `inject()` works only in an injection context. The constructor has one, `ngOnInit` doesn't,
    // so this block can't simply move there.
    loaderFollowsCode();
    menusFollowNavigation();
    pagesComeFilled();
    // Created at the start, as it must follow the history from the first page on.
    inject(WayBackService);
    // Fetched outside the callback, which runs later and without an injection context.
    const splashScreen = inject(SplashScreenService);
    // Waits for the first rendering, so that the splash screen doesn't give way to an empty page.
    afterNextRender(() => {
      if (this.device.isApp() && !buildEnvironment.useFakeApp) void splashScreen.hide();
    });
  }

  ngOnInit(): void {
    // `catch` comes before `finally`, so a failed migration is reported and the app starts all the
    // same. Starting in `finally` also ensures that the services don't run while the preferences
    // are still being migrated.
    this.storage
      .migrate()
      .catch((error: unknown) => this.telemetry.trackError('app.component', '69', 'Error when migrating the stored preferences', error))
      .finally(() => this.initializeApp());
  }

  private initializeApp(): void {
    // Nothing below waits for the remote configuration, so the following services can start before
    // its values have arrived.
    this.remoteConfig.initRemoteConfig().subscribe({
      error: (error: unknown) => this.telemetry.trackError('app.component', '68', 'Error when initializing RemoteConfig', error),
    });
    this.tracking.initializeTracking(customerVariables);
    // The injector is passed along because the injection context is gone once the import has
    // finished. The lines below don't wait for the phone services.
    if (this.device.isApp()) void startPhoneServices().then((start) => start(this.injector));
    this.telemetry.initLogs();
    this.network.addListener('networkStatusChange', ({ connected }) => {
      // Never replaces another message, as the customer may not have read it yet.
      const isFree = !document.hidden && !this.store.selectSnapshot(StickyBoxState.shown);
      // The message is dropped, not kept for later, if the app is hidden or another message is
      // shown. A restored connection shows nothing.
      if (!connected && isFree) this.store.dispatch(new ShowStickyBox({ text: 'app.error.network.unavailable' }));
    });
    this.installPrompt.initInstallPrompt();
    this.device.clearPlatformsCache();
  }
}
