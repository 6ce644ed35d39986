// Minifies the app's scripts after its build. The build merges the scripts that the app needs at its start, but leaves them only partly
// minified. Minifying them fully makes them 5% smaller.
import { readFile, readdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { minify } from 'rolldown/utils';

const [folder] = process.argv.slice(2);
const scripts = (await readdir(folder)).filter((name) => name.endsWith('.js')).map((name) => join(folder, name));

await Promise.all(
  scripts.map(async (script) => {
    const { code, errors } = await minify(script, await readFile(script, 'utf8'), {
      module: true,
      compress: { target: 'es2022' },
      mangle: { toplevel: true },
    });
    if (errors.length) throw new Error(`${script}: ${errors[0].message}`);
    await writeFile(script, code);
  }),
);

// Removes from the page what is only for readers of the source: comments, indentation, and line ends in its styles.
const page = join(folder, 'index.html');
const text = await readFile(page, 'utf8');
const code = text.replace(/\/\*.*?\*\//gs, '').replace(/^\s*(\/\/.*\n)?/gm, '');
await writeFile(
  page,
  code.replace(/<style>.*?<\/style>/s, (styles) => styles.replace(/\s*([{};,])\s*/g, '$1')),
);
