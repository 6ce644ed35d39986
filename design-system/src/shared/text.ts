/** The title that an element shows: the text given in its place when there is one. */
export const titleOf = (componentText: string | undefined, title: string | undefined): string | undefined => componentText || title;

/** How many lines a text has, those included that are cut. */
export const linesOf = (text: HTMLElement): number => Math.round(text.scrollHeight / parseFloat(getComputedStyle(text).lineHeight));
