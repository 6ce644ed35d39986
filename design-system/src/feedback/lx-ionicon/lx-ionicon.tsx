import { Component, Prop, forceUpdate, h } from '@stencil/core';

/** What most pages draw. The table of all other glyphs loads with the first of them, as their font does. */
const COMMON: Record<string, string> = {
  'ion-ios-arrow-back': '\uf3cf',
  'ion-ios-arrow-down': '\uf3d0',
  'ion-ios-arrow-forward': '\uf3d1',
  'ion-ios-arrow-up': '\uf3d8',
  'ion-md-close-circle': '\uf2bf',
};
let others: Map<string, string> | undefined;

/** "ios-add" names a drawing of the open icon font, "add" its "md" drawing, "lx-i-mic" a glyph of the design system's own font. */
function classOf(name: string | undefined): string {
  if (!name) return 'icon';
  if (name.includes('lx-i')) return `icon ${name}`;
  const [set] = name.split('-');
  if (!set || set === 'ion') return set && name;
  return set === 'ios' || set === 'md' ? `ion-${name}` : `ion-md-${name}`;
}

/** One glyph of an icon font. Its rules stand in `global/_icons.scss`. */
@Component({ tag: 'lx-ionicon' })
export class LxIonicon {
  /** Name of the glyph, with or without the prefix of its font. */
  @Prop() name?: string;
  /** CSS length; the size of the text around it when not set. */
  @Prop() size?: string;
  /** CSS colour; the colour of the text around it when not set. */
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
