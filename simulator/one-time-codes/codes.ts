import { randomBytes, randomUUID } from 'node:crypto';
import type { Customer } from '../customers/customers.ts';
import { Refusal } from '../http/answer.ts';
import type { Call } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';

const ACCEPTED = '123456';
const WRONG = '2';
const EXPIRED = '1303';

/** Codes that are refused for another reason than being wrong, with the business code of that reason. */
const REFUSALS: Record<string, string> = { '100900': '1009', '130300': EXPIRED };

/** Context of the last code sent to each customer. A new code makes the previous one invalid. */
const contexts = new WeakMap<Customer, { contextId: string; contextHash: string }>();

export async function sendCode({ request }: Call) {
  const customer = await customerIn(request);
  if (customer.hasToWaitForCode) return { status: 403, body: { code: '1302' } };
  const context = { contextId: randomUUID(), contextHash: randomBytes(32).toString('hex') };
  contexts.set(customer, context);
  return { body: { status: 'OK', data: context } };
}

/**
 * Returns the customer if the request has the right one-time code. Otherwise refuses the request, with an error in the format of its back
 * end.
 */
export async function confirmedCustomerIn(
  { request, query }: Call,
  refusal: (code: string) => object = (code) => ({ data: { code } }),
): Promise<Customer> {
  const customer = await customerIn(request);
  const context = contexts.get(customer);
  const isCurrent = context && query.get('otp-context-id') === context.contextId && query.get('otp-context-hash') === context.contextHash;
  const code = query.get('otp-response') ?? '';
  if (isCurrent && code === ACCEPTED) return customer;
  throw new Refusal(403, refusal(isCurrent ? (REFUSALS[code] ?? WRONG) : EXPIRED));
}
