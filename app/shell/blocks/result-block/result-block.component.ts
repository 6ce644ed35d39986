import { CUSTOM_ELEMENTS_SCHEMA, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { ActionDirective } from 'app/design-system/action.directive';

/** Shows how something has ended and how to go on: a picture, a title, texts and a button. More content can be placed above the button. */
@Component({
  selector: 'ecl-result-block',
  imports: [ActionDirective, SafeHtmlPipe, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './result-block.component.scss',
  template: `
    <img [src]="'assets/img/' + picture()" [alt]="pictureText() && (pictureText() | translate)" />
    @if (heading(); as heading) {
      <!-- Without fixed line breaks, the title wraps by the window's width. -->
      <h1 [innerHTML]="(heading | translate: values()).replaceAll('<br/>', ' ') | safeHtml"></h1>
    }
    @for (text of texts(); track text) {
      <!-- Without a heading, only this role tells users of a screen reader that the page has changed. -->
      <p [attr.role]="heading() ? null : 'alert'" [innerHTML]="text | translate: values() | safeHtml"></p>
    }
    <ng-content />
    @if (buttonText(); as text) {
      <lx-primary-button [eclAction]="text" [tracking]="buttonTracking()" (buttonClicked)="press($event)" />
    }
  `,
})
export class ResultBlockComponent {
  /** File under assets/img/; by default, the error mark. */
  readonly picture = input('icons/notFound.png');
  /** Translation key of the picture's description. Most pictures need none, as the title says the same. */
  readonly pictureText = input('');
  /** Translation key of the title. This text and those of `texts` may contain markup. */
  readonly heading = input<string>();
  readonly texts = input<string[]>([]);
  /** Values for the texts' placeholders. */
  readonly values = input<Record<string, unknown>>();
  readonly buttonText = input<string>();
  readonly buttonTracking = input<string>();

  readonly buttonClicked = output<void>();

  /** Stops the button's own event. It has the same name as the output, so the listeners would receive it, too. */
  protected press(event: Event): void {
    event.stopPropagation();
    this.buttonClicked.emit();
  }
}
