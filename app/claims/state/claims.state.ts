/*
 * Keeps the customer's loaded claim data and carries a new claim through its declaration. A
 * declaration begins with its contract, gets the list of events, sends the chosen one, exchanges
 * answers with the claims engine and ends with one final request. All of these requests share one
 * exchange, which adds the known customer and contract data, and a newer request replaces an older
 * one. `isDeclaring` in memory and `isDeclared` in the store block further sending during and
 * after the final request. The remaining actions load the progress, legal disputes and contacts of
 * existing claims into the same state.
 */
import { Injectable, inject } from '@angular/core';
import { Action, NgxsOnChanges, NgxsOnInit, NgxsSimpleChange, State, StateContext, Store, StateToken, createSelector } from '@ngxs/store';
import {
  EMPTY,
  NEVER,
  Observable,
  catchError,
  concat,
  concatMap,
  defaultIfEmpty,
  defer,
  finalize,
  forkJoin,
  ignoreElements,
  map,
  merge,
  of,
  skip,
  takeUntil,
  tap,
  throwError,
  throwIfEmpty,
} from 'rxjs';
import { AUTO_AND_HABITATION_FAMILIES } from 'app/contracts/rules/product-family';
import { familyOf } from 'app/contracts/rules/contract-helper';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { AddressSuggestionService, SuggestedAddress } from 'app/core/addresses/address-suggestion.service';
import { UPLOAD_TIMEOUT_MS } from 'app/core/area-constants';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { OrboxApiService } from 'app/core/files/orbox-api.service';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, forgotten, loadStatus, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { sending } from 'app/core/state/sending';
import { start } from 'app/core/state/start';
import { wentBack } from 'app/core/state/went-back';
import { showingLoader } from 'app/core/state/with-loader';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { ClientReferent } from 'app/customer/api/customer-records';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ClaimApiService } from '../api/claims-api.service';
import type { ClaimWorkflowDetail, InsuranceCompany, JuridicProtectionClaimDetail } from '../api/claim-records';
import type { ClaimsPathPayload } from '../api/claims-path-records';
import { claimFamilyOf, declaredVehicle } from '../rules/claim-contracts';
import type { ClaimDeclaration, ClaimFileToUpload, UploadedClaimDocument } from '../rules/claim-declaration';
import { CLAIMS_FAMILY_AUTO } from '../rules/claim-families';
import * as ClaimsHelper from '../rules/claims-helper';
import * as ClaimsPath from '../rules/claims-path';
import { claimExchange } from './claim-exchange';
import * as Navigation from './claims-navigation.actions';
import * as Actions from './claims.actions';
import { keptDeclaration } from './kept-declaration';

/**
 * The fields of the declaration are optional and missing from `defaults`, so replacing the state
 * with `defaults` removes them. `beginDeclaration` resets them together, as answers of one
 * declaration must not meet the data of another.
 */
export interface ClaimsStateModel extends WithLoads {
  /**
   * Undefined while nothing is being declared. Answers are then neither sent nor held.
   */
  currentClaimDeclaration?: ClaimDeclaration;
  /** The claims engine's first answer, with the events to choose from. */
  initODMResponse?: ClaimsPathPayload;
  /** The latest state of the engine's document, with answers that may not be sent yet. */
  currentODMResponse?: ClaimsPathPayload;
  /** Whether the engine has accepted the declaration. Nothing of it is sent any more then, whatever page opens. */
  isDeclared?: boolean;
  addressList: SuggestedAddress[];
  companyList: InsuranceCompany[];
  /** The progress of claims, by claim id. */
  claimsDetails: Record<string, ClaimWorkflowDetail>;
  /**
   * Payments, people and documents of legal disputes, by claim id.
   */
  juridicProtectionClaimsDetails: Record<string, JuridicProtectionClaimDetail>;
  /** Contact for the claims of the contract `contactContractNumber`. */
  claimContact?: ClaimsHelper.ClaimContact;
  /**
   * Set before the contact is requested, so it can name a contract whose contact is still loading
   * or couldn't be loaded.
   */
  contactContractNumber?: string;
}

type Context = StateContext<ClaimsStateModel>;

/**
 * Without a contact, a declaration or engine documents: their absence is what the methods test
 * for.
 */
