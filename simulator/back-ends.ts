import { globSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { environment } from './addresses.ts';
import { send } from './http/answer.ts';
import { answerCrossOrigin } from './http/cross-origin.ts';
import { answer, type Routes } from './http/router.ts';
import { answerAsStaged } from './http/staged-answers.ts';
import { identityProvider, MOUNT } from './identity-provider/provider.ts';

/** The areas of the back ends. Each folder with a `routes.ts` is one. */
const areas = globSync('*/routes.ts', { cwd: import.meta.dirname }).map((file) => import(`./${file}`) as Promise<{ default: Routes }>);
const routes: Routes = Object.assign({}, ...(await Promise.all(areas)).map((area) => area.default));

/** Answers the requests to all systems behind the app: identity provider, gateways and partners. */
export async function backEnds(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const address = request.url!;
  if (answerCrossOrigin(request, response) || (await answerAsStaged(request, response))) return;
  if (address.startsWith(`${MOUNT}/`) && !address.includes('/auth/dologin/')) return identityProvider(request, response);
  if (address.startsWith('/apigee/') && request.headers['apikey'] !== environment.apigeeApiKey) {
    return send(response, { status: 401, body: { message: 'The gateway key is missing' } });
  }
  await answer(routes, request, response);
}
