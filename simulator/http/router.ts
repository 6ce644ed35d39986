import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import { Refusal, send, type Answer } from './answer.ts';

export interface Call {
  request: IncomingMessage;
  /** Path and query as they came. */
  address: string;
  query: URLSearchParams;
  /** What stands in the path in place of the route's `{names}`, as it came: some contract numbers arrive encoded twice, some not at all. */
  values: Record<string, string>;
  body: string;
}

/** "GET /path/{name}" and what answers it. */
export type Routes = Record<string, (call: Call) => Answer | Promise<Answer>>;

/** The values of the route's `{names}` when the call ("GET /path") takes this route; a value may hold slashes. */
export function match(route: string, call: string): Record<string, string> | undefined {
  const pattern = route.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(/\{(\w+)\}/g, '(?<$1>.+?)');
  const found = new RegExp(`^${pattern}$`).exec(call);
  return found ? { ...found.groups } : undefined;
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
  console.warn(`[simulator] Nothing answers ${name}`);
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
