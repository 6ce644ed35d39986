/**
 * For a field whose text counts to the letter, such as a password: phone keyboards change nothing of it.
 * As attributes, because `autocorrect` as a property is a flag, and "off" would set it.
 */
export const asTyped = { 'attr:autocapitalize': 'none', 'attr:autocorrect': 'off', 'attr:spellcheck': 'false' };
