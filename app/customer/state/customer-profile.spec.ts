/*
 * Tests the profile state together with the states that it reads and changes, in a real store. One
 * proxy plays both API services: it records each call and answers from a table that a test fills
 * by method name. Before each test the global view is loaded and the recorded calls are emptied,
 * so a test sees just its own requests. The cases cover loading once, choosing contracts, changes
 * that fail, and the address of the partner's site.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import { Observable, Subject, firstValueFrom, of, throwError } from 'rxjs';
import { UpdateEmailSuccess, UpdateMobileSuccess } from 'app/authentication/state/authentication.actions';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CustomerInfoStateGetContractDetails } from 'app/contracts/state/contract.actions';
import { WindowService } from 'app/core/device/window.service';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { FetchReimbursements } from 'app/health/state/health.actions';
import { testApp } from 'app/testing/test-app';
import { CustomerApiService } from '../api/customer-api.service';
import type { Contract } from '../api/customer-records';
import { PropositionApiService } from '../api/proposition-api.service';
import { AuthenticationGuardGetGlobalCustomerView } from './customer-info.actions';
import * as CustomerInfoSelectors from './customer-info.selectors';
import { CustomerInfoState } from './customer-info.state';
import * as ProfileActions from './customer-profile.actions';
import { CustomerProfileState } from './customer-profile.state';

/**
 * Makes an active contract of the origin system '10' unless told otherwise, so a test names only
 * what matters to it.
 */
const contract = (numero: string, familleProduit: string, systemeOrigine = '10', actif = true): Contract => ({
  numero,
  actif,
  systemeOrigine,
  codeCie: '60',
  codePtf: '7',
  categorieFamille: { familleProduit },
});

/**
 * The contracts are picked so that each filter has something to refuse: H2 is a home contract that
 * is no longer active, and E02 is a savings contract that differs from E12 in its origin system.
 * The customer has no `contactPerso`, which the test of the mobile number relies on.
 */
const view = {
  clientReferent: {
    infosGeneralesClient: { dateNaissance: '26051960', profil: 'PART', situationPerso: { situationMaritale: '01', codeProfession: '56' } },
  },
  listeContrats: [
    contract('H', 'habitation'),
    contract('H2', 'habitation', '10', false),
    contract('S', 'sante'),
    contract('E12', 'epargne', '12'),
    contract('E02', 'epargne', '02'),
  ],
};

