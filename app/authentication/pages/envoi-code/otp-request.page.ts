/*
 * Lets a customer ask for a one-time code. The page holds no data of its own: the mobile number
 * comes from the facade as a stream, which the template replaces with an empty string until a
 * value arrives, and the main button hands the request back to the facade. Its argument is false
 * here, whereas the resend link of the code entry page passes true. The second button leaves for
 * the contact page through the store.
 */
import { AsyncPipe } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { OtpRequestPageContactPageNavigate } from 'app/home/state/help-navigation.actions';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { StrongAuthenticationFacadeService } from '../../state/strong-authentication.facade';

/** Shows the mobile number to which a one-time code will be sent, and requests the code. */
@Component({
  selector: 'ecl-otp-request',
  imports: [AsyncPipe, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'sheet' },
  styleUrl: '../one-time-code.scss',
  template: `
    <h1>{{ 'strong.auth.request.otp.title' | translate }}</h1>
    <lx-divider [hrShow]="true" [fullWidth]="true" />
    <p [innerHTML]="'strong.auth.request.otp.paragraphe1' | translate: { number: (facade.mobileNumber$ | async) ?? '' } | safeHtml"></p>
    <p>
      <span [innerHTML]="'strong.auth.request.otp.paragraphe2.part1' | translate | safeHtml"></span>
      <button
        type="button"
        [innerHTML]="'strong.auth.request.otp.paragraphe2.part2' | translate | safeHtml"
        (click)="goToContact()"
      ></button>
    </p>
    <lx-primary-button
      eclAction="strong.auth.request.otp.send.code"
      tracking="strong.auth.otp.request.submit.button"
      (buttonClicked)="facade.twoFactorAuthenticationGetOtp(false)"
    />
  `,
})
export class OtpRequestPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  protected readonly facade = inject(StrongAuthenticationFacadeService);

  protected goToContact(): void {
    // The contact button in the template has no tracking attribute, unlike the main button, so its
    // click is reported here.
    this.tracking.sendTrackEvent('strong.auth.otp.request.contact.link');
    this.store.dispatch(new OtpRequestPageContactPageNavigate());
  }
}
