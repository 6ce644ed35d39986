import { Injectable, inject } from '@angular/core';
import { Title } from '@angular/platform-browser';
import { type RouterStateSnapshot, TitleStrategy } from '@angular/router';
import { translator } from 'app/core/i18n/translator';

/** Names each page in the browser's title by the text key that its route has as title: "Mes contrats – Espace client Orvantis". */
@Injectable()
export class PageTitleStrategy extends TitleStrategy {
  private readonly title = inject(Title);
  private readonly text = translator();
  private readonly site = this.title.getTitle();

  override updateTitle({ root }: RouterStateSnapshot): void {
    // A page may carry routes of another area that it doesn't show: its own title comes first.
    let route = root;
    while (!route.title && route.firstChild) route = route.firstChild;
    this.title.setTitle(route.title ? `${this.text(route.title)} – ${this.site}` : this.site);
  }
}
