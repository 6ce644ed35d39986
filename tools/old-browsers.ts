// Reports the built-in functions, objects and properties in the code that one of the oldest browsers in `.browserslistrc` doesn't support.
// `npm run lint` runs this.
import { readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import data, { type Identifier, type SimpleSupportStatement } from '@mdn/browser-compat-data' with { type: 'json' };
import ts from 'typescript';

const ROOT = resolve(import.meta.dirname, '..');
const STAND_INS = 'app/core/platform/stand-ins.ts';
const BROWSERS = { Chrome: 'chrome', Edge: 'edge', Firefox: 'firefox', iOS: 'safari_ios', Safari: 'safari' } as const;

/**
 * A line such as `iOS >= 16.4` becomes ['safari_ios', 16.4]. Lines of another form are skipped,
 * and a name has to be a key of BROWSERS to be found in the compatibility data.
 */
const oldest = Array.from(
  readFileSync(`${ROOT}/.browserslistrc`, 'utf8').matchAll(/^(\w+) >= ([\d.]+)$/gm),
  ([, name, version]) => [BROWSERS[name as keyof typeof BROWSERS], Number(version)] as const,
);

/** The app's polyfills, which look like this: `Element.prototype.checkVisibility ??= …`. */
const standIns = new Set(
  Array.from(
    readFileSync(`${ROOT}/${STAND_INS}`, 'utf8').matchAll(/^(\w+)(?:\.prototype)?\.(\w+) \?\?=/gm),
    ([, owner, name]) => `${owner}.${name}`,
  ),
);

/** Returns whether a version supports a feature. Partial support counts, too. */
const isIn = (version: number, { version_added, version_removed, flags, prefix }: SimpleSupportStatement): boolean =>
  !flags && !prefix && numberOf(version_added) <= version && !(numberOf(version_removed) <= version);

/**
 * Turns '≤37' into 37, and a missing or false version into NaN. Comparisons with NaN are false, so
 * isIn treats a feature without version_added as unsupported, and one without version_removed as
 * still present. That is why isIn negates `<=` for the removal: `> version` would reject features
 * that were never removed.
 */
const numberOf = (version?: string | false) => (version ? parseFloat(version.replace('≤', '')) : NaN);

/**
 * Lists the oldest browsers that lack a feature. The data has one statement or an array of them
 * for a browser, and one that fits is enough. Without a record, or without data for a browser,
 * nothing counts as lacking, so unknown names aren't reported.
 */
const lacking = (record?: Identifier): string[] =>
  oldest
    .filter(([browser, version]) => {
      const support = record?.__compat?.support[browser];
      return support && ![support].flat().some((each) => isIn(version, each));
    })
    .map(([browser]) => browser);

const records = (owner: string): Identifier | undefined => data.api[owner] ?? data.javascript.builtins[owner];
/**
 * The data marks some static members with a suffix: `URL.canParse` is found as `canParse_static`.
 */
const memberOf = (owner: string, name: string): Identifier | undefined => records(owner)?.[name] ?? records(owner)?.[`${name}_static`];

/** Returns whether a missing member does no harm: it is only set, or is followed by `?.`. */
function isSafe(node: ts.PropertyAccessExpression): boolean {
  const { parent } = node;
  // Only a plain `=` counts, as operators such as `+=` read the member first.
  const isSet = ts.isBinaryExpression(parent) && parent.left === node && parent.operatorToken.kind === ts.SyntaxKind.EqualsToken;
  return (
    isSet ||
    (ts.isPropertyAccessExpression(parent) && !!parent.questionDotToken) ||
    (ts.isCallExpression(parent) && !!parent.questionDotToken)
  );
}

/**
 * Picks the names that visit looks up as globals. In `a.b`, `b` is left to the other branch of
 * visit, and `a` counts unless isSafe accepts the whole access. A name directly in a type is gone
 * at run time, and `typeof` doesn't throw for a missing global.
 */
const isValue = (node: ts.Identifier): boolean => {
  const { parent } = node;
  if (ts.isPropertyAccessExpression(parent)) return parent.name !== node && !isSafe(parent);
  return !ts.isTypeNode(parent) && !ts.isTypeOfExpression(parent);
};

/** Returns the names of the interfaces that make up a type. The compatibility data lists a shared member under one of them. */
function ownersOf(type: ts.Type, checker: ts.TypeChecker): string[] {
  // The apparent type of a primitive is its interface, so a `string` is looked up as String.
  const parts = type.isUnionOrIntersection() ? type.types : [checker.getApparentType(type)];
  return parts.flatMap((part) => {
    const bases = part.isClassOrInterface() ? checker.getBaseTypes(part) : [];
    return [part.symbol?.name, ...bases.flatMap((base) => ownersOf(base, checker))].filter(Boolean);
  });
}

function check(config: string, isOurs: (path: string) => boolean): string[] {
  const { options, fileNames } = ts.getParsedCommandLineOfConfigFile(
    `${ROOT}/${config}`,
    {},
    { ...ts.sys, onUnRecoverableConfigFileDiagnostic: console.error },
  )!;
  const program = ts.createProgram(fileNames, options);
  const checker = program.getTypeChecker();
  // Keeps out what the app or a package declares itself, even if it has the name of a built-in.
  const isBuiltIn = (symbol?: ts.Symbol) =>
    !!symbol?.declarations?.some((each) => program.isSourceFileDefaultLibrary(each.getSourceFile()));
  const found: string[] = [];

  for (const file of program.getSourceFiles()) {
    const path = relative(ROOT, file.fileName);
    if (!isOurs(path) || file.isDeclarationFile || path === STAND_INS) continue;
    const tell = (node: ts.Node, name: string, record?: Identifier) => {
      // The names have to match those in standIns exactly, such as `Element.checkVisibility`, with
      // the owner under which the data lists the member.
      const browsers = standIns.has(name) ? [] : lacking(record);
      const { line } = file.getLineAndCharacterOfPosition(node.getStart(file));
      if (browsers.length) found.push(`${path}:${line + 1}  ${name} is missing in ${browsers.join(', ')}`);
    };
    const visit = (node: ts.Node): void => {
      if (ts.isPropertyAccessExpression(node) && isBuiltIn(checker.getSymbolAtLocation(node.name)) && !isSafe(node)) {
        const [place, name] = [node.expression.getText(file), node.name.text];
        // In `Promise.any`, the text before the dot has a record itself and is the only owner. In
        // `list.at`, it has none, so the type of `list` gives the owners.
        const owners = records(place) ? [place] : ownersOf(checker.getTypeAtLocation(node.expression), checker);
        // Owners come with the type itself before its bases. For `checkVisibility` on an
        // HTMLDivElement, the search passes HTMLDivElement and HTMLElement and stops at Element,
        // which has the record.
        const owner = owners.find((each) => memberOf(each, name));
        // An object whose type is missing in an old browser only exists in newer ones, so its members aren't checked.
        if (owner && !lacking(records(owner)).length) tell(node.name, `${owner}.${name}`, memberOf(owner, name));
      } else if (ts.isIdentifier(node) && isValue(node) && isBuiltIn(checker.getSymbolAtLocation(node))) {
        // Global functions are looked up as members of Window first, then the name is tried as an
        // interface or built-in object.
        tell(node, node.text, memberOf('Window', node.text) ?? records(node.text));
      }
      ts.forEachChild(node, visit);
    };
    visit(file);
  }
  return found;
}

const found = [
  ...check('tsconfig.app.json', (path) => path.startsWith('app/')),
  ...check('design-system/tsconfig.json', (path) => path.startsWith('design-system/src/') && !path.endsWith('.spec.tsx')),
];
if (found.length) {
  found.push('', `The oldest browsers in .browserslistrc lack these functions. Write them another way, or add a polyfill to ${STAND_INS}.`);
}

/**
 * This needs a line for iOS in .browserslistrc: without one, the script throws here.
 */
const [, iOS] = oldest.find(([browser]) => browser === 'safari_ios')!;
const project = readFileSync(`${ROOT}/ios/App/App.xcodeproj/project.pbxproj`, 'utf8');
for (const [, version] of project.matchAll(/IPHONEOS_DEPLOYMENT_TARGET = ([\d.]+)/g)) {
  // Compares numbers, not texts, so a target of 16.0 equals 16. Each differing entry of the
  // project adds its own message.
  if (Number(version) !== iOS) found.push(`The iOS project allows iOS ${version}, but the oldest version in .browserslistrc is ${iOS}.`);
}

console.error(found.join('\n'));
process.exitCode = found.length ? 1 : 0;
