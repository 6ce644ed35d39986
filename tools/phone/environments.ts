// Testers switch the back ends of the phone app with a link, so the app contains the URLs of all environments. The web site doesn't need
// them.
import { cpSync } from 'node:fs';

const ROOT = new URL('../../', import.meta.url);
cpSync(new URL('assets/environments', ROOT), new URL('dist/app/assets/environments', ROOT), { recursive: true });
