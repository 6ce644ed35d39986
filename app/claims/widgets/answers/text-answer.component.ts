/*
 * Binds one question to an lx-input: the control and errors come from asked(), the texts from
 * words(), and the limits on typing from the field of the question's kind. Leaving the input calls
 * leave() on the question, and a tap on the icon passes the help text to the tooltip service.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { TrackEventFocusDirective } from 'app/core/tracking/track-event.directives';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { AnswerControl } from './asked-question';
import { ClaimTooltipService } from './claim-tooltip.service';

/** A text of one line; the row of its kind tells what may be typed. */
@Component({
  selector: 'ecl-text-answer',
  imports: [DesignSystemModule, ReactiveFormsModule, TrackEventFocusDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @let help = words().infosBulle;
    <lx-input
      error-icon="input-error"
      icon-tooltip-closed="g55-info-circle"
      icon-tooltip-opened="g55-info-circle"
      eclTrackEventFocus="claims.declare.focus"
      [trackParams]="trackParams()"
      [formControl]="asked().control"
      [reactiveWebForms]="asked().errors"
      [label]="words().libelle"
      [leftSecondaryText]="mark()"
      [type]="field().type ?? 'text'"
      [inputMode]="field().inputMode"
      [mask]="field().mask ?? ''"
      [maskActive]="!!field().mask"
      [maxlength]="field().maxlength ?? null"
      [placeholder]="words().texteObservation ?? (field().placeholder ?? '' | translate)"
      [isTooltipPresent]="!!help"
      [tooltipText]="help ?? ''"
      [isEmitOnTooltipDifferent]="true"
      (iconTap)="tooltip.show(help!)"
      (lxBlur)="asked().leave()"
    />
  `,
})
export class TextAnswerComponent extends AnswerControl {
  protected readonly tooltip = inject(ClaimTooltipService);
  /**
   * The empty object lets the template read each setting of a kind that has no field. Such a kind
   * gets the type "text", an empty mask with maskActive false, and null as maxlength. A
   * placeholder from the field is a translation key, used only if the question has no
   * texteObservation.
   */
  protected readonly field = computed(() => this.asked().kind.field ?? {});
}
