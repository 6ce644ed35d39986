import { fileURLToPath } from 'node:url';
import { compile } from 'sass';
import type { Config } from '@stencil/core';
import { loadsCodeAgain } from './code-again.js';
import { loginElements } from './login-elements.js';

// `npm start` watches the elements while a build for the tests writes its own files.
const folder = process.argv.includes('--watch') ? '../dist/lx-watched' : '../dist/lx';

interface Modules {
  getModuleInfo(id: string): { importers: readonly string[] } | null;
}

/** What elements share comes in two files: what the login page needs, and the rest, but for libraries that load when they are used. */
function chunkOf(id: string, modules: Modules): string | undefined {
  if (/@stencil.core/.test(id)) return 'start';
  if (!/src.shared/.test(id) || !modules.getModuleInfo(id)?.importers.length) return;
  return isOfLogin(id, modules) ? 'start' : 'shared';
}

const isOfLogin = (id: string, modules: Modules): boolean =>
  loginElements.some((tag) => id.includes(`${tag}.tsx`)) ||
  !!modules.getModuleInfo(id)?.importers.some((importer) => isOfLogin(importer, modules));

/** The showcase's router was made for a runtime that handed its elements a queue for changes of the page. */
const routerQueue = {
  name: 'router-queue',
  transform: (code: string, id: string) =>
    /@stencil.router/.test(id) ? { code: code.replaceAll('this.queue.write(', 'requestAnimationFrame('), map: null } : undefined,
};

/** Compiles all style sheets here, as a process for each would take most of the build's time. */
const scss = {
  name: 'scss',
  pluginType: 'css',
  transform(_: string, path: string) {
    if (!path.endsWith('.scss')) return null;
    const { css, loadedUrls } = compile(path);
    return { id: path.replace(/scss$/, 'css'), code: css, dependencies: loadedUrls.map((url) => fileURLToPath(url)) };
  },
};

/** Pages rely on the events' names as they are. The compiler would have others, and say so at each build. */
const namesOfEvents = {
  type: 'custom' as const,
  name: 'names-of-events',
  generator: (_config: unknown, _compiler: unknown, build: { diagnostics: { level: string; messageText: string }[] }) => {
    const isOfName = /better named as|looks like an event|native DOM event name/;
    build.diagnostics = build.diagnostics.filter(({ level, messageText }) => level !== 'warn' || !isOfName.test(messageText));
    return Promise.resolve();
  },
};

export const config: Config = {
  namespace: 'orvantis',
  srcDir: 'src',
  tsconfig: 'tsconfig.build.json',
  sourceMap: false,
  // The types come from the build before, which doesn't know new members. Lint checks them.
  validateTypes: false,
  // Lint reads them, also in an editor beside `npm start`.
  buildDocs: true,
  globalStyle: 'src/global/elements.scss',
  bundles: [{ components: loginElements }],
  rollupPlugins: {
    after: [loadsCodeAgain, routerQueue, { name: 'chunks', outputOptions: (options: object) => ({ ...options, manualChunks: chunkOf }) }],
  },
  plugins: [scss],
  outputTargets: [
    { type: 'www', dir: folder, buildDir: '.', serviceWorker: null, empty: true },
    { type: 'docs-json', file: '../dist/elements.json' },
    namesOfEvents,
  ],
};
