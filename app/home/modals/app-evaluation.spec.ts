/*
 * Runs the suggestion path of the modal against a fake dialog, device and mail program. Each row
 * gives a title, whether a mail account exists, whether the e-mail opens, and the role with which
 * the dialog must close; undefined means that it stays open.
 */
import { TestBed } from '@angular/core/testing';
import { IonModalToken } from '@ionic/angular';
import { UserState } from 'app/authentication/state/user.state';
import { DeviceService } from 'app/core/device/device.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { testApp } from 'app/testing/test-app';
import { AppEvaluationModal } from './app-evaluation.modal';

it.each([
  ['opens an e-mail, then closes for good', true, true, 'close'],
  ['reports that the phone has no mail account, and stays open', false, false, undefined],
  ['reports a missing mail account also if only opening the e-mail fails, and stays open', true, false, undefined],
])('if the customer does not like the app, the modal %s', async (_, hasAccount, opens, closed) => {
  const [compose, dismiss] = [vi.fn(() => (opens ? Promise.resolve() : Promise.reject(new Error('No mail program')))), vi.fn()];
  const device = { isApp: () => true, getDeviceInfo: async () => ({ model: 'P1' }), getAppInfo: async () => ({ version: '4' }) };
  const { message } = testApp({
    states: [UserState],
    providers: [
      { provide: IonModalToken, useValue: { dismiss } },
      { provide: DeviceService, useValue: device },
      {
        provide: PLATFORM,
        useValue: { mail: { hasAccount: async () => hasAccount, compose }, preferences: { set: async () => undefined } },
      },
    ],
  });
  const modal = TestBed.createComponent(AppEvaluationModal).componentInstance;
  // Bracket access lets the test call a protected method.
  await modal['sendSuggestion']();
  // The role is the second argument of dismiss. Without a call the chain yields undefined, which
  // is what the rows that stay open expect.
  expect(dismiss.mock.calls[0]?.[1]).toBe(closed);
  // A rejected attempt counts as a call, so the third row expects one and the second none.
  expect(compose).toHaveBeenCalledTimes(hasAccount ? 1 : 0);
  expect(message()).toBe(closed ? undefined : 'app.evaluation.mail.account.error');
});
