import { h } from '@stencil/core';
import { platform } from './platform';

/** A piece of a sentence, plain or to be tapped. */
export interface TextRun {
  text: string;
  clickableActive?: boolean;
  /** Opened by the tap: in place in the phone app, in a new window on the web. */
  url?: string;
}

/** A sentence of pieces, with a blank on both sides of the plain ones. */
export const textRuns = (runs: TextRun[], onTap: (event: MouseEvent, run: TextRun) => void) =>
  runs.map((run) => {
    if (!run.clickableActive) return ` ${run.text} `;
    const tap = (event: MouseEvent) => onTap(event, run);
    return run.url ? (
      <a href={run.url} target={platform.mobile() ? '_self' : '_blank'} rel="noopener" onClick={tap}>
        {run.text}
      </a>
    ) : (
      <button type="button" onClick={tap}>
        {run.text}
      </button>
    );
  });
