import { make } from './make.js';

const notice = document.body.appendChild(make('output', { className: 'copied' }));
let hiding;

/** Creates a button that copies a text. `textOf` returns that text. */
export const copyButton = (textOf, ...content) => make('button', { type: 'button', onclick: () => copy(textOf()) }, ...content);

async function copy(text) {
  await navigator.clipboard.writeText(text);
  notice.textContent = 'Copié';
  clearTimeout(hiding);
  hiding = setTimeout(() => notice.replaceChildren(), 2000);
}
