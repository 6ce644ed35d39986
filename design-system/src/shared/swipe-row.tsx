import { EventEmitter, h } from '@stencil/core';

/** A row that is swiped to reach its buttons. What the page puts into the element takes the place of the content. */
export const swipeRow = (content: unknown, buttons: unknown, more: object = {}) => (
  <lx-sliding {...more}>
    <div slot="slider" title=" ">
      <slot>{content}</slot>
    </div>
    <div slot="buttons" class="swipe-buttons">
      {buttons}
    </div>
  </lx-sliding>
);

interface SwipeButton {
  /** CSS background. */
  color?: string;
  icon: unknown;
  label: string | undefined;
  onClick: (event: MouseEvent) => void;
}

export const swipeButton = ({ color, icon, label, onClick }: SwipeButton) => (
  <button type="button" style={{ background: color }} onClick={onClick}>
    {icon}
    <span>{label}</span>
  </button>
);

/** A button behind a message. */
export interface SwipeOption {
  text: string;
  /** CSS background. */
  color?: string;
  /** A glyph with `iconKVT`, else the address of a picture. */
  icon?: string;
  iconKVT?: boolean;
}

export const optionButtons = (
  options: SwipeOption[] | undefined,
  tapped: EventEmitter<{ event: MouseEvent; label: string; item: SwipeOption }>,
) =>
  options?.map((item) =>
    swipeButton({
      color: item.color,
      icon: item.icon && (item.iconKVT ? <lx-ionicon name={item.icon} size="2.7rem" color="#c5281c" /> : <img src={item.icon} alt="" />),
      label: item.text,
      onClick: (event) => tapped.emit({ event, label: item.text, item }),
    }),
  );
