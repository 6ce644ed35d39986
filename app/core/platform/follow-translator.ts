/** The text nodes that the browser's translator has taken out of the page, each with its translation. */
const translations = new WeakMap<Node, ChildNode>();
const known = new WeakSet<Node>();

const observer = new MutationObserver((records) => {
  for (const record of records) {
    if (record.type === 'characterData') bringBack(record.target as Text);
    for (const node of record.removedNodes) if (node instanceof Text && !node.isConnected) noteTranslation(node, record);
    // Removes the translation of a text that is in the page again: the app has moved the text, or the translator has put it back.
    for (const node of record.addedNodes) if (translations.has(node)) forget(node as Text).remove();
  }
});

/**
 * Lets the browser translate the page without breaking it. The translator replaces text nodes by its own elements, while the app still
 * changes the original nodes. A text that changes returns to the page to be translated again; one that is removed takes its translation
 * with it.
 */
export function followTranslator(): void {
  follow(document);
  const { attachShadow } = Element.prototype;
  Element.prototype.attachShadow = function (options) {
    const root = attachShadow.call(this, options);
    follow(root);
    return root;
  };
}

function follow(root: Document | ShadowRoot): void {
  observer.observe(root, { subtree: true, childList: true });
  for (const { shadowRoot } of root.querySelectorAll('*')) if (shadowRoot) follow(shadowRoot);
}

function noteTranslation(text: Text, { addedNodes, previousSibling, nextSibling, target }: MutationRecord): void {
  const translation = [...addedNodes, previousSibling, nextSibling].find((node) => node?.nodeName === 'FONT' && !known.has(node));
  if (!translation) return;
  known.add(translation);
  translations.set(text, translation as ChildNode);
  observer.observe(text, { characterData: true });
  text.remove = () => forget(text).remove();
  target.insertBefore = insertBefore;
}

function bringBack(text: Text): void {
  if (translations.has(text)) forget(text).replaceWith(text);
}

function forget(text: Text): ChildNode {
  const translation = translations.get(text)!;
  translations.delete(text);
  delete (text as Partial<Text>).remove;
  return translation;
}

/** Inserts a node, also before a text that its translation has replaced. */
function insertBefore<Inserted extends Node>(this: Node, node: Inserted, next: Node | null): Inserted {
  return Node.prototype.insertBefore.call(this, node, (next && translations.get(next)) ?? next) as Inserted;
}
