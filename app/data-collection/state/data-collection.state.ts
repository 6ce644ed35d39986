/*
 * Loads, holds and sends the regulatory file of a customer. The status, the file and the code
 * lists come from the API, while the steps deliver their answers one form at a time. The file must
 * be held before the form is initialised, since the first answers are derived from it. Sending
 * either returns to the first incomplete step or builds the update from the answers, sends it,
 * marks the status as up to date and opens the confirmation.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store, StateToken } from '@ngxs/store';
import { NEVER, catchError, concatMap, merge, of, throwError } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { ChangeStickyBoxHiddenProperty } from 'app/core/feedback/sticky-box.actions';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { showingLoader } from 'app/core/state/with-loader';
import type { LcbftActualisation, LcbftCustomerFile, LcbftNomenclature } from '../api/customer-file';
import { LcbftDataCollectionApiService } from '../api/lcbft-data-collection-api.service';
import type { LcbftDataCollectionForm, LcbftFormName } from '../rules/collection-form';
import { buildCustomerData, firstMissingForm } from '../rules/customer-file-update';
import { LcbftNomenclatureName } from '../rules/data-collection-codes';
import { firstComplements, firstSituation } from '../rules/first-answers';
import * as Actions from './data-collection.actions';

interface LcbftDataCollectionStateModel extends WithLoads {
  /** Number of the contract that opens after the update. */
  savingContractNumberToRedirectToAfterDataCollection?: string;
  /**
   * Undefined until loaded. For a customer without a file it contains only numeroClient.
   */
  customerData?: LcbftCustomerFile;
  lcbftActualisationStatus?: LcbftActualisation;
  /**
   * Slots by form name, each with the answers and their validity. A form that was neither filled
   * in nor initialised has no slot.
   */
  lcbftDataCollectionForm: LcbftDataCollectionForm;
  nomenclatures: Record<string, LcbftNomenclature>;
}

type Context = StateContext<LcbftDataCollectionStateModel>;

/**
 * clearState puts this same object back, so it must not be changed in place: handlers have to
 * replace the nested objects.
 */
const defaults: LcbftDataCollectionStateModel = { lcbftDataCollectionForm: {}, nomenclatures: {} };

/**
 * The Record type makes the compiler ask for an entry per form name, so a new form can't be added
 * without the step to which an incomplete one leads.
 */
const STEP_OF: Record<LcbftFormName, new () => object> = {
  situationForm: Actions.NavigateToLcbftStep2,
  patrimonyForm: Actions.NavigateToLcbftStep3,
  complementsForm: Actions.NavigateToLcbftStep4,
};

const LCBFT_DATA_COLLECTION = new StateToken<LcbftDataCollectionStateModel>('lcbft_data_collection');
const select = selectorOf(LCBFT_DATA_COLLECTION);

/** State of the regulatory file, which the law requires about customers with savings. */
@State<LcbftDataCollectionStateModel>({ name: LCBFT_DATA_COLLECTION, defaults })
@Injectable()
export class LcbftDataCollectionState {
  private readonly api = inject(LcbftDataCollectionApiService);
  private readonly load = loading<LcbftDataCollectionStateModel>('data-collection.state');
  private readonly reportFailure = failureReporter('data-collection.state');
  private readonly withLoader = showingLoader();
  private readonly store = inject(Store);

  static readonly lcbftActualisationStatus = select((state) => state.lcbftActualisationStatus);
  static readonly customerData = select((state) => state.customerData);
  static readonly nomenclatures = select((state) => state.nomenclatures);
  static readonly lcbftDataCollectionForm = select((state) => state.lcbftDataCollectionForm);
  static readonly savingContractNumberToRedirectAfterDataCollection = select(
    (state) => state.savingContractNumberToRedirectToAfterDataCollection,
  );

  @Action([ClearCustomerData, Actions.ClearLcbftDataCollectionState])
  clearState({ setState }: Context) {
    // Replaces the whole state. A patch would leave the keys that the defaults don't have, such as
    // customerData, and the next customer would start with the file of the previous one.
    setState(defaults);
  }

  @Action(Actions.CheckLcbftActualisation)
  checkActualisation(context: Context, { idRce }: Actions.CheckLcbftActualisation) {
    const request = () => this.api.getLcbftActualisationStatus(idRce);
    return this.load(context, 'lcbftActualisationStatus', request, { rethrow: true });
  }

