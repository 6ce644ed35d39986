import { h } from '@stencil/core';

interface Beside {
  /** After the text, such as the mark of a required answer. */
  secondaryText?: string;
  tooltip?: unknown;
  subtitle?: string;
}

/** A question above its choices, which are labelled by "lx-title". */
export const question = (text: string | undefined, { secondaryText, tooltip, subtitle }: Beside) => (
  <div class="title">
    <div id="lx-title" class="question">
      {text}
      {secondaryText && <span class="secondary">{secondaryText}</span>}
    </div>
    {tooltip}
    {subtitle && <p class="subtitle">{subtitle}</p>}
  </div>
);
