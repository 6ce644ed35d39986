import { EventEmitter, h } from '@stencil/core';
import { iconUrl } from './icons';
import { fill, words } from './words';

/** Draws a row that is swiped to show its buttons. */
export const swipeRow = (content: unknown, buttons: unknown, more: object = {}) => (
  <lx-sliding {...more}>
    <div slot="slider" title=" ">
      {content}
    </div>
    <div slot="buttons" class="swipe-buttons">
      {buttons}
    </div>
  </lx-sliding>
);

interface SwipeButton {
  /** CSS background of the button. */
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

/** A button that a swipe reveals behind a message. */
export interface SwipeOption {
  text: string;
  /** CSS background of the button. */
  color?: string;
  /** URL of a picture or, with `iconKVT`, a name in the icon font. */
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

/** A button with a picture that a swipe reveals behind a card. */
export interface SwipeAction {
  /** CSS background of the button. */
  color?: string;
  /** File name of the picture, with its extension. */
  icon?: string;
  /** What the action does, for screen readers. */
  text?: string;
}

export const actionButtons = <Action extends SwipeAction>(
  actions: Action[] | undefined,
  onTap: (event: MouseEvent, action: Action, at: number) => void,
) =>
  actions?.map((action, at) => {
    const name = action.text || fill(words.action, { index: at + 1 });
    return (
      <button
        type="button"
        aria-label={name}
        title={name}
        style={{ background: action.color }}
        onClick={(event) => onTap(event, action, at)}
      >
        <img src={iconUrl(action.icon, '')} alt="" />
      </button>
    );
  });
