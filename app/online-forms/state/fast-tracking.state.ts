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
  /** `isOld`: set once a request was sent that isn't in the list yet. */
  fastDetails?: FastTrackingWorkflow & { isOld?: boolean };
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

  /**
   * After a request, empty from the next load on until the new list is there, as the old one would look as if the request were missing. An
   * open page that doesn't load it keeps the old one.
   */
  static readonly fastDetails = select((state) =>
    state.fastDetails && !(state.fastDetails.isOld && loadStatus(state, 'fastDetails') !== 'none')
      ? fastTrackingItems(state.fastDetails)
      : [],
  );

  static readonly status = select((state) => loadStatus(state, 'fastDetails'));

  /** Whether a request was sent since the list was loaded, and nothing has asked for the new list yet. */
  static readonly isOutdated = select((state) => !!state.fastDetails?.isOld && loadStatus(state, 'fastDetails') === 'none');

  @Action(ClearCustomerData)
  clear({ setState }: Context) {
    setState({});
  }

  /** Keeps the old list until the next one is there: without a list, the menu would have no entry for it. */
  @Action(Actions.ClearFastTracking)
  markAsOutdated({ getState, patchState }: Context) {
    const { loads, fastDetails } = getState();
    if (loads?.['fastDetails']) patchState({ loads: {}, fastDetails: { ...fastDetails, isOld: true } });
  }

  /**
   * The page with all requests always loads them anew, as the back end may need some seconds to list a new one. Elsewhere, a failure shows
   * no message.
   */
  @Action([Actions.HomePageGetFastTracking, Actions.DemandesPageGetFastTracking])
  getFastTracking(context: Context, action: object) {
    const isRequestsPage = action instanceof Actions.DemandesPageGetFastTracking;
    const options = { again: isRequestsPage, failureText: isRequestsPage };
    return this.load(context, 'fastDetails', () => this.api.getFastTracking(), options).pipe(
      finalize(() => context.dispatch(new SetTabFastMenuItem())),
    );
  }
}
