/*
 * Configures the shared funnel frame for the change of the bank account: the steps, the texts of
 * the exit dialog and the tracking keys.
 */
import { Component } from '@angular/core';
import { IBAN_STEPS } from 'app/settings/rules/iban-steps';
import { FunnelFrameComponent } from 'app/shell/frames/funnel-frame/funnel-frame.component';

/** Frame around the four steps of a change of the bank account. */
@Component({
  selector: 'ecl-iban-form-page',
  imports: [FunnelFrameComponent],
  template: `<ecl-funnel-frame header="myprofil.navigation.title" [steps]="steps" [exit]="exit" [tracking]="tracking" />`,
})
export class IbanFormPage {
  /**
   * The frame gets the steps in the key order of the object, so reordering its entries reorders
   * the steps.
   */
  protected readonly steps = Object.values(IBAN_STEPS);
  protected readonly exit = {
    title: 'iban.request.cancel.title',
    message: 'iban.request.cancel.message',
    stay: 'iban.back.request.label',
    leave: 'iban.cancel.request.label',
  };
  /**
   * These are plain strings, not template literals: {step} reaches the frame as it stands.
   */
  protected readonly tracking = {
    back: 'iban.request.step{step}.back',
    cancel: 'iban.request.step{step}.cancel',
    stay: 'iban.request.step{step}.modal.cancel',
    leave: 'iban.request.step{step}.modal.confirm',
  };
}
