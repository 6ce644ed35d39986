/*
 * Collects the typed code and hands it to the facade. The code field reports through events: the
 * latest detail is kept in a signal, from which the state of the submit button is computed, and a
 * submit sends the value stored last. The resend link asks the facade for another code, and a
 * change of the context id then empties the field.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, computed, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { skip } from 'rxjs';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { StrongAuthenticationFacadeService } from '../../state/strong-authentication.facade';

const DIGITS = 6;

/** Detail of the event that the code field sends at each change. */
interface OtpDetails {
  error: 'Valid' | 'Error';
  value: string;
  minLength: number;
}

/** Asks for the one-time code that the customer has received. */
@Component({
  selector: 'ecl-otp-confirmation',
  imports: SCREEN_IMPORTS,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'sheet' },
  styleUrl: '../one-time-code.scss',
  template: `
    <h1>{{ 'strong.auth.request.otp.title' | translate }}</h1>
    <lx-divider [hrShow]="true" [fullWidth]="true" />
    <p [innerHTML]="'strong.auth.validation.otp.text' | translate | safeHtml"></p>
    <form novalidate (submit)="$event.preventDefault(); validate()">
      <lx-otp-input
        #code
        eclTrackEventFocus="strong.auth.otp.confirmation.code.focus"
        positioning="left"
        placeholder=""
        [numbers]="digits"
        [isMasked]="false"
        [clearBackground]="true"
        [isBackground]="true"
        [fillToLeft]="true"
        (checkEvent)="otpDetails.set($event.detail)"
      />
      <lx-link-with-icon
        icon="ios-arrow-forward"
        trackEventClick="strong.auth.otp.confirmation.code.resent"
        [componentText]="'strong.auth.validation.otp.resend.code' | translate"
        (click)="facade.twoFactorAuthenticationGetOtp(true)"
      />
      <lx-primary-button
        eclSubmitOnPress
        eclAction="strong.auth.validation.otp.validate"
        tracking="strong.auth.otp.confirmation.submit.button"
        [disabled]="!isComplete()"
      />
    </form>
  `,
})
export class OtpConfirmationPage {
  protected readonly facade = inject(StrongAuthenticationFacadeService);
  /**
   * A template can't read a module constant, so the class exposes it.
   */
  protected readonly digits = DIGITS;
  protected readonly otpDetails = signal<OtpDetails | undefined>(undefined);
  /**
   * False until the first event, as there is no detail yet. The field itself decides what is
   * valid; the page doesn't count digits.
   */
  protected readonly isComplete = computed(() => this.otpDetails()?.error === 'Valid');
  /**
   * Undefined until the view exists, hence the optional call in the constructor.
   */
  private readonly code = viewChild<ElementRef<HTMLLxOtpInputElement>>('code');

  /**
   * The first id of the stream is skipped, so only later ones clear the field. Without an
   * argument, takeUntilDestroyed needs an injection context, which the constructor provides.
   */
  constructor() {
    // Each code has its own context. If no new one could be sent, the typed code stays, as it's still valid.
    this.facade.contextId$.pipe(skip(1), takeUntilDestroyed()).subscribe(() => void this.code()?.nativeElement.clearOtp());
  }

  protected validate(): void {
    // The assertion needs at least one event from the field before the submit; the button stays
    // disabled until a valid one has come.
    this.facade.otpConfirmationPageValidateOtp(this.otpDetails()!.value);
  }
}
