import { EventEmitter, h } from '@stencil/core';
import { tap } from './events';

/** What an element with an avatar has. */
interface WithAvatar {
  /** "image", "icon" or "initial"; any other word leaves the place empty. */
  avatarType: string;
  /** Address of the picture. */
  imgLeft?: string;
  /** Name of the glyph. */
  iconLeft?: string;
  initial?: string;
  /** Shows a small picture over the avatar's corner. */
  imgNotifyActive?: boolean;
  /** Address of that picture. */
  imgNotify?: string;
  selectedImage: EventEmitter<MouseEvent>;
  selectedIcon: EventEmitter<MouseEvent>;
  selectedInitial: EventEmitter<MouseEvent>;
}

/** A person or a thing at the left of a card: its picture, a glyph or initials; whose they are stands in the texts beside it. */
export function avatar(element: WithAvatar) {
  const kinds: Partial<Record<string, () => unknown>> = {
    image: () => <img src={element.imgLeft} alt="" onClick={tap(element.selectedImage)} />,
    icon: () => <lx-ionicon name={element.iconLeft} size="54px" onClick={tap(element.selectedIcon)} />,
    initial: () => (
      <span class="initials" aria-hidden="true" onClick={tap(element.selectedInitial)}>
        {element.initial}
      </span>
    ),
  };
  const draw = kinds[element.avatarType];
  return (
    <div class="avatar">
      {draw && element.imgNotifyActive && <img class="notification" src={element.imgNotify} alt="" onClick={tap(element.selectedImage)} />}
      {draw?.()}
    </div>
  );
}
