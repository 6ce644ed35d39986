/*
 * Answers the health actions and keeps the results in one slice of the NGXS store. Most data goes
 * through `load`, which fills a path of the slice and keeps a status for it that selectors read
 * with `loadStatus`; payments carry flags of their own instead. A request gets a new identifier
 * when it starts, collects the fields of its steps and is completed from the profile just before
 * it is sent. `send` compares the identifier when the answer comes, so a request begun in the
 * meantime isn't overwritten.
 */
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, StateToken, Store, createSelector } from '@ngxs/store';
import { EMPTY, Observable, catchError, concatMap, finalize, map, of, takeUntil, tap } from 'rxjs';
import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { documentOpener } from 'app/core/files/document-opener';
import { FileUtilsService } from 'app/core/files/file-utils.service';
import { asItCame } from 'app/core/http/in-form';
import { PLATFORM } from 'app/core/platform/platform-port';
import { ClearCustomerData, customerDataCleared } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { showingLoader } from 'app/core/state/with-loader';
import { TELEMETRY_TIMER_THIRD_PARTY_CARD } from 'app/core/telemetry/telemetry-names';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ClearFastTracking } from 'app/online-forms/state/fast-tracking.actions';
import { CardFilesService } from '../api/card-files.service';
import { HealthApiService } from '../api/health-api.service';
import { HealthRequestService } from '../api/health-request.service';
import type * as records from '../api/health-records';
import { RecipientStatus, ReimbursementRecipientType } from '../rules/health-codes';
import { getAdherentRecipient, orderGuaranteeGroups, orderRecipients } from '../rules/health-helper';
import type { QuotationRequest, ReimbursementRequest } from '../rules/health-request';
import { newestFirst } from '../rules/reimbursements';
import * as Actions from './health.actions';
import { AWAITED_REIMBURSEMENTS, fetchReimbursements } from './reimbursements-fetcher';

/** Each `Record` is keyed by contract number, except `reimbursementDetails`, which is keyed by the payment's identifier. */
interface HealthStateModel extends WithLoads {
  /**
   * Present from the beginning, but without an `id` until a request is started.
   */
  currentReimbursementRequest: ReimbursementRequest;
  currentQuotationRequest: QuotationRequest;
  /**
   * Stored in the order that `orderRecipients` gives, so the selectors don't sort.
   */
  recipientsByContract: Record<string, records.HealthBeneficiary[]>;
  planByContract: Record<string, records.HealthPlan>;
  /**
   * An entry is made before the first answer arrives. No entry means that the payments haven't
   * been requested since the state was last cleared.
   */
  reimbursementsByContract: Record<string, records.ReimbursementsInformations>;
  reimbursementDetails: Record<string, records.ReimbursementDetail>;
  aniGuaranties: Record<string, records.AniGuaranties>;
  notAniGuaranties: Record<string, records.NotAniGuaranties>;
  thirdPartyCards?: records.ThirdPartyCard[];
  /** URLs of the cards' files, in the order of the cards. */
  thirdPartyCardsPdfPaths?: string[];
}

type Context = StateContext<HealthStateModel>;

/**
 * Ties the name of the slice to its model, which gives the selectors a typed state.
 */
const HEALTH = new StateToken<HealthStateModel>('health');
const select = selectorOf(HEALTH);

const defaults: HealthStateModel = {
  currentReimbursementRequest: { comment: '' },
  currentQuotationRequest: { comment: '' },
  recipientsByContract: {},
  planByContract: {},
  reimbursementsByContract: {},
  reimbursementDetails: {},
  aniGuaranties: {},
  notAniGuaranties: {},
};

const HOME_REIMBURSEMENTS_COUNT = 3;
/**
 * One shared array, because a new `[]` in each run of a selector would be a new reference and
 * count as a change.
 */
const NOBODY: records.HealthBeneficiary[] = [];

/**
 * Loads the data of health contracts and the customer's cards for health professionals, and sends requests for reimbursements and
 * quotations.
 */
