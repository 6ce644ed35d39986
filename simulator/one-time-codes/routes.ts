import { randomBytes, randomUUID } from 'node:crypto';
import type { Customer } from '../customers/customers.ts';
import type { Call, Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';

const ACCEPTED = '123456';
const WRONG = '2';
const EXPIRED = '1303';

/** Codes that are refused for another reason than being wrong. */
const REFUSALS: Record<string, string> = { '100900': '1009', '130300': EXPIRED };

/** Of the last code sent to each customer: a new one ends the one before. */
const contexts = new WeakMap<Customer, { contextId: string; contextHash: string }>();

async function sendCode({ request }: Call) {
  const customer = await customerIn(request);
  if (customer.hasToWaitForCode) return { status: 403, body: { code: '1302' } };
  const context = { contextId: randomUUID(), contextHash: randomBytes(32).toString('hex') };
  contexts.set(customer, context);
  return { body: { status: 'OK', data: context } };
}

/** Why the code of a call that needs one is refused; nothing for the right one. */
export async function codeRefusal({ request, query }: Call): Promise<string | undefined> {
  const context = contexts.get(await customerIn(request));
  if (query.get('otp-context-id') !== context?.contextId || query.get('otp-context-hash') !== context?.contextHash) return EXPIRED;
  const code = query.get('otp-response') ?? '';
  return code === ACCEPTED ? undefined : (REFUSALS[code] ?? WRONG);
}

const routes: Routes = {
  'POST /oapi/oapi-eci-ws/api/private/securite/v1/envoi-sms-otp': sendCode,
  'POST /apigee/vunsec/api/private/securite/v1/envoi-sms-otp': sendCode,
  'POST /oapi/oapi-eci-ws/api/user/coordonnees-bancaires/v1/affecte-iban': async (call) => {
    const code = await codeRefusal(call);
    if (code) return { status: 403, body: { data: { code } } };
    const { iban, contratsAffectes } = JSON.parse(call.body) as { iban: string; contratsAffectes: object[] };
    const assigned = contratsAffectes.map((contract) => ({ ...contract, affectationEnCours: true, codeErreur: null }));
    return { body: { iban, contratsAffectes: assigned, affectationEnCours: true, notificationEnvoyee: true, erreurAffectation: null } };
  },
};

export default routes;
