import { readFileSync } from 'node:fs';
import type { Call, Routes } from '../http/router.ts';
import { escape, html } from '../pages/page.ts';
import { pdf, sheet } from '../pages/pdf.ts';
import remoteConfiguration from './remote-configuration.json' with { type: 'json' };

/** Returns a handler that sends a replacement for an external script, put together from these files. */
function script(...files: string[]) {
  const body = files.map((file) => readFileSync(new URL(file, import.meta.url), 'utf8')).join('\n');
  return () => ({ headers: { 'content-type': 'text/javascript; charset=utf-8' }, body });
}

/** Shows what a partner's site would have received: the path, the query and the fields of a posted form. */
function echo({ address, query, body }: Call) {
  const sent = [['Adresse', address.split('?')[0]], ...query, ...new URLSearchParams(body)];
  const fields = sent.map(([name, value]) => `<dt>${escape(name)}</dt><dd>${escape(value)}</dd>`);
  return html(`<h1>Site partenaire</h1><p>Le site du partenaire s’ouvrirait ici. Il recevrait :</p><dl>${fields.join('')}</dl>`);
}

/** Services outside the insurer's back ends: telemetry, analytics, remote configuration, partner sites and their scripts. */
const routes: Routes = {
  // The app loads this script at every start, on the web and on the phone.
  'GET /public/telemetry/script/monorvantis': script('telemetry.js', 'invented-sites.js'),
  'GET /partners/orvantis/sites/default/files-d8/tag/{container}': script('tag-container.js'),
  'GET /garages/widget.js': script('garage-widget.js'),
  'GET /videos/player.js': script('video-player.js'),
  'GET /remote-configuration.json': () => ({ body: remoteConfiguration }),
  'GET /partners/{address}.pdf': ({ values }) => pdf(sheet(decodeURIComponent(values['address'].split('/').pop()!))),
  'GET /partners/{address}': echo,
  'POST /partners/{address}': echo,
};

export default routes;