@State<HealthStateModel>({ name: HEALTH, defaults })
@Injectable()
export class HealthState {
  private readonly api = inject(HealthApiService);
  private readonly cardFiles = inject(CardFilesService);
  /**
   * Ends the loading of payments when the customer's data is cleared, so a late answer can't bring
   * them back.
   */
  private readonly customerLeaves$ = customerDataCleared();
  private readonly files = inject(FileUtilsService);
  /**
   * Used with a path such as `['planByContract', number]`. The same path has to be given to
   * `loadStatus`, or a selector would read the status of something else.
   */
  private readonly load = loading<HealthStateModel>('health.state');
  private readonly open = documentOpener('health.state');
  private readonly phone = inject(PLATFORM);
  private readonly reportFailure = failureReporter('health.state');
  private readonly requests = inject(HealthRequestService);
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly withLoader = showingLoader();

  static readonly currentReimbursementRequest = select((state) => state.currentReimbursementRequest);
  static readonly currentQuotationRequest = select((state) => state.currentQuotationRequest);

  /**
   * The people whom a contract covers, or has covered within the last two years. Undefined until they are loaded, empty if loading has
   * failed.
   */
  static readonly recipients = (number: string) =>
    select(
      (state) =>
        state.recipientsByContract[number] ?? (loadStatus(state, ['recipientsByContract', number]) === 'failed' ? NOBODY : undefined),
    );

  static readonly recipientsStatus = (number: string) => select((state) => loadStatus(state, ['recipientsByContract', number]));

  static readonly activeRecipients = (number: string) => HealthState.recipientsOfStatus(number, RecipientStatus.ACTIVE);
  static readonly inactiveRecipients = (number: string) => HealthState.recipientsOfStatus(number, RecipientStatus.INACTIVE);

  /**
   * The cast adds `undefined`, which the index type of a `Record` leaves out although a contract
   * may have no entry.
   */
  static readonly plan = (number: string) => select(({ planByContract }) => planByContract[number] as records.HealthPlan | undefined);

  /**
   * Has to stay above `reimbursements`, whose initialiser reads it while the class is being set
   * up. As the input of that selector it also saves work: the payments are sorted again only when
   * they change, not with each change of the state.
   */
  static readonly reimbursementsByContract = select((state) => state.reimbursementsByContract);

  static readonly reimbursementByContractNumber = (number: string) =>
    select((state) => state.reimbursementsByContract[number] as records.ReimbursementsInformations | undefined);

  /**
   * False as well for a contract whose payments were never requested.
   */
  static readonly isReimbursementsLoading = (number: string) => select((state) => !!state.reimbursementsByContract[number]?.isLoading);

  /** The latest payments to the insured from all contracts, for the home page. */
  static readonly reimbursements = createSelector(
    [HealthState.reimbursementsByContract],
    (byContract: HealthStateModel['reimbursementsByContract']) =>
      Object.entries(byContract)
        .flatMap(([contractNumber, informations]) => informations.reglements.map((reglements) => ({ reglements, contractNumber })))
        .filter(({ reglements }) => reglements.typeDestinataireRemboursement === ReimbursementRecipientType.ASSURE)
        .sort((one, other) => newestFirst(one.reglements, other.reglements))
        .slice(0, HOME_REIMBURSEMENTS_COUNT),
  );

  static readonly reimbursementDetails = (id: string) =>
    select((state) => state.reimbursementDetails[id] as records.ReimbursementDetail | undefined);

  static readonly reimbursementDetailsStatus = (id: string) => select((state) => loadStatus(state, ['reimbursementDetails', id]));

  /**
   * Undefined until the cards are loaded, and an empty list if the customer has none.
   */
  static readonly thirdPartyCards = select(({ thirdPartyCards }) => thirdPartyCards);
  static readonly thirdPartyCardsStatus = select((state) => loadStatus(state, 'thirdPartyCards'));

  /** The insurance plan of the contract, with its groups of guarantees; "other benefits" come last. */
  static readonly aniGuaranties = (number: string) =>
    select(({ aniGuaranties }) => {
      // Just the first formula of the product is used. If any part of the chain is missing, the
      // selector returns undefined.
      const formula = aniGuaranties[number]?.produit?.formules?.[0];
      // The ordered groups go into a copy of the formula, since objects in the store mustn't be
      // changed. A formula without groups gets an empty list.
      return formula && { ...formula, regroupement: orderGuaranteeGroups(formula.regroupement ?? []) };
    });

