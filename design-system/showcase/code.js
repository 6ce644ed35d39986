/**
 * Returns the HTML that creates an element with these values, as other pages would write it. A script right after the element sets what an
 * attribute can't hold, and calls a method.
 */
export function codeOf({ tag, props }, { values, style, html = '', call }) {
  const changed = props.filter(({ name, default: initial }) => values[name] !== undefined && literal(values[name]) !== initial);
  const attributes = changed.filter((prop) => fits(prop, values[prop.name])).map(({ name, attr }) => attribute(attr, values[name]));
  if (style) attributes.push(attribute('style', style));
  const line = [tag, ...attributes].join(' ');
  const start = line.length < 60 ? `<${line}>` : `<${[tag, ...attributes].join('\n  ')}\n>`;

  const steps = changed.filter((prop) => !fits(prop, values[prop.name])).map(({ name }) => `element.${name} = ${literal(values[name])};`);
  if (call) steps.push(`customElements.whenDefined('${tag}').then(() => element.${call[0]}(${call.slice(1).map(literal).join(', ')}));`);
  // The block keeps `element` apart from that of other scripts on the page.
  if (steps.length) steps.unshift('const element = document.currentScript.previousElementSibling;');
  const script = steps.map((step) => `    ${step.replaceAll('\n', '\n    ')}\n`).join('');
  return `${start}${html}</${tag}>${script && `\n<script>\n  {\n${script}  }\n</script>`}`;
}

/** Returns whether the attribute of a property can hold a value. If several types are allowed, an attribute is always a text. */
const fits = ({ attr, type }, value) =>
  attr && (typeof value === 'string' || type.replace(/ \| (undefined|null)|null \| /g, '') === typeof value);

const attribute = (name, value) =>
  value === true ? name : `${name}="${String(value).replaceAll('&', '&amp;').replaceAll('"', '&quot;')}"`;

/** Writes a value as JavaScript, on one line if it is short. */
function literal(value) {
  if (typeof value === 'string') return quoted(value);
  if (typeof value === 'function') return value.name;
  if (value instanceof Date) return `new Date('${value.toISOString()}')`;
  if (value instanceof Element) return `document.querySelector('${value.localName}')`;
  if (typeof value !== 'object' || !value) return String(value);

  const isList = Array.isArray(value);
  const parts = isList ? value.map(literal) : Object.entries(value).map(([name, part]) => `${nameOf(name)}: ${literal(part)}`);
  const [start, end] = isList ? '[]' : '{}';
  const line = parts.join(', ');
  if (line.length < 60 && !line.includes('\n')) return isList || !line ? `${start}${line}${end}` : `{ ${line} }`;
  return `${start}\n${parts.map((part) => `  ${part.replaceAll('\n', '\n  ')},\n`).join('')}${end}`;
}

const nameOf = (name) => (/^[a-z_$][\w$]*$/i.test(name) ? name : quoted(name));

/** Writes a text with the quotes that it doesn't contain. "</script>" in a text would end the script. */
function quoted(text) {
  const json = JSON.stringify(text).replace(/<(?=\/script|!--)/gi, '\\x3c');
  return /'|\\"/.test(json) ? json : `'${json.slice(1, -1)}'`;
}
