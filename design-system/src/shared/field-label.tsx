import { h } from '@stencil/core';

/** Draws the label above a field, with a short text after the label, such as the mark of a required field. */
export const fieldLabel = (field: string, label: string | undefined, secondaryText?: string) =>
  label && (
    <label id={`${field}-label`} class="label" htmlFor={field}>
      {label}
      {secondaryText && <span class="secondary">{secondaryText}</span>}
    </label>
  );