const defaults: ClaimsStateModel = { addressList: [], claimsDetails: {}, companyList: [], juridicProtectionClaimsDetails: {} };

const SOURCE = 'claims.state';

const CLAIMS = new StateToken<ClaimsStateModel>('claims');
const select = selectorOf(CLAIMS);

/** The customer's claims, and the one that is being declared. */
@State<ClaimsStateModel>({ name: CLAIMS, defaults })
@Injectable()
export class ClaimsState implements NgxsOnInit, NgxsOnChanges {
  private readonly addresses = inject(AddressSuggestionService);
  private readonly api = inject(ClaimApiService);
  private readonly environment = inject(EnvironmentService);
  /**
   * The callback reads `this.store`, a field that is initialized further down, so it must not run
   * while the exchange is being created. It takes the declaration and the profile from the store
   * when called, which lets data that load late still reach the engine.
   */
  private readonly exchange = claimExchange((payload) =>
    ClaimsPath.fillDeclarationInPayload(payload, this.declaration, this.store.selectSnapshot(CustomerInfoState.customerInfo)),
  );
  private readonly kept = keptDeclaration();
  private readonly load = loading<ClaimsStateModel>(SOURCE);
  private readonly orbox = inject(OrboxApiService);
  private readonly outside = inject(OutsideService);
  private readonly reportFailure = failureReporter(SOURCE);
  /**
   * Used for the final request alone, where a lost or unusable reply leaves open whether the claim
   * was declared.
   */
  private readonly sendDeclaration = sending(SOURCE, 'claims.declaration.outcome');
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly wentBack$ = wentBack();
  private readonly withLoader = showingLoader();
  /** Whether the final request of the declaration is running. */
  private isDeclaring = false;

  /**
   * The declaration as stored, before the profile is applied. It has to stand above
   * `currentDeclaration`, because static fields are initialized in order.
   */
  private static readonly heldDeclaration = select(({ currentClaimDeclaration }) => currentClaimDeclaration);
  /** The contact details follow the profile, as the customer may change it between two steps. */
  static readonly currentDeclaration = createSelector(
    [ClaimsState.heldDeclaration, CustomerInfoState.customerInfo],
    (declaration: ClaimDeclaration | undefined, profile: ClientReferent): ClaimDeclaration | undefined =>
      declaration?.customer ? { ...declaration, customer: ClaimsPath.followProfile(declaration.customer, profile) } : declaration,
  );
  /**
   * Also ends a running upload: `uploadFiles` watches it for a change of event.
   */
  static readonly event = select(({ currentClaimDeclaration }) => currentClaimDeclaration?.event);
  static readonly getInitODMResponse = select(({ initODMResponse }) => initODMResponse);
  static readonly getCurrentODMResponse = select(({ currentODMResponse }) => currentODMResponse);
  static readonly isDeclared = select(({ isDeclared }) => !!isDeclared);
  static readonly getAddressList = select(({ addressList }) => addressList);
  static readonly getCompanyList = select(({ companyList }) => companyList);
  static readonly companyListStatus = select((state) => loadStatus(state, 'companyList'));
  static readonly claimsDetails = select(({ claimsDetails }) => claimsDetails);
  static readonly juridicProtectionClaimsDetails = select((state) => state.juridicProtectionClaimsDetails);
  static readonly getClaimContact = select(({ claimContact }) => claimContact);
  /**
   * False while a contact is already shown, even if it is being requested again, so a repeated
   * request doesn't bring a waiting state back.
   */
  static readonly isContactComing = select((state) => !state.claimContact && loadStatus(state, 'claimContact') === 'loading');

  ngxsOnInit({ patchState }: Context) {
    // Lays the saved declaration over the defaults, so that it continues after a reload.
    patchState(this.kept.read());
  }

  ngxsOnChanges({ currentValue }: NgxsSimpleChange<ClaimsStateModel>) {
    // Runs at each change of this state, so the other methods don't have to save the declaration
    // themselves.
    this.kept.write(currentValue);
  }

  /** A customer who logs in again after the session has expired gets the declaration back. */
  @Action(ClearCustomerData)
  clearState({ setState }: Context, { isLogin }: ClearCustomerData) {
    // `setState` replaces everything, including loaded claims and contacts. The saved declaration
    // is read first, before this change is itself passed to `kept.write`. Without `isLogin`, the
    // declaration goes as well.
    setState(isLogin ? { ...defaults, ...this.kept.read() } : defaults);
  }

