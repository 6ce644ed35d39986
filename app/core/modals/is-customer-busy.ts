import { innermostFocus } from 'app/core/device/innermost-focus';

/**
 * Whether a modal or a menu is open, or a text field has the focus. Nothing may open by itself then: it would cover what the customer is
 * reading, or take the letters that are being typed.
 */
export const isCustomerBusy = (): boolean =>
  !!document.querySelector('ion-modal, ecl-menu-panel') || !!innermostFocus()?.matches('input, textarea, iframe, [contenteditable=true]');
