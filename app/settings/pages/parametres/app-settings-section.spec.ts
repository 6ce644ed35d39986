/*
 * Checks where the notification switch ends up after a tap, depending on the phone's permission
 * and on the enrollment for push messages. The real states process the tap, while the device
 * services and the enrollment are replaced. The test plays the part of the switch element: it
 * moves the switch, sends the event, waits for the reaction and then reads the final position.
 */
import { TestBed } from '@angular/core/testing';
import { PushEnrollmentService } from 'app/authentication/state/push-enrollment.service';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { UserState } from 'app/authentication/state/user.state';
import { BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { DeviceService } from 'app/core/device/device.service';
import { LocalNotificationsService } from 'app/core/notifications/local-notifications.service';
import { AuthenticationStateUpdateCustomerInfo } from 'app/customer/state/customer-info.actions';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { testApp } from 'app/testing/test-app';
import { AppSettingsSectionComponent } from './app-settings-section.component';

describe('the notification switch', () => {
  // The two flags are the phone's permission and the result of the enrollment. In the last case
  // the enrollment would succeed, so only the phone's refusal can keep the switch off.
  it.each([
    ['the phone allows notifications', true, true, { isOn: true, hasOpenedPhoneSettings: false }],
    ['the enrollment fails', true, false, { isOn: false, hasOpenedPhoneSettings: false }],
    ['the phone blocks notifications', false, true, { isOn: false, hasOpenedPhoneSettings: true }],
  ])('shows whether notifications are on after a tap: %s', async (_, isAllowed, isEnrolled, expected) => {
    const openAppSettings = vi.fn();
    // Called only when the phone allows notifications, so its calls show which way the component
    // took.
    const enroll = vi.fn(async () => isEnrolled);
    const { store } = testApp({
      states: [AuthenticationState, CustomerInfoState, UserState],
      providers: [
        { provide: AccordionGroupDirective, useValue: { isCollapsed: () => false, forget: () => undefined } },
        { provide: BiometricAuthService, useValue: { isAvailable: async () => false } },
        { provide: DeviceService, useValue: { isApp: () => true, openAppSettings } },
        { provide: LocalNotificationsService, useValue: { areEnabled: async () => isAllowed } },
        { provide: PushEnrollmentService, useValue: { enroll } },
      ],
    });
    // The component dispatches no change of notifications without this identifier, so the first
    // two cases would never reach the enrollment.
    store.dispatch(new AuthenticationStateUpdateCustomerInfo({ infosGeneralesClient: { idRce: '7' } }));
    const fixture = TestBed.createComponent(AppSettingsSectionComponent);
    await fixture.whenStable();
    // Biometrics are reported as unavailable, so the notification row must be the only one; the
    // check below would reveal a second.
    const [row, ...others] = (fixture.nativeElement as HTMLElement).querySelectorAll('lx-list-item-black-title-1');
    expect(others).toEqual([]);
    // Like the real element, changes the switch before the event is sent.
    row.status = true;
    row.dispatchEvent(new CustomEvent('statusUpdate', { detail: true }));
    // Either the enrollment or the opening of the settings must have happened, and not both: the
    // two counts have to add up to one.
    await vi.waitFor(() => expect(enroll.mock.calls.length + openAppSettings.mock.calls.length).toBe(1));
    // The call alone isn't enough: its result still has to pass through the state and back to the
    // row.
    await fixture.whenStable();
    // The switch was set to on by hand, so in the failing cases this proves that the component
    // puts it back to off.
    expect({ isOn: row.status, hasOpenedPhoneSettings: openAppSettings.mock.calls.length > 0 }).toEqual(expected);
  });
});
