import { randomUUID } from 'node:crypto';
import type { FastIvoDocument } from '../../app/online-forms/api/fast-records.ts';
import { environment } from '../addresses.ts';
import { plain } from '../customers/contracts.ts';
import type { Customer } from '../customers/customers.ts';
import type { Call, Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { recording } from '../recorded/recorded.ts';

/** Identifier of the question whose answer is the title of the form. */
const FORM_QUESTION = '64d51be6998c7d9071f9556b6da585e4c18fc4a74a1c3ff5e200ee705e9b7ebf';

interface Section {
  champs?: { id?: string; libelle?: string; valeur?: string[] }[] | null;
  rubriques?: Section[] | null;
}

interface SentRequest {
  type: string;
  client: { reference?: string; typeReference?: string };
  rubrique: Section;
}

/** Health requests have no form; the answer to this question is their title. */
const HEALTH_QUESTION = 'Quel type de demande souhaitez vous nous faire parvenir ?';

const titleIn = ({ champs, rubriques }: Section): string | undefined =>
  champs?.find(({ id, libelle }) => id === FORM_QUESTION || libelle === HEALTH_QUESTION)?.valeur?.[0] ??
  rubriques?.map(titleIn).find(Boolean);

/** Returns a request that was just received as an entry in the customer's list of requests. */
function tracked({ client, rubrique }: SentRequest): object {
  const now = new Date();
  const timestamp = now.toISOString();
  const attributes = {
    acte: titleIn(rubrique) ?? 'Demande',
    // The time in France, without a time zone. The Swedish format is that of ISO 8601, but for the "T".
    dateEnvoi: now.toLocaleString('sv-SE', { timeZone: 'Europe/Paris' }).replace(' ', 'T'),
    canalDeRoutage: 'BT_FENDREL',
    typeReference: client.typeReference ?? 'CONTRAT',
    reference: client.reference ?? '-',
    idFendrel: randomUUID(),
    delaiEngagement: '10',
  };
  const attribute = Object.entries(attributes).map(([key, value]) => ({ key, label: key, value, type: 'String', timestamp }));
  return { label: attributes.acte, order: 0, status: 'IN_PROGRESS', attribute };
}

async function receive({ request, body }: Call) {
  const customer = await customerIn(request);
  const sent = JSON.parse(body) as SentRequest;
  if (sent.type === 'FAST') customer.demandes.push(tracked(sent));
  return { body: { message: 'demande.json' } };
}

interface Tracked {
  attribute: { key: string; value: string }[];
}

const DAY = 86_400_000;

/** By how many days the recorded requests are moved on, so that the latest one is two days old when the simulator starts. */
const DAYS_PASSED = Math.floor((Date.now() - Date.parse('2026-12-19')) / DAY);

const movedOn = (date: string) => new Date(Date.parse(`${date}Z`) + DAYS_PASSED * DAY).toISOString().slice(0, 19);

/**
 * Returns the customer's list of requests: those sent since the simulator started, then the recorded ones about the customer's contracts.
 */
function trackingOf({ contrats, demandes }: Customer) {
  const { workflow } = recording('fast/fast-tracking') as { workflow: { step: { stepEventList: Tracked[] }[] } };
  const [step] = workflow.step;
  const earlier = step.stepEventList.filter(({ attribute }) =>
    contrats.some(({ numero }) => attribute.some(({ key, value }) => key === 'reference' && value === plain(numero))),
  );
  for (const sent of earlier.flatMap(({ attribute }) => attribute.filter(({ key }) => key === 'dateEnvoi')))
    sent.value = movedOn(sent.value);
  return { workflow: { ...workflow, step: [{ ...step, stepEventList: [...demandes, ...earlier] }] } };
}

/** Doesn't store the document, as a request only needs its reference. */
async function storeDocument({ request, body }: Call) {
  await customerIn(request);
  const originalName = /filename="([^"]+)"/.exec(body)?.[1] ?? 'document';
  const mimeType = /^content-type: *([\w/.+-]+)/im.exec(body)?.[1] ?? 'application/octet-stream';
  const ref = randomUUID();
  const absolutePath = `/orbox/${ref}`;
  return { body: { originalName, ref, absolutePath, mimeType, _links: [{ href: `${absolutePath}/${encodeURIComponent(originalName)}` }] } };
}

/** Returns the paper forms that customers download. Their URLs lead to the simulator, as those of the demo don't exist. */
function paperForms() {
  const { data, ...rest } = recording('fast/ivo-document-download-links') as { data: FastIvoDocument[] };
  const urlOf = ({ nomDocument }: FastIvoDocument) => `${environment.orvantisDocumentDatabase}/${nomDocument}`;
  return { body: { ...rest, data: data.map((form) => ({ ...form, urlDrupal: urlOf(form) })) } };
}

const routes: Routes = {
  'GET /contents/orvantis/api/json/fast_ivo_documents': paperForms,
  'POST /oapi/oapi-ws/api/eai/demande': receive,
  'POST /oapi/oapi-ws/api/orbox/v1/upload': storeDocument,
  'GET /apigee/vunclient/api/private/clients/v1/suivi/DEMANDE_FAST': async ({ request }) => ({
    body: trackingOf(await customerIn(request)),
  }),
  'POST /apigee/vunclient/logbox/ngx-logger': () => ({ body: {} }),
};

export default routes;