  // The declaration

  @Action(Actions.UpdateClaimDeclaration)
  beginDeclaration({ patchState }: Context, { payload }: Actions.UpdateClaimDeclaration) {
    // The final request of an abandoned declaration may still be running. Its flag would otherwise
    // keep the new declaration from sending anything.
    this.isDeclaring = false;
    patchState({
      currentClaimDeclaration: payload.declaration,
      initODMResponse: undefined,
      currentODMResponse: undefined,
      isDeclared: false,
    });
  }

  @Action(Actions.UpdateDeclarationFromCustomerInfoPage)
  updateDeclaration({ getState, patchState }: Context, { payload }: Actions.UpdateDeclarationFromCustomerInfoPage) {
    // Merges one level deep: a `customer` or `documents` in the payload replaces the former one as
    // a whole, and fields that the payload lacks stay.
    patchState({ currentClaimDeclaration: { ...getState().currentClaimDeclaration, ...payload.declaration } });
  }

  /**
   * The declaration with the family and the only vehicle of its contract, unless the customer has chosen them. The contract's details may
   * load late.
   */
  private get declaration(): ClaimDeclaration {
    const declaration = this.store.selectSnapshot(ClaimsState.currentDeclaration) ?? {};
    // The default applies only if `family` is undefined, so a family that the customer has chosen
    // wins over that of the contract. Without a product, the family stays undefined.
    const { product, vehicle, family = product && claimFamilyOf(product) } = declaration;
    // Looks for a vehicle only if there is a contract of the family AUTO and none has been chosen.
    if (!product || vehicle || family !== CLAIMS_FAMILY_AUTO) return { ...declaration, family };
    // Read again at each use of this getter. Details that were missing for one request can
    // therefore supply the vehicle for the next.
    const detail = this.store.selectSnapshot(ContractSelectors.contractDetail(product.numero));
    return { ...declaration, family, vehicle: declaredVehicle(product, detail) };
  }

  @Action(Actions.GetInitOdmRubric)
  getEventsRubric({ patchState }: Context, { payload }: Actions.GetInitOdmRubric): Observable<unknown> {
    // With `staysHere`, a refused first request leaves the page open instead of leading to the
    // login. The error isn't caught here, so the dispatch fails and the caller has to handle it.
    return this.exchange(payload, { staysHere: true }).pipe(tap((initODMResponse) => patchState({ initODMResponse })));
  }

  @Action(Actions.SendEventGetOdmResponseAndGoToNextStep)
  sendEvent(context: Context, action: Actions.SendEventGetOdmResponseAndGoToNextStep): Observable<unknown> {
    const { odmPayload, familyType, eventCode, contract } = action;
    const { getState, patchState } = context;
    // Has to be read before the patch below, which overwrites the event that the new one is
    // compared with.
    const { currentClaimDeclaration: last, currentODMResponse: held } = getState();
    if (this.isConfirmed(context)) return EMPTY;
    const isSame = last?.event === eventCode;
    // Resuming needs held answers, the same event and no end without a declaration. If VPAUTO is
    // held with the counter 10, choosing VPAUTO again sends 10, while VIAUTO sends the payload of
    // the action.
    const isResumed = held && isSame && !ClaimsPath.endsWithoutDeclaration(held, eventCode);
    const declaration = { ...this.declaration, event: eventCode, family: familyType };
    // Files belong to one event, so another event starts with an empty list. The family and
    // vehicle found by the getter are stored here too.
    patchState({ currentClaimDeclaration: isSame ? declaration : { ...declaration, documents: [] } });
    // `takeUntil` stands before `concatMap`, so going back cancels the request and no page opens,
    // but a navigation that has already begun isn't stopped by it. The answers stored by `post`
    // stay.
    return this.post(context, isResumed ? held : odmPayload).pipe(
      takeUntil(this.wentBack$),
      concatMap((response) => {
        const Next = ClaimsPath.isDurationAndDocsPageNeeded(response, eventCode)
          ? Navigation.NavigateToClaimsDurationAndNeededDocsPage
          : Navigation.NavigateToClaimsSurveyFormPage;
        return context.dispatch(new Next(familyType, eventCode, contract));
      }),
      catchError(this.reportFailure('event', 'The event of a claim cannot be sent')),
    );
  }

