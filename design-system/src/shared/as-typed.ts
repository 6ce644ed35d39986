/**
 * Inserts a pasted text without the spaces and invisible characters around it: a double click on Windows also selects the space behind a
 * word, and a password field hides it.
 */
function pasteTrimmed(event: ClipboardEvent): void {
  const pasted = event.clipboardData!.getData('text');
  const text = /[^\s\p{Cf}](.*[^\s\p{Cf}])?/su.exec(pasted)?.[0];
  // All other texts are left to the browser, which can then undo the paste without the typing before it.
  if (text && text !== pasted && document.execCommand('insertText', false, text)) event.preventDefault();
}

/**
 * For fields where each character counts, such as password fields. Trims a pasted text, and keeps phone keyboards from changing a typed one:
 * by attributes, because the property `autocorrect` is a boolean, and "off" would switch it on.
 */
export const asTyped = {
  'attr:autocapitalize': 'none',
  'attr:autocorrect': 'off',
  'attr:spellcheck': 'false',
  onPaste: pasteTrimmed,
};
