import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { newPasswordRules, newPasswordStrength } from 'app/authentication/rules/new-password';
import { isNewPasswordGood } from 'app/authentication/rules/password-validation-helper';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { NavigateToActivationTermsOfUsePage } from '../../state/account-access-steps.actions';
import { ForgetPassword, SetPassword } from '../../state/account-access-processes.actions';

/** Step where the customer chooses the password of the new account. */
@Component({
  selector: 'ecl-password-choice-step',
  imports: [SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ 'activation.path.step3.name' | translate }}</h1>
    <form class="sheet" (submit)="$event.preventDefault(); goToNextStep()">
      <lx-input-password
        eclTrackEventFocus="activation.focus.password"
        [label]="'activation.path.password.label' | translate"
        [placeholder]="'activation.path.password.placeholder' | translate"
        [strengthLabel]="'activation.path.input.passwordLabel' | translate"
        [passwordStrenght]="strength()"
        [validatorItemList]="rules()"
        (update)="type($event.detail)"
        (showEvent)="tracking.sendTrackEvent('activation.eye.first.pass.input')"
      />
      <lx-primary-button
        eclSubmitOnPress
        eclAction="account.access.processes.next.submitButton"
        tracking="activation.password.next.step"
        [disabled]="!isGood()"
      />
    </form>
  `,
})
export class PasswordChoiceStepComponent {
  private readonly store = inject(Store);
  private readonly text = translator();
  protected readonly tracking = inject(TrackingService);

  /** Undefined until the customer types something. */
  protected readonly password = signal<string | undefined>(undefined);
  protected readonly isGood = computed(() => isNewPasswordGood(this.password() ?? ''));
  protected readonly rules = computed(() =>
    newPasswordRules(this.password() ?? '').map(({ message, status }) => ({ message: this.text(message), status })),
  );
  protected readonly strength = computed(() => {
    const password = this.password();
    if (password === undefined) return { text: '', strenght: 3 };
    const { text, strenght } = newPasswordStrength(password);
    return { text: this.text(text), strenght };
  });

  /** Updates the stored password at each change, not only on submit: the browser's "forward" button also opens the next step. */
  protected type(password: string): void {
    this.password.set(password);
    this.store.dispatch(this.isGood() ? new SetPassword(password) : new ForgetPassword());
  }

  protected goToNextStep(): void {
    if (this.isGood()) this.store.dispatch(new NavigateToActivationTermsOfUsePage());
  }
}
