import { Component, Prop, forceUpdate, h } from '@stencil/core';

/** The icons that most pages use. The table of all icons is lazy-loaded when any other icon is first needed. */
const COMMON: Record<string, string> = {
  'ion-ios-arrow-back': '\uf3cf',
  'ion-ios-arrow-down': '\uf3d0',
  'ion-ios-arrow-forward': '\uf3d1',
  'ion-ios-arrow-up': '\uf3d8',
  'ion-md-close-circle': '\uf2bf',
};
let others: Map<string, string> | undefined;

/**
 * Returns the CSS classes of an icon. "ios-add" and "add", which is short for "md-add", are icons of the font Ionicons; "lx-i-mic" is an
 * icon of the design system's own font.
 */
function classOf(name: string | undefined): string {
  if (!name) return 'icon';
  if (name.includes('lx-i')) return `icon ${name}`;
  const [set] = name.split('-');
  if (!set || set === 'ion') return set && name;
  return set === 'ios' || set === 'md' ? `ion-${name}` : `ion-md-${name}`;
}

/** An icon of an icon font; its styles are in `global/_icons.scss`. */
@Component({ tag: 'lx-ionicon' })
export class LxIonicon {
  /** Name of the icon, such as "ios-add", "add" or "lx-i-mic". */
  @Prop() name?: string;
  /** CSS length; by default, the size of the text around the icon. */
  @Prop() size?: string;
  /** CSS colour; by default, the colour of the text around the icon. */
  @Prop() color?: string;

  private async loadOthers() {
    others ??= (await import('./glyphs')).GLYPHS;
    forceUpdate(this);
  }

  render() {
    const glyph = classOf(this.name);
    const character = COMMON[glyph] ?? others?.get(glyph);
    if (this.name && !character && !others) this.loadOthers();
    return <i class={glyph} style={{ color: this.color, fontSize: this.size }} data-glyph={character} aria-hidden="true" />;
  }
}
