/*
 * Loads the customer's profile data on demand, starts requests for the contracts, and sends
 * changes of the profile. Loaded data are kept and reused until an action forgets them or asks for
 * them again. A change goes to the API first and reaches the store after a success; the paperless
 * choice is the exception, as it is shown at once and loaded again after a failure. Contact data
 * and the address also live in the global view of `CustomerInfoState`, which is changed through
 * actions, so both copies must be updated together. If the outcome of a change is unknown, the
 * data concerned are loaded again or marked for it.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store } from '@ngxs/store';
import { Observable, Subject, catchError, concatMap, map, takeUntil, tap, timeout } from 'rxjs';
import { UpdateEmailSuccess, UpdateMobileSuccess } from 'app/authentication/state/authentication.actions';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { CustomerInfoSendEnrollment } from 'app/authentication/state/user.actions';
import { familyOf, isActiveContract, isRetirementDetailsEligible } from 'app/contracts/rules/contract-helper';
import {
  CustomerInfoStateGetContractDetails,
  CustomerInfoStateGetRetirementGeneralContractDetails,
} from 'app/contracts/state/contract.actions';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { LocalNotificationsService } from 'app/core/notifications/local-notifications.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { forgotten, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { sending } from 'app/core/state/sending';
import { start } from 'app/core/state/start';
import { FetchReimbursements } from 'app/health/state/health.actions';
import { CustomerApiService } from '../api/customer-api.service';
import type { ClientReferent, Contract, PersonalSituation } from '../api/customer-records';
import type { ContactInformation } from '../api/personal-data-records';
import { PropositionApiService } from '../api/proposition-api.service';
import { customerAddressOf } from '../rules/customer-address';
import { canHavePropositions, getPropositions } from '../rules/propositions';
import {
  AuthenticationGuardGetGlobalCustomerView,
  AuthenticationServiceClearCustomerInfo,
  AuthenticationStateUpdateCustomerInfo,
  CustomerInfoStateResetContactInformation,
  CustomerInfoStateStartProcessNotificationEnrollment,
  CustomerInfoStateUpdatePersonalSituation,
} from './customer-info.actions';
import * as CustomerInfoSelectors from './customer-info.selectors';
import { CustomerInfoState } from './customer-info.state';
import * as Actions from './customer-profile.actions';

type Model = CustomerInfoSelectors.CustomerProfileStateModel;
type Context = StateContext<Model>;

/**
 * Proposals are kept per contract number, so their container must exist from the start. The other
 * data are absent until they are loaded.
 */
const defaults: Model = { proposition: {} };

/** The customer's profile, and requests for the customer's contracts. Needed only after the login. */
@State<Model>({ name: CustomerInfoSelectors.CUSTOMER_PROFILE, defaults })
@Injectable()
export class CustomerProfileState {
  private readonly api = inject(CustomerApiService);
  private readonly authentication = inject(AuthenticationService);
  private readonly environment = inject(EnvironmentService);
  private readonly notifications = inject(LocalNotificationsService);
  private readonly propositions = inject(PropositionApiService);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;
  private readonly load = loading<Model>('customer-profile.state');
  private readonly reportFailure = failureReporter('customer-profile.state');
  private readonly sendChange = sending('customer-profile.state', 'settings.edit.outcome', { isRepeatable: true });
  /**
   * Emits when a new paperless choice is made, which ends the handling of the previous one.
   */
  private readonly paperlessTurned$ = new Subject<void>();
  /** Whether the outcome of the last change of the contact preferences is unknown. */
  private isContactUnsure = false;

  /**
   * Drops the loaded profile data, proposals included, so the next customer doesn't see them.
   */
  @Action([ClearCustomerData, AuthenticationServiceClearCustomerInfo])
  clearState({ setState }: Context) {
    setState(defaults);
  }

  // Loading

  @Action([Actions.SettingsPageGetContactInformation, Actions.CallbackRequestPageGetContactInformation])
  getContactInformation(context: Context) {
    // After an uncertain change of the preferences, held information may be outdated, so it is
    // asked for once more. The mark is taken off at once, and later visits use the store again.
    const again = this.isContactUnsure;
    this.isContactUnsure = false;
    return this.load(context, 'contactInformation', () => this.api.getContactInformation(), { again, failureText: true });
  }

