/*
 * Renders the real page with the real form fields, while the store's answers and the date are
 * faked. The test plays a customer who picks a day and a slot, changes to another day and submits,
 * possibly hours later. It checks both the error shown at the slot field and the requests that
 * reach the store.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CalendarDate } from 'app/core/formats/calendar-date';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { SharedState } from 'app/customer/state/shared.state';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { testApp } from 'app/testing/test-app';
import { SendCallbackRequest } from '../../state/contact.actions';
import { CallbackRequestPage } from './callback-request.page';

describe('the form to request a call back', () => {
  // Only `Date` is faked, so timers and promises run as usual. At 10:00 on this Monday, the
  // morning slot has closed (09:00) and the afternoon slot is open until 14:00.
  beforeEach(() => vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-12-14T10:00') }));
  afterEach(() => vi.useRealTimers());

  // The first slot is lost on the change to today. The second is kept and sent. The third is still
  // on offer when chosen but not at 14:00, as the limit itself is excluded, so nothing is sent.
  it.each([
    ['matin', '10:00', false, []],
    ['après-midi', '10:00', true, ['après-midi']],
    ['après-midi', '14:00', true, []],
  ])(
    'keeps the time slot "%s" after a change to today if the slot is still offered at %s, otherwise asks again',
    (chosen, sentAt, isOffered, sent) => {
      // Keyed by the selector objects that the page passes to the store. The list needs at least
      // one holiday, or the page would offer no days.
      const held = new Map<unknown, unknown>([
        [AuthenticationState.userInfo, { nom: 'Roy', prenom: 'Léa', reseau: 'AGENT' }],
        [CustomerInfoState.customerInfo, { infosGeneralesClient: { profil: 'PART' } }],
        [CustomerInfoSelectors.contactInformation, { telephoneFixe: '0199000001' }],
        [SharedState.bankHolidays, [CalendarDate.read('2026-12-25')]],
        [SharedState.bankHolidaysStatus, 'loaded'],
      ]);
      TestBed.overrideComponent(CallbackRequestPage, {
        set: { imports: [FormFieldsComponent, ReactiveFormsModule, TranslatePipe] },
      });
      const { store } = testApp();
      // Taken before the spies are installed. Otherwise the fallback for other keys would call the
      // mock again without end.
      const { selectSnapshot, selectSignal } = store;
      vi.spyOn(store, 'selectSnapshot').mockImplementation((key) => (held.has(key) ? held.get(key) : selectSnapshot.call(store, key)));
      vi.spyOn(store, 'selectSignal').mockImplementation((key) => (held.has(key) ? signal(held.get(key)) : selectSignal.call(store, key)));
      // `EMPTY` completes without a value, so the page's success handler doesn't run and no
      // navigation starts.
      const dispatch = vi.spyOn(store, 'dispatch').mockReturnValue(EMPTY);
      const fixture = TestBed.createComponent(CallbackRequestPage);
      fixture.detectChanges();
      const choose = (tag: string, detail: string) => {
        (fixture.nativeElement as HTMLElement).querySelector(tag)!.dispatchEvent(new CustomEvent('lxClick', { detail }));
        // Also runs the page's effects, so the next choice meets up-to-date lists.
        fixture.detectChanges();
      };
      choose('lx-radio-buttons-list', '15122026');
      choose('lx-input-field-dropdown', chosen);
      choose('lx-radio-buttons-list', '14122026');
      const { showErrorState, validatorsErrors } = (fixture.nativeElement as HTMLElement).querySelector('lx-input-field-dropdown')!;
      expect([showErrorState, validatorsErrors]).toEqual([
        true,
        isOffered ? [] : ['callbackRequest.form.section.availabilities.error.required'],
      ]);
      // Only the clock moves here, without change detection, so the page must notice the closed
      // slot by itself on submit.
      vi.setSystemTime(new Date(`2026-12-14T${sentAt}`));
      (fixture.nativeElement as HTMLElement).querySelector('form')!.dispatchEvent(new Event('submit'));
      // Leaves out the two loading actions that the page dispatches when it is created.
      const requests = dispatch.mock.calls.flatMap(([action]) => (action instanceof SendCallbackRequest ? [action.payload] : []));
      expect(requests).toEqual(
        sent.map((callbackTimeSlot) => ({
          lastname: 'Roy',
          firstname: 'Léa',
          company: null,
          phone: '0199000001',
          callbackDate: '14122026',
          callbackTimeSlot,
          comments: null,
        })),
      );
    },
  );
});
