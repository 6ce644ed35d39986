import { APP_BASE_HREF } from '@angular/common';
import { HTTP_INTERCEPTORS, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { CUSTOM_ELEMENTS_SCHEMA, DEFAULT_CURRENCY_CODE, LOCALE_ID, NgModule, provideAppInitializer } from '@angular/core';
import { BrowserModule } from '@angular/platform-browser';
import { RouteReuseStrategy } from '@angular/router';
import { IonApp, IonRouterOutlet, IonicRouteStrategy, provideIonicAngular } from '@ionic/angular';
import { provideTranslateService } from '@ngx-translate/core';
import { NgxsFormPluginModule } from '@ngxs/form-plugin';
import { NgxsRouterPluginModule } from '@ngxs/router-plugin';
import { NgxsModule } from '@ngxs/store';
import { AuthenticationModule } from './authentication';
import { buildEnvironment } from './build-environment';
import { LoaderState } from './core/feedback/loader.state';
import { StickyBoxState } from './core/feedback/sticky-box.state';
import { NetworkInterceptor } from './core/http/network.interceptor';
import { translateLoaderFactory } from './core/i18n/multiple-translate-http-loader';
import { AppRoutingModule } from './shell/app-routing.module';
import { AppComponent } from './shell/app.component';
import { LoaderComponent } from './shell/loader/loader.component';
import { SharedModule } from './shell/shared.module';
import { initializeApp } from './shell/start-up/app-initializer';
import { initializeLanguage } from './shell/start-up/language-initializer';
import { StickyBoxComponent } from './shell/sticky-box/sticky-box.component';

const PHONE_OR_TABLET = /Android|webOS|iPhone|iPad|iPod|BlackBerry|IEMobile|Opera Mini/i;

@NgModule({
  declarations: [AppComponent],
  bootstrap: [AppComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  imports: [
    AppRoutingModule,
    BrowserModule,
    NgxsModule.forRoot([LoaderState, StickyBoxState], {
      developmentMode: !buildEnvironment.production,
      selectorOptions: { injectContainerState: false, suppressErrors: false },
    }),
    NgxsRouterPluginModule.forRoot(),
    NgxsFormPluginModule.forRoot(),
    SharedModule,
    AuthenticationModule,
    IonApp,
    IonRouterOutlet,
    LoaderComponent,
    StickyBoxComponent,
  ],
  providers: [
    { provide: LOCALE_ID, useValue: 'fr-FR' },
    { provide: DEFAULT_CURRENCY_CODE, useValue: 'EUR' },
    { provide: APP_BASE_HREF, useValue: '/' },
    provideAppInitializer(initializeApp),
    provideAppInitializer(initializeLanguage),
    provideHttpClient(withInterceptorsFromDi()),
    { provide: HTTP_INTERCEPTORS, useClass: NetworkInterceptor, multi: true },
    provideTranslateService({ loader: translateLoaderFactory }),
    provideIonicAngular({
      mode: 'md',
      platform: { desktop: ({ navigator }) => !PHONE_OR_TABLET.test(navigator.userAgent) },
    }),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
  ],
})
export class AppModule {}
