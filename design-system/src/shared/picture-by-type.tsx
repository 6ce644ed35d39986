import { h } from '@stencil/core';
import { iconUrl } from './icons';

/** A picture as its page names it: "iconName" for a glyph, "fullPath" for an address; any other word for a name of the icons folder. */
export const pictureByType = (type: string | undefined, name: string | undefined, glyph: { size: string; color: string }) =>
  type === 'iconName' ? <lx-ionicon name={name} {...glyph} /> : <img src={type === 'fullPath' ? name : iconUrl(name)} alt="" />;
