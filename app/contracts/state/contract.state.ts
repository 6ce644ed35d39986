/*
 * Fetches the details of single contracts and annuities and keeps them in one NGXS state, in
 * records keyed by contract or annuity number. A handler typically builds a lazy request, which
 * may stamp the asked number on the answer, and hands it to the shared load function together with
 * its path in the state. The retirement handler goes on from there: once the general details are
 * in, it starts separate actions for the other parts, whose failures raise flags through loadPart.
 * Some handlers also steer the app, to a contract's page, its summary or the home page.
 */
import { Injectable, inject } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext } from '@ngxs/store';
import { EMPTY, Observable, catchError, concat, defer, filter, map, tap, throwError } from 'rxjs';
import { HOME_ROUTE } from 'app/core/app-constants';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { NetworkError } from 'app/core/http/network-error';
import { ModalService } from 'app/core/modals/modal.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { forgotten, loading } from 'app/core/state/loading';
import { start } from 'app/core/state/start';
import { showingLoader } from 'app/core/state/with-loader';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { Contract } from 'app/customer/api/customer-records';
import { ExceptionalDepositPageStep2GetRetirementFundsList } from 'app/individual-retirement/state/deposit.actions';
import { ContractDetailsApiService } from '../api/contract-details-api.service';
import type { ContractDetail } from '../api/contract-detail-records';
import type { ExceptionalDepositEligibility } from '../api/retirement-records';
import { familyOf, isRunningRetirement, setContractNumberOfDetail } from '../rules/contract-helper';
import { contractPath } from '../rules/contract-path';
import { ContractTabId } from '../rules/contract-tabs';
import { HABITATION_FAMILIES, ProductFamily } from '../rules/product-family';
import * as Actions from './contract.actions';
import { CONTRACTS, ContractRecords, ContractStateModel } from './contract.selectors';
import { openEligibilityErrorModal } from './deposit-eligibility';

type Context = StateContext<ContractStateModel>;

/**
 * The records start as empty objects, not undefined, because handlers read them by contract number
 * straight away, as getEligibility does. The same object serves for each reset, so nothing in it
 * may be changed in place.
 */
const defaults: ContractStateModel = {
  summaries: {},
  details: {},
  petsDetails: {},
  detailsSavingsWz: {},
  transactionsWz: {},
  detailsSavingsRv3100: {},
  retirementGeneralContractDetails: {},
  retirementSavingsDistributionDetails: {},
  retirementPensionProjectionDetails: {},
  retirementOperationsDetails: {},
  retirementFundsDetails: {},
  retirementContractsEligibility: {},
  annuities: {},
  hasRetirementSavingsDistributionApiError: false,
  hasRetirementPensionProjectionApiError: false,
  hasRetirementOperationsApiError: false,
  hasRetirementFundsApiError: false,
  annuityNumber: '',
};

/** Parts of a retirement contract's page that can be missing, with the flags for their failures. */
const FLAGS = {
  retirementSavingsDistributionDetails: 'hasRetirementSavingsDistributionApiError',
  retirementPensionProjectionDetails: 'hasRetirementPensionProjectionApiError',
  retirementOperationsDetails: 'hasRetirementOperationsApiError',
  retirementFundsDetails: 'hasRetirementFundsApiError',
} as const;

/** Options for requests whose page or guard shows the failure itself. */
const LEFT_TO_THE_CALLER = { rethrow: true };

/** Data of the customer's single contracts and annuities. Most are loaded only once in a session. */
@State<ContractStateModel>({ name: CONTRACTS, defaults })
@Injectable()
export class ContractState {
  private readonly api = inject(ContractDetailsApiService);
  private readonly modals = inject(ModalService);
  private readonly router = inject(Router);
  private readonly tracking = inject(TrackingService);
  /**
   * Takes the context, a path such as ['details', numero], a function that makes the request, and
   * options. The request is passed as a function, so that no call is prepared before load asks for
   * it.
   */
  private readonly load = loading<ContractStateModel>('contract.state');
  private readonly withLoader = showingLoader();

