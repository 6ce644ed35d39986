import { EventEmitter, VNode, h } from '@stencil/core';

/** Draws an icon with an action of its own. The description in `action` makes it a button; without one, the keyboard can't reach it. */
export const tappableIcon = (
  drawn: VNode,
  action: string | undefined,
  tapped: EventEmitter<MouseEvent>,
  { isDisabled = false, look = 'icon' } = {},
) =>
  action ? (
    <button type="button" class={look} aria-label={action} disabled={isDisabled} onClick={tapped.emit}>
      {drawn}
    </button>
  ) : (
    <span class={look} onClick={tapped.emit}>
      {drawn}
    </span>
  );
