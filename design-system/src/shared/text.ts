/** Returns the title that an element shows: `componentText` if it is set, or else `title`. */
export const titleOf = (componentText: string | undefined, title: string | undefined): string | undefined => componentText || title;

/** Returns the number of lines that a text has, including lines that are cut. */
export const linesOf = (text: HTMLElement): number => Math.round(text.scrollHeight / parseFloat(getComputedStyle(text).lineHeight));