  /** Footnotes of the guarantees. */
  static readonly aniGuarantiesConditions = (number: string) =>
    createSelector([HealthState.aniGuaranties(number)], (formula: records.AniFormula | undefined) =>
      formula?.regroupement?.flatMap(({ noticeConditionsParticulieres }) => noticeConditionsParticulieres ?? []),
    );

  static readonly isAniGuarantiesOnError = (number: string) => select((state) => loadStatus(state, ['aniGuaranties', number]) === 'failed');

  /** Loading status of the guarantees, which are either in `aniGuaranties` or in `notAniGuaranties`. */
  static readonly guarantiesStatus = (number: string) =>
    select((state) => {
      const ani = loadStatus(state, ['aniGuaranties', number]);
      // The other path decides only as long as this status is `none`. Any other value wins: if
      // `aniGuaranties` has failed and `notAniGuaranties` is loaded, the result is `failed`.
      return ani === 'none' ? loadStatus(state, ['notAniGuaranties', number]) : ani;
    });

  /**
   * A contract without an entry gives undefined, which the type of the `Record` doesn't reveal.
   */
  static readonly notAniGuaranties = (number: string) => select((state) => state.notAniGuaranties[number]?.garanties);

  static readonly isNotAniGuarantiesOnError = (number: string) =>
    select((state) => loadStatus(state, ['notAniGuaranties', number]) === 'failed');

  /**
   * False while the guarantees aren't loaded as well as when there are none, so `guarantiesStatus`
   * is needed to tell these cases apart.
   */
  static readonly hasGarantieHorsAni = (number: string) => select((state) => !!state.notAniGuaranties[number]?.garanties?.length);

  /**
   * Keeps two cases apart: undefined as long as the recipients aren't loaded, and an empty list if
   * nobody has the wanted status or loading has failed.
   */
  private static recipientsOfStatus(number: string, wanted: string) {
    return createSelector([HealthState.recipients(number)], (recipients: records.HealthBeneficiary[] | undefined) =>
      recipients?.filter(({ status }) => status === wanted),
    );
  }

  @Action([ClearCustomerData, Actions.ClearHealthState])
  clearState({ setState }: Context) {
    // Replaces the whole slice instead of patching it. That also removes optional fields such as
    // `thirdPartyCards`, which `defaults` doesn't mention and a patch would leave in place.
    setState(defaults);
  }

  @Action([Actions.GetRecipients, Actions.GetHealthDetailsRecipients])
  getRecipientForContract(context: Context, { payload: { contractNumber } }: Actions.GetRecipients) {
    // Passed on as a function, so `load` decides whether the back end is asked at all. An answer
    // without a list counts as a contract without recipients.
    const request = () => this.api.getRecipients(contractNumber).pipe(map(({ ayantDroits }) => orderRecipients(ayantDroits ?? [])));
    return this.load(context, ['recipientsByContract', contractNumber], request);
  }

  @Action(Actions.GetHealthDetailsPlan)
  getPlanForContract(context: Context, { payload: { contractNumber } }: Actions.GetHealthDetailsPlan) {
    // An answer without a plan becomes an empty object, which differs from the undefined that
    // `plan` returns before loading.
    const request = () => this.api.getPlan(contractNumber).pipe(map(({ formuleSanteSouscrite }) => formuleSanteSouscrite ?? {}));
    return this.load(context, ['planByContract', contractNumber], request);
  }

  /** Loads the payments. Once loaded, they are only loaded again if some are missing. */
  @Action(Actions.FetchReimbursements)
  fetchReimbursements({ getState, patchState }: Context, { contractNumber }: Actions.FetchReimbursements) {
    const held = getState().reimbursementsByContract[contractNumber] as records.ReimbursementsInformations | undefined;
    // No entry: load. Still loading: leave it alone. Complete: nothing to do. Finished with a
    // failed call: load again.
    if (held && (held.isLoading || !held.isAnyAPICallKO)) return undefined;
    // Reads the state anew at each call. Payments of another contract may have been stored since
    // the last one, and an older copy of the map would drop them.
    const keep = (informations: records.ReimbursementsInformations) =>
      patchState({ reimbursementsByContract: { ...getState().reimbursementsByContract, [contractNumber]: informations } });
    // Has to come before the request, so that a second dispatch finds the entry and doesn't ask
    // again. On a repeated load it takes the place of the incomplete payments.
    keep(AWAITED_REIMBURSEMENTS);
    // `keep` replaces the entry with each value that arrives. `takeUntil` stands before it, so
    // nothing is written once the customer's data has been cleared.
    return fetchReimbursements(this.api, contractNumber).pipe(takeUntil(this.customerLeaves$), tap(keep));
  }

