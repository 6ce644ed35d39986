import type { OutgoingHttpHeaders, ServerResponse } from 'node:http';

export interface Answer {
  status?: number;
  headers?: OutgoingHttpHeaders;
  /** Strings and bytes are sent unchanged, everything else as JSON. */
  body?: unknown;
}

/** A record as the back ends send it, with `null` for missing values. */
export type Sent<Member> = Member extends object
  ? { [Name in keyof Member]: Sent<Member[Name]> | (undefined extends Member[Name] ? null : never) }
  : Member;

/** Thrown by any function that a handler calls, to answer the request with an error. */
export class Refusal extends Error {
  readonly answer: Answer;

  constructor(status: number, body: unknown) {
    super(`Refused with ${status}`);
    this.answer = { status, body };
  }
}

/** Result that the back ends add to a successful answer. */
export const RETOURS = [{ codeRetour: 'OK', libelleRetour: 'Traitement effectué', typeRetour: 'retourFonctionnel' }];

/** Answer to a successful change; the app doesn't read its text. */
export const DONE: Answer = { body: 'OK' };

/** Returns a business error in the format of the gateways. */
export const businessError = (code: string | undefined) => ({ erreurMetier: { code } });

export function send(response: ServerResponse, { status = 200, headers, body = '' }: Answer): void {
  const isPlain = typeof body === 'string' || body instanceof Uint8Array;
  const type = isPlain ? undefined : { 'content-type': 'application/json; charset=utf-8' };
  response.writeHead(status, { 'cache-control': 'no-cache', ...type, ...headers });
  response.end(isPlain ? body : JSON.stringify(body));
}
