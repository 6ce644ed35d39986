import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { customerIn } from '../identity-provider/tokens.ts';
import { Refusal } from './answer.ts';
import type { Call, Routes } from './router.ts';

const DEMO = new URL('../../assets/demo/', import.meta.url);

/** A number as it names a file: it may arrive encoded twice, and hold blanks and slashes. */
export const plain = (number: string): string => decodeURIComponent(decodeURIComponent(number)).replace(/[\s/]/g, '');

/** The demo's answer, from "contract-details/details-contrat/{numero}" with the values of the call. */
export async function recording(path: string, values: Call['values'] = {}): Promise<unknown> {
  const name = path.replace(/\{(\w+)\}/g, (_, value: string) => encodeURIComponent(plain(values[value]!)));
  const file = new URL(`${name}.json`, DEMO);
  if (!existsSync(file)) throw new Refusal(404, { message: `Nothing is recorded as ${name}` });
  return JSON.parse(await readFile(file, 'utf8'));
}

/** Answers every customer who is logged in as the demo does. */
export const recorded =
  (path: string): Routes[string] =>
  async ({ request, values }) => {
    await customerIn(request);
    return { body: await recording(path, values) };
  };
