import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import { Refusal, send, type Answer } from './answer.ts';

export interface Call {
  request: IncomingMessage;
  /** Path and query, not decoded. */
  address: string;
  query: URLSearchParams;
  /** Parts of the path in place of the route's `{names}`, not decoded except for contract numbers. */
  values: Record<string, string>;
  body: string;
}

/** Handlers by route, such as "GET /path/{name}". */
export type Routes = Record<string, (call: Call) => Answer | Promise<Answer>>;

const slashed = (number: string): string => encodeURIComponent(number).replaceAll('%2F', '/');

/**
 * How the back ends expect a contract number in their paths: `{/numero}` with its slashes, `{_numero}` with "_" instead of the first slash,
 * `{%numero}` encoded, `{{numero}}` encoded twice. A route doesn't match a number written in another way.
 */
const WRITINGS: Record<string, (number: string) => string> = {
  '/': slashed,
  _: (number) => slashed(number.replace('/', '_')),
  '%': encodeURIComponent,
  '{': (number) => encodeURIComponent(encodeURIComponent(number)),
};

/**
 * Returns the values of the route's `{names}` if the request ("GET /path") matches the route, otherwise undefined. A value may contain
 * slashes.
 */
export function match(route: string, call: string): Record<string, string> | undefined {
  const places = [...route.matchAll(/\{([{/_%]?)(\w+)\}{1,2}/g)];
  const pattern = route.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(/\{[{/_%]?(\w+)\}{1,2}/g, '(?<$1>.+?)');
  const found = new RegExp(`^${pattern}$`).exec(call);
  if (!found) return undefined;
  const values = { ...found.groups };
  for (const [, writing, name] of places) {
    if (!writing) continue;
    const came = values[name];
    const decoded = decodeURIComponent(decodeURIComponent(came));
    const number = writing === '_' ? decoded.replace('_', '/') : decoded;
    if (WRITINGS[writing](number) !== came) return undefined;
    values[name] = number;
  }
  return values;
}

export async function answer(routes: Routes, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const address = request.url!;
  const [path, query] = address.split('?', 2);
  const name = `${request.method} ${path}`;
  for (const [route, handler] of Object.entries(routes)) {
    const values = match(route, name);
    if (!values) continue;
    const call = { request, address, query: new URLSearchParams(query), values, body: await text(request) };
    return send(response, await answerOf(handler, call));
  }
  console.warn(`[simulator] No route answers ${name}`);
  send(response, { status: 404, body: { message: `The simulator has no answer to ${name}` } });
}

async function answerOf(handler: Routes[string], call: Call): Promise<Answer> {
  try {
    return await handler(call);
  } catch (error) {
    if (error instanceof Refusal) return error.answer;
    throw error;
  }
}
