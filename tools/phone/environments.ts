// Testers change the phone app's back ends by a link: it carries the addresses of all environments, which the web site does without.
import { cpSync } from 'node:fs';

const ROOT = new URL('../../', import.meta.url);
cpSync(new URL('assets/environments', ROOT), new URL('dist/app/assets/environments', ROOT), { recursive: true });
