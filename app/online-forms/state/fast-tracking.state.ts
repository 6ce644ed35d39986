import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken } from '@ngxs/store';
import { finalize } from 'rxjs';
import { isConnected } from 'app/core/platform/browser';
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

  /** Empty while the list is loaded again after a request, as the old one would look as if the request were missing. */
  static readonly fastDetails = select((state) =>
    state.fastDetails && loadStatus(state, 'fastDetails') === 'loaded' ? fastTrackingItems(state.fastDetails) : [],
  );

  static readonly status = select((state) => loadStatus(state, 'fastDetails'));

  /** Whether a request was sent since a page has last asked for the list. The list may have been loaded before the request was in it. */
  private isOutdated = false;

  @Action(ClearCustomerData)
  clear({ setState }: Context) {
    setState({});
  }

  /** Keeps the old list meanwhile: without one, the menu would have no entry for it. Offline, the next page loads the new list. */
  @Action(Actions.ClearFastTracking)
  loadAgain(context: Context) {
    this.isOutdated = true;
    if (isConnected()) this.loadList(context, { again: true }).subscribe();
  }

  /** On the home page, a failure shows no message. */
  @Action([Actions.HomePageGetFastTracking, Actions.DemandesPageGetFastTracking])
  getFastTracking(context: Context, action: object) {
    const again = this.isOutdated;
    this.isOutdated = false;
    return this.loadList(context, { again, failureText: action instanceof Actions.DemandesPageGetFastTracking });
  }

  private loadList(context: Context, options: { again: boolean; failureText?: boolean }) {
    return this.load(context, 'fastDetails', () => this.api.getFastTracking(), options).pipe(
      finalize(() => context.dispatch(new SetTabFastMenuItem())),
    );
  }
}
