import { EventEmitter, VNode, h } from '@stencil/core';

/** An icon with a use of its own. Words for what it does make it a button; without them only the pointer finds it. */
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
