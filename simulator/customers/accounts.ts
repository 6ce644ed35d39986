import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { type Customer, customers } from './customers.ts';

const COOKIE = 'orvantis-session';

/**
 * The customers as each browser knows them, by account: "3f0c….particulier". What a test changes stays in its browser, so tests that run at
 * the same time don't meet. A browser keeps its part of the name after a logout.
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

/** The cookie by which gateway and identity provider know the customer; an account without a login logs out. */
export const cookie = { name: COOKIE, of: (account: string) => `${COOKIE}=${account}; Path=/; HttpOnly; SameSite=Lax` };

/** The business code with which a login is refused. */
export function refusalOf(customer: Customer | undefined, password: string): string | undefined {
  return customer?.loginRefusal ?? (customer?.password === password ? undefined : '2');
}
