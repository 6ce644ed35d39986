/*
 * Answers requests about claims: declaring one, following its progress, and listing a pet's claims
 * and payments. A declaration is computed by `answerTo` from the document in the body. Most other
 * answers are recordings, adapted to the claim by replacing text or values in their JSON.
 * `claimOf` searches the customer's own contracts before a progress is returned, while pet claims
 * are looked up in the recorded list.
 */
import type { ContractClaim } from '../../app/customer/api/customer-records.ts';
import type { Customer } from '../customers/customers.ts';
import { Refusal, type Sent } from '../http/answer.ts';
import type { Call, Routes } from '../http/router.ts';
import { obeySwitches } from '../http/typed-switches.ts';
import { differences } from '../contract-details/differences.ts';
import { YOUNG_DOG } from '../customers/variations.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { isRecorded, recording, recordingAbout, subjectOf } from '../recorded/recorded.ts';
import type { ClaimsDocument } from './document.ts';
import { answerTo } from './engine.ts';
import { insurers } from './insurers.ts';

const WORKFLOW = '/oapi/oapi-eci-ws/api/private/workflow/v3';
const PETS = '/oapi/oapi-eci-ws/api/user/contrats/mag/{/numero}/v1/claims';

/**
 * Both checks are awaited before the answer is computed, so a rejection from either one ends the
 * request without a result.
 */
async function declare({ request, body }: Call) {
  await customerIn(request);
  await obeySwitches(body);
  return { body: answerTo(JSON.parse(body) as ClaimsDocument) };
}

/** Returns the recorded progress of a claim. Without one, returns a recorded example with the claim's identifier. */
function followUp(folder: string, example: string, { id }: Sent<ContractClaim>): unknown {
  if (isRecorded(`claim/${folder}/${id}`)) return recording(`claim/${folder}/${id}`);
  // Replacing in the serialized text changes the identifier at any depth, even inside longer
  // strings, and leaves the object returned by `recording` as it was.
  return JSON.parse(JSON.stringify(recording(`claim/${folder}/${example}`)).replaceAll(example, id));
}

function claimOf(customer: Customer, id: string): Sent<ContractClaim> {
  const claim = customer.contrats.flatMap(({ listSinistre = [] }) => listSinistre).find((one) => one.id === id);
  if (!claim) throw new Refusal(404, { message: `The customer has no claim ${id}` });
  return claim;
}

/**
 * Months count from zero in `Date.UTC`, so 10 is November. `courseOf` measures the shift of all
 * dates from this day.
 */
const COURSE = { id: '0026118734', declared: Date.UTC(2026, 10, 30) };
/**
 * The order matters: DDEMRH must come before MRH, which would otherwise turn it into DDEAUTO and
 * leave the first entry without a match.
 */
const OF_A_VEHICLE = { DDEMRH: 'VPAUTO', 'Dégât des eaux': 'Accident', 'sinistre habitation': 'sinistre auto', MRH: 'AUTO' };

/**
 * Returns the progress of a claim: the recorded steps, with dates that begin on the day when this claim was declared. For a closed claim,
 * all steps are completed.
 */
function courseOf(claim: Sent<ContractClaim>, type: string): unknown {
  if (claim.id === COURSE.id) return followUp('claim-details', COURSE.id, claim);
  // `dateSaisie` must be eight characters, ddmmyyyy. The skipped first element is the whole match.
  const [, day, month, year] = /^(..)(..)(....)$/.exec(claim.dateSaisie!)!.map(Number);
  const later = Date.UTC(year, month - 1, day) - COURSE.declared;
  const moved = (date: string) => new Date(Date.parse(`${date}Z`) + later).toISOString().slice(0, 10);
  // Only dates followed by a time are moved, and the time stays. A claim declared on 2 December is
  // two days after the recorded one, so each such date moves two days on.
  let text = JSON.stringify(followUp('claim-details', COURSE.id, claim)).replace(/\d{4}-\d\d-\d\d(?=T)/g, moved);
  if (type === 'automoto') for (const [word, other] of Object.entries(OF_A_VEHICLE)) text = text.replaceAll(word, other);
  // The quotes limit the replacement to whole values, so longer texts that contain the word stay.
  return JSON.parse(claim.dateCloture ? text.replaceAll('"INACTIVE"', '"ACTIVE"') : text);
}

interface PetClaims {
  sinistres: { id: string; dateDebut: string }[];
}

/** Returns the payments of a pet's claim: those recorded for the newest claim, moved back to the year of this one. */
function petPayments(id: string, victime: string): unknown {
  const { sinistres } = recording('pets-claims/claim-list') as PetClaims;
  // The position in the list, newest first, serves as the number of years to go back: for the
  // claim at index 2, a payment dated 2026 gets the year 2024, with the same month and day.
  const years = sinistres.findIndex((claim) => claim.id === id);
  if (years < 0) throw new Refusal(404, { message: `There is no claim ${id}` });
  return JSON.parse(JSON.stringify(recording('pets-claims/reimbursement')), (name, value) =>
    name === 'victime'
      ? victime
      : name === 'date'
        ? `${Number(value.slice(0, 4)) - years}${value.slice(4)}`
        : value === sinistres[0].id
          ? id
          : value,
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
    return { body: courseOf(claimOf(customer, call.values['sinistre']), call.values['type']) };
  },
  'GET /oapi/oapi-eci-ws/api/user/contrats/epj/{numero}/sinistres/{sinistre}/detail': async (call) => {
    const [customer] = await subjectOf(call);
    return { body: followUp('juridic-protection-claim-detail', '0025087319', claimOf(customer, call.values['sinistre'])) };
  },
  [`GET ${PETS}`]: async (call) => {
    const [, { numero }] = await subjectOf(call);
    return { body: numero === YOUNG_DOG ? { sinistres: [] } : recording('pets-claims/claim-list') };
  },
  [`GET ${PETS}/{sinistre}/reimbursements`]: async (call) => {
    // The name comes from the contract details with their differences applied, so that the
    // payments name the same animal as the contract.
    const pet = recordingAbout('contract-details/pet-details-contrat', await subjectOf(call), differences['pet-details-contrat']);
    const { nom } = (pet as { dtoContrat: { ensembleRisque: { animal: { nom: string } } } }).dtoContrat.ensembleRisque.animal;
    return { body: petPayments(call.values['sinistre'], nom) };
  },
};

export default routes;