  /** Sends nothing without a declaration: a field that loses the focus at the logout still dispatches this action. */
  @Action(Actions.GetNextOdmRubric)
  getNextRubric(context: Context, { payload, coversScreen }: Actions.GetNextOdmRubric): Observable<unknown> {
    // `NEVER` rather than `EMPTY`: an empty result would complete the dispatch, and the caller
    // would take that for a reply and show the held document as if it were new.
    if (!context.getState().currentClaimDeclaration || this.isConfirmed(context)) return NEVER;
    return this.post(context, payload, coversScreen);
  }

  /**
   * Returns whether the final request of the declaration is running or was accepted. Nothing else is sent then: if the customer goes back,
   * another reply must not replace the outcome.
   */
  private isConfirmed({ getState }: Context): boolean {
    // The first flag covers the time until the reply, the second the time after it. A failed
    // request clears the first without setting the second, so sending is possible again.
    return this.isDeclaring || !!getState().isDeclared;
  }

  /**
   * Stores the payload before it is sent, so that a failure or a reload loses nothing. The state holds a copy, as the caller may still
   * change the payload.
   */
  private post({ patchState }: Context, payload: ClaimsPathPayload, coversScreen = true): Observable<ClaimsPathPayload> {
    // Used for the payload and then for the reply, which takes its place. If a newer request
    // replaces this one, its reply never gets here, so the newer payload isn't overwritten.
    const hold = (document: ClaimsPathPayload) => patchState({ currentODMResponse: ClaimsPath.withoutPreviousMode(document) });
    hold(payload);
    return this.exchange(payload, { coversScreen }).pipe(tap(hold));
  }

  /** Ignores the answers if the declaration was cancelled, or the claim declared, meanwhile. */
  @Action(Actions.HoldClaimAnswers)
  holdAnswers({ getState, patchState }: Context, { payload, files }: Actions.HoldClaimAnswers) {
    const { currentClaimDeclaration: declaration, currentODMResponse, isDeclared } = getState();
    // Without a held document no event has been sent yet, so there are no answers to continue
    // with.
    if (!declaration || !currentODMResponse || isDeclared) return;
    // The default looks up the upload of a file that has no reference yet. Files without any are
    // dropped: of two files with one uploaded, `documents` keeps one.
    const documents = files.flatMap(({ documentType, file, orboxData = this.orbox.uploadOf(file!) }) =>
      orboxData ? { documentType, orboxData } : [],
    );
    // Copied because the caller may go on changing the payload, which would alter the state from
    // outside.
    patchState({ currentODMResponse: structuredClone(payload), currentClaimDeclaration: { ...declaration, documents } });
  }

  /** A new list of files cancels the upload of the previous one. */
  @Action(Actions.UploadClaimFiles, { cancelUncompleted: true })
  uploadFiles({ getState, patchState }: Context, { payload }: Actions.UploadClaimFiles): Observable<unknown> {
    // A file that already has a reference isn't sent again, so a repeated attempt uploads just the
    // rest of the list.
    const upload = ({ documentType, file, orboxData }: ClaimFileToUpload): Observable<UploadedClaimDocument> =>
      (orboxData ? of(orboxData) : this.orbox.upload(file!)).pipe(map((sent) => ({ documentType, orboxData: sent })));
    // The upload ends when the customer goes back or chooses another event. Another event drops the files, even if the first one is chosen
    // again later.
    const until = merge(this.wentBack$, this.store.select(ClaimsState.event).pipe(skip(1)));
    // `forkJoin` emits once, when all uploads are done, so a single failure stores none of them.
    // For an empty list it completes without a value, and `defaultIfEmpty` turns that into an
    // empty list of documents. An upload ended by `until` gives no value either, but comes after
    // that step, so `throwIfEmpty` makes the dispatch fail and the declaration doesn't go on
    // without its files.
    return this.withLoader(forkJoin(payload.map(upload)).pipe(defaultIfEmpty([])), { timeoutMs: UPLOAD_TIMEOUT_MS, until }).pipe(
      throwIfEmpty(),
      tap((documents) => patchState({ currentClaimDeclaration: { ...getState().currentClaimDeclaration, documents } })),
      catchError((cause: unknown) => throwError(() => new Error('[ClaimDeclarationService] Error when uploading file', { cause }))),
    );
  }