  @Action([ClearCustomerData, Actions.AuthenticationServiceClearContractState])
  clearState({ setState }: Context) {
    // setState replaces the whole state. With patchState, the same call would do only as long as
    // defaults names each field, and a field left out of it would outlive the customer.
    setState(defaults);
  }

  @Action(Actions.ContractPageGetContractSummary)
  getReduit(context: Context, { payload: numero }: Actions.ContractPageGetContractSummary) {
    // The number asked for is written last, over whatever the answer holds in contract.numero. The
    // summary's own number thus agrees with the key it is filed under.
    const request = () =>
      this.api.getContractSummary(numero).pipe(map((summary) => ({ ...summary, contract: { ...summary.contract, numero } })));
    const options = { withLoader: true, rethrow: true, failureText: 'home.contract.summary.error' };
    return this.load(context, ['summaries', numero], request, options);
  }

  // Home, professional and motor contracts

  @Action([
    Actions.EmergencyModalGetContractDetails,
    Actions.CustomerInfoStateGetContractDetails,
    Actions.HabitationContractPageGetContractDetails,
    Actions.AutoContractPageGetContractDetails,
    Actions.GoodsProContractPageGetContractDetails,
    Actions.AutoPartnerGarageSearchGetContractsDetails,
    Actions.ClaimContractsGetContractsDetails,
  ])
  getDetails(context: Context, { payload: { contract } }: Actions.AutoContractPageGetContractDetails) {
    // One handler serves all the actions listed, though its parameter is typed with just one of
    // them. An action added to the list must therefore carry payload.contract too. No isHeld test
    // is given here, unlike in getDetailsAndRedirect.
    return this.loadDetails(context, contract);
  }

  /**
   * Loads the details and then, for a home contract, opens its page. Stored details are used again only if the back end has put the
   * contract's number into `contrat`. It rarely does, so most details are loaded again each time.
   */
  @Action(Actions.ContractPageGetContractsDetailsAndRedirection)
  getDetailsAndRedirect(context: Context, { payload: { contract } }: Actions.ContractPageGetContractsDetailsAndRedirection) {
    const { numero } = contract;
    // Deferred, so the navigation is dispatched on subscription and not when the stream is built.
    // The number comes last in the path: open() leads to contractPath(numero), and
    // open(ProductFamily.HABITATION) to contractPath(ProductFamily.HABITATION, numero).
    const open = (...segments: string[]) => defer(() => context.dispatch(new Navigate(['/', ...contractPath(...segments, numero)])));
    const load$ = this.loadDetails(context, contract, ({ contrat }) => contrat?.numero === numero);
    // concat subscribes to the navigation only after load$ has completed, so the page finds its
    // details. If the load fails, the navigation is skipped and the error goes on to catchError.
    // For other families the stream ends with the load, and the customer stays where they are.
    const opening$ = HABITATION_FAMILIES.includes(familyOf(contract)) ? concat(load$, open(ProductFamily.HABITATION)) : load$;
    const tell = () => context.dispatch(new ShowStickyBox({ text: 'app.error.default.technical.message' }));
    // The fallback is attached outside withLoader, so neither the loader nor the until signal
    // applies to it. Since concat is used there as well, the message comes after the navigation to
    // the summary has completed.
    return this.withLoader<unknown>(opening$, { until: this.leaving(numero) }).pipe(
      // Opens the contract's summary instead, with a message: without one, the contract would seem to have no guarantees. While the device
      // is offline, there is a message already.
      catchError((error) => concat(open(), error instanceof NetworkError ? EMPTY : defer(tell))),
    );
  }

  /** Emits when the customer opens a page outside this contract: a late answer must not lead back to it. */
  private leaving(number: string): Observable<unknown> {
    // Compares whole path segments, and only those of the primary outlet. For number 123, /x/123/y
    // is still inside, while /x/1234 and /x?n=123 are elsewhere. The root address has no primary
    // child, so the chain gives undefined and counts as elsewhere too.
    const isElsewhere = (url: string) => !this.router.parseUrl(url).root.children['primary']?.segments.some(({ path }) => path === number);
    return this.router.events.pipe(filter((event) => event instanceof NavigationStart && isElsewhere(event.url)));
  }

