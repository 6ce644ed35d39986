const TAGS = new Set(
  'a abbr b blockquote br caption code dd div dl dt em h1 h2 h3 h4 h5 h6 hr i li ol p pre s small span strong sub sup table tbody td tfoot th thead tr u ul'.split(
    ' ',
  ),
);
/** Elements whose content isn't text for readers, so it is removed with them. */
const DROPPED = new Set('script style template noscript iframe object embed svg math title textarea select'.split(' '));
const ATTRIBUTES = new Set(['class', 'part', 'target', 'colspan', 'rowspan']);
const STYLES = ['color', 'background-color', 'font-weight', 'font-style', 'text-align', 'text-decoration'];
const SAFE_ADDRESS = /^(https?:|mailto:|tel:|[/#?.]|[^:]*$)/i;

/**
 * Cleans markup from a back end or a text table. Keeps only what readers need, such as text markup, lists, tables, links and inline text
 * styles. Removes everything that could run code, load files or cover the page, so the result may be set as markup.
 */
export function cleanMarkup(markup: string | null | undefined): string {
  const clean = document.implementation.createHTMLDocument('').body;
  clean.append(...cleanNodes(new DOMParser().parseFromString(markup ?? '', 'text/html').body));
  return clean.innerHTML;
}

function cleanNodes(parent: Node): Node[] {
  return Array.from(parent.childNodes).flatMap((node) => {
    if (node.nodeType === Node.TEXT_NODE) return [node.cloneNode()];
    if (!(node.nodeType === Node.ELEMENT_NODE)) return [];
    const element = node as HTMLElement;
    const tag = element.localName;
    if (DROPPED.has(tag)) return [];
    return TAGS.has(tag) ? [cleanElement(element, tag)] : cleanNodes(element);
  });
}

function cleanElement(element: HTMLElement, tag: string): HTMLElement {
  const copy = document.createElement(tag);
  for (const { name, value } of Array.from(element.attributes)) {
    if (ATTRIBUTES.has(name)) copy.setAttribute(name, value);
  }
  for (const style of STYLES) {
    const value = element.style.getPropertyValue(style);
    if (value && value !== 'initial' && !value.includes('url(')) copy.style.setProperty(style, value);
  }
  const address = element.getAttribute('href')?.replace(/[\u0000-\u0020]/g, '');
  if (tag === 'a' && address && SAFE_ADDRESS.test(address)) copy.setAttribute('href', element.getAttribute('href')!.trim());
  if (copy.hasAttribute('target')) copy.setAttribute('rel', 'noopener');
  copy.append(...cleanNodes(element));
  return copy;
}
