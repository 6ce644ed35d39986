import { rmSync } from 'node:fs';
import { sass } from '@stencil/sass';
import type { Config } from '@stencil/core';

// The types that an earlier build has written don't know the members that are new since, and would stop this one.
rmSync('design-system/src/components.d.ts', { force: true });

export const config: Config = {
  namespace: 'orvantis',
  srcDir: 'src',
  tsconfig: 'tsconfig.build.json',
  sourceMap: false,
  globalStyle: 'src/global/elements.scss',
  // What the login page shows comes in one file.
  bundles: [
    {
      components: [
        'lx-divider',
        'lx-input',
        'lx-ionicon',
        'lx-link-with-icon',
        'lx-loader',
        'lx-modal',
        'lx-navigation-header',
        'lx-primary-button',
        'lx-responsive',
        'lx-sticky-box',
        'lx-tooltip',
      ],
    },
  ],
  rollupPlugins: {
    // Pieces of a few bytes are not worth a request.
    after: [{ name: 'no-crumbs', outputOptions: (options: object) => ({ ...options, experimentalMinChunkSize: 4000 }) }],
  },
  plugins: [sass()],
  outputTargets: [
    { type: 'www', dir: '../dist/lx', buildDir: '.', serviceWorker: null, empty: true },
    { type: 'docs-json', file: '../dist/elements.json' },
  ],
};
