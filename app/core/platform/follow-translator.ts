/** What stands in the page for the texts that the browser's translator has taken out of it. */
const translations = new WeakMap<Node, ChildNode>();
const known = new WeakSet<Node>();

const observer = new MutationObserver((records) => {
  for (const record of records) {
    if (record.type === 'characterData') bringBack(record.target as Text);
    for (const node of record.removedNodes) if (node instanceof Text && !node.isConnected) noteTranslation(node, record);
    // The app has moved the text, or the translator has given it back.
    for (const node of record.addedNodes) if (translations.has(node)) forget(node as Text).remove();
  }
});

/**
 * The browser's translator puts elements of its own in the place of texts, while app and elements go on with the texts that they know. One
 * that changes comes back to the page, to be translated anew; one that goes takes its translation with it.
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

/** Also before a text that is not there itself. */
function insertBefore<Inserted extends Node>(this: Node, node: Inserted, next: Node | null): Inserted {
  return Node.prototype.insertBefore.call(this, node, (next && translations.get(next)) ?? next) as Inserted;
}
