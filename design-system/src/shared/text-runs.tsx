import { h } from '@stencil/core';
import { clickByKey } from './events';
import { platform } from './platform';

/** A piece of a sentence: plain text, or text that can be tapped. */
export interface TextRun {
  text: string;
  clickableActive?: boolean;
  /** URL that a tap opens. */
  url?: string;
}

/**
 * Draws the pieces of a sentence, with a space on both sides of plain ones. Links open in place on a phone and in a new window elsewhere,
 * unless `target` is set.
 */
export const textRuns = (
  runs: TextRun[],
  onTap: (event: MouseEvent, run: TextRun) => void,
  target = platform.mobile() ? '_self' : '_blank',
) =>
  runs.map((run) => {
    if (!run.clickableActive) return ` ${run.text} `;
    const tap = (event: MouseEvent) => onTap(event, run);
    if (!run.url) return textButton(run.text, tap);
    return (
      <a href={run.url} target={target} rel="noopener" onClick={tap}>
        {addressText(run.text)}
      </a>
    );
  });

/** Lets an e-mail address break before its "@", rather than within a word. */
export const addressText = (text: string | undefined) => text?.split(/(?=@)/).flatMap((part, at) => (at ? [<wbr />, part] : part));

/** Draws a button within a sentence. Unlike the text of a native button, its text can continue on the next line. */
export const textButton = (text: string, onTap: (event: MouseEvent) => void) => (
  <span role="button" tabindex="0" onClick={onTap} onKeyDown={clickByKey}>
    {text}
  </span>
);
