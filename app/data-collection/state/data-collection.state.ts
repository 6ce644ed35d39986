import { HttpErrorResponse, HttpStatusCode } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Action, Selector, State, StateContext } from '@ngxs/store';
import { catchError, merge, of, throwError } from 'rxjs';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loading } from 'app/core/state/loading';
import type { LcbftActualisation, LcbftCustomerFile, LcbftNomenclature } from '../api/customer-file';
import { LcbftDataCollectionApiService } from '../api/lcbft-data-collection-api.service';
import { LcbftNomenclatureName } from '../rules/data-collection-codes';
import * as Actions from './data-collection.actions';

interface LcbftDataCollectionStateModel extends WithLoads {
  /** The contract that the customer wanted to see. */
  savingContractNumberToRedirectToAfterDataCollection?: string;
  customerData?: LcbftCustomerFile;
  lcbftActualisationStatus?: LcbftActualisation;
  nomenclatures: Record<string, LcbftNomenclature>;
}

type Context = StateContext<LcbftDataCollectionStateModel>;

const defaults: LcbftDataCollectionStateModel = { nomenclatures: {} };

/** The file that the law wants customers with savings to keep up to date. */
@State<LcbftDataCollectionStateModel>({ name: 'lcbft_data_collection', defaults })
@Injectable()
export class LcbftDataCollectionState {
  private readonly api = inject(LcbftDataCollectionApiService);
  private readonly load = loading<LcbftDataCollectionStateModel>('data-collection.state');

  @Selector() static lcbftActualisationStatus(state: LcbftDataCollectionStateModel) {
    return state.lcbftActualisationStatus;
  }

  @Selector() static customerData(state: LcbftDataCollectionStateModel) {
    return state.customerData;
  }

  @Selector() static savingContractNumberToRedirectAfterDataCollection(state: LcbftDataCollectionStateModel) {
    return state.savingContractNumberToRedirectToAfterDataCollection;
  }

  @Action([ClearCustomerData, Actions.ClearLcbftDataCollectionState])
  clearState({ setState }: Context) {
    setState(defaults);
  }

  @Action(Actions.CheckLcbftActualisation)
  checkActualisation(context: Context, { idRce }: Actions.CheckLcbftActualisation) {
    const request = () => this.api.getLcbftActualisationStatus(idRce);
    return this.load(context, 'lcbftActualisationStatus', request, { rethrow: true });
  }

  /** Whoever has no file yet begins one. */
  @Action(Actions.GetLcbftCustomerData)
  getLcbftCustomerData(context: Context, { idRce }: Actions.GetLcbftCustomerData) {
    const withoutFile = (error: unknown) => {
      const isNew = error instanceof HttpErrorResponse && error.status === Number(HttpStatusCode.NotFound);
      return isNew ? of({ numeroClient: idRce }) : throwError(() => error);
    };
    const request = () => this.api.getLcbftCustomerData(idRce).pipe(catchError(withoutFile));
    return this.load(context, 'customerData', request);
  }

  @Action(Actions.GetLcbftNomenclatures)
  getNomenclatures(context: Context) {
    return merge(
      ...Object.values(LcbftNomenclatureName).map((name) =>
        this.load(context, ['nomenclatures', name], () => this.api.getLcbftNomenclatures(name), { rethrow: true }),
      ),
    );
  }

  @Action(Actions.SetSavingContractNumber)
  setSavingContractNumber({ patchState }: Context, { savingContractNumberToRedirectTo }: Actions.SetSavingContractNumber) {
    patchState({ savingContractNumberToRedirectToAfterDataCollection: savingContractNumberToRedirectTo });
  }
}
