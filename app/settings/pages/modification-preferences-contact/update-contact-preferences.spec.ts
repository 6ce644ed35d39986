/*
 * Checks that the preferences page sends nothing before its data has arrived and afterwards sends
 * every preference, changed or not. The real states run behind the page, and only the API is
 * replaced, with an answer the test releases itself. The child components are left out, so the
 * test talks to plain elements through their events. It runs once with stored preferences and once
 * without.
 */
import { TestBed } from '@angular/core/testing';
import { TranslatePipe } from '@ngx-translate/core';
import { Subject, of } from 'rxjs';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CustomerApiService } from 'app/customer/api/customer-api.service';
import { PropositionApiService } from 'app/customer/api/proposition-api.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { CustomerProfileState } from 'app/customer/state/customer-profile.state';
import { testApp } from 'app/testing/test-app';
import { UpdateContactPreferencesPage } from './update-contact-preferences.page';

/**
 * Written out here instead of derived from the page, so a box that gets lost there fails the test.
 * The keys follow the order on the screen, as their values are compared with the boxes by
 * position.
 */
const NONE = {
  contactEmail: false,
  contactSms: false,
  contactTel: false,
  contactCourrier: false,
  demarchageVelsam: false,
  demarchageVelnor: false,
  demarchageTavrel: false,
};
/**
 * Overriding a key after a spread keeps its place, so the order still matches the boxes.
 */
const SOME = { ...NONE, contactEmail: true, contactSms: true, contactCourrier: true, demarchageVelnor: true };

it.each([
  ['stored preferences', SOME, SOME],
  ['no stored preferences', undefined, NONE],
])('sends all contact preferences together, and only after they are loaded: %s', (_, contacts, shown) => {
  // Emits nothing until told to, which holds the page in its loading phase.
  const information = new Subject();
  const updateContactPreferences = vi.fn(() => of({}));
  // Replaces all imports of the page, so the frame, the sections and the state box remain unknown
  // elements without logic. Their content is always rendered, and an output binding such as send
  // listens for a DOM event of that name.
  TestBed.overrideComponent(UpdateContactPreferencesPage, { set: { imports: [TranslatePipe] } });
  testApp({
    states: [AuthenticationState, CustomerInfoState, CustomerProfileState],
    providers: [
      { provide: AuthenticationService, useValue: {} },
      { provide: CustomerApiService, useValue: { getContactInformation: () => information, updateContactPreferences } },
      { provide: PropositionApiService, useValue: {} },
    ],
  });
  const fixture = TestBed.createComponent(UpdateContactPreferencesPage);
  const page = fixture.nativeElement as HTMLElement;
  const send = () => page.querySelector('ecl-profile-edit')!.dispatchEvent(new CustomEvent('send'));
  fixture.detectChanges();
  // Sent while the preferences are still undefined, so the page must ignore it.
  send();
  expect(updateContactPreferences).not.toHaveBeenCalled();

  information.next({ contacts });
  fixture.detectChanges();
  const boxes = Array.from(page.querySelectorAll<HTMLLxCircularCheckboxElement>('lx-circular-checkbox'));
  expect(boxes.map(({ checked }) => checked)).toEqual(Object.values(shown));
  // The second box is contactSms. The click asks for the opposite of what is shown: false for the
  // stored preferences, true for the empty ones.
  boxes[1].dispatchEvent(new CustomEvent('lxClick', { detail: !shown.contactSms }));
  send();
  // Exactly once also covers the early attempt, which must not be made up for after loading.
  expect(updateContactPreferences).toHaveBeenCalledExactlyOnceWith({ consentements: { ...shown, contactSms: !shown.contactSms } });
});
