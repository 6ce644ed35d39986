// Simulates the insurer's systems on a developer's machine: see README.md.
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { join } from 'node:path';
import { BACK_ENDS_PORT, PHONE_PORT, SITE_PORT } from './addresses.ts';
import { backEnds } from './back-ends.ts';
import { send } from './http/answer.ts';
import { site } from './site/site.ts';

type Handler = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

// The paths of the served folders are relative to the repository's root.
process.chdir(join(import.meta.dirname, '..'));

const phoneApp = site('dist/simulated-app');
/**
 * Serves the simulated phone app. Its logins end with a redirect to `127.0.0.1`, where the same port leads to the back ends instead of the
 * app.
 */
const phone: Handler = (request, response) => (request.headers.host === `127.0.0.1:${PHONE_PORT}` ? backEnds : phoneApp)(request, response);

listen('The web site as last built by "npm run build"', site('dist/app'), SITE_PORT, 'SITE_PORT');
listen('The phone app as last built by "npm run build:phone"', phone, PHONE_PORT, 'PHONE_PORT');
listen('The back ends', backEnds, BACK_ENDS_PORT, 'BACK_ENDS_PORT');

function listen(what: string, handle: Handler, port: number, variable: string): void {
  const server = createServer((request, response) => {
    handle(request, response).catch((error: unknown) => {
      // Not an error: the browser has closed the connection during a delayed request.
      if (request.socket.destroyed) return;
      console.error(`[simulator] ${request.method} ${request.url}`, error);
      if (!response.headersSent) send(response, { status: 500, body: { message: String(error) } });
    });
  });
  server.once('error', (error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken: stop the program that holds it, or set ${variable} to another port.`);
    process.exit(1);
  });
  server.listen(port, '127.0.0.1', () => console.log(`${what}: http://localhost:${port}`));
}
