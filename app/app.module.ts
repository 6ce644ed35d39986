/*
 * Puts the app together: the root component, the parts of its frame, the store and the services
 * that exist once. At the start, Angular runs the two initializers and waits for what they return
 * before it creates `AppComponent`. A request through `HttpClient` passes the network interceptor
 * before the one for the token and ends in `PageBackend`, and the reply takes the same way back.
 * The states in `ROOT_STATES` exist from the start, so code that runs before the login can rely on
 * them.
 */
import { APP_BASE_HREF } from '@angular/common';
import { HTTP_INTERCEPTORS, HttpBackend, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { CUSTOM_ELEMENTS_SCHEMA, DEFAULT_CURRENCY_CODE, ErrorHandler, LOCALE_ID, NgModule, provideAppInitializer } from '@angular/core';
import { BrowserModule, REMOVE_STYLES_ON_COMPONENT_DESTROY } from '@angular/platform-browser';
import { RouteReuseStrategy } from '@angular/router';
import { IonApp, IonRouterOutlet, IonicRouteStrategy } from '@ionic/angular';
import { provideTranslateService } from '@ngx-translate/core';
import { withNgxsRouterPlugin } from '@ngxs/router-plugin';
import { provideStore } from '@ngxs/store';
import { AccountAccessProcessesNavigateState } from './account-access/state/account-access-navigation.state';
import { AppRoutingModule } from './app-routing.module';
import { AuthenticationState } from './authentication/state/authentication.state';
import { UserState } from './authentication/state/user.state';
import { buildEnvironment } from './core/environment/build-environment';
import { LoaderState } from './core/feedback/loader.state';
import { StickyBoxState } from './core/feedback/sticky-box.state';
import { NetworkInterceptor } from './core/http/network.interceptor';
import { PageBackend } from './core/http/page-backend';
import { translateLoaderFactory } from './core/i18n/multiple-translate-http-loader';
import { provideIonic } from './core/platform/ionic';
import { LogsState } from './core/telemetry/logs.state';
import { TrackModule } from './core/tracking/track.module';
import { CustomerInfoState } from './customer/state/customer-info.state';
import { ContactNavigate, FAQNavigate } from './home/state/help-navigation.state';
import { AppComponent } from './shell/app.component';
import { AuthTokenInterceptor } from './shell/auth-token.interceptor';
import { LoaderComponent } from './shell/loader/loader.component';
import { MenuState, ProfileMenuState, SideMenuState } from './shell/menus/menu.state';
import { fadeContent } from './shell/page-container/fade-content';
import { FooterState } from './shell/page-layout/footer.state';
import { SharedModule } from './shell/shared.module';
import { initializeApp } from './shell/start-up/app-initializer';
import { initializeLanguage } from './shell/start-up/language-initializer';
import { StickyBoxComponent } from './shell/sticky-box/sticky-box.component';

/** States that the frame of every screen needs, also before the login. States for logged-in customers only are in `customer-states`. */
const ROOT_STATES = [
  AccountAccessProcessesNavigateState,
  AuthenticationState,
  ContactNavigate,
  CustomerInfoState,
  FAQNavigate,
  FooterState,
  LoaderState,
  LogsState,
  MenuState,
  ProfileMenuState,
  SideMenuState,
  StickyBoxState,
  UserState,
];

/**
 * Decides what Ionic takes for a desktop: a user agent with `iPhone` in it, in upper or lower
 * case, is none, while one with `Windows NT` and none of these words is. The expression must not
 * get the flag `g`, as `test` would then remember its position and could give another result on
 * the next call.
 */
const PHONE_OR_TABLET = /Android|webOS|iPhone|iPad|iPod|BlackBerry|IEMobile|Opera Mini/i;

/**
 * The order of the providers counts. `HttpBackend` must come after `provideHttpClient`, because
 * the last provider of a token wins and Angular's own backend would otherwise be used. The
 * interceptors need `multi: true` to be collected in a list instead of replacing each other. With
 * `fr-FR` as the locale, Angular's date and number pipes need the French locale data to be
 * registered before they run. `CUSTOM_ELEMENTS_SCHEMA` accepts unknown tags with a hyphen in the
 * root component's template, so a misspelt one causes no build error.
 */
@NgModule({
  declarations: [AppComponent],
  bootstrap: [AppComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  imports: [
    AppRoutingModule,
    BrowserModule,
    SharedModule,
    TrackModule.forRoot(),
    IonApp,
    IonRouterOutlet,
    LoaderComponent,
    StickyBoxComponent,
  ],
  providers: [
    { provide: LOCALE_ID, useValue: 'fr-FR' },
    { provide: DEFAULT_CURRENCY_CODE, useValue: 'EUR' },
    { provide: APP_BASE_HREF, useValue: '/' },
    // Reports errors in templates and event handlers as the window's event "error", which the telemetry listens to.
    { provide: ErrorHandler, useValue: { handleError: (error: unknown) => reportError(error) } },
    provideAppInitializer(initializeApp),
    provideAppInitializer(initializeLanguage),
    provideStore(
      ROOT_STATES,
      {
        developmentMode: !buildEnvironment.production,
        // The web site's content security policy forbids `eval` and `new Function`.
        compatibility: { strictContentSecurityPolicy: true },
      },
      withNgxsRouterPlugin(),
    ),
    provideHttpClient(withInterceptorsFromDi()),
    { provide: HttpBackend, useClass: PageBackend },
    { provide: HTTP_INTERCEPTORS, useClass: NetworkInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: AuthTokenInterceptor, multi: true },
    provideTranslateService({ loader: translateLoaderFactory }),
    provideIonic({
      mode: 'md',
      navAnimation: fadeContent,
      platform: { desktop: ({ navigator }) => !PHONE_OR_TABLET.test(navigator.userAgent) },
    }),
    // A page that was left can stay visible until the next one is drawn, so it must keep its styles.
    { provide: REMOVE_STYLES_ON_COMPONENT_DESTROY, useValue: false },
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
  ],
})
export class AppModule {}
