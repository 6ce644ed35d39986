/*
 * Drives the address page through the events of its custom elements, with the real `SharedState`
 * and replaced services. `open` builds the page and returns helpers: some act like the customer,
 * one answers the latest search, and others read what the page passes to its elements. Searches
 * stay pending until a test ends them, so the states before, during and after a search can be
 * checked. The update actions that reach the store are collected in `sent`.
 */
import { TestBed } from '@angular/core/testing';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Actions, ofActionDispatched } from '@ngxs/store';
import { Observable, Subject, of } from 'rxjs';
import { AddressSuggestionService } from 'app/core/addresses/address-suggestion.service';
import { ModalService } from 'app/core/modals/modal.service';
import { BankHolidaysApiService } from 'app/customer/api/bank-holidays-api.service';
import { UpdateAddressPageUpdateAddress } from 'app/customer/state/customer-profile.actions';
import { SharedState } from 'app/customer/state/shared.state';
import { ReactiveWebFormsDirective } from 'app/design-system/reactive-web-forms.directive';
import { testApp } from 'app/testing/test-app';
import { UpdateAddressPage } from './update-address.page';

const [LYON, RENNES] = [
  { street: '12 RUE DES TILLEULS', postalCode: '69003', city: 'LYON' },
  { street: '12 RUE DES ARTISANS', postalCode: '35000', city: 'RENNES' },
];
/**
 * Has to equal the title of the formatted suggestion, as the page finds the chosen address by
 * comparing texts.
 */
const textOf = ({ street, postalCode, city }: typeof LYON) => `${street} ${postalCode} ${city}`;

