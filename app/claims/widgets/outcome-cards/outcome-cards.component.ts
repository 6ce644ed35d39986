import { CUSTOM_ELEMENTS_SCHEMA, Component, input } from '@angular/core';
import { TrackEventClickDirective } from 'app/core/tracking/track-event.directives';
import type { OutcomeCard } from '../../rules/outcome';

/** What the engine advises at the end of a declaration. */
@Component({
  selector: 'ecl-outcome-cards',
  imports: [TrackEventClickDirective],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './outcome-cards.component.scss',
  template: `
    @for (card of cards(); track $index) {
      <lx-suggestion-card
        [icon]="card.icon"
        [description]="card.description"
        [alert]="card.alert"
        [isEllipsisActive]="false"
        [isEllipsisActiveOnDescription]="false"
        [noWidthLimit]="true"
        [whiteBackground]="true"
        [padding]="true"
        [pointer]="false"
        [trackEventClick]="tracking()"
        [trackParams]="{ family: family() }"
      />
    }
  `,
})
export class OutcomeCardsComponent {
  readonly cards = input.required<OutcomeCard[]>();
  /** Analytics key, sent with each tap on a card. */
  readonly tracking = input.required<string>();
  /** The contract's product family, which the analytics are told. */
  readonly family = input<string>();
}
