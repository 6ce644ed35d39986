import { NgModule } from '@angular/core';
import { NoPreloading, RouterModule, TitleStrategy } from '@angular/router';
import { appRoutes } from './app.routes';
import { PageTitleStrategy } from './page-title.strategy';

@NgModule({
  imports: [RouterModule.forRoot(appRoutes, { preloadingStrategy: NoPreloading })],
  exports: [RouterModule],
  providers: [{ provide: TitleStrategy, useClass: PageTitleStrategy }],
})
export class AppRoutingModule {}
