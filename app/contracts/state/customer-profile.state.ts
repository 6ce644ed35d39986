/*
 * Keeps what the app knows of the customer beyond their contracts, such as contact data, address
 * and bank details, and sends changes of it to the back end. Loads go through one shared function
 * into the state; the home page's handlers instead pick contracts from CustomerInfoState and start
 * an action for each. A personal change is sent first, and only once accepted is it stored or
 * passed on, then announced; a failure ends in a message. The paperless choice goes the other way
 * round, with the state changed before the request.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store } from '@ngxs/store';
import { Observable, catchError, concatMap, map, tap } from 'rxjs';
import { UpdateEmailSuccess, UpdateMobileSuccess } from 'app/authentication/state/authentication.actions';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { CustomerInfoSendEnrollment } from 'app/authentication/state/user.actions';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { LocalNotificationsService } from 'app/core/notifications/local-notifications.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { forgotten, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { start } from 'app/core/state/start';
import { showingLoader } from 'app/core/state/with-loader';
import { FetchReimbursements } from 'app/health/state/health.actions';
import { NavigateToSettingsPage } from 'app/settings/state/settings-navigation.actions';
import { CustomerApiService } from '../api/customer-api.service';
import type { Contract, PersonalSituation } from '../api/customer-records';
import type { ContactInformation } from '../api/personal-data-records';
import { PropositionApiService } from '../api/proposition-api.service';
import { WZ_ORIGIN_SYSTEM } from '../rules/contract-codes';
import { familyOf, isActiveContract, isRetirementDetailsEligible } from '../rules/contract-helper';
import { CustomerInfoStateGetContractDetails, CustomerInfoStateGetRetirementGeneralContractDetails } from './contract.actions';
import {
  AuthenticationServiceClearCustomerInfo,
  CustomerInfoStateStartProcessNotificationEnrollment,
  CustomerInfoStateUpdatePersonalSituation,
} from './customer-info.actions';
import * as CustomerInfoSelectors from './customer-info.selectors';
import { CustomerInfoState } from './customer-info.state';
import * as Actions from './customer-profile.actions';

type Model = CustomerInfoSelectors.CustomerProfileStateModel;
type Context = StateContext<Model>;

/**
 * proposition must exist from the start because it is filled by contract number. The other parts
 * are simply absent until loaded, and changeContact relies on that.
 */
const defaults: Model = { proposition: {} };