  /**
   * The settings always load the choice between paper and online documents again. It is sent for all lines of business together, so an
   * outdated one would undo a change made elsewhere.
   */
  @Action([Actions.SettingsPageGetDematerializationStatus, Actions.SavingsDetailSectionGetDematerializationStatus])
  getDematerializationStatus(context: Context, action: object) {
    // Both actions share this handler, and the class tells them apart. The savings section only
    // displays the status and accepts the held one.
    const again = action instanceof Actions.SettingsPageGetDematerializationStatus;
    return this.load(context, 'dematerialization', () => this.api.getDematerializationStatus(), { again, failureText: true });
  }

  @Action([
    Actions.ContactStateGetAddress,
    Actions.AutoReportRequestPageGetAddress,
    Actions.SettingsPageGetAddress,
    Actions.GoodsProContractPageGetAddress,
  ])
  getAddress(context: Context) {
    // The store keeps the postal address itself, not the answer around it. The same form is
    // written by `updateAddress`, so readers needn't know where it came from.
    const request = () => this.api.getAddress().pipe(map(({ adressePostale }) => adressePostale!));
    // With `rethrow`, the dispatch fails as well, so a caller that can't go on without an address
    // notices it. The other loaders here don't ask for this.
    return this.load(context, 'address', request, { rethrow: true, failureText: true });
  }

  /**
   * `SettingsPageGetBankDetails` has no `again`, which then is undefined: held details are enough,
   * and a failure is shown.
   */
  @Action([Actions.CustomerInfoStateGetBankDetails, Actions.SettingsPageGetBankDetails])
  getBankDetails(context: Context, { again }: { again?: boolean }) {
    // Readers can rely on a list of contracts: if the answer has none, it becomes an empty one.
    const request = () => this.api.getIbans().pipe(map((details) => ({ ...details, contrats: details.contrats ?? [] })));
    // After a change that was successful, a message about a failure would seem to be about the change.
    return this.load(context, 'bankDetails', request, { again, failureText: !again });
  }

  @Action(CustomerInfoStateResetContactInformation)
  resetContactInformation({ getState, patchState }: Context) {
    // Takes the information out of the state, so the next action that needs it sends a request.
    patchState(forgotten(getState(), 'contactInformation'));
  }

  @Action(Actions.CustomerInfoStateResetBankDetails)
  resetBankDetails({ getState, patchState }: Context) {
    patchState(forgotten(getState(), 'bankDetails'));
  }

  @Action(Actions.CustomerInfoStateGetPropositionContract)
  getPropositionContract(context: Context, { payload }: Actions.CustomerInfoStateGetPropositionContract) {
    const { numContract, codeCompagnie, codePortefeuille } = payload;
    const request = () => this.propositions.getListProposition(codeCompagnie, codePortefeuille, numContract);
    // The path gives each contract its own entry and its own load. Proposals of one contract that
    // are already held don't prevent the request for another.
    return this.load(context, ['proposition', numContract], request);
  }

  // Data of the contracts, mostly for the home page. The actions don't wait for the requests, which handle their own failures.

  @Action(Actions.HomePageGetHabitationDetails)
  getHabitationDetails(context: Context) {
    // Contracts that have ended are left out, so a customer with one current and one former home
    // contract causes a single request.
    const isHome = (contract: Contract) => familyOf(contract) === 'habitation' && isActiveContract(contract);
    this.forEachContract(context, isHome, (contract) => new CustomerInfoStateGetContractDetails({ contract }));
  }

  @Action(Actions.HomePageGetReimbursementList)
  getHealthReimbursements(context: Context) {
    // Two product families count as health here. Reimbursements are fetched by contract number, so
    // the rest of the contract isn't passed on.
    const isHealth = (contract: Contract) => ['sante', 'sante-salarie'].includes(familyOf(contract)) && isActiveContract(contract);
    this.forEachContract(context, isHealth, ({ numero }) => new FetchReimbursements(numero));
  }