  @Action(Actions.GetReimbursementDetails)
  getReimbursementDetails(context: Context, { payload }: Actions.GetReimbursementDetails) {
    const { contractNumber, reimbursementId } = payload;
    const request = () => this.api.getReimbursementDetails(contractNumber, reimbursementId);
    return this.load(context, ['reimbursementDetails', reimbursementId], request);
  }

  @Action(Actions.DownloadReimbursementDetailsFile)
  downloadBinaryReimbursementDetailsFile(_: Context, { payload }: Actions.DownloadReimbursementDetailsFile) {
    const { contractNumber, reimbursementId } = payload;
    // The file isn't kept in the state, and its name comes from the identifier of the payment.
    return this.open(this.api.downloadBinaryReimbursementDetailsFile(contractNumber, reimbursementId), `${reimbursementId}.pdf`);
  }

  @Action(Actions.GetThirdPartyCards)
  getThirdPartyCard(context: Context) {
    // An answer without cards is stored as an empty list, so it differs from cards that aren't
    // loaded.
    const request = () => this.api.getThirdPartyCards().pipe(map(({ resultat }) => resultat.eCarteTPs ?? []));
    return this.load(context, 'thirdPartyCards', request);
  }

  @Action(Actions.ShareThirdPartyCards)
  shareThirdPartyCard(context: Context, { payload: { id } }: Actions.ShareThirdPartyCards) {
    return this.withCardFile(context, id, (file) => this.phone.files.share(file));
  }

  @Action(Actions.DownloadThirdPartyCards)
  downloadThirdPartyCard(context: Context, { payload: { id } }: Actions.DownloadThirdPartyCards) {
    // Opened at once, while the browser still links it to the customer's click. A tab that is
    // opened only after the file has arrived may be blocked as a pop-up.
    const tab = this.files.openBlankTab();
    // Tells `finalize` whether the tab is in use. If loading fails or the card has no file, the
    // flag stays false and the blank tab is closed; otherwise the tab has to stay open.
    let hasFile = false;
    // Measures the time until the file is available, not the time to display it. It is short if
    // the files are already held.
    this.telemetry.startTimer(TELEMETRY_TIMER_THIRD_PARTY_CARD);
    return this.withCardFile(context, id, (file) => {
      hasFile = true;
      this.telemetry.stopTimer(TELEMETRY_TIMER_THIRD_PARTY_CARD);
      return this.files.openForPreview(file, 'application/pdf', tab);
    }).pipe(finalize(() => !hasFile && this.files.closeCurrentTabHandle(tab)));
  }

  @Action(Actions.GetGuarantiesCollaboratorFile)
  getGuarantiesCollaboratorFile() {
    return this.open(this.api.getGuarantiesCollaboratorFile(), 'Guide_des_prestations_RH.pdf');
  }

  @Action(Actions.GetAniGuaranties)
  getAniGuaranties(context: Context, { payload: { contractNumber } }: Actions.GetAniGuaranties) {
    return this.load(context, ['aniGuaranties', contractNumber], () => this.api.getAniGuaranties(contractNumber));
  }

  @Action([Actions.GetNotAniGuaranties, Actions.ResolveNotAniGuaranties])
  getNotAniGuaranties(context: Context, { payload: { contractNumber } }: Actions.GetNotAniGuaranties) {
    return this.load(context, ['notAniGuaranties', contractNumber], () => this.api.getNotAniGuaranties(contractNumber));
  }

