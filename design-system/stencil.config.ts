import { sass } from '@stencil/sass';
import type { Config } from '@stencil/core';

export const config: Config = {
  namespace: 'orvantis',
  srcDir: 'src',
  tsconfig: 'tsconfig.build.json',
  sourceMap: false,
  globalStyle: 'src/global/elements.scss',
  plugins: [sass()],
  outputTargets: [
    { type: 'www', dir: '../dist/lx', buildDir: '.', serviceWorker: null, empty: true },
    { type: 'docs-json', file: '../dist/elements.json' },
  ],
};
