/*
 * Compares what the source lists with the folders on disk: the documents must match in both
 * directions, while a text table only fails the test if the source doesn't mention it.
 */
import assert from 'node:assert/strict';
import { readFileSync, readdirSync } from 'node:fs';
import { test } from 'node:test';
import { build } from 'esbuild';

test('each document that comes with the app has its file, and each file belongs to a document', async () => {
  const { outputFiles } = await build({
    entryPoints: ['app/contracts/rules/static-documents.ts'],
    tsconfig: 'tsconfig.json',
    bundle: true,
    format: 'esm',
    write: false,
  });
  // The bundle exists only in memory, so it is imported as a data URL.
  const { STATIC_LOCAL_CONTRACT_DOCUMENTS } = (await import(`data:text/javascript,${encodeURIComponent(outputFiles[0].text)}`)) as {
    STATIC_LOCAL_CONTRACT_DOCUMENTS: { path: string }[];
  };
  // An accented letter can be encoded in two ways, so both sides are normalised before they are
  // sorted and compared.
  const paths = STATIC_LOCAL_CONTRACT_DOCUMENTS.map(({ path }) => path.normalize()).sort();
  assert.deepEqual(
    paths,
    readdirSync('assets/documents/static')
      .map((name) => name.normalize())
      .sort(),
  );
});

test('the phone app contains every text table', () => {
  const tables = readFileSync('app/core/i18n/embedded-translation-tables.ts', 'utf8');
  const missing = readdirSync('assets/i18n').filter((name) => !tables.includes(`/i18n/${name}'`));
  assert.deepEqual(missing, []);
});