  @Action(Actions.StartNewReimbursement)
  startNewReimbursement({ dispatch, patchState }: Context, { payload }: Actions.StartNewReimbursement) {
    // Replaces the request as a whole, so no field of an earlier one remains.
    patchState({ currentReimbursementRequest: this.newRequest(payload.contractNumber) });
    // Returned, so the action is complete only when the recipients have been dealt with.
    // `complete` later takes the social security number of the insured from them.
    return dispatch(new Actions.GetRecipients(payload));
  }

  @Action([Actions.UpdateReimbursementStep1, Actions.UpdateReimbursementStep2, Actions.UpdateReimbursementStep3])
  updateCurrentReimbursement({ getState, patchState }: Context, { payload: { reimbursement } }: Actions.UpdateReimbursementStep1) {
    // The merge is shallow: `documents` from a step replace the earlier list and aren't added to
    // it.
    patchState({ currentReimbursementRequest: { ...getState().currentReimbursementRequest, ...reimbursement } });
  }

  @Action(Actions.SendReimbursement)
  sendCurrentReimbursement(context: Context) {
    // The completed request is a copy. The state keeps the customer's own entries until the
    // sending has succeeded.
    const request = this.complete(context, context.getState().currentReimbursementRequest);
    const end = [AreaConstants.HEALTH_REIMBURSEMENT_REQUEST_ROUTE, AreaConstants.HEALTH_STEP_4_ROUTE] as const;
    return this.send(context, 'currentReimbursementRequest', this.requests.sendReimbursementRequest(request), request, end);
  }

  @Action(Actions.StartNewQuotation)
  startNewQuotation({ dispatch, patchState }: Context, { payload }: Actions.StartNewQuotation) {
    patchState({ currentQuotationRequest: this.newRequest(payload.contractNumber) });
    return dispatch(new Actions.GetRecipients(payload));
  }

  @Action([Actions.UpdateQuotationStep1, Actions.UpdateQuotationStep2])
  updateCurrentQuotation({ getState, patchState }: Context, { payload: { quotation } }: Actions.UpdateQuotationStep1) {
    patchState({ currentQuotationRequest: { ...getState().currentQuotationRequest, ...quotation } });
  }

  @Action(Actions.SendQuotation)
  sendCurrentQuotation(context: Context) {
    const request = this.complete(context, context.getState().currentQuotationRequest);
    // A quotation has no step for the nature of the care, so its confirmation is the third step,
    // while that of a reimbursement is the fourth.
    const end = [AreaConstants.HEALTH_QUOTATION_REQUEST_ROUTE, AreaConstants.HEALTH_STEP_3_ROUTE] as const;
    return this.send(context, 'currentQuotationRequest', this.requests.sendQuotationRequest(request), request, end);
  }

  @Action(Actions.NavigateToHealthContractReimbursement)
  navigateToHealthContractReimbursementPage({ dispatch }: Context, { payload }: Actions.NavigateToHealthContractReimbursement) {
    // The leading slash makes the path absolute, so it doesn't depend on the page that is open.
    return dispatch(
      new Navigate([
        '/',
        AppConstants.CONTRACTS_ROUTE,
        AppConstants.HEALTH_ROUTE,
        payload.contractNumber,
        AreaConstants.CONTRACT_REIMBURSEMENTS_ROUTE,
      ]),
    );
  }

  private newRequest(contractNumber: string): ReimbursementRequest & QuotationRequest {
    // The identifier has no meaning of its own. It is compared to tell one request from another,
    // even if both concern the same contract.
    return { id: Math.random(), contractNumber, comment: '' };
  }

  /**
   * Adds what the profile says when the request is sent, and the social security number of the insured, which is needed even if somebody
   * else was treated.
   */
  private complete<Request extends QuotationRequest>({ getState }: Context, request: Request): Request {
    const { infosGeneralesClient, contactPerso } = asItCame(this.store.selectSnapshot(CustomerInfoState.customerInfo));
    // Relies on the recipients that were loaded for the same contract when the request was
    // started.
    const insured = getAdherentRecipient(getState().recipientsByContract[request.contractNumber ?? '']);
    // The request is spread first, so the profile overrides its names and phone number. An e-mail
    // address that the request already has is kept, and the one of the profile just fills a gap.
    return {
      ...request,
      firstName: infosGeneralesClient?.prenom,
      lastName: infosGeneralesClient?.nom,
      contactEmail: request.contactEmail ?? contactPerso?.mail,
      contactPhone: contactPerso?.telPortable,
      securitySocialNumber: insured?.numeroSecuriteSociale,
    };
  }

