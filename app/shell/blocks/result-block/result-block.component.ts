import { CUSTOM_ELEMENTS_SCHEMA, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { ActionDirective } from 'app/design-system/action.directive';

/** How something ended, and the way on: a picture, a title, texts and a button. More content may stand above the button. */
@Component({
  selector: 'ecl-result-block',
  imports: [ActionDirective, SafeHtmlPipe, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './result-block.component.scss',
  template: `
    <img [src]="'assets/img/' + picture()" [alt]="pictureText() && (pictureText() | translate)" />
    @if (heading(); as heading) {
      <!-- Its lines end where the window wants it. -->
      <h1 [innerHTML]="(heading | translate: values()).replaceAll('<br/>', ' ') | safeHtml"></h1>
    }
    @for (text of texts(); track text) {
      <!-- Without a heading, nothing else tells who can't see that the page has changed. -->
      <p [attr.role]="heading() ? null : 'alert'" [innerHTML]="text | translate: values() | safeHtml"></p>
    }
    <ng-content />
    @if (buttonText(); as text) {
      <lx-primary-button [eclAction]="text" [tracking]="buttonTracking()" (buttonClicked)="press($event)" />
    }
  `,
})
export class ResultBlockComponent {
  /** File under assets/img/; the error mark unless told otherwise. */
  readonly picture = input('icons/notFound.png');
  /** Translation key of its description; most pictures say nothing that the title doesn't. */
  readonly pictureText = input('');
  /** Translation keys; they may hold markup. */
  readonly heading = input<string>();
  readonly texts = input<string[]>([]);
  /** Of their placeholders. */
  readonly values = input<Record<string, unknown>>();
  readonly buttonText = input<string>();
  readonly buttonTracking = input<string>();

  readonly buttonClicked = output<void>();

  /** The button's own event has the same name: it would reach the listeners, too. */
  protected press(event: Event): void {
    event.stopPropagation();
    this.buttonClicked.emit();
  }
}