  /**
   * Declares the claim, unless it is declared already, and opens the last page. The final request isn't stored: after a failure, opening
   * the questions again would send it without asking the customer.
   */
  @Action(Actions.NavigateToNextPage)
  declare(context: Context, action: Actions.NavigateToNextPage): Observable<unknown> {
    const { dispatch, getState, patchState } = context;
    // Ignores a second click while the first request is running. The dispatch completes without
    // opening a page.
    if (this.isDeclaring) return EMPTY;
    const { currentOdmResponse, familyType, eventCode, contractNumber } = action;
    const { elements } = currentOdmResponse.parcoursIndemnisation;
    const openNext = () => {
      // Checked first: an exit step wins even if the answers would also lead to the partners'
      // page.
      if (ClaimsPath.hasClaimsEndExitStepElement(elements)) return dispatch(new Navigation.NavigateToClaimGenericExitDeclarationPage());
      const Next = ClaimsPath.isBDGAutoFull(elements, familyType)
        ? Navigation.NavigateToClaimsBdgAutoPartnersPage
        : Navigation.NavigateToClaimsConfirmationPage;
      return dispatch(new Next(familyType, eventCode, contractNumber));
    };
    // The claim is declared already, so coming back to this step only opens the last page again.
    if (getState().isDeclared) return openNext();
    // Set before the request is created, so that a second dispatch right after this one finds it.
    // `finalize` clears it after success, failure and cancellation alike.
    this.isDeclaring = true;
    // Handed over for a reply that doesn't tell the outcome, such as null. Nothing is requested at
    // this point.
    const whenUnknown = () => start(context, new AuthenticationGuardGetGlobalCustomerView(true));
    // `about` names the declaration by event and contract, for example VPAUTO/A/1. `isDeclared` is
    // stored before the next page opens, so if that navigation fails, another attempt repeats the
    // navigation and not the declaration.
    return this.sendDeclaration(this.exchange(currentOdmResponse), {
      about: `${eventCode}/${contractNumber}`,
      isShown: true,
      whenUnknown,
    }).pipe(
      tap((currentODMResponse) => patchState({ currentODMResponse, isDeclared: true })),
      concatMap(openNext),
      catchError(this.reportFailure('declaration', 'A claim cannot be declared')),
      finalize(() => (this.isDeclaring = false)),
    );
  }

  @Action(Actions.GetBdgAutoData)
  searchAddress(context: Context, { searchItem }: Actions.GetBdgAutoData): Observable<unknown> {
    // An empty search sends nothing and leaves the former suggestions in the state.
    if (!searchItem) return EMPTY;
    return this.load(context, 'addressList', () => this.addresses.searchAddress(searchItem), { again: true });
  }

  @Action(Actions.GetInsuranceCompanyList)
  getCompanyList(context: Context): Observable<unknown> {
    // The conversion is part of the request, so the state holds the prepared list and not the raw
    // answer.
    const request = () => this.api.getCompanyList().pipe(map(ClaimsHelper.getCompanyListWithAcamburl));
    return this.load(context, 'companyList', request, { again: true });
  }

  // Following a claim

  /** Opens the progress of the claim, or its summary if the progress isn't available. */
  @Action(Actions.OpenClaim)
  openClaim(context: Context, { claim }: Actions.OpenClaim): Observable<unknown> {
    const openSummary = () => context.dispatch(new Navigation.NavigateToClaimSummaryPage(claim.id));
    // For other families no progress is requested, and the summary opens at once.
    if (!AUTO_AND_HABITATION_FAMILIES.includes(familyOf(claim.contrat))) return openSummary();
    // A function, because the state has to be read after the load and not when the action arrives.
    const isHeld = () => claim.id in context.getState().claimsDetails;
    // `defer` postpones the check until the load has completed. If it completes without a stored
    // progress, neither page opens. An error, be it from the load or from the navigation to the
    // progress, leads to the summary.
    return concat(
      this.loadCourse(context, claim).pipe(ignoreElements()),
      defer(() => (isHeld() ? context.dispatch(new Navigation.NavigateToClaimsDetailPage(claim.id)) : EMPTY)),
    ).pipe(catchError(openSummary));
  }

