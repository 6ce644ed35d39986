import type { IncomingMessage, ServerResponse } from 'node:http';
import { environment } from './addresses.ts';
import { customerViewRoutes } from './customer-view/routes.ts';
import { send } from './http/answer.ts';
import { answerCrossOrigin } from './http/cross-origin.ts';
import { answer } from './http/routes.ts';
import { answerAsStaged } from './http/staged-answers.ts';
import { loginFormRoutes } from './identity-provider/login-form.ts';
import { identityProvider, MOUNT } from './identity-provider/provider.ts';
import { loginRoutes } from './login/routes.ts';
import { oneTimeCodeRoutes } from './one-time-codes/routes.ts';
import { outsideRoutes } from './outside/routes.ts';

const routes = { ...loginFormRoutes, ...loginRoutes, ...customerViewRoutes, ...oneTimeCodeRoutes, ...outsideRoutes };

/** Everything behind the app: identity provider, gateways, partners. */
export async function backEnds(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const address = request.url!;
  if (answerCrossOrigin(request, response) || (await answerAsStaged(request, response))) return;
  if (address.startsWith(`${MOUNT}/`) && !address.includes('/auth/dologin/')) return identityProvider(request, response);
  if (address.startsWith('/apigee/') && request.headers['apikey'] !== environment.apigeeApiKey) {
    return send(response, { status: 401, body: { message: 'The gateway key is missing' } });
  }
  await answer(routes, request, response);
}
