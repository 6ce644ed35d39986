import elements from './src/global/elements.scss?inline';
import tokens from './src/global/tokens.css?inline';

// What the page gives the elements in use: its root size, its tokens, and the one sheet that each shadow root adopts.
const page = new CSSStyleSheet();
page.replaceSync(`html { font-size: 62.5%; } ${tokens}`);
document.adoptedStyleSheets.push(page);

const shared = new CSSStyleSheet();
shared.replaceSync(elements);
const attachShadow = Element.prototype.attachShadow;
Element.prototype.attachShadow = function (options) {
  const root = attachShadow.call(this, options);
  root.adoptedStyleSheets.push(shared);
  return root;
};
