import { fileURLToPath } from 'node:url';
import { compile } from 'sass';
import type { Config } from '@stencil/core';
import { loadsCodeAgain } from './code-again.js';
import { loginElements } from './login-elements.js';

// While `npm start` watches the elements, a build for the tests must not overwrite its files.
const folder = process.argv.includes('--watch') ? '../dist/lx-watched' : '../dist/lx';

interface Modules {
  getModuleInfo(id: string): { importers: readonly string[] } | null;
}

/**
 * Puts the code that elements share into two files: what the login page needs, and the rest. Libraries that are loaded on demand keep their
 * own files.
 */
function chunkOf(id: string, modules: Modules): string | undefined {
  if (/@stencil.core/.test(id)) return 'start';
  if (!/src.shared/.test(id) || !modules.getModuleInfo(id)?.importers.length) return;
  return isOfLogin(id, modules) ? 'start' : 'shared';
}

const isOfLogin = (id: string, modules: Modules): boolean =>
  loginElements.some((tag) => id.includes(`${tag}.tsx`)) ||
  !!modules.getModuleInfo(id)?.importers.some((importer) => isOfLogin(importer, modules));

/**
 * Fits the showcase's router to the elements' runtime. That one offers no queue for DOM changes, and warns if a component changes its own
 * properties instead of those of its element.
 */
const router = {
  name: 'router',
  transform: (code: string, id: string) =>
    /@stencil.(router|state-tunnel)/.test(id)
      ? {
          code: code
            .replaceAll('this.queue.write(', 'requestAnimationFrame(')
            .replaceAll('instance[fieldName] =', '(instance.el ?? instance)[fieldName] ='),
          map: null,
        }
      : undefined,
};

/** Compiles all style sheets in this process, as a process for each one would take most of the build's time. */
const scss = {
  name: 'scss',
  pluginType: 'css',
  transform(_: string, path: string) {
    if (!path.endsWith('.scss')) return null;
    const { css, loadedUrls } = compile(path);
    return { id: path.replace(/scss$/, 'css'), code: css, dependencies: loadedUrls.map((url) => fileURLToPath(url)) };
  },
};

/** Hides the compiler's warnings about the names of events: pages rely on these names. */
const namesOfEvents = {
  type: 'custom' as const,
  name: 'names-of-events',
  generator: (_config: unknown, _compiler: unknown, build: { diagnostics: { level: string; messageText: string }[] }) => {
    const isOfName = /better named as|looks like an event|native DOM event name/;
    build.diagnostics = build.diagnostics.filter(({ level, messageText }) => level !== 'warn' || !isOfName.test(messageText));
    return Promise.resolve();
  },
};

/** Licences of the libraries in the elements' files, which must be shipped with them. If one can't be found, the build fails. */
const licences = ['@kurkle/color/LICENSE', '@stencil/core/LICENSE', 'chart.js/LICENSE.md', 'imask/LICENSE', 'swiper/LICENSE'];

export const config: Config = {
  namespace: 'orvantis',
  srcDir: 'src',
  tsconfig: 'tsconfig.build.json',
  sourceMap: false,
  // The build uses the types of the previous build, which lack newly added members. Lint checks the types instead.
  validateTypes: false,
  // Builds the documentation during `npm start`, too, as lint in an editor reads it.
  buildDocs: true,
  globalStyle: 'src/global/elements.scss',
  bundles: [{ components: loginElements }],
  rollupPlugins: {
    after: [loadsCodeAgain, router, { name: 'chunks', outputOptions: (options: object) => ({ ...options, manualChunks: chunkOf }) }],
  },
  plugins: [scss],
  outputTargets: [
    {
      type: 'www',
      dir: folder,
      buildDir: '.',
      serviceWorker: null,
      empty: true,
      copy: licences.map((path) => ({ src: `../../node_modules/${path}`, dest: `licenses/${path}` })),
    },
    { type: 'docs-json', file: '../dist/elements.json' },
    namesOfEvents,
  ],
};
