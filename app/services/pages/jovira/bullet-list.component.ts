/*
 * Turns an array of texts into one HTML string, because the card element takes its list as a
 * single value. The icon also decides the layout: with an empty icon, the bold description font,
 * the 'aside' class and the padding are left out together.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** A list with a title and, if set, an icon. */
@Component({
  selector: 'ecl-bullet-list',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './bullet-list.component.scss',
  host: { '[style.--lx-suggestion-card-description-font-family]': "icon() ? 'var(--font-family-bold)' : null" },
  template: `
    <lx-suggestion-card
      [class.aside]="!!icon()"
      [class.hide-bullets]="hideBulletPoints()"
      [description]="description() && (description() | translate)"
      [alert]="list()"
      [icon]="icon()"
      [padding]="!!icon()"
      [whiteBackground]="true"
      [noWidthLimit]="true"
      [isEllipsisActive]="false"
      [isEllipsisActiveOnDescription]="false"
      [pointer]="false"
    />
  `,
})
export class BulletListComponent {
  /** Translated texts, which may contain HTML. */
  readonly bulletPoints = input<string[]>([]);
  /** Translation key of the title, or the title itself. */
  readonly description = input('');
  readonly icon = input('');
  readonly hideBulletPoints = input(false);

  /**
   * Rebuilt when bulletPoints changes. Texts go in unescaped, so their markup takes effect. The
   * empty separator keeps commas from appearing between items, and an empty array gives a list
   * element without items.
   */
  protected readonly list = computed(() => {
    const items = this.bulletPoints().map((text) => `<li part="instruction">${text}</li>`);
    return `<ul part="instruction-list">${items.join('')}</ul>`;
  });
}
