import type { EventEmitter } from '@stencil/core';
import { toggled } from './toggled';

interface WithToggles<Item> {
  lxClick: EventEmitter<unknown[]>;
  /** The entries of the list, in whichever property the element keeps them. */
  items: Item[];
}

/**
 * Handles a list whose entries are switched on and off, each by its flag. `tell` sends the element's own event, before `lxClick` is sent.
 */
export function toggles<Item extends { id: unknown }>(
  element: WithToggles<Item>,
  flag: keyof Item,
  tell: (change: { index: number; status: boolean; on: Item[] }) => void,
) {
  const self = {
    /** Whether an entry was tapped. */
    dirty: false,

    turn(index: number) {
      element.items = toggled(element.items, index, flag);
      const on = element.items.filter((item) => item[flag]);
      tell({ index, status: !!element.items[index][flag], on });
      self.dirty = true;
      element.lxClick.emit(on.map(({ id }) => id));
    },
  };
  return self;
}
