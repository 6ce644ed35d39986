// Reports mistakes in templates that Angular lets through, as it doesn't know the elements: a value that doesn't have the type of an
// element's property, and a component or directive that isn't imported. `npm run lint` runs this.
import { readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { createCompilerHost, performCompilation, readConfiguration } from '@angular/compiler-cli';
import ts from 'typescript';

const ROOT = resolve(import.meta.dirname, '..');

/** Tells Angular the types of the properties, by a directive for each element. This file only exists in the memory of the compiler. */
const DIRECTIVES = '/app/element-directives.ts';

const { components: elements } = JSON.parse(readFileSync(`${ROOT}/dist/elements.json`, 'utf8')) as {
  components: { tag: string; props: { name: string; type: string }[] }[];
};
const directives = elements.map(({ tag, props }) => {
  const name = tag.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());
  const inputs = props.map((prop) => {
    // An attribute without a value, such as `disabled`, is an empty text.
    const others = prop.type === 'boolean' ? "'' | null | undefined" : 'null | undefined';
    return `@Input() ${prop.name}!: HTML${name}Element['${prop.name}'] | ${others};`;
  });
  return { name, code: `@Directive({ selector: '${tag}' }) export class ${name} { ${inputs.join(' ')} }` };
});
const source = `import { Directive, Input } from '@angular/core';
${directives.map(({ code }) => code).join('\n')}
export const ELEMENTS = [${directives.map(({ name }) => name).join()}];`;

/** Has a component import the directives in place of accepting every element and property. */
function withDirectives(component: string): string {
  const strict = component.replace('schemas: [CUSTOM_ELEMENTS_SCHEMA],', component.includes('imports: ') ? '' : 'imports: [],');
  return strict === component ? component : strict.replace(/imports: (\w+)/, 'imports: [$1]').replace('imports: [', 'imports: [ELEMENTS, ');
}

const { rootNames, options } = readConfiguration(`${ROOT}/tsconfig.app.json`, { noEmit: true });
const host = createCompilerHost({ options });
const { fileExists, readFile } = host;
host.fileExists = (path) => path.endsWith(DIRECTIVES) || fileExists(path);
host.readFile = (path) => {
  if (path.endsWith(DIRECTIVES)) return source;
  const text = readFile(path);
  if (!text?.includes('CUSTOM_ELEMENTS_SCHEMA]')) return text;
  const components = text.split(/(?=@Component\()/).map(withDirectives);
  return `${components.join('')}import { ELEMENTS } from 'app/element-directives';`;
};

const { diagnostics } = performCompilation({
  rootNames,
  options,
  host,
  gatherDiagnostics: (program) => program.getNgSemanticDiagnostics(),
});
for (const { file, start = 0, length = 0, messageText } of diagnostics) {
  // Angular's second advice is to accept every element, as these components already do.
  const [message] = ts.flattenDiagnosticMessageText(messageText, '\n').split('\n2. ');
  const [code] = file?.text.slice(start, start + length).split('\n') ?? [];
  const place = file && `${relative(ROOT, file.fileName)}:${file.getLineAndCharacterOfPosition(start).line + 1}`;
  console.error(file ? `${place}  ${code}: ${message}` : message);
}
if (diagnostics.length) process.exitCode = 1;
