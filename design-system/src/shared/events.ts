import { EventEmitter, h } from '@stencil/core';

/** Returns a click handler that sends an element's own event. It stops the click, which the elements around would report again. */
export const ownTap = (event: EventEmitter<MouseEvent>) => (click: MouseEvent) => {
  click.stopPropagation();
  event.emit(click);
};

/** Returns a handler that stops the event of an inner element and sends an event of the outer one, with the same detail. */
export const resend =
  <Detail>(event: EventEmitter<Detail>) =>
  (inner: CustomEvent<Detail>) => {
    inner.stopPropagation();
    event.emit(inner.detail);
  };

/** Draws a link with an icon. Its icon and its text send different events when tapped; both call `onTap`. */
export const actionLink = (link: object, onTap: (event: CustomEvent<MouseEvent>) => void) =>
  h('lx-link-with-icon', { iconsize: true, ...link, onCheckEvent: onTap, onTextEvent: onTap });

/** Turns Enter and Space into a click, for an element that can't be a native button. */
export function clickByKey(event: KeyboardEvent) {
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault();
  // Parts of a drawing have no method `click()`.
  event.target!.dispatchEvent(new PointerEvent('click', { bubbles: true, cancelable: true, composed: true }));
}
