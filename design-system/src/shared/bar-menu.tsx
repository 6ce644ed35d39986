import { EventEmitter, h } from '@stencil/core';

interface BarMenu {
  targetElement?: HTMLElement;
  escaped: EventEmitter<void>;
  modal?: HTMLLxModalElement;
  panel?: HTMLElement;
}

/**
 * Draws a menu of the bottom bar, in a modal that ends above the bar or, with `isFull`, covers it. Without `content`, the modal is empty.
 */
export const barMenu = (menu: BarMenu, { isFull, label }: { isFull: boolean; label: string }, content: unknown) => {
  const target = menu.targetElement ?? document.body;
  return (
    <lx-modal
      ref={(modal) => (menu.modal = modal)}
      class={{ 'full-height': isFull, 'over-window': target === document.body }}
      targetElement={target}
      holdsFocus={false}
      onEscaped={() => menu.escaped.emit()}
    >
      {content && (
        <div class="panel" role="dialog" aria-label={label} tabindex="-1" ref={(panel) => (menu.panel = panel)}>
          {content}
        </div>
      )}
    </lx-modal>
  );
};

/** Shows the menu, and moves the focus to it once it is drawn. */
export function showBarMenu({ modal, panel }: BarMenu) {
  modal?.create();
  requestAnimationFrame(() => panel?.focus());
}