  @Action(Actions.HomePageGetRetirementContractDetails)
  getRetirementPensionProjectionDetails(context: Context) {
    const load = (contract: Contract) => new CustomerInfoStateGetRetirementGeneralContractDetails({ contract });
    this.forEachContract(context, isRetirementDetailsEligible, load);
  }

  @Action([Actions.HomePageGetPropositions, Actions.SavingsDetailSectionGetPropositions])
  getPropositions(context: Context) {
    this.forEachContract(context, canHavePropositions, getPropositions);
  }

  /**
   * Makes one action for each contract that passes the test and starts them together. The
   * contracts come from the global view; if that isn't loaded or has no list, nothing is started.
   * The handlers that call this return nothing, so their own actions are done before the requests
   * are.
   */
  private forEachContract(context: Context, test: (contract: Contract) => boolean, load: (contract: Contract) => object): void {
    const contracts = this.store.selectSnapshot(CustomerInfoState.contracts) ?? [];
    start(context, ...contracts.filter(test).map(load));
  }

  // Partner's site and notifications

  /** Opens the partner's site. The session is passed in the URL's fragment, which no server logs. */
  @Action(Actions.ContractListComponentNavigateToTellavo)
  navigateToTellavo(_: Context, { payload }: Actions.ContractListComponentNavigateToTellavo) {
    const { numeroContract, numeroArbitrage, codeCompagnie, codePortefeuille } = payload;
    // The path is a single query value, so its slashes must be encoded too. A contract number
    // '12/A 3' with the proposal P1 becomes contrat%2F12%2FA%203%2Fproposition-arbitrage%2FP1.
    const redirection = encodeURIComponent(`contrat/${numeroContract}/proposition-arbitrage/${numeroArbitrage}`);
    const query = `source=kvo&redirection=${redirection}&codeCompagnie=${codeCompagnie}&codePortefeuille=${codePortefeuille}`;
    const token = this.authentication.getToken();
    // Without a token the fragment is left out entirely, and the site is opened without a session.
    const session = token ? `#id_token_expires_at=${this.authentication.getIdTokenExpiration()}&id_token=${token}` : '';
    // With `noopener`, the opened page gets no reference to this window.
    this.window.open(`${this.environment.environment.tellavoUrl}/connexion?${query}${session}`, '_blank', 'noopener');
  }

  @Action(CustomerInfoStateStartProcessNotificationEnrollment)
  async notificationsEnrollmentStartProcess({ dispatch }: Context, { payload }: CustomerInfoStateStartProcessNotificationEnrollment) {
    // The payload is passed on unchanged, and only if notifications are enabled. The dispatch
    // isn't awaited, so this action ends without waiting for the enrollment, and the load of the
    // global view that triggered it isn't held up.
    if (await this.notifications.areEnabled()) dispatch(new CustomerInfoSendEnrollment(payload));
  }

  // Changes

  @Action(Actions.UpdateMaritalStatusPageUpdateMaritalStatus)
  updateMaritalStatus(context: Context, { maritalStatus }: Actions.UpdateMaritalStatusPageUpdateMaritalStatus) {
    // The API gets the bare code, and the same code is then stored under the name that it has in
    // the customer's record. The next handlers follow this pattern and differ in the API method
    // and the field.
    return this.updateSituation(context, this.api.updateMaritalStatus(maritalStatus), { situationMaritale: maritalStatus });
  }

  @Action(Actions.UpdateHousingQualityPageUpdateHousingQuality)
  updateHousingQuality(context: Context, { housingQuality }: Actions.UpdateHousingQualityPageUpdateHousingQuality) {
    return this.updateSituation(context, this.api.updateHousingQuality(housingQuality), { codeQualiteOccupant: housingQuality });
  }

  @Action(Actions.UpdateProfessionPageUpdateProfession)
  updateProfession(context: Context, { profession }: Actions.UpdateProfessionPageUpdateProfession) {
    return this.updateSituation(context, this.api.updateProfession(profession), { codeProfession: profession });
  }

  @Action(Actions.UpdateHomeIncomePageUpdateHomeIncome)
  updateHomeIncome(context: Context, { homeIncome }: Actions.UpdateHomeIncomePageUpdateHomeIncome) {
    return this.updateSituation(context, this.api.updateHomeIncome(homeIncome), { codeTrancheRevenu: homeIncome });
  }

