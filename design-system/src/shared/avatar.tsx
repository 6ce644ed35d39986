import { EventEmitter, h } from '@stencil/core';
import { tap } from './events';
import { iconButton } from './row';

/** What an element with an avatar has. */
interface WithAvatar {
  /** Whose avatar it is. */
  textTitle?: string;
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

/** A person or a thing at the left of a card: its picture, a glyph or initials, and what is new about it. Each reports its taps. */
export function avatar(element: WithAvatar) {
  const { avatarType, imgLeft, iconLeft, initial, textTitle } = element;
  const kinds: Partial<Record<string, [given: string | undefined, drawn: unknown, event: EventEmitter<MouseEvent>]>> = {
    image: [imgLeft, <img src={imgLeft} alt="" />, element.selectedImage],
    icon: [iconLeft, <lx-ionicon name={iconLeft} size="54px" />, element.selectedIcon],
    initial: [initial, initial, element.selectedInitial],
  };
  const kind = kinds[avatarType];
  return (
    <div class="avatar">
      {kind?.[0] && iconButton(kind[1], textTitle, tap(kind[2]), avatarType)}
      {element.imgNotifyActive && iconButton(<img src={element.imgNotify} alt="" />, textTitle, tap(element.selectedImage), 'notification')}
    </div>
  );
}