  /** A customer who has no file yet starts with an empty one. */
  @Action(Actions.GetLcbftCustomerData)
  getLcbftCustomerData(context: Context, { idRce }: Actions.GetLcbftCustomerData) {
    const withoutFile = (error: unknown) => {
      // Only the status 404 means that there is no file. Other errors are passed on, so that a
      // failed request isn't taken for a new customer.
      const isNew = error instanceof HttpErrorResponse && error.status === 404;
      return isNew ? of({ numeroClient: idRce }) : throwError(() => error);
    };
    // The error is caught inside the request, so that the loader gets the empty file as an
    // ordinary result.
    const request = () => this.api.getLcbftCustomerData(idRce).pipe(catchError(withoutFile));
    // Boolean is true for any file object, including the one made for a new customer, and false
    // for undefined.
    return this.load(context, 'customerData', request, { isHeld: Boolean });
  }

  @Action(Actions.GetLcbftNomenclatures)
  getNomenclatures(context: Context) {
    // merge subscribes to all loads together, so the lists don't wait for each other. The action
    // completes after the last one, and an error that reaches merge ends it. Each list has its own
    // key under nomenclatures, so the results don't overwrite each other.
    return merge(
      ...Object.values(LcbftNomenclatureName).map((name) =>
        this.load(context, ['nomenclatures', name], () => this.api.getLcbftNomenclatures(name), { rethrow: true }),
      ),
    );
  }

  /** Fills in the first answers from the file and keeps those that the customer has already given. */
  @Action(Actions.InitLcbftDataCollectionForm)
  initLcbftDataCollectionForm({ getState, patchState }: Context) {
    const { customerData, lcbftDataCollectionForm } = getState();
    // The first answers need a file, even an empty one, so a wrong order of calls shows up here.
    if (!customerData) throw new Error('There is no customer file');
    // The stored slots are spread last and therefore win: if only situationForm is stored,
    // complementsForm still gets its first answers. Prefilled slots count as invalid until their
    // step reports its own validity.
    patchState({
      lcbftDataCollectionForm: {
        situationForm: { model: firstSituation(customerData), isValid: false },
        complementsForm: { model: firstComplements(customerData), isValid: false },
        ...lcbftDataCollectionForm,
      },
    });
  }

  @Action(Actions.UpdateLcbftForm)
  updateForm({ getState, patchState }: Context, { form, slot }: Actions.UpdateLcbftForm) {
    // Copies the other slots, because patchState merges only the top level of the state.
    patchState({ lcbftDataCollectionForm: { ...getState().lcbftDataCollectionForm, [form]: slot } });
  }

  @Action(Actions.SendCustomerData)
  sendCustomerData({ dispatch, getState, patchState }: Context) {
    const { customerData, lcbftDataCollectionForm: forms } = getState();
    const missing = firstMissingForm(forms);
    // Nothing has been sent yet. If patrimonyForm is the missing one, for example, this opens step
    // 3.
    if (missing) return dispatch(new STEP_OF[missing]());
    const file = customerData && buildCustomerData(customerData.numeroClient, forms);
    if (!file) return;
    const xRequestId = this.store.selectSnapshot(AuthenticationState.xRequestId);
    dispatch(new ChangeStickyBoxHiddenProperty(true));
    // Not sent with `sending()`, which guards against sending a request twice: this one always contains all the data, so a repetition does
    // no harm.
    return this.withLoader(this.api.updateLcbftCustomerData(xRequestId, file), { until: NEVER }).pipe(
      catchError(this.reportFailure('send', 'The customer file cannot be updated')),
      concatMap(() => {
        // Set before the navigation, so that the confirmation already finds the new status without
        // another request.
        patchState({ lcbftActualisationStatus: { statut: 'ACTUALISE' } });
        return dispatch(new Actions.NavigateToLcbftStep5());
      }),
    );
  }

  @Action(Actions.SetSavingContractNumber)
  setSavingContractNumber({ patchState }: Context, { savingContractNumberToRedirectTo }: Actions.SetSavingContractNumber) {
    patchState({ savingContractNumberToRedirectToAfterDataCollection: savingContractNumberToRedirectTo });
  }
}