  @Action(Actions.UpdateChildrenCountPageUpdateChildrenCount)
  updateChildrenCount(context: Context, { payload: { count } }: Actions.UpdateChildrenCountPageUpdateChildrenCount) {
    // The page may give the count as text. It is converted for the store, so that readers get the
    // number 3 for '3'.
    return this.updateSituation(context, this.api.updateChildrenCount(count), { nbEnfants: Number(count) });
  }

  /**
   * Sends a change of one field of the personal situation, and merges it into the global view once
   * it has been accepted. Until then the old value stays, so after a refusal there is nothing to
   * undo. `change` must describe what `request` sends, or the page would show something that the
   * API doesn't have.
   */
  private updateSituation(context: Context, request: Observable<unknown>, change: PersonalSituation): Observable<unknown> {
    // The situation is part of the global view, so the whole view is loaded again if nobody knows
    // whether the change was made. The old view stays on screen meanwhile.
    const whenUnknown = () => start(context, new AuthenticationGuardGetGlobalCustomerView(true));
    // The error handler comes last, so it also covers a failure while the new value is being
    // stored.
    return this.sendChange(request, { whenUnknown }).pipe(
      concatMap(() => context.dispatch(new CustomerInfoStateUpdatePersonalSituation(change))),
      catchError(this.reportFailure('situation', 'The personal situation cannot be changed', 'settings.edit.customerData.personal.error')),
    );
  }

  @Action(Actions.UpdateLandlinePageUpdateLandline)
  updateLandline(context: Context, { payload: telephoneFixe }: Actions.UpdateLandlinePageUpdateLandline) {
    // The number is held twice, in the contact information and in the global view. The first is
    // forgotten and loaded when it is next needed; the second is loaded again now, as other pages
    // are using it.
    const whenUnknown = () =>
      start(context, new CustomerInfoStateResetContactInformation(), new AuthenticationGuardGetGlobalCustomerView(true));
    // The order matters: both copies are changed before the success is reported, so a page that
    // leaves or redraws on the report shows the new number. If the request fails, neither step
    // runs.
    return this.sendChange(this.api.updateLandline(telephoneFixe), { whenUnknown }).pipe(
      concatMap(() => this.changeContact(context, { telephoneFixe }, { telFixe: telephoneFixe })),
      concatMap(() => context.dispatch(new Actions.CustomerInfoStateUpdateLandlineSuccess())),
      catchError(this.reportFailure('landline', 'The landline number cannot be changed', 'settings.edit.landline.error.api')),
    );
  }

  @Action(Actions.UpdateContactPreferencesPageUpdateContactPreferences)
  updateContactPreferences(context: Context, { payload }: Actions.UpdateContactPreferencesPageUpdateContactPreferences) {
    const { preferences } = payload;
    // The preferences aren't part of the global view, so an unknown outcome only sets a mark, and
    // the next load of the contact information ignores what is held. After a success, only the
    // consents are copied, and the customer's record gets an empty change.
    return this.sendChange(this.api.updateContactPreferences(preferences), { whenUnknown: () => (this.isContactUnsure = true) }).pipe(
      concatMap(() => this.changeContact(context, { contacts: preferences.consentements })),
      concatMap(() => context.dispatch(new Actions.CustomerInfoStateUpdateContactPreferencesSuccess())),
      catchError(this.reportFailure('preferences', 'The contact preferences cannot be changed')),
    );
  }

  @Action(Actions.UpdateAddressPageUpdateAddress)
  updateAddress(context: Context, { payload: { address } }: Actions.UpdateAddressPageUpdateAddress) {
    const { dispatch, getState, patchState } = context;
    const whenUnknown = () => {
      // Forgets the separate copy of the address, so the next page that needs it sends a request.
      // The copy in the global view is replaced by the reload below.
      patchState(forgotten(getState(), 'address'));
      start(context, new AuthenticationGuardGetGlobalCustomerView(true));
    };
    // The address goes into this state first, then in converted form into the customer's record,
    // and the success is reported last. A page that reacts to the report finds the same address in
    // both places.
    return this.sendChange(this.api.updateAddress(address), { whenUnknown }).pipe(
      tap(() => patchState({ address })),
      concatMap(() => dispatch(new AuthenticationStateUpdateCustomerInfo({ adresse: customerAddressOf(address) }))),
      concatMap(() => dispatch(new Actions.CustomerInfoStateUpdateAddressSuccess())),
      catchError(this.reportFailure('address', 'The postal address cannot be changed', 'settings.edit.address.error.api')),
    );
  }

