/*
 * Prepares the app's start: the environment is loaded first, as the telemetry script takes its
 * address from it, and the login is tried last. The wait for the login is limited, so a slow one
 * can't hold up the start. A failure and a time-out both give false here; only the login's own
 * promise tells them apart later.
 */
import { inject } from '@angular/core';
import { Router } from '@angular/router';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { IdentityProviderService } from 'app/authentication/state/session/identity-provider.service';
import { storedSession } from 'app/authentication/state/session/stored-session';
import { TELEMETRY_SCRIPT_ELEMENT_ID } from 'app/core/app-constants';
import { DocumentRefService } from 'app/core/device/document-ref.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { loadAhead } from './load-ahead';

const LOGIN_TIME_LIMIT_MS = 5000;

/** Runs before anything is shown: loads the back ends' addresses, adds the telemetry script, and restores a session that is still valid. */
export async function initializeApp(): Promise<void> {
  // All `inject` calls come before the first `await`, as the injection context is gone after it.
  const environment = inject(EnvironmentService);
  const authentication = inject(AuthenticationService);
  const { document } = inject(DocumentRefService);
  if (inject(IdentityProviderService).isBackFromLogin || storedSession.isValid) loadAhead(inject(Router), 'ahead');
  await environment.loadEnvironmentFromAssets();
  addTelemetryScript(document, environment.environment.telemetryUrl);
  // A failure becomes false, so neither the race nor the late `then` rejects because of it.
  const login = authentication.tryLogin(false).catch(() => false);
  // A slow login continues in the background, while the app starts.
  if (!(await within(LOGIN_TIME_LIMIT_MS, login))) void login.then((isLoggedIn) => isLoggedIn && authentication.leaveLoginPage());
}

function addTelemetryScript(document: Document, address: string): void {
  const present = document.getElementById(TELEMETRY_SCRIPT_ELEMENT_ID) as HTMLScriptElement | null;
  const script = present ?? document.createElement('script');
  Object.assign(script, { src: address, type: 'text/javascript', id: TELEMETRY_SCRIPT_ELEMENT_ID });
  if (!present) document.head.append(script);
}

async function within(limit: number, login: Promise<boolean>): Promise<boolean> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeOut = new Promise<boolean>((resolve) => {
    timer = setTimeout(() => {
      console.log(`[AppInitializer] Try login timed out (${limit}ms).`);
      resolve(false);
    }, limit);
  });
  // Otherwise the time-out would still be logged after a login that took, say, 2 seconds.
  return Promise.race([login, timeOut]).finally(() => clearTimeout(timer));
}
