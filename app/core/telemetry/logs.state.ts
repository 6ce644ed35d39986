import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store, StateToken } from '@ngxs/store';
import { LOGS_ENABLED_DURATION_MS, LOGS_STATUS_STORAGE_KEY } from 'app/core/app-constants';
import { selectorOf } from 'app/core/state/selector-of';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { DisableLogs, EnableLogs, RestoreLogsStatus } from './logs.actions';

interface LogsStateModel {
  /** Time at which informational logs were switched on, in milliseconds since 1970, or 0 if they weren't. */
  logsEnabledSince: number;
}

const LOGS = new StateToken<LogsStateModel>('logs');
const select = selectorOf(LOGS);

/** Switches informational logs on for an hour, also across reloads in the same session. */
@State<LogsStateModel>({ name: LOGS, defaults: { logsEnabledSince: 0 } })
@Injectable()
export class LogsState {
  private readonly storage = inject(SessionStorageService).sessionStorage;

  static readonly logsEnabledSince = select(({ logsEnabledSince }) => logsEnabledSince);

  /** Not a selector: selectors only change after an action, and no action marks the end of the hour. */
  static logsEnabled(store: Store): boolean {
    return Date.now() - store.selectSnapshot(LogsState.logsEnabledSince) < LOGS_ENABLED_DURATION_MS;
  }

  @Action(EnableLogs)
  enable(context: StateContext<LogsStateModel>) {
    this.keep(context, Date.now());
  }

  @Action(DisableLogs)
  disable(context: StateContext<LogsStateModel>) {
    this.keep(context, 0);
  }

  @Action(RestoreLogsStatus)
  restore({ setState }: StateContext<LogsStateModel>) {
    const stored = this.storage.getItem(LOGS_STATUS_STORAGE_KEY);
    if (stored) setState({ logsEnabledSince: parseInt(stored, 10) });
  }

  private keep({ setState }: StateContext<LogsStateModel>, logsEnabledSince: number) {
    setState({ logsEnabledSince });
    this.storage.setItem(LOGS_STATUS_STORAGE_KEY, String(logsEnabledSince));
  }
}
