/*
 * Derives what the template needs from the user info in the store. Whether a mobile number is
 * known, the formatted number and the tracking name are computed signals, so they follow when the
 * user info changes. Creating the page already changes shared state through a dispatch, and its
 * two methods leave for the contact page or for home.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HOME_ROUTE } from 'app/core/app-constants';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { OnboardingScreen } from '../../rules/authentication-codes';
import { AuthenticationState } from '../../state/authentication.state';
import { UpdateHasAccessToAccount } from '../../state/user.actions';

/** Explains that some operations must be confirmed with a code sent to the customer's mobile. */
@Component({
  selector: 'ecl-strong-authentication-onboarding-page',
  imports: SCREEN_IMPORTS,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './strong-authentication-onboarding.page.scss',
  templateUrl: './strong-authentication-onboarding.page.html',
})
export class StrongAuthenticationOnboardingPage {
  private readonly store = inject(Store);
  private readonly userInfo = this.store.selectSignal(AuthenticationState.userInfo);

  /**
   * Missing user info or another screen name gives false, so a customer counts as having no known
   * number unless the back end says otherwise.
   */
  protected readonly isMobileKnown = computed(
    () => this.userInfo()?.ecranOnboardingAAfficher === OnboardingScreen.ON_BOARDING_MFA_AVEC_TEL,
  );
  protected readonly userPhoneNumber = computed(() => formatPhoneNumber(this.userInfo()?.telephoneMobile));
  /**
   * Gives strong.authentication.onboarding.known.mobile or
   * strong.authentication.onboarding.unknown.mobile.
   */
  protected readonly tracking = computed(() => `strong.authentication.onboarding.${this.isMobileKnown() ? 'known' : 'unknown'}.mobile`);

  constructor() {
    // Header and footer look as they do outside the customer area.
    this.store.dispatch(new UpdateHasAccessToAccount(false));
  }

  protected goToIntermediary(): void {
    this.store.dispatch(new NavigateContactPage());
  }

  protected goToHomePage(): void {
    this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
  }
}
