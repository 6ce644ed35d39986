import type { OutgoingHttpHeaders, ServerResponse } from 'node:http';

export interface Answer {
  status?: number;
  headers?: OutgoingHttpHeaders;
  /** Texts and bytes go out as they are, all else as JSON. */
  body?: unknown;
}

/** A record as back ends send it: with `null` for what they don't know. */
export type Sent<Member> = Member extends object
  ? { [Name in keyof Member]: Sent<Member[Name]> | (undefined extends Member[Name] ? null : never) }
  : Member;

/** Ends a call from anywhere below its handler. */
export class Refusal extends Error {
  readonly answer: Answer;

  constructor(status: number, body: unknown) {
    super(`Refused with ${status}`);
    this.answer = { status, body };
  }
}

/** What the back ends say beside their answer when all went well. */
export const RETOURS = [{ codeRetour: 'OK', libelleRetour: 'Traitement effectué', typeRetour: 'retourFonctionnel' }];

/** The answer to a change: nobody reads it, so it may be any text. */
export const DONE: Answer = { body: 'OK' };

/** The form of the gateways' business errors. */
export const businessError = (code: string | undefined) => ({ erreurMetier: { code } });

export function send(response: ServerResponse, { status = 200, headers, body = '' }: Answer): void {
  const isPlain = typeof body === 'string' || body instanceof Uint8Array;
  const type = isPlain ? undefined : { 'content-type': 'application/json; charset=utf-8' };
  response.writeHead(status, { 'cache-control': 'no-cache', ...type, ...headers });
  response.end(isPlain ? body : JSON.stringify(body));
}
