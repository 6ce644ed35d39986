import { vi } from 'vitest';
import elements from './src/global/elements.scss?inline';
import page from './src/global/page.css?inline';
import tokens from './src/global/tokens.css?inline';

const sheet = (rules: string) => {
  const made = new CSSStyleSheet();
  made.replaceSync(rules);
  return made;
};

// The style sheets of every page with elements. Each shadow root adopts `shared`, too.
const shared = sheet(elements);
document.adoptedStyleSheets.push(sheet(tokens + page), shared);

const attachShadow = Element.prototype.attachShadow;
Element.prototype.attachShadow = function (options) {
  const root = attachShadow.call(this, options);
  root.adoptedStyleSheets.push(shared);
  return root;
};

// A busy computer needs more time, so the time limit of a wait is only a little shorter than that of the test.
const { waitFor } = vi;
vi.waitFor = (check, options = 50_000) => waitFor(check, options);
