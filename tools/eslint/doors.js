/*
 * Compares the first folder below app/, the "room", of the importing file with that of the file it
 * imports. Imports within a room pass. Between rooms, the core's limits are checked first, then
 * whether an area is entered by its door.
 */
import { readdirSync } from 'node:fs';
import { join, relative, resolve, sep } from 'node:path';

const APP = resolve(import.meta.dirname, '../../app');
const HOUSE = ['shell', 'core', 'design-system', 'styles'];
/**
 * A new folder in app/ counts as an area unless HOUSE names it.
 */
const AREAS = readdirSync(APP, { withFileTypes: true })
  .filter((entry) => entry.isDirectory() && !HOUSE.includes(entry.name))
  .map(({ name }) => name);

const roomOf = (file) => relative(APP, file).split(sep)[0];

/** The core knows no area and no shell; an area is entered by its door, `index.ts`. The shell's routes alone load its modules. */
export const doors = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const from = roomOf(context.filename);
    const check = ({ source }) => {
      const path = source?.value;
      // Packages are skipped, and so are exports without a source.
      if (typeof path !== 'string' || !/^(app\/|\.)/.test(path)) return;
      const target = path.startsWith('.') ? resolve(context.filename, '..', path) : resolve(APP, '..', path);
      const to = roomOf(target);
      if (from === to) return;
      const isLoadedModule = from === 'shell' && path.endsWith('.module');
      if (from === 'core' && (to === 'shell' || AREAS.includes(to))) {
        context.report({ node: source, message: 'The core imports no area and nothing of the shell.' });
      } else if (AREAS.includes(to) && target !== join(APP, to) && !isLoadedModule) {
        // From another area, 'app/claims' resolves to the folder itself and passes, while
        // 'app/claims/rules/x' is reported.
        context.report({ node: source, message: `Enter this area by its door: import from 'app/${to}'.` });
      }
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check, ImportExpression: check };
  },
};
