import { h } from '@stencil/core';

interface Beside {
  /** Text after the question, such as the mark of a required answer. */
  secondaryText?: string;
  tooltip?: unknown;
  subtitle?: string;
}

/** Draws a question above its choices. The id of the question, "lx-title", labels the choices. */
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
