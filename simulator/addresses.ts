import { readFileSync } from 'node:fs';
import type { Environment } from '../app/core/environment/environment.ts';

export const SITE_PORT = Number(process.env['SITE_PORT'] ?? 4300);
export const PHONE_PORT = Number(process.env['PHONE_PORT'] ?? 4302);
export const BACK_ENDS_PORT = Number(process.env['BACK_ENDS_PORT'] ?? 4301);

export const SITE = `http://localhost:${SITE_PORT}`;
export const PHONE = `http://localhost:${PHONE_PORT}`;

/** Origins from which a page may call the back ends: the built web site, the simulated phone, and the app's development server. */
export const SITES = [SITE, PHONE, 'http://localhost:4200'];

/** The app's environment, with the URLs of all back ends at `BACK_ENDS_PORT`. */
export const environment = JSON.parse(
  readFileSync(new URL('environment.json', import.meta.url), 'utf8').replaceAll('localhost:4301', `localhost:${BACK_ENDS_PORT}`),
) as Environment;