describe("the customer's profile", () => {
  let store: Store;
  // Answers by the name of the API method. A method without an entry answers with an empty object,
  // so a test lists only the answers that it cares about.
  let answers: Record<string, Observable<unknown>>;
  // The API calls in order, each as the method's name followed by its arguments.
  let calls: [string, ...unknown[]][];
  const opened = vi.fn();
  // The casts let one helper read selectors of different types, while the result keeps the type of
  // the selector's value.
  const read = <Value>(selector: (...values: never[]) => Value) => store.selectSnapshot(selector as never) as Value;
  const message = () => (store.selectSnapshot(StickyBoxState.isHidden) ? undefined : store.selectSnapshot(StickyBoxState.message).text);
  // Turns the outcome into a word, so a failed dispatch doesn't end the test. The default value is
  // for a dispatch that completes without emitting, which `firstValueFrom` would otherwise reject.
  const dispatch = (action: object) =>
    firstValueFrom(store.dispatch(action), { defaultValue: undefined }).then(
      () => 'done',
      () => 'failed',
    );

  beforeEach(async () => {
    calls = [];
    answers = { getVisionClient: of(view) };
    const api = new Proxy(
      {},
      {
        get: (_, name: string) =>
          // The object must have no `then`, or it would be taken for a promise.
          name !== 'then' &&
          ((...given: unknown[]) => {
            // Recorded when the method is called, not when its result is subscribed to.
            calls.push([name, ...given]);
            // The answer is looked up at the time of the call, so a test can replace it between
            // two dispatches.
            return answers[name] ?? of({});
          }),
      },
    );
    testApp({
      states: [AuthenticationState, CustomerInfoState, CustomerProfileState],
      environment: { tellavoUrl: 'https://site.example' },
      providers: [
        { provide: AuthenticationService, useValue: { getToken: () => 'token', getIdTokenExpiration: () => 9 } },
        { provide: CustomerApiService, useValue: api },
        { provide: PropositionApiService, useValue: api },
        { provide: WindowService, useValue: { window: { open: opened, history: { back: opened } } } },
      ],
    });
    store = TestBed.inject(Store);
    // The home page's requests and the changes of the situation need the customer and the
    // contracts. The call that loads them is removed from the list afterwards, or the counts below
    // would be one too high.
    await dispatch(new AuthenticationGuardGetGlobalCustomerView());
    calls = [];
  });

  it.each([
    ['contact', new ProfileActions.SettingsPageGetContactInformation(), 'getContactInformation'],
    ['paperless choice', new ProfileActions.SavingsDetailSectionGetDematerializationStatus(), 'getDematerializationStatus'],
    ['address', new ProfileActions.ContactStateGetAddress(), 'getAddress'],
    ['bank details', new ProfileActions.SettingsPageGetBankDetails(), 'getIbans'],
  ])('loads the %s once; after a failure, shows a message and loads it again the next time', async (_, action, call) => {
    answers[call] = throwError(() => new Error());
    await dispatch(action);
    expect(message()).toBe('app.error.default.technical.message');
    // The nested object is there for the address, whose loader takes `adressePostale` out of the
    // answer. The other loaders accept it as it is.
    answers[call] = of({ adressePostale: {} });
    expect([await dispatch(action), await dispatch(action)]).toEqual(['done', 'done']);
    // Three dispatches make two calls: the failed one and the one that succeeds. The third finds
    // the data in the store.
    expect(calls).toEqual([[call], [call]]);
  });

  it('loads bank details again after a change, always with a list of contracts', async () => {
    await dispatch(new ProfileActions.SettingsPageGetBankDetails());
    // The answer here is an empty object, so the list comes from the loader and not from the API.
    expect(read(CustomerInfoSelectors.bankDetails)?.contrats).toEqual([]);
    await dispatch(new ProfileActions.CustomerInfoStateResetBankDetails());
    await dispatch(new ProfileActions.CustomerInfoStateGetBankDetails());
    expect(calls).toHaveLength(2);
  });

  it("starts the home page's requests only for the contracts that they concern", async () => {
    const started: object[] = [];
    // The subscription must come before the dispatches, as this stream doesn't repeat earlier
    // actions.
    TestBed.inject(Actions)
      .pipe(ofActionDispatched(CustomerInfoStateGetContractDetails, FetchReimbursements))
      .subscribe((action) => started.push(action));
    await dispatch(new ProfileActions.HomePageGetHabitationDetails());
    await dispatch(new ProfileActions.HomePageGetReimbursementList());
    await dispatch(new ProfileActions.HomePageGetPropositions());
    // Only H is asked for its details, as H2 isn't active, and S is the only health contract. Of
    // the two savings contracts, E12 alone gets a request for proposals.
    expect(started).toEqual([new CustomerInfoStateGetContractDetails({ contract: view.listeContrats[0] }), new FetchReimbursements('S')]);
    expect(calls).toEqual([['getListProposition', '60', '7', 'E12']]);
  });

  it('shows a changed situation at once, and keeps the old one after a refusal', async () => {
    // The count is given as text and read back as a number.
    await dispatch(new ProfileActions.UpdateChildrenCountPageUpdateChildrenCount({ count: '3' }));
    expect(read(CustomerInfoSelectors.childrenCount)).toBe(3);
    answers['updateMaritalStatus'] = throwError(() => new HttpErrorResponse({ status: 500 }));
    await dispatch(new ProfileActions.UpdateMaritalStatusPageUpdateMaritalStatus('07'));
    expect([read(CustomerInfoSelectors.maritalStatus), message()]).toEqual(['01', 'settings.edit.customerData.personal.error']);
    // The refused change leaves the other fields of the situation alone, and the loader no longer
    // covers the page.
    expect([read(CustomerInfoSelectors.profession), store.selectSnapshot(LoaderState.isVisible)]).toEqual(['56', false]);
  });

  it('sends the last paperless choice, and restores the stored one after a failure', async () => {
    const choice = (dematIARD: boolean, dematSante: boolean) => ({
      dematerialisation: { dematIARD, dematSante, dematPrevoyanceRetraite: false, dematFinancier: false },
    });
    // The dispatches aren't awaited, as the first request never answers. The handler runs
    // synchronously, so the state can be checked right after the call.
    const choose = (...given: [boolean, boolean]) =>
      store.dispatch(new ProfileActions.SettingsPageSetIARDContractsDematerializationStatus(choice(...given)));
    const shown = () => read(CustomerInfoSelectors.dematerializationStatus);
    answers['getDematerializationStatus'] = of(choice(false, false));
    // Subjects keep both requests open until the test ends them, which makes it possible to turn a
    // second switch while the first request is under way.
    const [first, last] = [new Subject(), new Subject()];
    answers['updateDematerializationStatus'] = first;
    choose(true, false);
    answers['updateDematerializationStatus'] = last;
    choose(true, true);
    // The second choice has unsubscribed from the first request, was sent as a whole record, and
    // is shown before any answer.
    expect([first.observed, calls.at(-1), shown()]).toEqual([
      false,
      ['updateDematerializationStatus', choice(true, true)],
      choice(true, true),
    ]);
    // The failure makes the state load the status again. That answer still has both switches off,
    // so the display returns to it.
    last.error(new HttpErrorResponse({ status: 500 }));
    expect([shown(), message()]).toEqual([choice(false, false), 'app.error.default.technical.message']);
  });

  it('changes an e-mail address only in contact information that is already loaded', async () => {
    // No contact information is loaded yet. Storing the address alone would leave a record without
    // the phone numbers, so the state must stay undefined.
    await dispatch(new UpdateEmailSuccess('a@b.example'));
    expect(read(CustomerInfoSelectors.contactInformation)).toBeUndefined();
    answers['getContactInformation'] = of({ email: 'old@b.example', telephoneFixe: '01' });
    await dispatch(new ProfileActions.SettingsPageGetContactInformation());
    await dispatch(new UpdateEmailSuccess('a@b.example'));
    expect(read(CustomerInfoSelectors.contactInformation)).toEqual({ email: 'a@b.example', telephoneFixe: '01' });
  });

  it('loads the bank details again, without a message, once a customer without a mobile number has one', async () => {
    // The failing answer shows that this reload is silent: the customer has just changed the
    // number successfully, and a message would confuse.
    answers['getIbans'] = throwError(() => new Error());
    await dispatch(new UpdateMobileSuccess('0639980002'));
    expect([calls, message()]).toEqual([[['getIbans']], undefined]);
    // The first change has put a mobile number into the customer's record, so the second one no
    // longer asks for the bank details.
    await dispatch(new UpdateMobileSuccess('0639980003'));
    expect(calls).toHaveLength(1);
  });

  it("opens the partner's site on a proposal", async () => {
    const payload = { numeroContract: '12/A 3', numeroArbitrage: 'P1', codeCompagnie: '60', codePortefeuille: '7' };
    await dispatch(new ProfileActions.ContractListComponentNavigateToTellavo(payload));
    // The path is encoded as a whole: the slash inside the contract number becomes %2F like the
    // others, and the space becomes %20.
    const redirection = 'contrat%2F12%2FA%203%2Fproposition-arbitrage%2FP1';
    expect(opened).toHaveBeenLastCalledWith(
      `https://site.example/connexion?source=kvo&redirection=${redirection}&codeCompagnie=60&codePortefeuille=7#id_token_expires_at=9&id_token=token`,
      '_blank',
      'noopener',
    );
  });

  // The fiftieth birthday itself, 26 May 2026, doesn't count yet; the day after does. The birth
  // date is written as day, month and year without separators.
  it.each([
    ['2026-05-26', false],
    ['2026-05-27', true],
  ])('counts somebody born on 26 May 1976 as a senior on %s: %s', async (today, expected) => {
    // Only the date is faked, so real timers go on working. A time without a zone is local, and
    // noon keeps the day clear of midnight.
    vi.useFakeTimers({ now: new Date(`${today}T12:00`), toFake: ['Date'] });
    const born = { clientReferent: { infosGeneralesClient: { dateNaissance: '26051976', profil: 'PRO' } } };
    expect((CustomerInfoSelectors.isSenior as (customer: object) => boolean)(born.clientReferent)).toBe(expected);
    vi.useRealTimers();
  });
});
