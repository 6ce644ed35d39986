/*
 * A test stages refusals, failures and delays with a header that its browser adds to every request, so tests that run at the same time
 * don't meet:
 *
 *   test.use({ extraHTTPHeaders: stage({ call: 'GET /oapi/oapi-eci-ws/api/user/me/v2/visionClient', status: 500 }) });
 *   await context.setExtraHTTPHeaders(stage({ call: 'POST /apigee/vunsec/{rest}', delay: 3000 }, { call: …, isBroken: true }));
 *
 * The header "x-staged-answers" holds the list as JSON. The first entry that fits a call answers it, on both ports.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { send } from './answer.ts';
import { match } from './router.ts';

export interface StagedAnswer {
  /** Method and path without query; `{name}` stands for any text. */
  call: string;
  /** Without a status and a body, the call gets its usual answer, after the delay. */
  status?: number;
  body?: unknown;
  /** Milliseconds. */
  delay?: number;
  /** The connection ends without an answer. */
  isBroken?: boolean;
}

export const STAGED_ANSWERS_HEADER = 'x-staged-answers';

/** The header, for a test; only ASCII may travel in one. */
export const stage = (...answers: StagedAnswer[]): Record<string, string> => ({
  [STAGED_ANSWERS_HEADER]: JSON.stringify(answers).replace(
    /[^ -~]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  ),
});

/** Tells whether the call has got its answer. */
export async function answerAsStaged(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const header = request.headers[STAGED_ANSWERS_HEADER];
  const call = `${request.method} ${request.url!.split('?')[0]}`;
  const staged = header && (JSON.parse(String(header)) as StagedAnswer[]).find((answer) => match(answer.call, call));
  if (!staged) return false;
  await pause(staged.delay ?? 0);
  if (staged.isBroken) request.socket.destroy();
  else if (staged.status !== undefined || staged.body !== undefined) send(response, staged);
  else return false;
  return true;
}
