/**
 * Keeps phone keyboards from changing the text in a field where each character counts, such as a password field.
 * These are attributes, because the property `autocorrect` is a boolean: "off" would switch it on.
 */
export const asTyped = { 'attr:autocapitalize': 'none', 'attr:autocorrect': 'off', 'attr:spellcheck': 'false' };