  /** Moves the switch at once. Only the last choice counts. If it can't be stored, the insurer's data are loaded again. */
  @Action([
    Actions.SettingsPageSetIARDContractsDematerializationStatus,
    Actions.SettingsPageSetHealthContractsDematerializationStatus,
    Actions.SettingsPageSetSavingContractsDematerializationStatus,
    Actions.SettingsPageSetRetirementAndPrevoyanceContractsDematerializationStatus,
  ])
  setDematerializationStatus(
    context: Context,
    { dematerialization }: Actions.SettingsPageSetIARDContractsDematerializationStatus,
  ): Observable<unknown> {
    // Must come before the new request is set up. It unsubscribes from the previous one, whose
    // late failure could otherwise load the old status over the new choice. The new stream isn't
    // affected, as it subscribes to the subject only afterwards.
    this.paperlessTurned$.next();
    context.patchState({ dematerialization });
    // Subscribes by itself instead of being part of the returned stream, so the reload goes on
    // whatever happens to that stream. `again` is needed because the rejected choice is held in
    // the state and would count as loaded.
    const goBack = () => this.load(context, 'dematerialization', () => this.api.getDematerializationStatus(), { again: true }).subscribe();
    // A request without an answer in this time fails like any other, so the switch doesn't go on
    // showing a choice that may never have been stored.
    const request = this.api.updateDematerializationStatus(dematerialization).pipe(timeout(ANSWER_TIMEOUT_MS));
    return this.sendChange(request, { whenUnknown: goBack, isShown: true }).pipe(
      // Sets the choice again, as the settings may have loaded the old one meanwhile.
      tap(() => context.patchState({ dematerialization })),
      catchError((error: unknown) => {
        // Starts the reload before the failure is reported. If both switches were off and the
        // first was turned on, the stored status switches it off again when it arrives.
        goBack();
        return this.reportFailure('dematerialization', 'The choice of paperless documents cannot be kept')(error);
      }),
      takeUntil(this.paperlessTurned$),
    );
  }

  @Action(UpdateMobileSuccess)
  updateMobileSuccess(context: Context, { payload: telephoneMobile }: UpdateMobileSuccess) {
    // The bank details tell whether the customer can change them, which needs a mobile number.
    const { contactPerso } = this.store.selectSnapshot(CustomerInfoState.customerInfo);
    // The check must come before `changeContact` writes the new number into the customer's record,
    // or it would always find one. A first number therefore loads the bank details again, without
    // a message if that fails; replacing one number by another doesn't.
    if (!contactPerso?.telPortable) start(context, new Actions.CustomerInfoStateGetBankDetails(true));
    return this.changeContact(context, { telephoneMobile }, { telPortable: telephoneMobile });
  }

  @Action(UpdateEmailSuccess)
  updateEmailSuccess(context: Context, { payload: email }: UpdateEmailSuccess) {
    // The same address is called `email` in the contact information and `mail` in the customer's
    // record.
    return this.changeContact(context, { email }, { mail: email });
  }

  /** Changes the data shown in the settings, and those in the customer's record, which claims and requests use. */
  private changeContact(
    { dispatch, getState, patchState }: Context,
    change: ContactInformation,
    contactPerso: ClientReferent['contactPerso'] = {},
  ): Observable<unknown> {
    const { contactInformation } = getState();
    // Information that isn't loaded is left undefined. A record made of the change alone would
    // pass for the complete one, and the settings would lack the other fields.
    if (contactInformation) patchState({ contactInformation: { ...contactInformation, ...change } });
    // Dispatched even if no contact information is loaded, as the customer's record exists
    // independently of it. The default, an empty object, is merged there without changing a
    // contact field.
    return dispatch(new AuthenticationStateUpdateCustomerInfo({ contactPerso }));
  }
}
