import { h } from '@stencil/core';

/**
 * Draws the label above a field, with a short text after the label, such as the mark of a required field. A click on the label focuses a
 * native field; any other field has to do so in `onClick`.
 */
export const fieldLabel = (field: string, label: string | undefined, secondaryText?: string, onClick?: () => void) =>
  label && (
    <label id={`${field}-label`} class="label" htmlFor={field} onClick={onClick}>
      {label}
      {secondaryText && <span class="secondary">{secondaryText}</span>}
    </label>
  );