/** What the customer tells of themselves, and the loads that begin with their contracts; needed only after the login. */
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
  private readonly withLoader = showingLoader();

  @Action([ClearCustomerData, AuthenticationServiceClearCustomerInfo])
  clearState({ setState }: Context) {
    // Must replace and not patch: the optional parts are not named in defaults, so patchState
    // would leave the last customer's contact data and address in place.
    setState(defaults);
  }

  // Loads, once for each customer

  @Action([Actions.SettingsPageGetContactInformation, Actions.CallbackRequestPageGetContactInformation])
  getContactInformation(context: Context) {
    return this.load(context, 'contactInformation', () => this.api.getContactInformation());
  }

  @Action([Actions.SettingsPageGetDematerializationStatus, Actions.SavingsDetailSectionGetDematerializationStatus])
  getDematerializationStatus(context: Context) {
    return this.load(context, 'dematerialization', () => this.api.getDematerializationStatus());
  }

  @Action([
    Actions.ContactStateGetAddress,
    Actions.AutoReportRequestPageGetAddress,
    Actions.SettingsPageGetAddress,
    Actions.GoodsProContractPageGetAddress,
  ])
  getAddress(context: Context) {
    // Keeps the bare postal address without its wrapper, which is the shape updateAddress stores
    // as well.
    const request = () => this.api.getAddress().pipe(map(({ adressePostale }) => adressePostale));
    return this.load(context, 'address', request, { rethrow: true });
  }

  @Action([Actions.CustomerInfoStateGetBankDetails, Actions.SettingsPageGetBankDetails])
  getBankDetails(context: Context, { again }: { again?: boolean }) {
    // A missing contrats becomes an empty list, so readers of the stored bank details can go
    // through it without a null check.
    const request = () => this.api.getIbans().pipe(map((details) => ({ ...details, contrats: details.contrats ?? [] })));
    // again comes from the action itself. An action without that field passes undefined, which
    // leaves load to its usual rule.
    return this.load(context, 'bankDetails', request, { again });
  }

  @Action(Actions.CustomerInfoStateResetBankDetails)
  resetBankDetails({ getState, patchState }: Context) {
    // Drops the details without requesting new ones; they come back only when getBankDetails is
    // next called for.
    patchState(forgotten(getState(), 'bankDetails'));
  }

  @Action(Actions.CustomerInfoStateGetPropositionContract)
  getPropositionContract(context: Context, { payload }: Actions.CustomerInfoStateGetPropositionContract) {
    const { numContract, codeCompagnie, codePortefeuille } = payload;
    const request = () => this.propositions.getListProposition(codeCompagnie, codePortefeuille, numContract);
    // Filed by contract number, so the propositions of several contracts are held side by side.
    return this.load(context, ['proposition', numContract], request);
  }

  // What the home page shows of the contracts. The loads go on by themselves, and keep their own failures.

  @Action(Actions.HomePageGetHabitationDetails)
  getHabitationDetails(context: Context) {
    const isHome = (contract: Contract) => familyOf(contract) === 'habitation' && isActiveContract(contract);
    this.forEachContract(context, isHome, (contract) => new CustomerInfoStateGetContractDetails({ contract }));
  }

  @Action(Actions.HomePageGetReimbursementList)
  getHealthReimbursements(context: Context) {
    // Two product families count as health here, and the contract must also be active. Only its
    // number goes into the action.
    const isHealth = (contract: Contract) => ['sante', 'sante-salarie'].includes(familyOf(contract)) && isActiveContract(contract);
    this.forEachContract(context, isHealth, ({ numero }) => new FetchReimbursements(numero));
  }

  @Action(Actions.HomePageGetRetirementContractDetails)
  getRetirementPensionProjectionDetails(context: Context) {
    // This is not the contract page's action, so ContractState loads without a loader and leaves
    // out the operations and funds.
    const load = (contract: Contract) => new CustomerInfoStateGetRetirementGeneralContractDetails({ contract });
    this.forEachContract(context, isRetirementDetailsEligible, load);
  }

  @Action([Actions.HomePageGetPropositions, Actions.SavingsDetailSectionGetPropositions])
  getPropositions(context: Context) {
    // All three conditions must hold: a savings contract from another system, or one no longer
    // active, is passed over.
    const isManagedOnline = (contract: Contract) =>
      familyOf(contract) === 'epargne' && contract.systemeOrigine === WZ_ORIGIN_SYSTEM && isActiveContract(contract);
    // The contract's short field names are mapped to those of the payload. The empty defaults
    // replace undefined but not null.
    const load = ({ numero: numContract, codeCie: codeCompagnie = '', codePtf: codePortefeuille = '' }: Contract) =>
      new Actions.CustomerInfoStateGetPropositionContract({ numContract, codeCompagnie, codePortefeuille });
    this.forEachContract(context, isManagedOnline, load);
  }

  /**
   * Starts one action for each contract that passes the test, and returns nothing, so the handlers
   * above complete without waiting. Of an active home contract, an ended one and a health
   * contract, getHabitationDetails would start a load for the first alone.
   */
  private forEachContract(context: Context, test: (contract: Contract) => boolean, load: (contract: Contract) => object): void {
    // Before the contracts are loaded there is nothing to go through, so no action is started, and
    // nothing here tries again later.
    const contracts = this.store.selectSnapshot(CustomerInfoState.contracts) ?? [];
    // filter and map also pass the index and the array. A function given as test or load must not
    // have further optional parameters, or they would be filled with these.
    start(context, ...contracts.filter(test).map(load));
  }

  // Ways out

  /** The session goes along in the address's fragment, which no server logs. */
  @Action(Actions.ContractListComponentNavigateToTellavo)
  navigateToTellavo(_: Context, { payload }: Actions.ContractListComponentNavigateToTellavo) {
    const { numeroContract, numeroArbitrage, codeCompagnie, codePortefeuille } = payload;
    // Encoded as a whole, so its slashes become %2F and the path stays one query value:
    // contrat%2F12%2Fproposition-arbitrage%2F7 for contract 12 and arbitrage 7.
    const redirection = encodeURIComponent(`contrat/${numeroContract}/proposition-arbitrage/${numeroArbitrage}`);
    const query = `source=kvo&redirection=${redirection}&codeCompagnie=${codeCompagnie}&codePortefeuille=${codePortefeuille}`;
    const session = `id_token_expires_at=${this.authentication.getIdTokenExpiration()}&id_token=${this.authentication.getToken()}`;
    this.window.open(`${this.environment.environment.tellavoUrl}/connexion?${query}#${session}`, '_blank');
  }

  @Action(CustomerInfoStateStartProcessNotificationEnrollment)
  async notificationsEnrollmentStartProcess({ dispatch }: Context, { payload }: CustomerInfoStateStartProcessNotificationEnrollment) {
    // Nothing is sent while notifications are disabled. The dispatch is not awaited, so this
    // action completes before the enrollment does.
    if (await this.notifications.areEnabled()) dispatch(new CustomerInfoSendEnrollment(payload));
  }

  // Changes

  @Action(Actions.UpdateMaritalStatusPageUpdateMaritalStatus)
  updateMaritalStatus(context: Context, { maritalStatus }: Actions.UpdateMaritalStatusPageUpdateMaritalStatus) {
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
    // The back end gets the count as it was given, but the held situation keeps a number: '2' is
    // stored as nbEnfants: 2.
    return this.updateSituation(context, this.api.updateChildrenCount(count), { nbEnfants: Number(count) });
  }

  /**
   * Common course of the personal changes: send, update the held situation, then thank and go back
   * to the settings. change names only the field that was edited. As catchError comes last, a
   * failure in any of these steps shows the message, and the dispatch itself still completes
   * normally.
   */
  private updateSituation({ dispatch }: Context, request: Observable<unknown>, change: PersonalSituation): Observable<unknown> {
    return this.withLoader(request).pipe(
      concatMap(() => dispatch(new CustomerInfoStateUpdatePersonalSituation(change))),
      concatMap(() => dispatch([this.thanks(), new NavigateToSettingsPage()])),
      catchError(() => dispatch(new ShowStickyBox({ text: 'settings.edit.customerData.personal.error' }))),
    );
  }

  @Action(Actions.UpdateLandlinePageUpdateLandline)
  updateLandline(context: Context, { payload: telephoneFixe }: Actions.UpdateLandlinePageUpdateLandline) {
    // The held number is changed before the success action goes out, so whoever reacts to that
    // action already finds the new one in the state.
    return this.withLoader(this.api.updateLandline(telephoneFixe)).pipe(
      tap(() => this.changeContact(context, { telephoneFixe })),
      concatMap(() => context.dispatch(new Actions.CustomerInfoStateUpdateLandlineSuccess())),
      catchError(() => context.dispatch(new ShowStickyBox({ text: 'settings.edit.landline.error.api' }))),
    );
  }

  @Action(Actions.UpdateContactPreferencesPageUpdateContactPreferences)
  updateContactPreferences(context: Context, { payload }: Actions.UpdateContactPreferencesPageUpdateContactPreferences) {
    const { preferences } = payload;
    // The API takes the whole preferences object, while the state keeps only its consents, under
    // contacts. They replace the former list as a whole.
    return this.withLoader(this.api.updateContactPreferences(preferences)).pipe(
      tap(() => this.changeContact(context, { contacts: preferences.consentements })),
      concatMap(() => context.dispatch(new Actions.CustomerInfoStateUpdateContactPreferencesSuccess())),
      catchError(() => context.dispatch(new ShowStickyBox({ text: 'app.error.default.technical.message' }))),
    );
  }

  @Action(Actions.UpdateAddressPageUpdateAddress)
  updateAddress({ dispatch, patchState }: Context, { payload: { address } }: Actions.UpdateAddressPageUpdateAddress) {
    // The address is stored even if none was loaded before, since it is a complete value. The
    // contact data, by contrast, are changed only in part.
    return this.withLoader(this.api.updateAddress(address)).pipe(
      tap(() => patchState({ address })),
      concatMap(() => dispatch(new Actions.CustomerInfoStateUpdateAddressSuccess())),
      catchError(() => dispatch(new ShowStickyBox({ text: 'settings.edit.address.error.api' }))),
    );
  }

  /** The switch moves at once, and stays where the customer put it. */
  @Action(
    [
      Actions.SettingsPageSetIARDContractsDematerializationStatus,
      Actions.SettingsPageSetHealthContractsDematerializationStatus,
      Actions.SettingsPageSetSavingContractsDematerializationStatus,
      Actions.SettingsPageSetRetirementAndPrevoyanceContractsDematerializationStatus,
    ],
    { cancelUncompleted: true },
  )
  setDematerializationStatus(
    { patchState }: Context,
    { dematerialization }: Actions.SettingsPageSetIARDContractsDematerializationStatus,
  ): Observable<unknown> {
    // Set before the request, so the switch does not wait for the answer. With cancelUncompleted,
    // a further action of the same type ends the handling of the earlier one, whose late failure
    // is then no longer reported.
    patchState({ dematerialization });
    // Gives back a handler for catchError, not a result. The state is not rolled back on failure.
    const failure = this.reportFailure('dematerialization', 'The choice of paperless documents cannot be kept');
    return this.api.updateDematerializationStatus(dematerialization).pipe(catchError(failure));
  }

  /**
   * The change has already been made elsewhere. This handler and the next one send no request and
   * only bring the held contact data up to date.
   */
  @Action(UpdateMobileSuccess)
  updateMobileSuccess(context: Context, { payload: telephoneMobile }: UpdateMobileSuccess) {
    this.changeContact(context, { telephoneMobile });
  }

  @Action(UpdateEmailSuccess)
  updateEmailSuccess(context: Context, { payload: email }: UpdateEmailSuccess) {
    this.changeContact(context, { email });
  }

  /**
   * Lays the change over the held contact data, and does nothing if none are loaded. Storing {
   * email } by itself would pass for the full record, though the phone numbers were missing.
   */
  private changeContact({ getState, patchState }: Context, change: ContactInformation): void {
    const { contactInformation } = getState();
    if (contactInformation) patchState({ contactInformation: { ...contactInformation, ...change } });
  }

  /** Those with an adviser learn that the change takes some days. */
  private thanks(): ShowStickyBox {
    // For customers of the employee network, the key gets a suffix and becomes
    // settings.edit.customerData.personal.success.employee, so the translations need both keys.
    const text = 'settings.edit.customerData.personal.success';
    const isRelayed = this.store.selectSnapshot(CustomerInfoSelectors.isFromEmployeeNetwork);
    return new ShowStickyBox({ text: isRelayed ? `${text}.employee` : text }, { green: true });
  }
}