  /**
   * Sends a request and opens its confirmation. If the customer has begun another request meanwhile, only shows a message. After a failure,
   * the request and its page stay as they are.
   */
  private send(
    { dispatch, getState, patchState }: Context,
    name: 'currentReimbursementRequest' | 'currentQuotationRequest',
    request$: Observable<unknown>,
    request: ReimbursementRequest,
    [flow, lastStep]: readonly [string, string],
  ): Observable<unknown> {
    // Runs when the answer arrives and decides by the state at that moment, which may have changed
    // since the request was sent.
    const tell = () => {
      // If request A is on its way and the customer starts B, the state holds the identifier of B.
      // Patching would then overwrite B with A, and navigating would pull the customer away from
      // the form.
      if (getState()[name].id !== request.id) {
        return dispatch(new ShowStickyBox({ text: 'health.request.step.confirmation.title' }, { green: true }));
      }
      // Stores the completed request, now marked as sent. This has to happen before the navigation
      // is dispatched: if the answer completes right after its value, `isConfirmed` must already
      // find the mark, or the list would be outdated too early.
      patchState({ [name]: { ...request, isSent: true } });
      return dispatch(new Navigate(['/', AppConstants.HEALTH_ROUTE, flow, request.contractNumber, lastStep]));
    };
    // Checks the identifier as well, because the state may hold another request by the time the
    // stream completes.
    const isConfirmed = () => getState()[name].id === request.id && getState()[name].isSent;
    // NGXS runs a dispatched action without a subscriber, so the returned Observable can be
    // dropped.
    const outdateRequests = () => void dispatch(new ClearFastTracking());
    // If the customer goes back just as the answer comes, the confirmation doesn't open, and the form can be submitted again.
    if (request.isSent) return EMPTY;
    // There are three outcomes. A value leads to `tell`, and the list is outdated when that ends.
    // Completion without a value just outdates the list. An error skips both and is reported, and
    // because `catchError` comes last, it also catches an error from `tell`.
    return request$.pipe(
      // If nothing was confirmed, a message has referred to the list of requests: the outcome is unknown, or the request wasn't repeated.
      tap({ complete: () => isConfirmed() || outdateRequests() }),
      // After a success, the list is outdated only once the confirmation has opened. Otherwise, an open home page would load it at
      // once, and the back end may need some seconds to list the request.
      concatMap(() => tell().pipe(finalize(outdateRequests))),
      catchError(
        this.reportFailure('request', 'The request cannot be sent', 'health.request.step.uploadDocuments.error.sendReimbursementFailed'),
      ),
    );
  }

  /**
   * Finds the file of one card and hands its address to `use`. The files of all cards come
   * together in one list, so after a first success the other cards need no request.
   */
  private withCardFile({ getState, patchState }: Context, id: number, use: (address: string) => Promise<void>): Observable<void> {
    const { thirdPartyCardsPdfPaths: held } = getState();
    // Files that are held are used without a request or a loader. A new list is kept only if each
    // card has its file: with files for two of three cards, it serves this call, and the next call
    // asks again.
    const files$ = held
      ? of(held)
      : this.withLoader(this.cardFiles.getThirdPartyCardsPDF()).pipe(
          tap((paths) => paths.every(Boolean) && patchState({ thirdPartyCardsPdfPaths: paths })),
        );
    return files$.pipe(
      concatMap((paths) => {
        // Covers a card without a file and an index beyond the list. Thrown inside `concatMap`,
        // the error reaches `catchError` below and is reported, and `use` isn't called.
        if (!paths[id]) throw new Error('The card has no file');
        // `concatMap` waits for the promise, so a rejected one, for instance from the share
        // dialog, is reported in the same way.
        return use(paths[id]);
      }),
      catchError(this.reportFailure('card', 'The card cannot be shown as a file')),
    );
  }
}
