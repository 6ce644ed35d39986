/*
 * Shows and changes a customer's profile, such as contact details, the postal address and the
 * personal situation. Both read and write look up the customer of the request first; read then
 * builds the answer from that record, while write changes the record itself and answers DONE. The
 * functions in the route table translate between the member names of the requests and those of the
 * record.
 */
import type { Customer } from '../customers/customers.ts';
import { DONE } from '../http/answer.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { contactInformation, postalAddress, type PostalAddress } from './records.ts';

const PROFILE = '/oapi/oapi-ws/api/private/donnees-personnelles';

/** Returns a handler that answers with data from the customer's record. */
const read =
  (tell: (customer: Customer) => unknown): Routes[string] =>
  async ({ request }) => ({ body: tell(await customerIn(request)) });

/** Returns a handler that saves the sent data in the customer's record. */
const write =
  <Sent>(keep: (customer: Customer, sent: Sent) => void): Routes[string] =>
  async ({ request, body }) => {
    // The lookup is awaited before the body is parsed, so a failure in either leaves the record as
    // it was. What keep returns is dropped, so it has to change the customer object itself, as the
    // bare Object.assign does in two routes below.
    keep(await customerIn(request), JSON.parse(body) as Sent);
    return DONE;
  };

/** Returns a handler that saves one field of the personal situation, which may have another name in the request. */
const situation = (member: string, sentAs: string) =>
  write<Record<string, unknown>>(({ clientReferent: { infosGeneralesClient: general } }, sent) => {
    // Spreading into a new object keeps the other members and also works while situationPerso is
    // undefined. For the last route below, a body with nbEnfant 2 sets nbEnfants to 2.
    general.situationPerso = { ...general.situationPerso, [member]: sent[sentAs] };
  });

const routes: Routes = {
  [`GET ${PROFILE}/v3/coordonnees`]: read(contactInformation),
  [`GET ${PROFILE}/v1/adresse-postale`]: read((customer) => ({ adressePostale: postalAddress(customer) })),
  [`GET ${PROFILE}/v1/dematerialisation`]: read(({ dematerialisation }) => ({ dematerialisation })),
  'GET /apigee/v1/api/user/notification/subscriber-key': read(
    ({
      clientReferent: {
        infosGeneralesClient: { idRce },
      },
    }) => ({
      subscriptionKey: `push-${idRce}`,
    }),
  ),

  [`POST ${PROFILE}/v1/adresse-postale`]: write<{ adressePostale: PostalAddress }>(({ clientReferent }, { adressePostale: sent }) => {
    // The spread keeps the address members that the request doesn't carry. Optional lines sent
    // empty are stored as null. The filter avoids a stray space: "12" and "RUE HAUTE" give "12 RUE
    // HAUTE", and without a number only "RUE HAUTE" remains.
    clientReferent.adresse = {
      ...clientReferent.adresse,
      complementAdresse1: sent.complementIdentite || null,
      complementAdresse2: sent.ligne3 || null,
      adresseData: [sent.numeroRue, sent.nomRue].filter(Boolean).join(' '),
      lieuDitBp: sent.ligne5 || null,
      codePostal: sent.codePostal,
      ville: sent.localite,
    };
  }),
  [`POST ${PROFILE}/v1/dematerialisation`]: write<Pick<Customer, 'dematerialisation'>>(Object.assign),
  [`POST ${PROFILE}/v1/consentements`]: write<Pick<Customer, 'consentements'>>(Object.assign),

  [`POST ${PROFILE}/v1/telephone-fixe`]: write<{ telephoneFixe: string }>(({ clientReferent: { contactPerso } }, sent) => {
    contactPerso.telFixe = sent.telephoneFixe;
  }),
  [`POST ${PROFILE}/v2/telephone-mobile-optin`]: write<{ telephoneMobile: string }>(({ clientReferent: { contactPerso } }, sent) => {
    contactPerso.telPortable = sent.telephoneMobile;
  }),
  [`POST ${PROFILE}/v1/adresse-email-optin`]: write<{ email: string }>(({ clientReferent: { contactPerso } }, sent) => {
    contactPerso.mail = sent.email;
  }),

  [`POST ${PROFILE}/v1/situation-maritale`]: situation('situationMaritale', 'situationMaritale'),
  [`POST ${PROFILE}/v1/qualite-occupant`]: situation('codeQualiteOccupant', 'qualiteOccupant'),
  [`POST ${PROFILE}/v1/profession`]: situation('codeProfession', 'profession'),
  [`POST ${PROFILE}/v1/tranche-revenu`]: situation('codeTrancheRevenu', 'trancheRevenu'),
  [`POST ${PROFILE}/v1/nombre-enfant`]: situation('nbEnfants', 'nbEnfant'),
};

export default routes;
