import { EventEmitter, h } from '@stencil/core';

/** Sends an element's own event with the click. With `stop` the click ends there, and nothing around the tapped part reports it again. */
export const tap =
  (event: EventEmitter<MouseEvent>, { stop = false } = {}) =>
  (click: MouseEvent) => {
    if (stop) click.stopPropagation();
    event.emit(click);
  };

/** Sends on the event of an element inside as the element's own, with the same detail, and stops the inner one. */
export const resend =
  <Detail>(event: EventEmitter<Detail>) =>
  (inner: CustomEvent<Detail>) => {
    inner.stopPropagation();
    event.emit(inner.detail);
  };

/** A link with an icon. Its icon and its text report taps by events of their own: both lead to `onTap`. */
export const actionLink = (link: object, onTap: (event: CustomEvent<MouseEvent>) => void) =>
  h('lx-link-with-icon', { iconsize: true, ...link, onCheckEvent: onTap, onTextEvent: onTap });

/** Has the keyboard tap what takes taps but can't be a native button. */
export function clickByKey(event: KeyboardEvent) {
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault();
  (event.target as HTMLElement).click();
}
