import { readFile, stat } from 'node:fs/promises';
import { Refusal, type Answer } from '../http/answer.ts';

interface Member {
  complexType: { original: string; signature?: string; references: Record<string, { id: string }> };
}

interface Library {
  components: { tag: string; props: Member[]; events: Member[]; methods: Member[] }[];
  /** Where each record of the elements is declared, as "path::name". */
  typeLibrary: Record<string, { declaration: string; path: string }>;
}

const BUILT = 'dist/elements.json';
let library: { changed: number; docs: Promise<Library> } | undefined;

const json = async (path: string) => JSON.parse(await readFile(path, 'utf8'));

/** What the build tells of all elements; it is long, and read again only after another build. */
async function builtLibrary(): Promise<Library> {
  const { mtimeMs: changed } = await stat(BUILT);
  if (library?.changed !== changed) library = { changed, docs: json(BUILT) };
  return library.docs;
}

/** All records that are declared where those of an element are, by name. */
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

/** The records that a type names, and those within them. */
function recordsIn(type: string, records: Map<string, string>, found = new Set<string>()): Set<string> {
  for (const name of type.match(/\b[A-Z]\w+/g) ?? []) {
    const record = records.get(name);
    if (!record || found.has(record)) continue;
    found.add(record);
    recordsIn(record.replace(/\/\*[^]*?\*\//g, ''), records, found);
  }
  return found;
}

/** What the build tells of an element, with the records that it takes and sends, and its style variables. */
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
