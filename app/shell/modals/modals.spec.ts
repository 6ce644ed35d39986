/*
 * Covers the modals on two levels. The text modal and those built on it are rendered with a fake
 * dialog and fake tracking, then pressed, to check the closing role, the tracked key and the
 * resulting page. The functions that open a modal and act on its answer get a fake modal service
 * that answers at once, so only their dispatched actions count. The last test uses the real modal
 * service with Ionic.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { IonModalToken, provideIonicAngular } from '@ionic/angular';
import { openEligibilityErrorModal } from 'app/contracts/state/deposit-eligibility';
import { openEligibilityWithoutMobileForIbanUpdateModal, openNoEligibilityForIbanUpdateModal } from 'app/contracts/state/iban-eligibility';
import { ModalService } from 'app/core/modals/modal.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { NavigateToFastFormPage } from 'app/online-forms/state/fast-form-navigation.actions';
import { testApp } from 'app/testing/test-app';
import { RequestCancelModal } from './request-cancel.modal';
import { SettingsInfoModal } from './settings-info.modal';
import { TextModal } from './text.modal';

describe('a text modal', () => {
  // The slash in the contract "12/A" is encoded, so it stays one segment. Split at "/", the URL
  // ends in "demande-remboursement", "12%2FA", "etape-2", and the third from the end is the
  // request type that appears in the tracking key below.
  const PAGE = '/sante/demande-remboursement/12%2FA/etape-2';
  const KEY = 'health.demande-remboursement.cancel.popin.clic.on';
  const INFO = { modalTitle: 'title', modalText: 'text', buttonText: 'button', modalTrackEventName: 'info.button' };
  // Has to return a promise that resolves, because the text modal navigates only after the dialog
  // is dismissed.
  const dismiss = vi.fn(async () => true);
  const sendTrackEvent = vi.fn();

  // Creates the modal, sets its inputs before the first rendering, and presses the button with the
  // given text. A text that no button has, such as "close" for the settings modal, presses the
  // link with the icon instead.
  function press(text: string, component: Type<unknown>, inputs: object): void {
    const fixture = TestBed.createComponent(component);
    Object.entries(inputs).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    fixture.detectChanges();
    const page = fixture.nativeElement as HTMLElement;
    const buttons = Array.from(page.querySelectorAll('lx-primary-button'));
    // The label is looked up in the element's `text` property, not in its rendered content.
    const button = buttons.find((element) => (element as { text?: string }).text === text);
    if (button) button.dispatchEvent(new CustomEvent('buttonClicked'));
    else page.querySelector('lx-link-with-icon')!.dispatchEvent(new Event('click'));
  }

  beforeEach(() => {
    vi.clearAllMocks();
    testApp({
      providers: [
        { provide: IonModalToken, useValue: { dismiss } },
        { provide: TrackingService, useValue: { sendTrackEvent } },
      ],
    });
  });

  // The last four columns are the pressed text, the role given to the dialog, the tracked key and
  // the final URL. A role of undefined means that a button without a role was pressed.
  it.each<[string, Type<unknown>, object, string, string | undefined, string | undefined, string]>([
    ['reports that its button was pressed', SettingsInfoModal, INFO, 'button', undefined, 'info.button', PAGE],
    ['reports that it was only closed', SettingsInfoModal, INFO, 'close', 'close', undefined, PAGE],
    ['keeps the request', RequestCancelModal, {}, 'health.back.request.label', 'close', `${KEY}.close`, PAGE],
    ['leaves the request', RequestCancelModal, {}, 'health.cancel.request.label', undefined, `${KEY}.confirm`, '/accueil'],
  ])('%s', async (_, component, inputs, pressed, role, sentKey, url) => {
    const router = TestBed.inject(Router);
    // Must be done before the modal is created: the request modal reads the URL once, when its
    // fields are initialised.
    await router.navigateByUrl(PAGE);
    press(pressed, component, inputs);
    // Needs no waiting: without an action, the press reaches `dismiss` synchronously. The
    // navigation comes after it, so the URL is awaited.
    expect(dismiss).toHaveBeenCalledExactlyOnceWith(undefined, role);
    await vi.waitFor(() => expect(router.url).toBe(url));
    // Comparing all calls also rules out a second event, or one where none is expected.
    expect(sendTrackEvent.mock.calls).toEqual(sentKey ? [[sentKey]] : []);
  });

  it.each([
    ['/contact?sujet=biens', '/contact?sujet=biens', false],
    ['https://partner.example/contact', '/', true],
  ])('leaves only links to other sites to the browser: %s', async (address, opened, isLeft) => {
    const fixture = TestBed.createComponent(TextModal);
    fixture.componentRef.setInput('paragraphs', [`<a href="${address}">contact</a>`]);
    fixture.detectChanges();
    const link = (fixture.nativeElement as HTMLElement).querySelector('a')!;
    // `dispatchEvent` returns false if a listener has prevented the default, so true means that
    // the browser would follow the link. The event must bubble, for the listener is on the host
    // element, and be cancelable, or the result would be true in both cases.
    expect(link.dispatchEvent(new Event('click', { bubbles: true, cancelable: true }))).toBe(isLeft);
    await vi.waitFor(() => expect(TestBed.inject(Router).url).toBe(opened));
  });

  it("stays open until its button's action is done", async () => {
    // A placeholder until the action runs; the promise then puts its own `resolve` here.
    let finish = () => undefined as void;
    const action = () => new Promise<void>((resolve) => (finish = resolve));
    press('button', TextModal, { buttons: [{ text: 'button', action }] });
    // A timer fires after the pending promise callbacks, so a modal that didn't wait for its
    // action would have been dismissed by now.
    await new Promise((resolve) => setTimeout(resolve));
    expect(dismiss).not.toHaveBeenCalled();
    finish();
    await vi.waitFor(() => expect(dismiss).toHaveBeenCalled());
  });
});

describe('bank details that cannot be changed here', () => {
  const CONTRACT = { fastProductFamilly: 'sante', idProduct: '12/A' };

  it.each([
    ['a contract', openNoEligibilityForIbanUpdateModal, CONTRACT, new NavigateToFastFormPage({ branchId: 'sante', contractId: '12/A' })],
    ['the profile', openNoEligibilityForIbanUpdateModal, undefined, new NavigateToFastFormPage({})],
    ['no mobile number', openEligibilityWithoutMobileForIbanUpdateModal, undefined, new NavigateContactPage()],
  ])('lead to a form or to the contacts, but only if the customer agrees: %s', async (_, open, contract, action) => {
    // Undefined stands for agreement and "close" for refusal. Each role gets its own mock, so the
    // calls of one can't hide those of the other.
    for (const role of [undefined, 'close']) {
      const dispatch = vi.fn();
      // No modal is rendered: the fake service only returns the role, as if the customer had
      // already answered.
      await open({ open: async () => ({ role }) } as unknown as ModalService, dispatch, contract);
      expect(dispatch.mock.calls).toEqual(role === 'close' ? [] : [[action]]);
    }
  });
});

it('a deposit refused because of missing bank details leads to the forms of its contract', async () => {
  const dispatch = vi.fn();
  // The role "requests" is the answer that leads to the forms.
  const modals = { openText: async () => ({ role: 'requests' }) } as unknown as ModalService;
  const tracking = { sendTrackRouteForData: vi.fn(), sendTrackEvent: vi.fn() } as unknown as TrackingService;
  await openEligibilityErrorModal(modals, tracking, dispatch, '448/1', { codeMotifIneligibilite: 'IBAN_ABSENT' });
  // The contract number is passed on unchanged, slash included, and exactly one action is
  // expected.
  expect(dispatch.mock.calls).toEqual([[new NavigateToFastFormPage({ branchId: 'retraite-individuelle', contractId: '448/1' })]]);
});

describe('a modal', () => {
  it('does not open if the customer leaves the page while it is loading', async () => {
    testApp({ providers: [provideIonicAngular()] });
    // The loader itself leaves the page before it returns the component, so the change of page
    // surely falls within the loading time.
    const load = async () => {
      await TestBed.inject(Router).navigateByUrl('/connexion');
      return RequestCancelModal;
    };
    // The result is the same as for a modal that the customer has closed, so callers that check
    // for "close" do nothing further.
    expect(await TestBed.inject(ModalService).open(load)).toEqual({ role: 'close' });
    expect(document.querySelector('ion-modal')).toBeNull();
  });
});
