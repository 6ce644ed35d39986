import { h } from '@stencil/core';
import { clickByKey } from './events';
import { platform } from './platform';

/** A piece of a sentence, plain or to be tapped. */
export interface TextRun {
  text: string;
  clickableActive?: boolean;
  /** Opened by the tap. */
  url?: string;
}

/** A sentence of pieces, with a blank on both sides of the plain ones. Its links open in place on a phone, unless `target` says otherwise. */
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

/** An e-mail address goes on in the next line at its "@", rather than within a word. */
export const addressText = (text: string | undefined) => text?.split(/(?=@)/).flatMap((part, at) => (at ? [<wbr />, part] : part));

/** A button within a sentence. Unlike the browser's own, it goes on in the next line. */
export const textButton = (text: string, onTap: (event: MouseEvent) => void) => (
  <span role="button" tabindex="0" onClick={onTap} onKeyDown={clickByKey}>
    {text}
  </span>
);
