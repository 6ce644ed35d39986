import { Injectable, inject } from '@angular/core';
import { Title } from '@angular/platform-browser';
import { type ActivatedRouteSnapshot, type RouterStateSnapshot, TitleStrategy } from '@angular/router';
import { translator } from 'app/core/i18n/translator';

/**
 * Names each page in the browser's title by the text keys that the routes have as titles, the innermost first: "Garanties – Contrat auto –
 * Espace client Orvantis". A title ends up in histories and on shared screens: it never holds what is the customer's.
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
      // A page that carries the routes of another area doesn't show them.
      if (route.routeConfig?.title && route.routeConfig.loadChildren) break;
    }
    this.title.setTitle([...[...titles].reverse(), this.site].join(' – '));
  }
}
