import { EventEmitter, h } from '@stencil/core';

/** Sends an element's own event with the click. With `stop` the click ends there, and nothing around the tapped part reports it again. */
export const tap =
  (event: EventEmitter<MouseEvent>, { stop = false } = {}) =>
  (click: MouseEvent) => {
    if (stop) click.stopPropagation();
    event.emit(click);
  };

/** A link with an icon. Its icon and its text report taps by events of their own: both lead to `onTap`. */
export const actionLink = (link: object, onTap: (event: CustomEvent<MouseEvent>) => void) =>
  h('lx-link-with-icon', { iconsize: true, ...link, onCheckEvent: onTap, onTextEvent: onTap });
