import { vi } from 'vitest';
import elements from './src/global/elements.scss?inline';
import page from './src/global/page.css?inline';
import tokens from './src/global/tokens.css?inline';

const sheet = (rules: string) => {
  const made = new CSSStyleSheet();
  made.replaceSync(rules);
  return made;
};

// The sheets of every page with elements; each shadow root adopts the last of them.
const shared = sheet(elements);
document.adoptedStyleSheets.push(sheet(tokens + page), shared);

const attachShadow = Element.prototype.attachShadow;
Element.prototype.attachShadow = function (options) {
  const root = attachShadow.call(this, options);
  root.adoptedStyleSheets.push(shared);
  return root;
};

// A busy machine takes its time: whoever waits for a state gives up shortly before the test does.
const { waitFor } = vi;
vi.waitFor = (check, options = 50_000) => waitFor(check, options);
