/*
 * Holds the customer's global view in the store and hands it out through selectors. One action
 * starts the load: the answer must name a customer, is stored, has its customer record copied to
 * the secure storage, and is followed by actions for the claims menu and, in the app, for
 * notifications. Other actions merge later changes into the held view without a request. The state
 * can be emptied in two ways: a reset also overwrites the copy in the secure storage, a clear
 * leaves that copy alone.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store, StateToken, createSelector } from '@ngxs/store';
import { Observable, concatMap, defer, map, switchMap, tap } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { LIGHT_CUSTOMER_INFO_STORAGE_KEY } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { later, laterService } from 'app/core/platform/later';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import { isDemo } from 'app/core/state/session';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';
import { NetworkType } from 'app/home/rules/network-types';
import { ShouldDeleteClaimsMenuItem } from 'app/shell/menus/menu.actions';
import type { ClientReferent, Contract, VisionClient } from '../api/customer-records';
import {
  AuthenticationGuardGetGlobalCustomerView,
  AuthenticationServiceClearCustomerInfo,
  AuthenticationStateResetCustomerInfo,
  AuthenticationStateUpdateCustomerInfo,
  CustomerInfoStateStartProcessNotificationEnrollment,
  CustomerInfoStateUpdatePersonalSituation,
} from './customer-info.actions';

interface CustomerInfoStateModel extends WithLoads {
  /** Counts as loaded once it has a list of contracts. */
  visionClient: VisionClient;
}

type Context = StateContext<CustomerInfoStateModel>;

/**
 * The empty customer lets selectors and handlers read its fields before anything is loaded. The
 * list of contracts is absent on purpose: even an empty one would count as a loaded view.
 */
const defaults: CustomerInfoStateModel = { visionClient: { clientReferent: {} } };

const CUSTOMER_INFO = new StateToken<CustomerInfoStateModel>('customer_info');
const select = selectorOf(CUSTOMER_INFO);

/** The logged-in customer's data, contracts and intermediaries ("global view"), kept for the session. */
@State<CustomerInfoStateModel>({ name: CUSTOMER_INFO, defaults })
@Injectable()
export class CustomerInfoState {
  /**
   * The service is imported dynamically, so its code isn't loaded together with this state.
   */
  private readonly api = laterService(later(() => import('../api/customer-api.service').then((m) => m.CustomerApiService)));
  private readonly device = inject(DeviceService);
  private readonly secureStorage = inject(SecureStorageService);
  private readonly store = inject(Store);
  private readonly load = loading<CustomerInfoStateModel>('customer-info.state');

  static readonly visionClient = select(({ visionClient }) => visionClient);
  static readonly viewStatus = select((state) => loadStatus(state, 'visionClient'));

  static readonly customerInfo = createSelector(
    [CustomerInfoState.visionClient],
    ({ clientReferent }: VisionClient): ClientReferent => clientReferent,
  );

  static readonly contracts = createSelector(
    [CustomerInfoState.visionClient],
    ({ listeContrats }: VisionClient): Contract[] | undefined => listeContrats,
  );

  /** Whether the customer belongs to the sales network of the subsidiary for health professionals. */
  static readonly isHalvery = createSelector(
    [CustomerInfoState.customerInfo],
    ({ infosGeneralesClient }: ClientReferent): boolean => infosGeneralesClient?.reseau?.code === 'CR18',
  );

  /** Loads the global view. Fails if the request does, as most pages can't open without this view. */
  @Action(AuthenticationGuardGetGlobalCustomerView)
  getDetailedCustomerInfo(context: Context, { again }: AuthenticationGuardGetGlobalCustomerView): Observable<unknown> {
    // A function, so that nothing is imported or requested unless the loader decides that it needs
    // the view. A rejected answer becomes an error inside this stream and is treated like a failed
    // request.
    const request = () =>
      defer(this.api).pipe(
        switchMap((api) => api.getVisionClient()),
        map(ofSomebody),
      );
    return this.load(context, 'visionClient', request, {
      again,
      // With `again`, the stored view stays on screen, and the caller shows a message of its own.
      failureText: !again,
      rethrow: true,
      // An empty list is truthy, so a customer without contracts isn't asked for again. A null or
      // absent list is stored too, but the next dispatch then sends a new request.
      isHeld: ({ listeContrats }) => !!listeContrats,
    }).pipe(
      tap(({ clientReferent }) => this.keepLightCustomer(clientReferent)),
      concatMap((view) => context.dispatch([new ShouldDeleteClaimsMenuItem(), ...this.enrollment(view)])),
    );
  }

