import { Component, Prop, h } from '@stencil/core';
import { GLYPHS } from './glyphs';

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

  render() {
    const glyph = classOf(this.name);
    return <i class={glyph} style={{ color: this.color, fontSize: this.size }} data-glyph={GLYPHS.get(glyph)} aria-hidden="true" />;
  }
}