  /**
   * Shared by getDetails and getDetailsAndRedirect, so both fill the same entry of details.
   * Without isHeld, the decision to reuse what is stored is left to load.
   */
  private loadDetails(context: Context, contract: Contract, isHeld?: (detail: ContractDetail) => boolean) {
    const request = () =>
      this.api.getDetailsContrat(contract.numero, familyOf(contract)).pipe(map((detail) => setContractNumberOfDetail(detail, contract)));
    return this.load(context, ['details', contract.numero], request, { ...LEFT_TO_THE_CALLER, isHeld });
  }

  @Action(Actions.ContractPageGetPetsContractsDetails)
  getPetsDetails(context: Context, { payload: { contract } }: Actions.ContractPageGetPetsContractsDetails) {
    const { numero, codeCie } = contract;
    // Started beside the pet details and not joined to the returned stream: whoever dispatched
    // this action waits for the pet details alone.
    start(context, new Actions.ContractPageGetContractSummary(numero));
    const request = () => this.api.getPetDetailsContrat(numero, codeCie).pipe(map((detail) => ({ ...detail, numContrat: numero })));
    return this.load(context, ['petsDetails', numero], request, LEFT_TO_THE_CALLER);
  }

  // Savings

  @Action(Actions.ContractPageGetWZSavingsContractDetails)
  getWzSavingsContractDetails(context: Context, { payload: { contract } }: Actions.ContractPageGetWZSavingsContractDetails) {
    const { numero } = contract;
    const request = () =>
      this.api.getWzSavingsContractDetails(numero, contract).pipe(
        tap((details) => {
          // Throwing inside tap turns the answer into an error before it gets to load, so it
          // cannot be stored under this number. An answer without a contrat fails as well, as
          // undefined differs from numero.
          if (details?.contrat?.numContrat !== numero) throw new Error('The answer is about another contract');
        }),
      );
    return this.load(context, ['detailsSavingsWz', numero], request, LEFT_TO_THE_CALLER);
  }

  /** Requests the list again if it was empty, as the allowed transactions change. */
  @Action(Actions.ContractPageGetWZTransactions)
  getWzTransactions(context: Context, { payload }: Actions.ContractPageGetWZTransactions) {
    const { contractNumber, walletCode, contractStatus, companyCode } = payload;
    // Any missing level of the answer becomes an empty list, so the state holds an array on which
    // isHeld can read length. A null answer, for instance, gives [], whose length of 0 does not
    // count as held.
    const request = () =>
      this.api
        .getWZTransactions(contractNumber, walletCode, contractStatus, companyCode)
        .pipe(map((answer) => answer?.habilitationTransactions?.transactions ?? []));
    const options = { ...LEFT_TO_THE_CALLER, isHeld: ({ length }: unknown[]) => length > 0 };
    return this.load(context, ['transactionsWz', contractNumber], request, options);
  }

  @Action(Actions.ContractPageGetRV3100SavingsContractDetails)
  getRv3100SavingsContractDetails(context: Context, { payload: { contract } }: Actions.ContractPageGetRV3100SavingsContractDetails) {
    const request = () => this.api.getRv3100SavingsContractDetails(contract.numero, contract);
    return this.load(context, ['detailsSavingsRv3100', contract.numero], request, LEFT_TO_THE_CALLER);
  }

  // Retirement

