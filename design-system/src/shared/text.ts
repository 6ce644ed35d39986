/** The title that an element shows: the text given in its place when there is one. */
export const titleOf = (componentText: string | undefined, title: string | undefined): string | undefined => componentText || title;
