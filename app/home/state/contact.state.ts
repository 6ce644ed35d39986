/*
 * Keeps the map position of offices by address, and sends callback requests that combine the form
 * with customer data held in other states. A position is loaded and its status read under the same
 * path, made of the field name and the address. Sending has a fixed order: the postal address is
 * requested first, then the request is built from store snapshots and posted, and then the outcome
 * is shown or reported. Clearing the customer's data puts the state back to its defaults.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken, Store } from '@ngxs/store';
import { Observable, catchError, concat, concatMap, defer, throwError, throwIfEmpty } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { asItCame } from 'app/core/http/in-form';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { sending } from 'app/core/state/sending';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ContactStateGetAddress } from 'app/customer/state/customer-profile.actions';
import { CallbackRequest, ContactApiService } from '../api/contact-api.service';
import { Coordinates, GeocodingService } from '../api/geocoding.service';
import { CallbackRequestForm, LoadContactMap, SendCallbackRequest } from './contact.actions';

interface ContactStateModel extends WithLoads {
  /** Coordinates by address. */
  mapCenters: Record<string, Coordinates>;
}

type Context = StateContext<ContactStateModel>;

const CONTACT = new StateToken<ContactStateModel>('contact');
const select = selectorOf(CONTACT);
/**
 * Serves both as the initial state and as the value that `clearState` puts back, so it must not be
 * mutated.
 */
const defaults: ContactStateModel = { mapCenters: {} };

/** Loads the positions of offices for the map, and sends requests for a call back. */
@State<ContactStateModel>({ name: CONTACT, defaults })
@Injectable()
export class ContactState {
  private readonly api = inject(ContactApiService);
  private readonly geocoding = inject(GeocodingService);
  private readonly store = inject(Store);
  private readonly load = loading<ContactStateModel>('contact.state');
  private readonly reportFailure = failureReporter('contact.state');
  private readonly send = sending('contact.state', 'callbackRequest.outcome');

  static readonly mapCenters = select(({ mapCenters }) => mapCenters);
  /**
   * Returns a function, so that a caller can ask for one address. The path must stay the same as
   * the one `loadMap` passes, or the status of a different entry would be read.
   */
  static readonly mapStatus = select((state) => (address: string) => loadStatus(state, ['mapCenters', address]));

  /** Loads the position of an office. If this fails, the page shows no map. */
  @Action(LoadContactMap)
  loadMap(context: Context, { address }: LoadContactMap) {
    return this.load(context, ['mapCenters', address], () => this.geocoding.coordinatesFromAddress(address));
  }

  /**
   * Errors are reported first and then thrown again, so whoever dispatched the action still sees
   * it fail. `throwIfEmpty` stands after `catchError`, so a run that completes without a value
   * fails with an `EmptyError` that isn't reported here.
   */
  @Action(SendCallbackRequest)
  sendCallbackRequest({ dispatch }: Context, { payload }: SendCallbackRequest): Observable<unknown> {
    dispatch(new ChangeStickyBoxHiddenProperty(true));
    const report = this.reportFailure('callback', 'The callback request cannot be sent');
    // NGXS starts an action as soon as `dispatch` is called, so `defer` holds it back until
    // something subscribes to `address$`.
    const address$ = defer(() => dispatch(new ContactStateGetAddress()));
    // The request is built inside the callback, not before it, because `callbackRequest` reads the
    // address from the store and throws if there is none.
    return this.send
      .after(address$, () => this.api.sendCallbackRequest(this.callbackRequest(payload)))
      .pipe(
        concatMap(() => dispatch(new ShowStickyBox({ text: 'callbackRequest.form.submit.success' }, { green: true }))),
        catchError((error: unknown) =>
          concat(
            report(error),
            throwError(() => error),
          ),
        ),
        // An unknown outcome counts as a failure, so that the form keeps its values.
        throwIfEmpty(),
      );
  }

  /**
   * Needs a logged-in user, as `userInfo` is taken to be present, and throws if there is no postal
   * address. An empty `civiliteCient` or `codeIntermediaire` is sent as null. The street line
   * skips missing parts: '12' and 'rue Haute' give '12 rue Haute', and without a number it is 'rue
   * Haute' with no leading space.
   */
  private callbackRequest(form: CallbackRequestForm): CallbackRequest {
    // `selectSnapshot` needs its store as `this`, which a plain call to `read` would lose without
    // the binding.
    const read = this.store.selectSnapshot.bind(this.store);
    const { reseau, email } = asItCame(read(AuthenticationState.userInfo)!);
    const { civiliteCient, codeIntermediaire } = read(CustomerInfoState.customerInfo).infosGeneralesClient ?? {};
    const address = asItCame(read(CustomerInfoSelectors.address));
    if (!address) throw new Error('The customer has no postal address');
    return {
      nom: form.lastname,
      prenom: form.firstname,
      raisonSociale: form.company,
      telephone: form.phone,
      dateRappel: form.callbackDate,
      horaireRappel: form.callbackTimeSlot,
      commentaire: form.comments,
      reseau,
      email,
      civilite: civiliteCient || null,
      intermediaire: codeIntermediaire || null,
      bureau: read(CustomerInfoSelectors.intermediaries)[0]?.bureau?.idPointVente ?? null,
      complementAdresse1: address.complementIdentite,
      complementAdresse2: address.ligne3,
      intituleAdresse: [address.numeroRue, address.nomRue].filter(Boolean).join(' '),
      lieudit: address.ligne5,
      ville: address.localite,
      codePostal: address.codePostal,
      urlReferreur: '',
      tracking: '',
      familleProduit: 'IARD',
    };
  }

  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    // Replaces the whole state. `patchState` would keep the fields that `defaults` doesn't have.
    setState(defaults);
  }
}
