import { readFile, stat } from 'node:fs/promises';
import { GLYPHS } from '../../design-system/src/feedback/lx-ionicon/glyphs.ts';
import { Refusal, type Answer } from '../http/answer.ts';

interface Member {
  complexType: { original: string; signature?: string; references: Record<string, { id: string }> };
}

interface Library {
  components: { tag: string; props: Member[]; events: Member[]; methods: Member[] }[];
  /** Declaration and file of each type that the elements use, by "path::name". */
  typeLibrary: Record<string, { declaration: string; path: string }>;
}

const BUILT = 'dist/elements.json';
let library: { changed: number; docs: Promise<Library> } | undefined;

const json = async (path: string) => JSON.parse(await readFile(path, 'utf8'));

/**
 * Returns the documentation that the build has written for all elements. The file is long, so it is only read again after another build.
 */
async function builtLibrary(): Promise<Library> {
  const { mtimeMs: changed } = await stat(BUILT);
  if (library?.changed !== changed) library = { changed, docs: json(BUILT) };
  return library.docs;
}

/**
 * Returns the declarations of types by name. The build lists only the types that elements use directly, so the other types in the same
 * source files are read from there.
 */
async function recordsAround(members: Member[], { typeLibrary }: Library): Promise<Map<string, string>> {
  const own = Object.entries(typeLibrary).filter(([id]) => id.startsWith('src/'));
  const ids = members.flatMap(({ complexType }) => Object.values(complexType.references).map(({ id }) => id));
  const paths = new Set(own.filter(([id]) => ids.includes(id)).map(([, { path }]) => path));
  const sources = await Promise.all([...paths].map((path) => readFile(`design-system/${path}`, 'utf8')));
  const declared = sources.flatMap((source) => [...source.matchAll(/^(?:export )?(?:interface|type) (\w+)[^]*?^\}?;?$/gm)]);
  return new Map([
    ...own.map(([id, { declaration }]) => [id.split('::')[1], declaration] as const),
    ...declared.map(([declaration, name]) => [name, declaration.trim()] as const),
  ]);
}

/** Returns the declarations of the types named in `type`, and of those named within them. */
function recordsIn(type: string, records: Map<string, string>, found = new Set<string>()): Set<string> {
  for (const name of type.match(/\b[A-Z]\w+/g) ?? []) {
    const record = records.get(name);
    if (!record || found.has(record)) continue;
    found.add(record);
    recordsIn(record.replace(/\/\*[^]*?\*\//g, ''), records, found);
  }
  return found;
}

/** Returns the documentation of an element, with its style variables and the declarations of the types that its members use. */
export async function docsOf(tag: string): Promise<Answer> {
  const [built, catalogue] = await Promise.all([builtLibrary(), json('design-system/catalogue.json')]);
  const docs = built.components.find((component) => component.tag === tag);
  if (!docs) throw new Refusal(404, { message: `There is no element ${tag}` });
  const records = await recordsAround([...docs.props, ...docs.events, ...docs.methods], built);
  const withRecords = (member: Member) => {
    const { original, signature = original } = member.complexType;
    return { ...member, records: [...recordsIn(signature, records)].join('\n\n').replaceAll('export ', '') };
  };
  const styles: string[] = catalogue[tag]?.styles ?? [];
  return {
    body: {
      ...docs,
      props: docs.props.map(withRecords),
      events: docs.events.map(withRecords),
      methods: docs.methods.map(withRecords),
      styles: styles.map((name) => (name.startsWith('--') ? name : `--${tag}-${name}`)),
    },
  };
}

/** Returns the table of all pictures, and the CSS classes of the icons in the icon fonts. */
export const iconsOf = async (): Promise<Answer> => ({
  body: { pictures: await json('tools/icons/icons.json'), glyphs: [...GLYPHS.keys()] },
});
