import type { Router } from '@angular/router';
import { checksCode, statesCode } from 'app/authentication/state/authentication.guard';
import { loginCode } from 'app/authentication/state/authentication.service';
import { storedSession } from 'app/authentication/state/session/stored-session';
import { HOME_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import type { Later } from 'app/core/platform/later';

/** Loads the code that the first page after a login needs, as each file would otherwise only be requested when the one before has run. */
export function loadAhead({ config: [{ children = [] }] }: Router, how: 'ahead' | 'cache'): void {
  const { pathname, search } = location;
  const wanted = new URLSearchParams(search).get('redirection') ?? pathname.slice(1);
  const [area] = wanted.split(/[/?]/);
  const route = children.find(({ path }) => path === (['', LOGIN_ROUTE].includes(area) ? HOME_ROUTE : area));
  const login = storedSession.isValid ? [] : [loginCode];
  for (const code of [...login, checksCode, statesCode, route?.loadChildren as Partial<Later<unknown>>]) void code?.[how]?.();
}
