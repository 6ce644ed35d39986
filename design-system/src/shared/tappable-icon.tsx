import { EventEmitter, h } from '@stencil/core';
import { iconUrl } from './icons';

/** An icon in a row to choose, with a use of its own. Words for what it does make it a button; without them only the pointer finds it. */
export const tappableIcon = (name: string, action: string | undefined, tapped: EventEmitter<MouseEvent>, isDisabled: boolean) => {
  const picture = <img src={iconUrl(name)} alt="" />;
  return action ? (
    <button type="button" class="icon own" aria-label={action} disabled={isDisabled} onClick={tapped.emit}>
      {picture}
    </button>
  ) : (
    <span class="icon own" onClick={tapped.emit}>
      {picture}
    </span>
  );
};
