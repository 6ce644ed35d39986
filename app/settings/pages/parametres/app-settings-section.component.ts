/*
 * Offers switches for the biometric login and for notifications, which depend on both the app's
 * state and the phone. The phone is asked when the section is created and whenever the document's
 * visibility changes, and its answers are kept in two signals. The switches show these answers
 * combined with the stored choices. A tap dispatches an action to the state, except that
 * notifications blocked by the phone lead to the phone's settings instead.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { ChangeNotifications, SettingsPageChangeBiometrics } from 'app/authentication/state/user.actions';
import { UserState } from 'app/authentication/state/user.state';
import { BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { DeviceService } from 'app/core/device/device.service';
import { LocalNotificationsService } from 'app/core/notifications/local-notifications.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { SwitchRowComponent } from './switch-row.component';

/** Settings of the phone app: the biometric login and notifications. */
@Component({
  selector: 'ecl-app-settings-section',
  imports: [AccordionRowComponent, SwitchRowComponent, TranslatePipe],
  // The phone's settings may have changed while the app was in the background.
  host: { '(document:visibilitychange)': 'askPhone()' },
  styles: `
    :host {
      display: block;
    }
  `,
  template: `
    <ecl-accordion-row
      blockId="section-6"
      [title]="'settings.title' | translate"
      icon="f32-assistance-2tools"
      tracking="settings.settings.accordeon"
    >
      <div class="rows">
        @if (hasBiometrics()) {
          <ecl-switch-row
            [title]="'settings.biometric.title' | translate"
            [text]="'settings.biometric.label' | translate"
            [isOn]="isBiometricLogin()"
            (turned)="updateBiometrics($event)"
          />
        }
        <ecl-switch-row
          [title]="'settings.notifications.title' | translate"
          [text]="'settings.notifications.label.' + (isNotified() ? 'allowed' : 'denied') | translate"
          [isOn]="isNotified()"
          (turned)="updateNotifications($event)"
        />
      </div>
    </ecl-accordion-row>
  `,
})
export class AppSettingsSectionComponent {
  private readonly biometrics = inject(BiometricAuthService);
  private readonly device = inject(DeviceService);
  private readonly notifications = inject(LocalNotificationsService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  /**
   * Off until the phone has answered, so the biometric row appears late rather than showing up and
   * vanishing again.
   */
  protected readonly hasBiometrics = signal(false);
  /**
   * What the phone permits, as opposed to what the customer chose in the app.
   */
  private readonly areNotificationsAllowed = signal(false);

  protected readonly isBiometricLogin = this.store.selectSignal(UserState.biometricsActivated);
  private readonly wantsNotifications = this.store.selectSignal(UserState.notificationActivated);
  /**
   * Needs both: a customer who wants notifications on a phone that blocks them sees the switch
   * off, with the text for denied. The stored choice remains, so the switch turns on again once
   * the phone allows them.
   */
  protected readonly isNotified = computed(() => this.wantsNotifications() && this.areNotificationsAllowed());

  constructor() {
    void this.askPhone();
  }

  /**
   * Also runs when the app goes into the background, as the event reports both directions. The
   * questions are asked one after the other, so the notification switch is updated only after the
   * biometric answer.
   */
  protected async askPhone(): Promise<void> {
    this.hasBiometrics.set(await this.biometrics.isAvailable());
    this.areNotificationsAllowed.set(await this.notifications.areEnabled());
  }

  protected updateBiometrics(isOn: boolean): void {
    // The new position becomes part of the event's name, for example
    // "settings.biometrics.switch.true".
    this.tracking.sendTrackEvent(`settings.biometrics.switch.${isOn}`);
    this.store.dispatch(new SettingsPageChangeBiometrics(isOn));
  }

  /** If the phone blocks notifications, opens the phone's settings, as the app can't allow them itself. */
  protected async updateNotifications(wantedState: boolean): Promise<void> {
    // Asks the phone again rather than trusting the signal, which may be out of date. On this path
    // the wish isn't stored; coming back from the settings changes the visibility, and the phone
    // is asked once more.
    if (!(await this.notifications.areEnabled())) {
      await this.device.openAppSettings();
      return;
    }
    // Read at the moment of the tap, as the customer information may have arrived after the
    // section was created.
    const idRce = this.store.selectSnapshot(CustomerInfoState.customerInfo).infosGeneralesClient?.idRce;
    const isFromBrokerNetwork = this.store.selectSnapshot(CustomerInfoSelectors.isFromBrokerNetwork);
    // Without this identifier nothing is dispatched and the stored choice stays as it was.
    if (idRce) this.store.dispatch(new ChangeNotifications({ wantedState, idRce, isFromBrokerNetwork }));
  }
}
