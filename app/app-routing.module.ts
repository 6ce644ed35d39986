/*
 * Sets up the root router, which loads a lazy area only when it is opened.
 */
import { NgModule } from '@angular/core';
import { NoPreloading, RouterModule, TitleStrategy } from '@angular/router';
import { appRoutes } from './app.routes';
import { afterFailedNavigation } from './shell/failed-navigation';
import { PageTitleStrategy } from './shell/page-title.strategy';

/**
 * The promise of a failed navigation resolves instead of rejecting. After a cancelled one,
 * `computed` returns the browser history to its former position.
 */
@NgModule({
  imports: [
    RouterModule.forRoot(appRoutes, {
      preloadingStrategy: NoPreloading,
      errorHandler: afterFailedNavigation,
      resolveNavigationPromiseOnError: true,
      canceledNavigationResolution: 'computed',
    }),
  ],
  exports: [RouterModule],
  providers: [{ provide: TitleStrategy, useClass: PageTitleStrategy }],
})
export class AppRoutingModule {}
