/*
 * Checks the page for the profession from an empty list to the sent action. The API services are
 * replaced, and the reference tables answer only when the test says so, which makes the time
 * before loading visible. The order matters: the customer is loaded first, then the component is
 * created, then the tables arrive.
 */
import { TestBed } from '@angular/core/testing';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Actions, ofActionDispatched } from '@ngxs/store';
import { Subject, firstValueFrom, of } from 'rxjs';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CustomerApiService } from 'app/customer/api/customer-api.service';
import { ReferencesApiService } from 'app/customer/api/references-api.service';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { UpdateProfessionPageUpdateProfession } from 'app/customer/state/customer-profile.actions';
import { ReferencesState } from 'app/customer/state/references.state';
import { ReactiveWebFormsDirective } from 'app/design-system/reactive-web-forms.directive';
import { testApp } from 'app/testing/test-app';
import { UpdateProfileDataFormWithDropdownComponent } from './update-profile-data-form-with-dropdown.component';

it('a page opened by its URL shows the choices when they are loaded, and sends the code of the chosen one', async () => {
  // One subject for each table name, created when the table is requested. The test looks it up
  // later by the same name to send the answer.
  const tables = new Map<string, Subject<unknown>>();
  const getReferenceTable = (name: string) => tables.set(name, new Subject()).get(name);
  // The code exists only in the second table below, so the test also covers a current value from
  // there.
  const infosGeneralesClient = { situationPerso: { codeProfession: '21' } };
  // Without their components, `ecl-profile-edit` and `ecl-state-box` remain plain elements, which
  // the component's schema permits. The dropdown is therefore rendered whatever the status is, and
  // `send` can be raised as a DOM event.
  TestBed.overrideComponent(UpdateProfileDataFormWithDropdownComponent, {
    set: { imports: [ReactiveFormsModule, ReactiveWebFormsDirective, TranslatePipe] },
  });
  const { store } = testApp({
    states: [AuthenticationState, CustomerInfoState, ReferencesState],
    providers: [
      { provide: AuthenticationService, useValue: {} },
      {
        provide: CustomerApiService,
        useValue: { getVisionClient: () => of({ clientReferent: { infosGeneralesClient }, listeContrats: [] }) },
      },
      { provide: ReferencesApiService, useValue: { getReferenceTable } },
    ],
  });
  // The component reads the current profession once, when it starts, so the customer has to be in
  // the store by then.
  await firstValueFrom(store.dispatch(new AuthenticationGuardGetGlobalCustomerView()));
  const sent: string[] = [];
  // Subscribed before anything is sent, as earlier actions would not be repeated.
  TestBed.inject(Actions)
    .pipe(ofActionDispatched(UpdateProfessionPageUpdateProfession))
    .subscribe(({ profession }) => sent.push(profession));
  const fixture = TestBed.createComponent(UpdateProfileDataFormWithDropdownComponent);
  fixture.componentRef.setInput('data', 'profession');
  // The first change detection runs `ngOnInit`, which requests the tables. Before it, the map has
  // no subjects.
  fixture.detectChanges();
  const find = <T extends HTMLElement>(tag: string) => (fixture.nativeElement as HTMLElement).querySelector<T>(tag)!;
  const list = find<HTMLLxInputFieldDropdownElement>('lx-input-field-dropdown');
  // No table has answered yet, so the list exists but is empty.
  expect(list.elementList).toEqual([]);

  // The answers come separately, and the page has to join them into one list, the first table
  // before the second.
  tables.get('CSP')!.next([{ codeParam: '2', valeurParam: 'Artisan' }]);
  tables.get('CSP_2')!.next([{ codeParam: '21', valeurParam: 'Artisan boulanger' }]);
  fixture.detectChanges();
  expect(list.elementList).toEqual([
    { key: '2', titleUp: 'Artisan' },
    { key: '21', titleUp: 'Artisan boulanger' },
  ]);
  // Sent without a choice: the field still holds the customer's current code, '21'.
  find('ecl-profile-edit').dispatchEvent(new CustomEvent('send'));
  // Choosing an entry puts its key into the field, so the next `send` carries '2' instead of '21'.
  list.dispatchEvent(new CustomEvent('lxClick', { detail: '2' }));
  find('ecl-profile-edit').dispatchEvent(new CustomEvent('send'));
  expect(sent).toEqual(['21', '2']);
});
