/*
 * Connects the requests about bank details to the customer's data. A new IBAN is checked by one
 * call and assigned by another, which records it in `ibansEnAttente`, the list from which
 * `bankDetails` derives pending accounts.
 */
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { confirmedCustomerIn } from '../one-time-codes/codes.ts';
import { recordedAbout } from '../recorded/recorded.ts';
import { bankDetails } from './bank-details.ts';
import { verification } from './verification.ts';

const BANK_DETAILS = '/oapi/oapi-eci-ws/api/user/coordonnees-bancaires';

interface Assignment {
  iban: string;
  contratsAffectes: { numContrat: string; typeRemboursement: boolean }[];
}

const routes: Routes = {
  [`GET ${BANK_DETAILS}/v2/consulte-iban`]: async ({ request }) => ({ body: bankDetails(await customerIn(request)) }),
  'GET /oapi/oapi-eci-ws/api/user/contrats/collectif/sante/{/numero}/coordonneesbancaires': recordedAbout('customer/bank-details'),
  [`GET ${BANK_DETAILS}/v1/verifie-iban`]: async ({ request, query }) => {
    // The customer isn't used for the result, but a rejection here ends the call before the IBAN
    // is checked.
    await customerIn(request);
    return { body: verification(query.get('iban')!) };
  },
  [`POST ${BANK_DETAILS}/v1/affecte-iban`]: async (call) => {
    const customer = await confirmedCustomerIn(call);
    const { iban, contratsAffectes } = JSON.parse(call.body) as Assignment;
    // Adds one entry for each contract, all with the same IBAN. `bankDetails` finds them by
    // `numContrat`, so both fields of the contract must be kept.
    customer.ibansEnAttente.push(...contratsAffectes.map((contract) => ({ ...contract, iban })));
    const assigned = contratsAffectes.map((contract) => ({ ...contract, affectationEnCours: true, codeErreur: null }));
    return { body: { iban, contratsAffectes: assigned, affectationEnCours: true, notificationEnvoyee: true, erreurAffectation: null } };
  },
};

export default routes;
