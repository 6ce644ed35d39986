import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { type Customer, customers } from './customers.ts';

const COOKIE = 'orvantis-session';

/**
 * The customers as changed in each browser, so that tests can run in parallel. The key is the account, such as "3f0c….particulier": an id
 * of the browser, which stays the same after a logout, and the login.
 */
const copies = new Map<string, Customer>();

const loginOf = (account: string): string => account.slice(account.indexOf('.') + 1);

export function customerOf(account: string): Customer | undefined {
  const known = customers.get(loginOf(account));
  if (known && !copies.has(account)) copies.set(account, structuredClone(known));
  return copies.get(account);
}

const cookieIn = ({ headers }: IncomingMessage): string | undefined => new RegExp(`${COOKIE}=([^;]+)`).exec(headers.cookie ?? '')?.[1];

export function loggedInAccount(request: IncomingMessage): string | undefined {
  const account = cookieIn(request);
  return account && loginOf(account) ? account : undefined;
}

export const accountFor = (request: IncomingMessage, login: string): string =>
  `${cookieIn(request)?.split('.')[0] ?? randomUUID()}.${login}`;

/** The cookie by which gateway and identity provider recognise the customer. After a logout, its account has no login. */
export const cookie = { name: COOKIE, of: (account: string) => `${COOKIE}=${account}; Path=/; HttpOnly; SameSite=Lax` };

/** Returns the business code with which a login is refused, or undefined if it is accepted. */
export function refusalOf(customer: Customer | undefined, password: string): string | undefined {
  return customer?.loginRefusal ?? (customer?.password === password ? undefined : '2');
}
