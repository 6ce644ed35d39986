import { existsSync, readFileSync } from 'node:fs';
import { type ContractInShort, type Family, plain } from '../customers/contracts.ts';
import { contractOf, type Customer, customers } from '../customers/customers.ts';
import { Refusal } from '../http/answer.ts';
import type { Call, Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { asTheirs } from './as-theirs.ts';
import { type Differences, differing } from './differences.ts';

/** The demo's answers, which the simulator uses as recordings. */
const RECORDINGS = new URL('../../assets/demo/', import.meta.url);

const fileOf = (name: string) => new URL(`${name.split('/').map(encodeURIComponent).join('/')}.json`, RECORDINGS);

export const isRecorded = (name: string): boolean => existsSync(fileOf(name));

export function recording(name: string): unknown {
  if (!isRecorded(name)) throw new Refusal(404, { message: `Nothing is recorded as ${name}` });
  return JSON.parse(readFileSync(fileOf(name), 'utf8'));
}

/**
 * Returns a handler that answers with a recording. In a name such as "references/reference-table/{code}", the values of the request are
 * filled in.
 */
export const recorded =
  (name: string): Routes[string] =>
  async ({ request, values }) => {
    await customerIn(request);
    return { body: recording(name.replace(/\{(\w+)\}/g, (_, value: string) => plain(values[value]))) };
  };

/** Families without a recorded contract, with the family whose recordings are used instead. */
const STAND_INS: Partial<Record<Family, Family>> = {
  'assurance-chiens-chats': 'assurance-animaux-compagnie',
  'auto-moto-pro': 'auto-moto',
  caravaning: 'auto-moto',
  'habitation-multirisques-immeuble': 'habitation',
  'sante-entreprise': 'sante-salarie',
  'sante-collective': 'sante-salarie',
};

/** The customer and the contract that a request is about. */
export type Subject = [Customer, ContractInShort];

export async function subjectOf({ request, values }: Call): Promise<Subject> {
  const customer = await customerIn(request);
  return [customer, contractOf(customer, values['numero'])];
}

/**
 * Returns the recording about a contract in this folder. Without one, returns that of another contract of its family, adapted to this
 * contract.
 */
export function recordingAbout(folder: string, [customer, contract]: Subject, differences: Differences = {}): unknown {
  const { numero, famille } = contract;
  const known = customers.get('particulier')!;
  const recorded = known.contrats.filter((candidate) => isRecorded(`${folder}/${plain(candidate.numero)}`));
  const nearest =
    recorded.find((candidate) => plain(candidate.numero) === plain(numero)) ??
    recorded.find((candidate) => candidate.famille === (STAND_INS[famille] ?? famille));
  if (!nearest) return undefined;
  const answer = asTheirs(recording(`${folder}/${plain(nearest.numero)}`), [known, nearest], [customer, contract]);
  return differing(answer, differences, famille, numero);
}

/** Returns a handler that answers about the contract whose number is `{numero}` in the route. */
export const recordedAbout =
  (folder: string, differences?: Differences): Routes[string] =>
  async (call) => {
    const subject = await subjectOf(call);
    const body = recordingAbout(folder, subject, differences);
    if (!body) throw new Refusal(404, { message: `Nothing is recorded in ${folder} for a contract of the family ${subject[1].famille}` });
    return { body };
  };
