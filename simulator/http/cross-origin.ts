import type { IncomingMessage, ServerResponse } from 'node:http';
import { SITES } from '../addresses.ts';
import { STAGED_ANSWERS_HEADER } from './staged-answers.ts';

const ALLOWED_HEADERS = [
  'authorization',
  'content-type',
  'apikey',
  'x-application-id',
  'x-request-id',
  'x-inbenta-key',
  'x-inbenta-env',
  'x-inbenta-user-type',
  STAGED_ANSWERS_HEADER,
];

/** Paths of the gateways that accept cookies; the API management gateway doesn't. */
const WITH_COOKIES = ['/oapi/', '/orbox/', '/vuna/'];

/** Sets the CORS headers. Returns whether the request was a preflight request, which is then already answered. */
export function answerCrossOrigin(request: IncomingMessage, response: ServerResponse): boolean {
  const { origin = '' } = request.headers;
  response.setHeader('vary', 'origin');
  if (SITES.includes(origin)) {
    response.setHeader('access-control-allow-origin', origin);
    response.setHeader('access-control-expose-headers', 'x-request-id');
    if (WITH_COOKIES.some((base) => request.url!.startsWith(base))) response.setHeader('access-control-allow-credentials', 'true');
  }
  if (request.method !== 'OPTIONS') return false;
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('access-control-allow-headers', ALLOWED_HEADERS.join(', '));
  response.writeHead(204).end();
  return true;
}
