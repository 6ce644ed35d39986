import { EventEmitter, h } from '@stencil/core';
import { iconButton } from './row';

/** The members of an element with an avatar. */
interface WithAvatar {
  /** Name of the person or thing that the avatar stands for. */
  textTitle?: string;
  /** "image", "icon" or "initial". With any other value, there is no avatar. */
  avatarType: string;
  /** URL of the picture. */
  imgLeft?: string;
  /** Name of the icon, from the icon font. */
  iconLeft?: string;
  initial?: string;
  /** Shows a small picture over the avatar's corner. */
  imgNotifyActive?: boolean;
  /** URL of the small picture over the avatar's corner. */
  imgNotify?: string;
  selectedImage: EventEmitter<MouseEvent>;
  selectedIcon: EventEmitter<MouseEvent>;
  selectedInitial: EventEmitter<MouseEvent>;
}

/**
 * Draws the avatar of a person or a thing: a picture, an icon or initials. A small picture can cover its corner. Each part reports its
 * taps.
 */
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
      {kind?.[0] && iconButton(kind[1], textTitle, kind[2].emit, avatarType)}
      {element.imgNotifyActive && iconButton(<img src={element.imgNotify} alt="" />, textTitle, element.selectedImage.emit, 'notification')}
    </div>
  );
}