  /** Loads the general details, then starts loading the other parts of a running contract. The page is shown even if some of these fail. */
  @Action([Actions.ContractPageGetRetirementGeneralContractsDetails, Actions.CustomerInfoStateGetRetirementGeneralContractDetails])
  getRetirementGeneralContractDetails(
    context: Context,
    action: Actions.ContractPageGetRetirementGeneralContractsDetails | Actions.CustomerInfoStateGetRetirementGeneralContractDetails,
  ): Observable<unknown> {
    const { contract } = action.payload;
    const { numero } = contract;
    // A function, since the state must be read twice: now, to learn whether the details were there
    // before this call, and again in follow, once the load has completed.
    const held = () => context.getState().retirementGeneralContractDetails[numero];
    const isPage = action instanceof Actions.ContractPageGetRetirementGeneralContractsDetails;
    const isKnown = !!held();
    const request = () =>
      this.api.getRetirementGeneralContractDetails(numero).pipe(map((details) => ({ ...details, numeroContrat: numero })));
    // Only the page's own action shows the loader. When the home page causes the same load, it
    // runs unseen in the background.
    const load$ = this.load(context, ['retirementGeneralContractDetails', numero], request, { ...LEFT_TO_THE_CALLER, withLoader: isPage });
    // On a first visit only the part of the opened tab is wanted: with tab FUNDS, the funds are
    // requested and the operations are not. If the general details were already held, both are
    // requested whatever the tab. Outside the page, neither is.
    const hasTab = (tab: ContractTabId) => isPage && (isKnown || action.payload.tab === tab);
    const follow = () => {
      // Uses the details just loaded along with the contract, so this test cannot move ahead of
      // the load.
      if (!isRunningRetirement(contract, held())) return;
      start(
        context,
        new Actions.ContractStateGetRetirementPensionProjectionDetails({ contract }),
        new Actions.ContractStateGetRetirementSavingsDistributionDetails({ contract }),
        ...(hasTab(ContractTabId.OPERATIONS) ? [new Actions.ContractPageGetRetirementOperationsDetails({ contract })] : []),
        ...(hasTab(ContractTabId.FUNDS) ? [new Actions.ContractPageGetRetirementFundsDetails({ contractNumber: numero })] : []),
      );
    };
    // Hooked to complete, so the other parts follow once, even if load$ ends without emitting a
    // value, and do not follow a failed load.
    return load$.pipe(tap({ complete: follow }));
  }

  @Action(Actions.ContractStateGetRetirementSavingsDistributionDetails)
  getRetirementSavingsDistributionDetails(
    context: Context,
    { payload: { contract } }: Actions.ContractStateGetRetirementSavingsDistributionDetails,
  ) {
    const request = () => this.api.getRetirementSavingsDistributionDetails(contract.numero);
    // No loader is asked for here, nor for the pension projection, unlike for the operations and
    // funds, which belong to tabs of their own.
    return this.loadPart(context, 'retirementSavingsDistributionDetails', contract.numero, request);
  }

  @Action(Actions.ContractStateGetRetirementPensionProjectionDetails)
  getRetirementPensionProjectionDetails(
    context: Context,
    { payload: { contract } }: Actions.ContractStateGetRetirementPensionProjectionDetails,
  ) {
    const request = () => this.api.getRetirementPensionProjectionDetails(contract.numero);
    return this.loadPart(context, 'retirementPensionProjectionDetails', contract.numero, request);
  }

  @Action(Actions.ContractPageGetRetirementOperationsDetails)
  getRetirementOperationsDetails(context: Context, { payload: { contract } }: Actions.ContractPageGetRetirementOperationsDetails) {
    const request = () => this.api.getRetirementOperationsDetails(contract.numero);
    return this.loadPart(context, 'retirementOperationsDetails', contract.numero, request, true);
  }

  /**
   * The contract page and the deposit's second step share this handler, and with it one stored
   * list and one failure flag. Both actions must carry payload.contractNumber.
   */
  @Action([Actions.ContractPageGetRetirementFundsDetails, ExceptionalDepositPageStep2GetRetirementFundsList])
  getRetirementFundsDetails(context: Context, { payload: { contractNumber } }: Actions.ContractPageGetRetirementFundsDetails) {
    const request = () => this.api.getRetirementFundsDetails(contractNumber);
    return this.loadPart(context, 'retirementFundsDetails', contractNumber, request, true);
  }

