/*
 * Derives a list of buttons from the store through two chained computed signals. The first picks
 * the emergency numbers that suit the login state, the contracts and the customer data; the second
 * turns each into a label and a target to open. The list therefore follows changes in the store
 * while the modal is open. A tap hands the target to OutsideService, whether it is a phone link or
 * a web address.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { UserState } from 'app/authentication/state/user.state';
import { isCyberPreventionEligible } from 'app/contracts/rules/service-eligibility';
import { activeContracts } from 'app/contracts/state/contract.selectors';
import { EMERGENCY_ROUTE } from 'app/core/area-constants';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';
import { emergencyNumbers } from '../rules/emergency-numbers';

/** Shows the emergency numbers for the customer's contracts, or general ones if there are none. */
@Component({
  selector: 'ecl-emergency-modal',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './emergency.modal.scss',
  template: `
    <ecl-modal
      [dark]="true"
      [noPadding]="true"
      [label]="'home.quickAction.assistance' | translate"
      (closeButtonClicked)="dialog.dismiss(undefined, 'close')"
    >
      <ul>
        @for (item of items(); track $index) {
          <li>
            <button type="button" trackEventClick="emergency.call" [trackParams]="{ label: item.label }" (click)="open(item.target)">
              <img [src]="'assets/img/icons/emergency/' + item.icon + '.svg'" alt="" />
              <span>
                <span class="label">{{ item.label }}</span>
                @if (item.phone) {
                  <span class="phone">{{ item.phone }}</span>
                }
              </span>
              @if (!item.phone) {
                <lx-ionicon name="ios-arrow-forward" />
              }
            </button>
          </li>
        }
      </ul>
    </ecl-modal>
  `,
})
export class EmergencyModal {
  private readonly environment = inject(EnvironmentService).environment;
  private readonly outside = inject(OutsideService);
  private readonly store = inject(Store);
  private readonly text = translator();

  private readonly isLogged = this.store.selectSignal(UserState.isLogged);
  private readonly contracts = this.store.selectSignal(activeContracts);
  private readonly userInfo = this.store.selectSignal(AuthenticationState.userInfo);
  private readonly view = this.store.selectSignal(CustomerInfoState.visionClient);

  protected readonly dialog = inject(IonModalToken);

  /**
   * Contracts count only while the customer is logged in; otherwise the list is empty, whatever
   * the store still holds. A missing user info or reseau is passed on as an empty text.
   */
  private readonly numbers = computed(() => {
    const contracts = this.isLogged() ? this.contracts() : [];
    return emergencyNumbers(contracts, this.userInfo()?.reseau ?? '', isCyberPreventionEligible(this.view()));
  });

  /**
   * An entry without a phone number, or with an empty one, keeps its plain label and leads to the
   * digital assistance page. With a number, the label is put into a translated sentence and the
   * spaces are removed for the link: "12 34" becomes "tel:1234", while the button still shows "12
   * 34".
   */
  protected readonly items = computed(() =>
    this.numbers().map(({ icon, label, labelKey, phone }) => {
      // A label of its own wins over the translation key. An empty label counts as missing, and
      // with neither the type is an empty text, which is why the finished sentence is trimmed.
      const type = label || (labelKey ? this.text(labelKey) : '');
      return {
        icon,
        phone,
        label: phone ? this.text('emergency.item.label', { type }).trim() : type,
        target: phone ? `tel:${phone.replaceAll(' ', '')}` : this.environment.digitalAssistanceUrl,
      };
    }),
  );

  constructor() {
    // The modal opens without a navigation to this route, so the route is reported to tracking by
    // hand, once per creation.
    inject(TrackingService).sendTrackRouteForRouteId(`/${EMERGENCY_ROUTE}`);
  }

  protected open(target: string): void {
    this.outside.open(target);
  }
}