describe('the address page', () => {
  // Shared by all the tests, so `open` clears its calls first. The answer lets the update go
  // ahead.
  const validateAddress = vi.fn((): Observable<unknown> => of({ validerAdresseRetourElt: { normalisation: 'O' } }));

  function open() {
    validateAddress.mockClear();
    // One subject for each search, in order. `push` returns the new length, so subtracting 1 gives
    // the index of the subject just added, and the length tells how many searches were started.
    const searches: Subject<unknown>[] = [];
    // Leaves out the design system and the page's frame. Their tags stay as plain elements on
    // which Angular sets the bound values as properties, and that is where `canSubmit`, `link` and
    // `messages` read them.
    TestBed.overrideComponent(UpdateAddressPage, { set: { imports: [ReactiveFormsModule, ReactiveWebFormsDirective, TranslatePipe] } });
    testApp({
      states: [SharedState],
      providers: [
        {
          provide: AddressSuggestionService,
          useValue: { validateAddress, searchAddress: () => searches[searches.push(new Subject()) - 1] },
        },
        { provide: BankHolidaysApiService, useValue: {} },
        { provide: ModalService, useValue: { openText: async () => ({ role: 'confirm' }) } },
      ],
    });
    const sent: unknown[] = [];
    // Subscribed before the page exists, so no update is missed. Only the three parts that the
    // tests compare are kept.
    TestBed.inject(Actions)
      .pipe(ofActionDispatched(UpdateAddressPageUpdateAddress))
      .subscribe(({ payload: { address } }) => sent.push([address.nomRue, address.codePostal, address.localite]));
    const fixture = TestBed.createComponent(UpdateAddressPage);
    fixture.detectChanges();
    const find = (tag: string) => (fixture.nativeElement as HTMLElement).querySelector<HTMLElement & Record<string, unknown>>(tag)!;
    const tell = (tag: string, event: string, detail?: unknown) => {
      find(tag).dispatchEvent(new CustomEvent(event, { detail }));
      fixture.detectChanges();
    };
    return {
      sent,
      searches,
      tell,
      canSubmit: () => find('ecl-profile-edit')['canSubmit'],
      link: () => find('lx-input-field-dropdown')['linkText'],
      messages: () => find('lx-input-field-dropdown')['validatorsErrors'],
      type: (text: string) => {
        // The element's value is set before the event, as a real input would have done by the time
        // it reports a change.
        find('lx-input-field-dropdown')['ngModelVar'] = text;
        tell('lx-input-field-dropdown', 'lxInput');
      },
      find: (...found: (typeof LYON)[]) => {
        // Answers the latest search. It has to complete as well, since a value alone would leave
        // the search running.
        searches.at(-1)!.next(found);
        searches.at(-1)!.complete();
        fixture.detectChanges();
      },
    };
  }

  it('sends the chosen suggestion, and drops it when the text changes', () => {
    const page = open();
    // 9 characters, one too few for a search. The next text has 10.
    page.type('12 rue de');
    expect(page.searches).toHaveLength(0);
    page.type('12 rue des');
    page.find(LYON, RENNES);
    page.tell('lx-input-field-dropdown', 'lxClick', textOf(RENNES));
    // Choosing a suggestion changes the text too, but the match ends `checkSearch` before a second
    // search.
    expect([page.canSubmit(), page.searches.length]).toEqual([true, 1]);
    page.tell('ecl-profile-edit', 'send');
    expect([page.sent, validateAddress.mock.calls.length]).toEqual([[['12 RUE DES ARTISANS', '35000', 'RENNES']], 1]);
    // The address goes as soon as the text no longer matches it.
    page.type('1');
    expect(page.canSubmit()).toBe(false);
  });

  it('accepts a suggestion that is already the text of the field', () => {
    const page = open();
    page.type(textOf(LYON));
    page.find(LYON);
    // The suggestion arrived after the text, so nothing has compared them yet. The `update` event
    // below makes the field report its value again.
    expect(page.canSubmit()).toBe(false);
    page.tell('lx-input-field-dropdown', 'update', { value: { titleUp: textOf(LYON) } });
    expect(page.canSubmit()).toBe(true);
  });

  it('sends an address that is not suggested after the customer has confirmed it', async () => {
    const page = open();
    page.type('3 chemin neuf 69003 Lyon');
    page.find(LYON);
    // Leaving the field without an address gives the first error, which the confirmation then has
    // to remove.
    page.tell('lx-input-field-dropdown', 'lxBlur');
    await vi.waitFor(() => expect(page.messages()).toEqual(['settings.edit.address.error.street.invalid']));
    page.tell('lx-input-field-dropdown', 'linkClicked');
    await vi.waitFor(() => expect(page.messages()).toEqual([]));
    page.tell('ecl-profile-edit', 'send');
    // Sent twice on purpose: the first submission uses the confirmation and skips the validation,
    // while the second one is validated. Hence two updates but a single call.
    page.tell('ecl-profile-edit', 'send');
    const address = ['3 CHEMIN NEUF', '69003', 'LYON'];
    expect([page.sent, validateAddress.mock.calls.length]).toEqual([[address, address], 1]);
  });

  it.each([
    ['finds nothing', (search: Subject<unknown>) => (search.next([]), search.complete()), true],
    ['fails', (search: Subject<unknown>) => search.error(new Error()), true],
    ['is still running', () => undefined, false],
  ])('offers to use the typed address only after the search: the search %s', (_, end, isOffered) => {
    const page = open();
    page.type('5 rue neuve 75011 paris');
    end(page.searches[0]);
    page.tell('lx-input-field-dropdown', 'lxFocus');
    expect(page.link()).toBe(isOffered ? 'settings.edit.address.dropdown.link' : '');
    // Too short for a new search, so the offer that belonged to the previous text has to vanish.
    page.type('5 rue');
    expect(page.link()).toBe('');
  });

  it('requires a postcode and a town', async () => {
    const page = open();
    // Long enough to be searched, but without a postcode and a town no address can be read from
    // it, even after the customer confirms.
    page.type('3 chemin neuf');
    page.find(LYON);
    page.tell('lx-input-field-dropdown', 'linkClicked');
    await vi.waitFor(() => expect(page.messages()).toEqual(['settings.edit.address.error.street.format']));
    expect(page.canSubmit()).toBe(false);
  });
});