  /**
   * Loads one of the parts named in FLAGS and records whether it failed. The type parameter ties
   * the three together: the part names the record to fill, the type of answer the request must
   * give, and the flag to set.
   */
  private loadPart<Part extends keyof typeof FLAGS>(
    context: Context,
    part: Part,
    numeroContrat: string,
    request: () => Observable<ContractRecords[Part][string]>,
    withLoader = false,
  ): Observable<unknown> {
    // There is one flag for each part, not for each contract: it tells the outcome of whichever
    // load last set it.
    const setFlag = (hasFailed: boolean) => context.patchState({ [FLAGS[part]]: hasFailed });
    // Spreading null adds nothing, so an empty answer becomes an object that holds just its
    // contract number.
    const numbered = () => request().pipe(map((details) => ({ ...details, numeroContrat })));
    return this.load(context, [part, numeroContrat], numbered, { ...LEFT_TO_THE_CALLER, withLoader }).pipe(
      tap({
        next: () => setFlag(false),
        // A NetworkError leaves the flag as it was, because being offline says nothing about this
        // part. tap only watches: the error still travels on to the caller.
        error: (error) => !(error instanceof NetworkError) && setFlag(true),
      }),
    );
  }

  /**
   * Asks the back end whether the contract allows a deposit, and succeeds only if it does. If not, or if the request fails, a modal says
   * why, and the next call asks again.
   */
  @Action(Actions.ContractStateGetRetirementContractExceptionalDepositEligibility)
  getEligibility(context: Context, { contractNumber }: Actions.ContractStateGetRetirementContractExceptionalDepositEligibility) {
    // Only a positive answer is reused. A stored refusal does not pass this test, so the back end
    // is asked again.
    const options = { ...LEFT_TO_THE_CALLER, isHeld: ({ eligible }: ExceptionalDepositEligibility) => !!eligible };
    const request = () => this.api.getEligibility(contractNumber);
    // A refusal arrives as a normal answer, so it is read back from the state and turned into an
    // error here. The answer itself is thrown, which lets catchError treat { eligible: false,
    // causeInegibilite } and a failed request alike. It has to be deferred: read earlier, the
    // state would not yet hold the new answer.
    const refusal = () => {
      const answer = context.getState().retirementContractsEligibility[contractNumber];
      return answer && !answer.eligible ? throwError(() => answer) : EMPTY;
    };
    return concat(this.load(context, ['retirementContractsEligibility', contractNumber], request, options), defer(refusal)).pipe(
      catchError((failure: Partial<ExceptionalDepositEligibility>) => {
        // The modal is not awaited, so the failure reaches the caller without waiting for the
        // customer to close it. The failure is typed as Partial because a failed request need not
        // carry a causeInegibilite.
        void openEligibilityErrorModal(this.modals, this.tracking, context.dispatch, contractNumber, failure.causeInegibilite);
        return throwError(() => failure);
      }),
    );
  }

  @Action(Actions.RetirementContractPageClearExceptionalDepositEligibility)
  clearRetirementExceptionalDepositEligibility(
    { getState, patchState }: Context,
    { contractNumber }: Actions.RetirementContractPageClearExceptionalDepositEligibility,
  ) {
    // The path must stay the same as the one getEligibility loads into, or the old answer would
    // remain.
    patchState(forgotten(getState(), ['retirementContractsEligibility', contractNumber]));
  }

  // Annuities

  @Action(Actions.ContractPageGetAnnuityDetails)
  getAnnuityDetails(context: Context, { payload: { annuityNumber, annuityCompany } }: Actions.ContractPageGetAnnuityDetails) {
    const request = () =>
      this.api.getAnnuityDetails(annuityNumber, annuityCompany).pipe(map((details) => ({ ...details, numeroRente: annuityNumber })));
    const options = { withLoader: true, rethrow: true, failureText: 'home.contract.summary.error' };
    // tap starts the way home but does not swallow the error, so the dispatch still fails for its
    // caller.
    return this.load(context, ['annuities', annuityNumber], request, options).pipe(
      tap({ error: () => start(context, new Navigate(['/', HOME_ROUTE])) }),
    );
  }

  @Action(Actions.ContractSetAnnuityNumber)
  setAnnuityNumber({ patchState }: Context, { annuityNumber }: Actions.ContractSetAnnuityNumber) {
    // Only notes which annuity is meant and loads nothing; getAnnuityDetails takes the number from
    // its own payload, not from here.
    patchState({ annuityNumber });
  }
}
