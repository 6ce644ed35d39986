/** A part of a text, for the elements that mix text and links. */
export interface TextRun {
  text: string;
  clickableActive: boolean;
  url?: string;
}

export const buildListItemWithUrl = (text: string, url: string, clickableActive: boolean): TextRun => ({ text, clickableActive, url });
