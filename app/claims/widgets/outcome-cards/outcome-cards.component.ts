/*
 * Renders one suggestion card for each outcome it is given, and attaches the product's family to
 * the tracking of each card. Cards are tracked by position, so two with the same content can stand
 * side by side.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { Store } from '@ngxs/store';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { TrackEventClickDirective } from 'app/core/tracking/track-event.directives';
import type { OutcomeCard } from '../../rules/outcome';
import { ClaimsState } from '../../state/claims.state';

/** Shows the claims engine's advice at the end of a declaration. */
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
        [trackParams]="{ family }"
      />
    }
  `,
})
export class OutcomeCardsComponent {
  /**
   * Read once, when the component is created: later changes of the declaration in the store don't
   * alter the family sent from here. It must stay above family, whose initializer uses it. Without
   * a declaration or product, the family is an empty string.
   */
  private readonly product = inject(Store).selectSnapshot(ClaimsState.currentDeclaration)?.product;
  protected readonly family = this.product ? familyOf(this.product) : '';

  readonly cards = input.required<OutcomeCard[]>();
  /** Analytics key, sent with each tap on a card. */
  readonly tracking = input.required<string>();
}