  /**
   * Gives an array of no or one action, which the caller spreads into its dispatch. There is none
   * outside the app or without an `idRce`, as the enrollment's payload needs that value.
   */
  private enrollment({ clientReferent }: VisionClient): CustomerInfoStateStartProcessNotificationEnrollment[] {
    const idRce = clientReferent.infosGeneralesClient?.idRce;
    if (!idRce || !this.device.isApp()) return [];
    const isFromBrokerNetwork = this.store.selectSnapshot(AuthenticationState.userInfo)?.reseau === NetworkType.BROKER;
    return [new CustomerInfoStateStartProcessNotificationEnrollment({ idRce, isFromBrokerNetwork })];
  }

  /**
   * Merges a partial change one level deep: general and contact data are merged field by field,
   * while an address replaces the held one as a whole. A change with only `contactPerso: { mail }`
   * therefore keeps the phone numbers, the general data and the address.
   */
  @Action(AuthenticationStateUpdateCustomerInfo)
  updateCustomerInfo({ getState, patchState }: Context, { customerInfo }: AuthenticationStateUpdateCustomerInfo) {
    const { visionClient } = getState();
    const held = visionClient.clientReferent;
    const clientReferent = {
      ...held,
      infosGeneralesClient: { ...held.infosGeneralesClient, ...customerInfo.infosGeneralesClient },
      contactPerso: { ...held.contactPerso, ...customerInfo.contactPerso },
      adresse: customerInfo.adresse ?? held.adresse,
    };
    patchState({ visionClient: { ...visionClient, clientReferent } });
    // Before the view is loaded, the merged record may hold no more than the change itself.
    // Storing it would overwrite the fuller copy of an earlier session.
    if (held.infosGeneralesClient) this.keepLightCustomer(clientReferent);
  }

  /**
   * Changes the personal situation only if the view has one. Otherwise the change is dropped, as a
   * situation made of a single field would look like the complete one. Each level is copied, so
   * selectors notice the new objects.
   */
  @Action(CustomerInfoStateUpdatePersonalSituation)
  updatePersonalSituation({ getState, patchState }: Context, { change }: CustomerInfoStateUpdatePersonalSituation) {
    const { visionClient } = getState();
    const { infosGeneralesClient } = visionClient.clientReferent;
    if (!infosGeneralesClient?.situationPerso) return;
    const situationPerso = { ...infosGeneralesClient.situationPerso, ...change };
    const clientReferent = { ...visionClient.clientReferent, infosGeneralesClient: { ...infosGeneralesClient, situationPerso } };
    patchState({ visionClient: { ...visionClient, clientReferent } });
  }

  @Action(AuthenticationStateResetCustomerInfo)
  resetCustomerInfo({ setState }: Context) {
    setState(defaults);
    // An empty record takes the place of the stored one, so no data of this customer remain for
    // the next login.
    this.keepLightCustomer({});
  }

  /**
   * Empties only the state. The stored copy stays, so that the customer can still be greeted.
   */
  @Action([ClearCustomerData, AuthenticationServiceClearCustomerInfo])
  clearState({ setState }: Context) {
    setState(defaults);
  }

  /** Stores the customer's data, as the phone greets the customer at the next login. The demo's customer isn't stored. */
  private keepLightCustomer(customer: ClientReferent): void {
    if (isDemo(this.store)) return;
    // Nobody waits for the write, and a failure is swallowed: the copy is a convenience, and its
    // loss must not make a load or a change fail.
    this.secureStorage.setObject(LIGHT_CUSTOMER_INFO_STORAGE_KEY, customer).catch(() => undefined);
  }
}

/**
 * Turns an answer without a customer into an error before it reaches the store. Handlers here read
 * `clientReferent` without a check, so a view without it would break them later.
 */
function ofSomebody(view: VisionClient | null): VisionClient {
  if (!view?.clientReferent) throw new Error('The answer names no customer');
  return view;
}
