import { inject } from '@angular/core';
import { Router } from '@angular/router';
import { checksCode, statesCode } from 'app/authentication/state/authentication.guard';
import { AuthenticationService, loginCode } from 'app/authentication/state/authentication.service';
import { IdentityProviderService } from 'app/authentication/state/session/identity-provider.service';
import { HOME_ROUTE, LOGIN_ROUTE, TELEMETRY_SCRIPT_ELEMENT_ID } from 'app/core/app-constants';
import { DocumentRefService } from 'app/core/device/document-ref.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import type { Later } from 'app/core/platform/later';

const LOGIN_TIME_LIMIT_MS = 5000;

/** Runs before anything is shown: loads the back ends' addresses, adds the telemetry script, and restores a session that is still valid. */
export async function initializeApp(): Promise<void> {
  const environment = inject(EnvironmentService);
  const authentication = inject(AuthenticationService);
  const { document } = inject(DocumentRefService);
  if (inject(IdentityProviderService).hasTokens) loadAhead(inject(Router), 'ahead');
  await environment.loadEnvironmentFromAssets();
  addTelemetryScript(document, environment.environment.telemetryUrl);
  const login = authentication.tryLogin(false).catch(() => false);
  // A slow login continues in the background, while the app starts.
  if (!(await within(LOGIN_TIME_LIMIT_MS, login))) void login.then((isLoggedIn) => isLoggedIn && authentication.leaveLoginPage());
}

/** Loads the code that the first page after a login needs, as each file would otherwise only be requested when the one before has run. */
export function loadAhead({ config: [{ children = [] }] }: Router, how: 'ahead' | 'cache'): void {
  const { pathname, search } = location;
  const wanted = new URLSearchParams(search).get('redirection') ?? pathname.slice(1);
  const [area] = wanted.split(/[/?]/);
  const route = children.find(({ path }) => path === (area === LOGIN_ROUTE ? HOME_ROUTE : area));
  for (const code of [loginCode, checksCode, statesCode, route?.loadChildren as Partial<Later<unknown>>]) void code?.[how]?.();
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
  return Promise.race([login, timeOut]).finally(() => clearTimeout(timer));
}
