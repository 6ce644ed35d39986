/*
 * Puts a check between the customer and the first step of the deposit. The phone number comes from
 * the authentication state, while the account is shown by its own component. Confirming dispatches
 * an action and opens the first step; the other way out is a link to the contact page.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { Store } from '@ngxs/store';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CONTACT_ROUTE } from 'app/core/app-constants';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import { ABOUT_GOODS } from 'app/home/rules/about-goods';
import { ExceptionalDepositConfirmInformation } from 'app/individual-retirement/state/deposit.actions';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { DebitedAccountComponent } from '../debited-account.component';
import { depositStep } from '../deposit-step';

/** Shows the account that will pay and the phone number that will receive the code, so that the customer can check them first. */
@Component({
  selector: 'ecl-exceptional-deposit-verify-information',
  imports: [DebitedAccountComponent, RouterLink, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    a {
      display: flex;
      align-items: center;
      justify-content: center;
      gap: 0.4rem;
      min-height: 4.4rem;
      color: var(--color-grey-800);
      text-decoration: none;
    }

    img {
      width: 1.6rem;
    }
  `,
  template: `
    <h1>{{ 'individual.retirement.exceptional_deposit.verify.title' | translate }}</h1>
    <div class="sheet">
      <p>{{ 'individual.retirement.exceptional_deposit.verify.info' | translate }}</p>
      <ecl-debited-account heading="individual.retirement.exceptional_deposit.verify.iban" />
      @if (phone(); as number) {
        <div>
          <h2>{{ 'individual.retirement.exceptional_deposit.verify.telephone' | translate }}</h2>
          <p>{{ number }}</p>
        </div>
      }
      <p>{{ 'individual.retirement.exceptional_deposit.verify.info_3' | translate }}</p>
      <lx-primary-button
        eclAction="individual.retirement.exceptional_deposit.verify.confirm"
        tracking="exceptional-deposit.information-verification.yes"
        (buttonClicked)="validInformationConfirm()"
      />
    </div>
    <p>
      <a
        [routerLink]="contactPage"
        [queryParams]="aboutGoods"
        [state]="{ allowBack: true }"
        trackEventClick="exceptional-deposit.information-verification.no"
      >
        <img src="assets/img/icons/chevron-right-grey.svg" alt="" />
        {{ 'individual.retirement.exceptional_deposit.contact_link' | translate }}
      </a>
    </p>
  `,
})
export class ExceptionalDepositVerifyInformationComponent {
  private readonly store = inject(Store);
  /**
   * Supplies the contract number and the facade that the confirmation needs.
   */
  private readonly step = depositStep('verification_informations');
  /**
   * A signal of the store, so the number appears or changes on the page when the user information
   * does.
   */
  private readonly userInfo = this.store.selectSignal(AuthenticationState.userInfo);

  /**
   * The user information may be missing, hence the optional access. If the result is empty, the
   * template leaves out the whole phone block, heading included.
   */
  protected readonly phone = computed(() => formatPhoneNumber(this.userInfo()?.telephoneMobile));
  /**
   * The leading slash makes the route absolute, so the link doesn't depend on where this page sits
   * in the route tree.
   */
  protected readonly contactPage = ['/', CONTACT_ROUTE];
  /**
   * Query parameters of the contact link. The template can only read members of the class, not
   * imported constants.
   */
  protected readonly aboutGoods = ABOUT_GOODS;

  /**
   * Both the confirmation and the navigation start here; the link to the contact page does
   * neither.
   */
  protected validInformationConfirm(): void {
    // Dispatched before the navigation starts, so that the confirmation reaches the store first.
    // The navigation doesn't wait for the dispatch to complete.
    this.store.dispatch(new ExceptionalDepositConfirmInformation());
    this.step.facade.navigateToStep1$(this.step.contractNumber);
  }
}
