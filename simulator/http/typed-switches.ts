import { setTimeout as pause } from 'node:timers/promises';
import { Refusal } from './answer.ts';

/** Texts that make a back end fail or wait when they are typed as the answer to a question. */
const SWITCHES: Record<string, () => Promise<unknown>> = {
  '"erreur 401"': () => Promise.reject(new Refusal(401, { message: 'The session has ended' })),
  '"erreur 500"': () => Promise.reject(new Refusal(500, { message: 'The engine has failed' })),
  '"attente"': () => pause(5000),
};

export async function obeySwitches(body: string): Promise<void> {
  for (const [text, act] of Object.entries(SWITCHES)) if (body.includes(text)) await act();
}
