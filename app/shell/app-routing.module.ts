/*
 * Sets up the root router: areas are loaded only when they are visited, and after a failed
 * navigation the promise resolves instead of rejecting.
 */
import { NgModule } from '@angular/core';
import { NoPreloading, RouterModule } from '@angular/router';
import { appRoutes } from './app.routes';
import { afterFailedNavigation } from './failed-navigation';

@NgModule({
  imports: [
    RouterModule.forRoot(appRoutes, {
      preloadingStrategy: NoPreloading,
      errorHandler: afterFailedNavigation,
      resolveNavigationPromiseOnError: true,
    }),
  ],
  exports: [RouterModule],
})
export class AppRoutingModule {}
