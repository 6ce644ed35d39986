/*
 * Routes the events of design-system elements to the value accessor it extends. Typing and date
 * events have their value read from the element, clicks and slides carry it in the event's detail,
 * and losing the focus is reported separately.
 */
import { Directive, forwardRef, input } from '@angular/core';
import { NG_VALUE_ACCESSOR } from '@angular/forms';
import type { FormErrorsConfig } from './form-errors-config';
import { WebComponentValueAccessor } from './web-component-value-accessor';

/** Connects a design-system element to its form control: `<lx-input formControlName="email" [reactiveWebForms]="errors" />`. */
@Directive({
  selector: '[reactiveWebForms]',
  host: {
    '(lxChange)': 'takeMember($event)',
    '(lxInput)': 'takeMember($event)',
    '(lxKeyDown)': 'takeMember($event)',
    '(lxKeyUp)': 'takeMember($event)',
    '(lxKeyPress)': 'takeMember($event)',
    '(emitDate)': 'takeMember($event)',
    '(emitHour)': 'takeMember($event)',
    '(checkEvent)': 'takeMember($event)',
    '(lxClick)': 'takeDetail($event)',
    '(lxSlideChange)': 'takeDetail($event)',
    '(lxBlur)': 'leave($event)',
  },
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => ReactiveWebFormsDirective), multi: true }],
})
export class ReactiveWebFormsDirective extends WebComponentValueAccessor {
  readonly reactiveWebForms = input<FormErrorsConfig>();

  protected readonly valueMember = 'ngModelVar';

  /**
   * A getter, because Angular sets the input only after construction and may change it later.
   */
  protected get boundConfig(): FormErrorsConfig | undefined {
    return this.reactiveWebForms();
  }
}
