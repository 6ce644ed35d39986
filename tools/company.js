import { globSync, readFileSync, writeFileSync } from 'node:fs';

// The app is delivered with made-up names, numbers and addresses of the insurer. Fill in "yours" in company.json, then run this.
const LIST = new URL('company.json', import.meta.url);
const details = JSON.parse(readFileSync(LIST, 'utf8'));
const files = globSync(['assets/i18n/*.json', 'app/**/*.{ts,html}']);

for (const [name, detail] of Object.entries(details)) {
  const { shown, yours } = detail;
  if (!yours || yours === shown) continue;
  const places = files.filter((file) => {
    const text = readFileSync(file, 'utf8');
    // Numbers may stand with no-break blanks, and without any in links.
    const forms = [
      [shown, yours],
      [shown.replaceAll(' ', '\u00a0'), yours.replaceAll(' ', '\u00a0')],
      [shown.replaceAll(' ', ''), yours.replaceAll(' ', '')],
    ];
    const changed = forms.reduce((result, [from, to]) => result.replaceAll(from, () => to), text);
    if (changed !== text) writeFileSync(file, changed);
    return changed !== text;
  });
  console.log(`${name}: ${yours} in ${places.length} files`);
  details[name] = { shown: yours, yours: '' };
}
writeFileSync(LIST, `${JSON.stringify(details, null, 2)}\n`);
