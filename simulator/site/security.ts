// The security headers of the web site. To print them for a web server: `npx -c "node simulator/site/security.ts
// assets/environments/environment.json"`
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Environment } from '../../app/core/environment/environment.ts';

/** Settings with the URLs of external scripts that run in the customer area. */
const SCRIPTS = ['telemetryUrl', 'tagContainersUrl', 'captchaUrl', 'assercarJsUrl', 'videoPlayerUrl'] as const;

const originOf = (address: string) => new URL(address).origin;

/** Returns the hashes of the page's inline scripts, which report when the app can't start. */
const inlineScripts = (page: string) =>
  Array.from(page.matchAll(/<script>(.*?)<\/script>/gs), ([, code]) => `'sha256-${createHash('sha256').update(code).digest('base64')}'`);

export function securityHeaders(environment: Environment, page: string): Record<string, string> {
  // On a developer's machine, the back ends use HTTP, so their origin has to be allowed separately.
  const hosts = ['https:', originOf(environment.oapiUrl)].filter((host) => !host.startsWith('https://')).join(' ');
  const partners = SCRIPTS.map((name) => environment[name]).filter(Boolean);
  const scripts = new Set([...inlineScripts(page), ...partners.map(originOf)]);
  const policy = {
    'default-src': `'self' ${hosts}`,
    'script-src': `'self' ${[...scripts].join(' ')}`,
    'style-src': `'self' 'unsafe-inline' ${hosts}`,
    'img-src': `'self' data: blob: ${hosts}`,
    'worker-src': "'self' blob:",
    'object-src': "'none'",
    'base-uri': "'self'",
    'form-action': hosts,
    'frame-ancestors': "'none'",
  };
  return {
    'content-security-policy': Object.entries(policy)
      .map(([name, sources]) => `${name} ${sources}`)
      .join('; '),
    // A page that has opened the site in a tab can't replace it by a false login page.
    'cross-origin-opener-policy': 'same-origin-allow-popups',
    'referrer-policy': 'strict-origin-when-cross-origin',
    'x-content-type-options': 'nosniff',
  };
}

if (import.meta.main) {
  const environment = JSON.parse(readFileSync(process.argv[2], 'utf8')) as Environment;
  for (const [name, value] of Object.entries(securityHeaders(environment, readFileSync('dist/app/index.html', 'utf8')))) {
    console.log(`${name}: ${value}`);
  }
}
