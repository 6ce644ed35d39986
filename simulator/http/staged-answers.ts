/*
 * Tests can stage refusals, failures and delays with a header that their browser adds to every request. Other tests that run at the same
 * time are not affected.
 *
 * test.use({ extraHTTPHeaders: stage({ call: 'GET /oapi/oapi-eci-ws/api/user/me/v2/visionClient', status: 500 }) });
 * await context.setExtraHTTPHeaders(stage({ call: 'POST /apigee/vunsec/{rest}', delay: 3000 }, { call: …, isBroken: true }));
 *
 * The header "x-staged-answers" contains the list as JSON. The first entry that matches a request answers it, for the site as well as for
 * the back ends.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { type Answer, send } from './answer.ts';
import { match } from './router.ts';

export interface StagedAnswer {
  /** Method and path without query; `{name}` stands for any text. */
  call: string;
  /** HTTP status. Without `status` and `body`, the request gets its usual answer after the delay. */
  status?: number;
  headers?: Answer['headers'];
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Closes the connection without an answer. */
  isBroken?: boolean;
}

export const STAGED_ANSWERS_HEADER = 'x-staged-answers';

/** Returns the header for a test. Headers may only contain ASCII, so all other characters are escaped. */
export const stage = (...answers: StagedAnswer[]): Record<string, string> => ({
  [STAGED_ANSWERS_HEADER]: JSON.stringify(answers).replace(
    /[^ -~]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  ),
});

/** Answers a request as a test has staged it, or closes its connection. Returns `false` if the request still needs its usual answer. */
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
