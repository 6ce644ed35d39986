import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { Subject } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { NetworkError } from 'app/core/http/network-error';
import { ModalService } from 'app/core/modals/modal.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import type { Contract } from 'app/customer/api/customer-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { ContractDetailsApiService } from '../api/contract-details-api.service';
import { ContractTabId } from '../rules/contract-tabs';
import { ContractNavigateState } from './contract-navigate.state';
import * as Actions from './contract.actions';
import * as ContractSelectors from './contract.selectors';
import { ContractState } from './contract.state';

/**
 * The number contains a slash and a space on purpose: it must appear in addresses as `12%2FA%203`,
 * or the slash would split the route. `given` comes last and so overrides any default.
 */
const contract = (familleProduit: string, given: Partial<Contract> = {}): Contract => ({
  numero: '12/A 3',
  actif: true,
  systemeOrigine: '10',
  categorieFamille: { familleProduit },
  ...given,
});

interface Call {
  name: string;
  /**
   * Stays open until the test settles it, which keeps the request running in the meantime.
   */
  answer: Subject<unknown>;
}

describe('the contracts state', () => {
  let store: Store;
  let router: Router;
  let calls: Call[];
  // Created once for all tests, so its calls have to be cleared before each of them.
  const openText = vi.fn(async () => ({ role: 'close' }));

  const named = (name: string) => calls.filter((call) => call.name === name);
  // Settles the latest request of that name. It emits and then completes, as Angular's HTTP client
  // does. If no such request was sent, the test breaks here.
  const answer = (name: string, body: unknown) => {
    const call = named(name).at(-1)!;
    call.answer.next(body);
    call.answer.complete();
  };
  const fail = (name: string, error: unknown = new Error()) => named(name).at(-1)!.answer.error(error);
  const names = () => calls.map(({ name }) => name);
  // Returns the array at once and fills it when the action ends. A test can therefore keep it,
  // settle a request and check it afterwards: it is empty while the action runs, then holds `done`
  // or `failed`.
  const dispatch = (action: object) => {
    const ended: string[] = [];
    store.dispatch(action).subscribe({ complete: () => ended.push('done'), error: () => ended.push('failed') });
    return ended;
  };
  const read = <Value>(selector: (...values: never[]) => Value) => store.selectSnapshot(selector as never) as Value;
  const isLoading = () => store.selectSnapshot(LoaderState.isVisible);
  // Undefined when the box is hidden, so a text left in its state doesn't pass for a visible
  // message.
  const message = () => (store.selectSnapshot(StickyBoxState.isHidden) ? undefined : store.selectSnapshot(StickyBoxState.message).text);

  beforeEach(() => {
    calls = [];
    openText.mockClear();
    // Answers to any method name, so a new API method needs no change here. Arguments aren't
    // recorded: the tests check which requests are sent, not what they carry.
    const api = new Proxy(
      {},
      {
        get: (_, name: string) => () => {
          // Recorded when the method is called, not on subscription.
          calls.push({ name, answer: new Subject() });
          return calls.at(-1)!.answer;
        },
      },
    );
    testApp({
      states: [AuthenticationState, CustomerInfoState, ContractState, ContractNavigateState],
      providers: [
        { provide: ContractDetailsApiService, useValue: api },
        { provide: ModalService, useValue: { openText } },
      ],
    });
    store = TestBed.inject(Store);
    router = TestBed.inject(Router);
  });

  // Three visits lead to two requests: the first fails, the second succeeds, and the third finds
  // the summary in the state.
  it('loads a summary once and adds its number; after a failure, shows a message and requests it again on the next visit', () => {
    const load = () => dispatch(new Actions.ContractPageGetContractSummary('12/A 3'));
    const first = load();
    expect(isLoading()).toBe(true);
    fail('getContractSummary');
    expect([first, isLoading(), message()]).toEqual([['failed'], false, 'home.contract.summary.error']);
    load();
    answer('getContractSummary', { modePaiement: 'CHEQUE' });
    load();
    expect(calls).toHaveLength(2);
    // The answer had no contract number, so the one in the result was added from the action.
    expect(read(ContractSelectors.contractSummary('12/A 3'))).toEqual({ contract: { numero: '12/A 3' }, modePaiement: 'CHEQUE' });
  });

  it.each<[string, Contract, string[], string]>([
    ['a home once its details are loaded', contract('habitation'), ['getContractSummary', 'getDetailsContrat'], ''],
    ['a vehicle at once', contract('auto-moto'), ['getContractSummary', 'getDetailsContrat'], '/contrats/auto-moto/12%2FA%203'],
    ['a family without requests', contract('sante'), [], '/contrats/sante/12%2FA%203'],
    ['a contract without a page of its own', contract('obseques'), ['getContractSummary'], '/contrats/12%2FA%203'],
  ])('opens %s', async (_, opened, expected, url) => {
    const ended = dispatch(new Actions.ContractsListOpenContract(opened));
    // The action ends although none of the requests has been answered, so opening a contract
    // doesn't hold up the caller.
    expect([ended, names()]).toEqual([['done'], expected]);
    // Navigation is asynchronous, hence the wait. The home expects no address because its details
    // are still outstanding, and the router remains at its starting point.
    if (url) await vi.waitFor(() => expect(router.url).toBe(url));
    else expect(router.url).toBe('/');
  });

  it.each([
    ['come', () => answer('getDetailsContrat', { informationGenerales: {} }), '/contrats/habitation/12%2FA%203'],
    ['fail', () => fail('getDetailsContrat'), '/contrats/12%2FA%203'],
    ['are empty', () => answer('getDetailsContrat', null), '/contrats/12%2FA%203'],
  ])('when the details of a home %s, opens its page or summary and hides the loader', async (_, end, url) => {
    // Settled in three ways by the table: usable details lead to the home's own page, while an
    // error or an empty answer falls back to the summary page.
    const open = () => dispatch(new Actions.ContractPageGetContractsDetailsAndRedirection({ contract: contract('habitation') }));
    open();
    expect(isLoading()).toBe(true);
    end();
    // Address and loader are checked together, so the test passes once both have reached their
    // final state.
    await vi.waitFor(() => expect([router.url, isLoading()]).toEqual([url, false]));
  });

  it.each([
    ['a home whose details arrive', contract('habitation'), () => answer('getDetailsContrat', {})],
    ['a home whose details fail', contract('habitation'), () => fail('getDetailsContrat')],
    ['a vehicle whose details fail', contract('auto-moto'), () => fail('getDetailsContrat')],
  ])('stays on the page that the customer has opened meanwhile: %s too late', async (_, opened, end) => {
    dispatch(new Actions.ContractsListOpenContract(opened));
    // Makes sure that the opening is under way before the customer leaves; otherwise there would
    // be no late answer to test.
    await vi.waitFor(() => expect(isLoading()).toBe(true));
    await router.navigateByUrl('/contrats');
    end();
    // That no navigation happens can't be waited for, so this lets pending promises and timers run
    // first. Checking immediately would pass even if a late redirection were about to start.
    await new Promise((resolve) => setTimeout(resolve));
    expect(router.url).toBe('/contrats');
  });

  it('opens a building again without loading its details again', async () => {
    // This family is shown on the page of homes, so its address contains `habitation` rather than
    // its own name.
    const building = contract('habitation-multirisques-immeuble');
    const open = () => dispatch(new Actions.ContractPageGetContractsDetailsAndRedirection({ contract: building }));
    open();
    answer('getDetailsContrat', { contrat: { numero: building.numero } });
    await vi.waitFor(() => expect(router.url).toBe('/contrats/habitation/12%2FA%203'));
    // Leaves the page first, so that the second opening has to navigate and can't pass on the old
    // address.
    await router.navigateByUrl('/contrats');
    open();
    await vi.waitFor(() => expect(router.url).toBe('/contrats/habitation/12%2FA%203'));
    // The single request belongs to the first opening; the second one used the stored details.
    expect(calls).toHaveLength(1);
  });

  const [GENERAL, PROJECTION, DISTRIBUTION, OPERATIONS, FUNDS] = [
    'getRetirementGeneralContractDetails',
    'getRetirementPensionProjectionDetails',
    'getRetirementSavingsDistributionDetails',
    'getRetirementOperationsDetails',
    'getRetirementFundsDetails',
  ];
  const retirement = contract('retraite-individuelle');

  it.each<[string, Contract, object, ContractTabId | undefined, string[]]>([
    ['its first tab', retirement, {}, ContractTabId.CONTRACT, [PROJECTION, DISTRIBUTION]],
    ['its operations', retirement, {}, ContractTabId.OPERATIONS, [PROJECTION, DISTRIBUTION, OPERATIONS]],
    ['its funds', retirement, {}, ContractTabId.FUNDS, [PROJECTION, DISTRIBUTION, FUNDS]],
    ['a reduced contract', retirement, { reduitContrat: true }, ContractTabId.FUNDS, []],
    ['a role without rights', retirement, { role: 'S' }, ContractTabId.FUNDS, []],
    ['an ended contract', { ...retirement, actif: false }, {}, ContractTabId.FUNDS, []],
  ])('loads only what is shown on the first visit of a retirement contract: %s', (_, visited, general, tab, expected) => {
    // The general details are requested first, and their answer, third in each row, decides what
    // follows. A reduced contract, the role `S` or an ended contract stops after that one request.
    const ended = dispatch(new Actions.ContractPageGetRetirementGeneralContractsDetails({ contract: visited, tab }));
    answer(GENERAL, general);
    // The action has ended although the requests for the parts are still open: it waits for the
    // general details alone.
    expect([ended, names()]).toEqual([['done'], [GENERAL, ...expected]]);
  });

  it('loads the lists on later visits of a retirement contract, and flags the failure of each part except for a lost connection', () => {
    // No tab is given, so the lists requested on the second visit aren't due to the tab being
    // opened.
    const visit = () => dispatch(new Actions.ContractPageGetRetirementGeneralContractsDetails({ contract: retirement }));
    visit();
    answer(GENERAL, {});
    answer(PROJECTION, {});
    fail(DISTRIBUTION);
    // Ends at once, since the general details are already stored.
    expect(visit()).toEqual(['done']);
    // A lost connection says nothing about the data, so it must leave the flag of the operations
    // at false.
    fail(OPERATIONS, new NetworkError());
    answer(FUNDS, { listeFonds: [{ codeFamille: '02' }, { codeFamille: '01', libelle: 'Fonds euro' }] });
    // The second visit repeats the distribution, which had failed, but not the projection, which
    // had arrived. It then adds the operations and the funds, making six requests.
    expect(names()).toEqual([GENERAL, PROJECTION, DISTRIBUTION, DISTRIBUTION, OPERATIONS, FUNDS]);
    expect([
      read(ContractSelectors.hasRetirementSavingsDistributionApiError),
      read(ContractSelectors.hasRetirementPensionProjectionApiError),
      read(ContractSelectors.hasRetirementOperationsApiError),
      read(ContractSelectors.hasRetirementFundsApiError),
    ]).toEqual([true, false, false, false]);
    // The euro fund comes second in the answer, so this also shows that the selector searches by
    // family code instead of taking the first fund.
    expect(read(ContractSelectors.retirementEuroFundDetail('12/A 3'))?.fund.nomFonds).toBe('Fonds euro');
    // The repeated distribution request is still open here, so it doesn't keep the loader on
    // screen.
    expect(isLoading()).toBe(false);
  });

  it('requests only once whether a deposit is allowed, but again after a refusal, which is shown', () => {
    const ask = () => dispatch(new Actions.ContractStateGetRetirementContractExceptionalDepositEligibility('1'));
    const refused = ask();
    // The request itself succeeds; it is the content of the answer that makes the action fail and
    // opens the window with the reason.
    answer('getEligibility', { eligible: false, causeInegibilite: { codeMotifIneligibilite: 'PLAFOND_ATTEINT' } });
    expect(refused).toEqual(['failed']);
    expect(openText).toHaveBeenCalledWith(expect.objectContaining({ title: 'individual.retirement.error_modal.ceiling.title' }));
    expect(read(ContractSelectors.exceptionalDepositAggregatedInfo('1'))).toBeUndefined();
    const allowed = ask();
    answer('getEligibility', { eligible: true });
    // The elements are evaluated from left to right, so the second `ask()` runs before the calls
    // are counted. The count stays at 2: the refusal and the approval.
    expect([allowed, ask(), calls.length]).toEqual([['done'], ['done'], 2]);
    // Clearing removes the stored approval, so the next question goes to the back end as the third
    // request.
    dispatch(new Actions.RetirementContractPageClearExceptionalDepositEligibility('1'));
    ask();
    expect(calls).toHaveLength(3);
  });

  it('finds a second health contract by its number, although the list leaves it out', () => {
    const employers = ['1', '2'].map((contractType) =>
      contract('sante-salarie', { numero: contractType, systemeOrigine: '04', contractType }),
    );
    // `reset` replaces the entire state, so the other slices are copied over and just the
    // customer's data is exchanged.
    store.reset({ ...store.snapshot(), customer_info: { visionClient: { clientReferent: {}, listeContrats: employers } } });
    expect(read(ContractSelectors.contracts)).toHaveLength(1);
    // Both are found, including the one missing from the list: `contractByNumber` falls back to
    // the contracts as received.
    expect(employers.map(({ numero }) => read(ContractSelectors.contractByNumber(numero)))).toEqual(employers);
  });

  it('never shows the savings of another contract', () => {
    const ended = dispatch(new Actions.ContractPageGetWZSavingsContractDetails({ contract: contract('epargne') }));
    // The answer bears another number than the contract asked for. The action fails, and nothing
    // is stored under the requested number.
    answer('getWzSavingsContractDetails', { contrat: { numContrat: 'another' } });
    expect([ended, read(ContractSelectors.savingsWzContractDetail('12/A 3'))]).toEqual([['failed'], undefined]);
  });

  it('leads to the home page with a message if the details of an annuity fail to load', async () => {
    const ended = dispatch(new Actions.ContractPageGetAnnuityDetails({ annuityNumber: 'R1', annuityCompany: '60' }));
    fail('getAnnuityDetails');
    // Waiting for the address first ensures that the message and the loader are checked after the
    // redirection.
    await vi.waitFor(() => expect(router.url).toBe('/accueil'));
    expect([ended, message(), isLoading()]).toEqual([['failed'], 'home.contract.summary.error', false]);
  });

  it('keeps nothing for the next customer', () => {
    dispatch(new Actions.ContractPageGetContractSummary('1'));
    answer('getContractSummary', {});
    dispatch(new Actions.ContractSetAnnuityNumber('R1'));
    // Dispatched after both a record and a plain field have been filled, so the test covers the
    // two kinds of data in the slice.
    store.dispatch(new ClearCustomerData());
    expect([read(ContractSelectors.contractSummary('1')), read(ContractSelectors.getAnnuityNumber)]).toEqual([undefined, '']);
  });
});
