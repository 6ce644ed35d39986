import { brotliCompressSync } from 'node:zlib';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { environment } from '../addresses.ts';
import type { Answer } from '../http/answer.ts';
import { answer, type Routes } from '../http/router.ts';
import { answerAsStaged } from '../http/staged-answers.ts';
import { docsOf, iconsOf } from './element-docs.ts';
import { file } from './files.ts';
import { securityHeaders } from './security.ts';

const filesOf =
  (folder: string): Routes[string] =>
  ({ values, request }) =>
    file(folder, values['file'] ?? 'index.html', request);

/** Returns an object as JSON, compressed if the browser accepts Brotli. */
function compressed(record: object, { headers }: IncomingMessage): Answer {
  if (!headers['accept-encoding']?.includes('br')) return { body: record };
  const body = brotliCompressSync(JSON.stringify(record));
  return { headers: { 'content-type': 'application/json; charset=utf-8', 'content-encoding': 'br' }, body };
}

/**
 * Returns a handler that sends the app's page. Only the web site has security headers: the phone app's page is loaded from the phone
 * itself.
 */
const pageOf =
  (app: string): Routes[string] =>
  async ({ request }) => {
    const page = await file(app, 'index.html', request);
    if (app !== 'dist/app') return page;
    return { ...page, headers: { ...page.headers, ...securityHeaders(environment, await readFile(`${app}/index.html`, 'utf8')) } };
  };

const routesOf = (app: string): Routes => ({
  'GET /assets/environments/environment.json': ({ request }) => compressed(environment, request),
  'GET /assets/environments/environment.{env}.json': ({ values }) => ({ body: { ...environment, env: values['env'] } }),

  // The files of the elements' documentation page are in several folders.
  'GET /elements/docs/{tag}.json': ({ values }) => docsOf(values['tag']),
  'GET /elements/icons.json': iconsOf,
  'GET /elements/src/{file}': filesOf('design-system/src'),
  'GET /elements/assets/{file}': filesOf('assets'),
  'GET /elements/lib/marked/{file}': filesOf('node_modules/marked'),
  'GET /elements/lib/mermaid/{file}': filesOf('node_modules/mermaid'),
  'GET /elements/{file}': ({ values, request }) =>
    file('design-system/showcase', extname(values['file']) ? values['file'] : 'index.html', request),
  'GET /elements/': filesOf('design-system/showcase'),
  'GET /elements': filesOf('design-system/showcase'),

  // The URL of a page has no file extension. The answer is always the app's page, as the app does the routing itself.
  'GET /{file}': (call) => (extname(call.values['file']) ? filesOf(app) : pageOf(app))(call),
  'GET /': pageOf(app),
});

/** Returns a handler that serves a build of the app as a real host would. */
export function site(app: string) {
  const routes = routesOf(app);
  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    if (!(await answerAsStaged(request, response))) await answer(routes, request, response);
  };
}
