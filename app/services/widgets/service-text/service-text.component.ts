import { Component, ViewEncapsulation, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { translator } from 'app/core/i18n/translator';

/** Texts of a service's page: a title, paragraphs and a list from the table of texts, then what it encloses. */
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

  /** What the translation keys begin with. */
  readonly base = input('');
  readonly heading = input<string>();
  readonly subtitle = input<string>();
  readonly texts = input<string[]>([]);
  readonly items = input<string[]>([]);

  /** The next paragraph keeps its distance without line breaks. */
  protected read(name: string): string {
    return this.text(this.key(name)).replace(/(<br \/>)+$/, '');
  }

  protected key(name: string): string {
    return `${this.base()}.${name}`;
  }
}
