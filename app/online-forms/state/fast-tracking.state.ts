import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken, createSelector } from '@ngxs/store';
import { finalize } from 'rxjs';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { SetTabFastMenuItem } from 'app/shell/menus/menu.actions';
import { FastApiService } from '../api/fast-api.service';
import type { FastTrackingWorkflow } from '../api/fast-tracking-records';
import { fastTrackingItems } from '../rules/fast-tracking';
import * as Actions from './fast-tracking.actions';

interface FastTrackingStateModel extends WithLoads {
  fastDetails?: FastTrackingWorkflow;
}

type Context = StateContext<FastTrackingStateModel>;

const FAST_TRACKING = new StateToken<FastTrackingStateModel>('fast_tracking');

/** The online requests that the customer has sent. */
@State<FastTrackingStateModel>({ name: FAST_TRACKING, defaults: {} })
@Injectable()
export class FastTrackingState {
  private readonly api = inject(FastApiService);
  private readonly load = loading<FastTrackingStateModel>('fast-tracking.state');

  static readonly fastDetails = createSelector([FAST_TRACKING], ({ fastDetails }: FastTrackingStateModel) =>
    fastDetails ? fastTrackingItems(fastDetails) : [],
  );

  static readonly status = createSelector([FAST_TRACKING], (state: FastTrackingStateModel) => loadStatus(state, 'fastDetails'));

  @Action([ClearCustomerData, Actions.ClearFastTracking])
  clear({ setState }: Context) {
    setState({});
  }

  /** The page that loads them shows a failure itself. */
  @Action([Actions.HomePageGetFastTracking, Actions.DemandesPageGetFastTracking])
  getFastTracking(context: Context) {
    return this.load(context, 'fastDetails', () => this.api.getFastTracking()).pipe(
      finalize(() => context.dispatch(new SetTabFastMenuItem())),
    );
  }
}