  @Action(Actions.GetClaimDetailsForDetailPage)
  getClaimDetails(context: Context, { claim }: Actions.GetClaimDetailsForDetailPage): Observable<unknown> {
    // `loadCourse` passes failures on for `openClaim`. Here the page is already open, so the
    // failure ends without an error and the progress stays missing.
    return this.loadCourse(context, claim).pipe(catchError(() => EMPTY));
  }

  private loadCourse(context: Context, claim: Actions.OpenClaim['claim']) {
    const request = () => this.api.getClaimDetails(claim);
    // Stored under the claim's id, so claims don't overwrite each other. `rethrow` is needed by
    // `openClaim`, which tells from the failure that it must open the summary.
    return this.load(context, ['claimsDetails', claim.id], request, { withLoader: true, rethrow: true });
  }

  @Action(Actions.GetJuridicProtectionClaimDetailForDetailPage)
  getDetailJuridicProtectionClaim(context: Context, { claim }: Actions.GetJuridicProtectionClaimDetailForDetailPage) {
    const request = () => this.api.getJuridicProtectionClaimDetail(claim);
    // Has no `rethrow`, unlike `loadCourse`, as nothing in this class chooses another page if the
    // details of a dispute are missing.
    return this.load(context, ['juridicProtectionClaimsDetails', claim.id], request, { withLoader: true });
  }

  @Action(Actions.GetClaimContactInformation)
  getContactInformation(context: Context, { payload: { contractNumber, companyCode } }: Actions.GetClaimContactInformation) {
    // Comes before the check of the network, so that the contact of another contract disappears
    // even if no new one is requested.
    this.forgetContactOfOthers(context, contractNumber);
    // Customers of salaried advisers contact their advisers instead.
    if (this.store.selectSnapshot(CustomerInfoSelectors.isFromEmployeeNetwork)) return EMPTY;
    // An answer without a contact is stored as an empty object. The contact then counts as
    // present, and `isContactComing` stays false.
    const request = () =>
      this.api
        .getContactInformation(ClaimsHelper.transformContractNumberForZPWCall(contractNumber), companyCode)
        .pipe(map((answer) => ClaimsHelper.getContactInformationForNonAdjusterCustomer(answer) ?? {}));
    return this.load(context, 'claimContact', request, { again: true });
  }

  @Action(Actions.GetClaimContactInformations)
  getContactInformations(context: Context, { companyCode, contractNumber }: Actions.GetClaimContactInformations) {
    // Both contact actions fill the same field, so a contact requested for one contract must give
    // way here too.
    this.forgetContactOfOthers(context, contractNumber);
    const request = () => this.api.getContactInformations(companyCode, contractNumber).pipe(map(ClaimsHelper.getContactInformations));
    // `rethrow` makes the dispatch fail, unlike in `getContactInformation`, so the caller can
    // react to a missing contact.
    return this.load(context, 'claimContact', request, { again: true, rethrow: true });
  }

  /** Removes the contact of another contract, so that it isn't shown while the new one is loading. */
  private forgetContactOfOthers({ getState, patchState }: Context, contractNumber: string): void {
    // For the same contract the contact stays visible while it is requested again.
    if (getState().contactContractNumber === contractNumber) return;
    // The number is stored together with the removal: after A, a request for B empties the contact
    // at once, and a repeated request for B then changes nothing here.
    patchState({ ...forgotten(getState(), 'claimContact'), contactContractNumber: contractNumber });
  }

  @Action(Actions.OpenClaimPdf)
  openPdf(_: Context, { typeGarantie }: Actions.OpenClaimPdf) {
    // The name of the file, without its extension, comes from the texts, under a key that ends
    // with the guarantee. A further guarantee needs such a text before its guide can be opened.
    const PDF = this.text(`claims.detail.typeGarantie.${typeGarantie}`);
    this.outside.open(`${this.environment.environment.orvantisDocumentDatabase}/guides-suivi-sinistre/${PDF}.pdf`);
    this.tracking.sendTrackEvent('claims.detail.understand.claims', { PDF });
  }
}
