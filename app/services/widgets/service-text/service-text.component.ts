import { Component, ViewEncapsulation, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { translator } from 'app/core/i18n/translator';

/** Translated texts of a service's page: a title, paragraphs and a list, followed by the projected content. */
@Component({
  selector: 'ecl-service-text',
  imports: [SafeHtmlPipe, TranslatePipe],
  encapsulation: ViewEncapsulation.None,
  styleUrl: './service-text.component.scss',
  template: `
    @if (heading(); as heading) {
      <h2 class="title">{{ key(heading) | translate }}</h2>
    }
    @if (subtitle(); as subtitle) {
      <h3 class="subtitle">{{ key(subtitle) | translate }}</h3>
    }
    @for (text of texts(); track text) {
      <p [innerHTML]="read(text) | safeHtml"></p>
    }
    @if (items().length) {
      <ul>
        @for (item of items(); track item) {
          <li [innerHTML]="key(item) | translate | safeHtml"></li>
        }
      </ul>
    }
    <ng-content />
  `,
})
export class ServiceTextComponent {
  private readonly text = translator();

  /** Prefix of the translation keys. */
  readonly base = input('');
  readonly heading = input<string>();
  readonly subtitle = input<string>();
  readonly texts = input<string[]>([]);
  readonly items = input<string[]>([]);

  /** Drops the line breaks at the end of a text, as paragraphs already have a margin. */
  protected read(name: string): string {
    return this.text(this.key(name)).replace(/(<br \/>)+$/, '');
  }

  protected key(name: string): string {
    return `${this.base()}.${name}`;
  }
}
