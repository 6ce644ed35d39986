/*
 * Shows a question with one answer as a list of radio buttons. The question's words supply the
 * items, and the form control of the asked question holds the chosen text. A press on the info
 * icon hands the help text to the tooltip service, and a choice is tracked if it differs from the
 * answer in the control.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { AnswerControl } from './asked-question';
import { ClaimTooltipService } from './claim-tooltip.service';

const YES_NO = ['Oui', 'Non'];

/** One answer of several, or yes and no. */
@Component({
  selector: 'ecl-choice-answer',
  imports: [DesignSystemModule, ReactiveFormsModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @let help = words().infosBulle;
    <lx-radio-buttons-list
      icon-one="g55-info-circle"
      icon-two="g55-info-circle"
      [formControl]="asked().control"
      [reactiveWebForms]="asked().errors"
      [radioButtonList]="items()"
      [componentText]="words().libelle"
      [leftSecondaryText]="mark()"
      [subtitle]="words().infos ?? ''"
      [globalTooltipText]="help ?? ''"
      [isEmitOnTooltipDifferent]="true"
      [noDivider]="true"
      [noEllipsis]="true"
      [hasMargin]="false"
      (iconClick)="tooltip.show(help!)"
      (radioCheck)="track($event.detail.value)"
    />
  `,
})
export class ChoiceAnswerComponent extends AnswerControl {
  private readonly tracking = inject(TrackingService);
  protected readonly tooltip = inject(ClaimTooltipService);

  /**
   * Yes/no questions ignore `reponses`. For the others, equal texts are merged in the order in
   * which they first appear: A, B, A gives the items 0 (A) and 1 (B). The id is just the position,
   * while the answer is the text itself.
   */
  protected readonly items = computed(() => {
    const { reponses, typeReponse } = this.words();
    const texts = typeReponse === 'oui_non' ? YES_NO : [...new Set(reponses.map(({ libelle }) => String(libelle)))];
    return texts.map((text, id) => ({ id, text, value: text }));
  });

  /** The list also tells of the answer that it shows at first. */
  protected track(value: unknown): void {
    // A new choice is tracked only if this runs while the control still holds the former answer.
    if (value === this.asked().control.value) return;
    const { page_title, input_label: radio_label } = this.trackParams();
    this.tracking.sendTrackEvent('claims.declare.click.radio', { page_title, radio_label });
  }
}
