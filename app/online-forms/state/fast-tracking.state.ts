import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken } from '@ngxs/store';
import { finalize } from 'rxjs';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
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
const select = selectorOf(FAST_TRACKING);

/** State of the online requests that the customer has sent. */
@State<FastTrackingStateModel>({ name: FAST_TRACKING, defaults: {} })
@Injectable()
export class FastTrackingState {
  private readonly api = inject(FastApiService);
  private readonly load = loading<FastTrackingStateModel>('fast-tracking.state');

  static readonly fastDetails = select(({ fastDetails }) => (fastDetails ? fastTrackingItems(fastDetails) : []));

  static readonly status = select((state) => loadStatus(state, 'fastDetails'));

  @Action([ClearCustomerData, Actions.ClearFastTracking])
  clear({ setState }: Context) {
    setState({});
  }

  /** On the home page, a failure shows no message. */
  @Action([Actions.HomePageGetFastTracking, Actions.DemandesPageGetFastTracking])
  getFastTracking(context: Context, action: object) {
    const failureText = action instanceof Actions.DemandesPageGetFastTracking;
    return this.load(context, 'fastDetails', () => this.api.getFastTracking(), { failureText }).pipe(
      finalize(() => context.dispatch(new SetTabFastMenuItem())),
    );
  }
}
