import { setTimeout as pause } from 'node:timers/promises';
import type { Customer } from '../customers/customers.ts';
import { Refusal } from '../http/answer.ts';
import type { Call, Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { isRecorded, recording, subjectOf } from '../recorded/recorded.ts';
import type { ClaimsDocument } from './document.ts';
import { answerTo } from './engine.ts';
import { insurers } from './insurers.ts';

const WORKFLOW = '/oapi/oapi-eci-ws/api/private/workflow/v3';
const PETS = '/oapi/oapi-eci-ws/api/user/contrats/mag/{numero}/v1/claims';

/** Typed as the answer to any question, these make the engine fail or wait. */
const SWITCHES: Record<string, () => Promise<void>> = {
  '"erreur 401"': () => Promise.reject(new Refusal(401, { message: 'The session has ended' })),
  '"erreur 500"': () => Promise.reject(new Refusal(500, { message: 'The engine has failed' })),
  '"attente"': () => pause(5000),
};

async function declare({ request, body }: Call) {
  await customerIn(request);
  for (const [text, act] of Object.entries(SWITCHES)) if (body.includes(text)) await act();
  return { body: answerTo(JSON.parse(body) as ClaimsDocument) };
}

/** The recorded follow-up of a claim, or the recorded one with this claim's identifier. */
function followUp(folder: string, example: string, customer: Customer, id: string): unknown {
  if (!customer.contrats.some(({ listSinistre = [] }) => listSinistre.some((claim) => claim.id === id))) {
    throw new Refusal(404, { message: `The customer has no claim ${id}` });
  }
  if (isRecorded(`claim/${folder}/${id}`)) return recording(`claim/${folder}/${id}`);
  return JSON.parse(JSON.stringify(recording(`claim/${folder}/${example}`)).replaceAll(example, id));
}

interface PetClaims {
  sinistres: { id: string; dateDebut: string }[];
}

/** What was paid in a claim's year: the recorded payments, moved back from the running year. */
function petPayments(id: string): unknown {
  const { sinistres } = recording('pets-claims/claim-list') as PetClaims;
  const years = sinistres.findIndex((claim) => claim.id === id);
  if (years < 0) throw new Refusal(404, { message: `There is no claim ${id}` });
  return JSON.parse(JSON.stringify(recording('pets-claims/reimbursement')), (name, value) =>
    name === 'date' ? `${Number(value.slice(0, 4)) - years}${value.slice(4)}` : value === sinistres[0]!.id ? id : value,
  );
}

const routes: Routes = {
  'POST /apigee/kemo-api/parcoursIndemnisation': declare,
  'GET /apigee/kemo/v1/listagecompagniesadverses': async ({ request }) => {
    await customerIn(request);
    const Ou_ulg8co0_fonc = { Ou_ulg8co0_tab: insurers };
    return { body: { ListageCompagniesAdversesResponse: { ListageCompagniesAdversesResult: { Ou_ulg8co0: { Ou_ulg8co0_fonc } } } } };
  },
  'GET /apigee/kemo/v2/calculpouvoirsintermediaire': async ({ request }) => {
    await customerIn(request);
    return { body: recording('claim/contact-informations') };
  },
  [`GET ${WORKFLOW}/{type}/{numero}/{sinistre}`]: async (call) => {
    const [customer] = await subjectOf(call);
    return { body: followUp('claim-details', '0026118734', customer, call.values['sinistre']!) };
  },
  'GET /oapi/oapi-eci-ws/api/user/contrats/epj/{numero}/sinistres/{sinistre}/detail': async (call) => {
    const [customer] = await subjectOf(call);
    return { body: followUp('juridic-protection-claim-detail', '0025087319', customer, call.values['sinistre']!) };
  },
  [`GET ${PETS}`]: async (call) => {
    await subjectOf(call);
    return { body: recording('pets-claims/claim-list') };
  },
  [`GET ${PETS}/{sinistre}/reimbursements`]: async (call) => {
    await subjectOf(call);
    return { body: petPayments(call.values['sinistre']!) };
  },
};

export default routes;
