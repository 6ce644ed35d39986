/*
 * Answers the gateway's calls around a login: getting the cookie, logging attempts, loading the
 * customer's information and changing the password. The first call checks login and password and
 * sets the cookie; the private ones identify the customer by the identity token instead, and
 * `customerIn` refuses them with 401 if it isn't valid.
 */
import { randomUUID } from 'node:crypto';
import { accountFor, cookie, customerOf, refusalOf } from '../customers/accounts.ts';
import { userInfo } from '../customers/customers.ts';
import { businessError } from '../http/answer.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';

const routes: Routes = {
  'POST /oapi/oapi-ws/api/public/connexion/v1/jeton-acces': ({ request, body }) => {
    const { login, password } = JSON.parse(body) as { login: string; password: string };
    const account = accountFor(request, login);
    const refusal = refusalOf(customerOf(account), password);
    // `undefined` means that the login succeeded. A refusal with a code becomes a business error,
    // while an empty one stands for a failure of the back end, hence the 500 without a body.
    if (refusal !== undefined) return refusal ? { status: 401, body: businessError(refusal) } : { status: 500 };
    return { headers: { 'set-cookie': cookie.of(account) }, body: { tokenName: cookie.name } };
  },
  'POST /oapi/oapi-ws/api/public/connexion/v1/logs-connexion-en-echec': () => ({ body: {} }),
  'POST /oapi/oapi-ws/api/private/connexion/v1/logs-connexion': async ({ request }) => {
    // The result isn't needed; the call is there to refuse requests without a valid token.
    await customerIn(request);
    return { body: {} };
  },
  'GET /oapi/oapi-eci-ws/private/connexion/v4/redirection': async ({ request }) => {
    const customer = await customerIn(request);
    if (customer.informationRefusal) return { status: 403, body: businessError(customer.informationRefusal) };
    // `answerCrossOrigin` exposes this header, so the site's scripts can read the id.
    return { headers: { 'x-request-id': randomUUID() }, body: userInfo(customer) };
  },
  'POST /oapi/oapi-ws/api/private/connexion/v2/code-confidentiel': async ({ request, body }) => {
    const customer = await customerIn(request);
    const { tokenName, ancienCode, nouveauCode } = JSON.parse(body) as Record<string, string>;
    // The app has to send back the `tokenName` that it got from "jeton-acces". This is checked
    // before the old password, so it decides the error if both are wrong.
    if (tokenName !== cookie.name) return { status: 400, body: businessError('TOKEN_KO') };
    if (ancienCode !== customer.password) return { status: 400, body: businessError('CHANGE_MDP_KO_CURRENT_MDP_KO') };
    // Changes the customer object in place, and clears `passwordIs` together with the old
    // password.
    Object.assign(customer, { password: nouveauCode, passwordIs: undefined });
    return { body: {} };
  },
};

export default routes;
