import { CUSTOM_ELEMENTS_SCHEMA, Component, input, model } from '@angular/core';
import { SharedModule } from '../shared.module';

/** A long text that can be opened and closed. Content marked `more` is only visible while it is open. */
@Component({
  selector: 'ecl-notice',
  imports: [SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './notice.component.scss',
  template: `
    <section>
      <h2>{{ heading() }}</h2>
      <ng-content />
      @if (isOpen()) {
        <ng-content select="[more]" />
      }
      <button type="button" [attr.aria-expanded]="isOpen()" [trackEventClick]="tracking()" (click)="isOpen.set(!isOpen())">
        <lx-ionicon [name]="isOpen() ? 'ios-arrow-up' : 'ios-arrow-down'" />
        {{ (isOpen() ? lessLabel() : moreLabel()) | translate }}
      </button>
    </section>
  `,
})
export class NoticeComponent {
  readonly heading = input.required<string>();
  /** Translation keys of the button. */
  readonly moreLabel = input.required<string>();
  readonly lessLabel = input.required<string>();
  readonly tracking = input<string>();
  readonly isOpen = model(false);
}
