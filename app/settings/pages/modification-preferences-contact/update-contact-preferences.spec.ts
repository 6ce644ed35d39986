import { TestBed } from '@angular/core/testing';
import { TranslatePipe } from '@ngx-translate/core';
import { Subject, of } from 'rxjs';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CustomerApiService } from 'app/contracts/api/customer-api.service';
import { PropositionApiService } from 'app/contracts/api/proposition-api.service';
import { CustomerInfoState } from 'app/contracts/state/customer-info.state';
import { CustomerProfileState } from 'app/contracts/state/customer-profile.state';
import { testApp } from 'app/testing/test-app';
import { UpdateContactPreferencesPage } from './update-contact-preferences.page';

it('sends all contact preferences together, and none before it knows the held ones', () => {
  const held = { contactCourrier: true, contactTel: false, contactSms: true, contactEmail: true };
  const contacts = { ...held, demarchageTavrel: false, demarchageVelnor: true, demarchageVelsam: false };
  const information = new Subject();
  const updateContactPreferences = vi.fn(() => of({}));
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
  send();
  expect(updateContactPreferences).not.toHaveBeenCalled();

  information.next({ contacts });
  fixture.detectChanges();
  const boxes = Array.from(page.querySelectorAll<HTMLLxCircularCheckboxElement>('lx-circular-checkbox'));
  expect(boxes.map(({ checked }) => checked)).toEqual([true, true, false, true, false, true, false]);
  boxes[1].dispatchEvent(new CustomEvent('lxClick', { detail: false }));
  send();
  expect(updateContactPreferences).toHaveBeenCalledExactlyOnceWith({ consentements: { ...contacts, contactSms: false } });
});
