import { h } from '@stencil/core';
import { iconUrl } from './icons';

/**
 * Draws a picture. Its type tells what the name is: "iconName" for a name in the icon font, "fullPath" for a URL, any other word for a name
 * in the icons folder.
 */
export const pictureByType = (type: string | undefined, name: string | undefined, glyph: { size: string; color: string }) =>
  type === 'iconName' ? <lx-ionicon name={name} {...glyph} /> : <img src={type === 'fullPath' ? name : iconUrl(name)} alt="" />;
