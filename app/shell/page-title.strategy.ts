import { Injectable, inject } from '@angular/core';
import { Title } from '@angular/platform-browser';
import { type ActivatedRouteSnapshot, type RouterStateSnapshot, TitleStrategy } from '@angular/router';
import { translator } from 'app/core/i18n/translator';

/**
 * Sets the browser's title from the translation keys that the routes have as titles, the innermost first: "Garanties – Contrat auto –
 * Espace client Orvantis". A title is visible in the browser's history and on shared screens, so it never contains the customer's data.
 */
@Injectable()
export class PageTitleStrategy extends TitleStrategy {
  private readonly title = inject(Title);
  private readonly text = translator();
  private readonly site = this.title.getTitle();

  override updateTitle({ root }: RouterStateSnapshot): void {
    const titles = new Set<string>();
    for (let route: ActivatedRouteSnapshot | null = root; route; route = route.firstChild) {
      if (route.title) titles.add(this.text(route.title));
      // A page that also loads the routes of another area, such as the cancellation of a contract, doesn't show them, so their titles don't
      // count.
      if (route.routeConfig?.title && route.routeConfig.loadChildren) break;
    }
    this.title.setTitle([...[...titles].reverse(), this.site].join(' – '));
  }
}
