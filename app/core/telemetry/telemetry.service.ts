import { Injectable, inject } from '@angular/core';
import { ActionContext, Actions, Store } from '@ngxs/store';
import { DisableLogs, EnableLogs, RestoreLogsStatus } from './logs.actions';
import { LogsState } from './logs.state';
import { maskText, maskSecrets } from './mask-secrets';

/** Set on the window by the insurer's telemetry script once it has loaded. */
interface TelemetryScript {
  StartAction(name: string): void;
  startTimer(name: string): void;
  stopTimer(name: string, label: string): void;
  TrackInfo(source: string, code: undefined, message: string, extra: unknown, context: unknown): void;
  TrackWarning(source: string, code: string, message: string, extra: unknown, context: unknown): void;
  TrackError(source: string, code: string, message: string, stack: string | undefined, context: unknown): void;
}

declare global {
  interface Window {
    Telemetry?: TelemetryScript;
  }
}

/**
 * Sends technical logs to the console and to the telemetry script, and measurements to the script only. Errors are always logged,
 * information only during the hour after it was switched on.
 */
@Injectable({ providedIn: 'root' })
export class TelemetryService {
  private readonly store = inject(Store);
  private readonly actions = inject(Actions);

  private get script(): TelemetryScript | undefined {
    return window.Telemetry;
  }

  initLogs(): void {
    this.store.dispatch(new RestoreLogsStatus());
    // Read from the window, as the router doesn't know the URL yet and a guard may drop the parameter.
    const enableLogging = new URLSearchParams(window.location.search).get('enableLogging');
    if (enableLogging === 'true') this.store.dispatch(new EnableLogs());
    if (enableLogging === 'false') this.store.dispatch(new DisableLogs());
    this.actions.subscribe((event: ActionContext) => this.trackAction(event));
    window.addEventListener('error', ({ filename, lineno, message, error }) =>
      this.trackError(filename, String(lineno), maskText(message), error),
    );
    // Reports only the first one: the telemetry script may itself reject a promise for each error that it receives.
    window.addEventListener('unhandledrejection', ({ reason }) => reportError(reason), { once: true });
  }

  startAction(name: string): void {
    this.tell((script) => script.StartAction(name));
  }

  startTimer(name: string): void {
    this.tell((script) => script.startTimer(name));
  }

  stopTimer(name: string): void {
    this.tell((script) => script.stopTimer(name, name));
  }

  /** Calls the telemetry script. It isn't part of the app, so its errors must not break the app. */
  private tell(what: (script: TelemetryScript) => void): void {
    try {
      if (this.script) what(this.script);
    } catch (error) {
      console.error('[telemetry.service] The telemetry script has failed', error);
    }
  }

  trackInfo(source: string, message: string, context?: unknown, extra?: unknown): void {
    if (!this.script || !LogsState.logsEnabled(this.store)) return;
    const [masked, more] = [maskSecrets(context), maskSecrets(extra)];
    console.log(`[${source}] ${message}`, masked, more);
    this.tell((script) => script.TrackInfo(source, undefined, message, more, masked));
  }

  trackWarning(source: string, code: string, message: string, context?: unknown, extra?: unknown): void {
    if (!this.script) return;
    const [masked, more] = [maskSecrets(context), maskSecrets(extra)];
    console.warn(`[${source}] (${code}) ${message}`, masked, more);
    this.tell((script) => script.TrackWarning(source, code, message, more, masked));
  }

  trackError(source: string, code: string, message: string, error?: unknown, context?: unknown): void {
    const masked = maskSecrets(context);
    const { stack } = (error ?? {}) as Partial<Error>;
    const trace = stack && maskText(stack);
    console.error(`[${source}] (${code}) ${message}`, masked, trace ?? describe(error));
    this.tell((script) => script.TrackError(source, code, message, trace, masked));
  }

  /** Logs an action with its type, as a minified build has no class names. */
  private trackAction({ action, status, error }: ActionContext): void {
    const { name, type } = action.constructor as unknown as { name: string; type?: string };
    const context = { status, error: describe(error), action: { type, ...(maskSecrets({ ...action }) as object) } };
    this.trackInfo('telemetry.service', `Action ${name} is ${status}`, context);
  }
}

/** Returns what is logged of an error. The message of a failed request contains its URL, which may hold a one-time code. */
function describe(error: unknown) {
  if (!error) return undefined;
  const { name, status, message } = error as { name?: string; status?: number; message?: string };
  return { name, status, message: message && maskText(message) };
}
