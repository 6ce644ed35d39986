/*
 * Serves the login page to which the provider sends the browser, and hands the result back to the
 * provider. The id in the path names a pending interaction, which both routes load first. A known
 * login at the gateway or an accepted form ends in `goOn`, which stores the account in the
 * interaction and redirects to the provider. Otherwise the customer gets the form, with a message
 * after a refusal.
 */
import { readFileSync } from 'node:fs';
import { accountFor, cookie, customerOf, loggedInAccount, refusalOf } from '../customers/accounts.ts';
import type { Answer } from '../http/answer.ts';
import type { Call, Routes } from '../http/router.ts';
import { html } from '../pages/page.ts';
import { MOUNT, provider } from './provider.ts';

const MESSAGES: Record<string, string> = {
  '1': 'Votre accès est bloqué pendant 15 minutes.',
  '2': 'Identifiant ou mot de passe incorrect.',
  '1009': 'Identifiant ou mot de passe incorrect.',
};

const form = readFileSync(new URL('login-form.html', import.meta.url), 'utf8');

type Login = InstanceType<typeof provider.Interaction>;

const loginOf = ({ values }: Call) => provider.Interaction.find(values['id']);

/** Whether the phone app logs in. Its hidden browser has separate cookies, so the login at the gateway isn't known there. */
const isOnPhone = ({ params }: Login): boolean => String(params['redirect_uri']).startsWith('http://127.0.0.1');

/**
 * Completes the interaction. The result has to be saved before the redirect, because the provider
 * reads it from its storage when the browser returns, and its `new_login` check asks for a login
 * again if there is none. The cookie also logs the customer in at the gateway.
 */
async function goOn(login: Login, accountId: string): Promise<Answer> {
  login.result = { login: { accountId } };
  await login.save(60);
  return { status: 303, headers: { location: login.returnTo, 'set-cookie': cookie.of(accountId) } };
}

/**
 * One answer object shared by all requests, so handlers must not change it.
 */
const expired = html('<h1>Cette connexion a expiré</h1><p>Retournez sur votre espace client pour recommencer.</p>', 404);

const routes: Routes = {
  [`GET ${MOUNT}/auth/dologin/{id}`]: async (call) => {
    const login = await loginOf(call);
    if (!login) return expired;
    const account = isOnPhone(login) ? undefined : loggedInAccount(call.request);
    // A cookie can name an account without a customer; that leads to the form too.
    return account && customerOf(account) ? goOn(login, account) : html(form);
  },
  [`POST ${MOUNT}/auth/dologin/{id}`]: async (call) => {
    const login = await loginOf(call);
    if (!login) return expired;
    const fields = new URLSearchParams(call.body);
    const account = accountFor(call.request, fields.get('AUTHENTICATION.LOGIN') ?? '');
    const refusal = refusalOf(customerOf(account), fields.get('AUTHENTICATION.PASSWORD') ?? '');
    // Only `undefined` means success. Any other value is a refusal, and one that `MESSAGES`
    // doesn't list gets the general text.
    if (refusal === undefined) return goOn(login, account);
    const message = MESSAGES[refusal] ?? 'La connexion est impossible pour le moment.';
    return html(form.replace('<!-- message -->', `<p role="alert">${message}</p>`), 403);
  },
  // The phone app's login ends here: the app reads the tokens from the URL of this page.
  'GET /connexion': () => html('<p>Vous êtes connecté.</p>'),
};

export default routes;
