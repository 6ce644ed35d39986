/*
 * Answers the calls about health contracts: insured people, plan, payments, guaranties and
 * third-party cards. Handlers first find out whom the call is about, with `subjectOf` for a
 * contract or `customerIn` for the cards, and hand that to the functions that build the data.
 * Letters are made from the same data as the JSON answers, so both show the same payments and
 * cards.
 */
import { RETOURS } from '../http/answer.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { pdf } from '../pages/pdf.ts';
import { recordedAbout, subjectOf } from '../recorded/recorded.ts';
import { cardsOf } from './cards.ts';
import { printedCard, statement } from './letters.ts';
import { paymentDetails, paymentsAsked, paymentsOf } from './payments.ts';
import { recipientsOf } from './recipients.ts';

/**
 * The double braces make `match` accept only a number that is encoded twice: "12/34" has to arrive
 * as "12%252F34", and handlers find "12/34" in `call.values`. Any other writing falls through to
 * the router's 404.
 */
const HEALTH = '/oapi/oapi-eci-ws/api/user/contrats/sante/{{numero}}';
const GROUP = '/oapi/oapi-eci-ws/api/user/contrats/collectif/sante';
/** Plan of customers who insure nobody else. */
const SOLO_PLAN = { formuleSanteSouscrite: { nomCommercialiseDeLaFormule: 'Équilibre Solo 3' } };

const routes: Routes = {
  [`GET ${HEALTH}/v1/beneficiaires`]: async (call) => ({ body: recipientsOf(await subjectOf(call)) }),
  [`GET ${HEALTH}/V1/formules`]: recordedAbout('health/plan', { '0030071948': SOLO_PLAN, '0039820416': SOLO_PLAN }),

  [`GET ${HEALTH}/v1/reglements`]: async (call) => ({
    body: { personne: null, reglements: paymentsAsked(await subjectOf(call), call.query.get('demande')!), retours: RETOURS },
  }),
  [`GET ${HEALTH}/v1/reglements/{id}`]: async (call) => ({ body: paymentDetails(await subjectOf(call), call.values['id']) }),
  // Here "reglements" comes before "v1", unlike in the two routes above, so this path can't be
  // built from theirs.
  [`GET ${HEALTH}/reglements/v1/{id}/binaires`]: async (call) => {
    const subject = await subjectOf(call);
    const id = call.values['id'];
    const details = paymentDetails(subject, id);
    // The letter needs both the entry from the list of payments, found by the same id, and its
    // details.
    return pdf(
      statement(
        paymentsOf(subject).find(({ identifiant }) => identifiant === id)!,
        details,
        subject,
      ),
    );
  },

  [`GET ${GROUP}/ani/{{numero}}/garanties`]: recordedAbout('health/ani-guaranties'),
  [`GET ${GROUP}/horsani/{{numero}}/garanties`]: recordedAbout('health/not-ani-guaranties'),

  'GET /oapi/oapi-eci-ws/api/user/almerys/cartetp/': async ({ request, query }) => {
    const customer = await customerIn(request);
    const cards = cardsOf(customer);
    if (query.get('format') !== 'pdf') return { body: { resultat: { eCarteTPs: cards } } };
    // `send` writes bare bytes unchanged, but here the printed cards are members of a JSON object,
    // so they travel as base64 text.
    return { body: { resultat: { datas: cards.map((card) => ({ data: printedCard(card, customer).toString('base64') })) } } };
  },
};

export default routes;
