import { h } from '@stencil/core';

/** The label above a field, with a short text after it, such as the mark of a required answer. */
export const fieldLabel = (field: string, label: string | undefined, secondaryText?: string) =>
  label && (
    <label id={`${field}-label`} class="label" htmlFor={field}>
      {label}
      {secondaryText && <span class="secondary">{secondaryText}</span>}
    </label>
  );
