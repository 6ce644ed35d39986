/*
 * Checks the glyph table against the stylesheet of the ionicons package, then the class and glyph
 * that the element draws for different forms of name.
 */
import { vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import published from 'ionicons/dist/css/ionicons-core.css?raw';
import { GLYPHS } from './glyphs';
import './lx-ionicon';

describe('lx-ionicon', () => {
  it('has the right code for every glyph of the published font', () => {
    // Each match gives a class name and its hexadecimal code without the backslash, such as
    // "ion-md-menu" and "f32a".
    const rules = Array.from(published.matchAll(/\.(ion-[\w-]+):before\s*{\s*content: "\\(\w+)"/g), ([, name, code]) => [name, code]);
    // Names without "ion-" belong to the design system's own font and are absent from the
    // published stylesheet, so they are left out.
    const known = [...GLYPHS].filter(([name]) => name.startsWith('ion-')).map(([name, glyph]) => [name, glyph.charCodeAt(0).toString(16)]);
    expect(Object.fromEntries(known)).toEqual(Object.fromEntries(rules));
  });

  // Each row holds the name, the expected classes and the expected glyph, null where no glyph is
  // found. "-add" has an empty part before its hyphen and so gets no class.
  it.each([
    [undefined, 'icon', null],
    ['ios-arrow-back', 'ion-ios-arrow-back', '\uf3cf'],
    ['md-add-circle', 'ion-md-add-circle', '\uf272'],
    ['menu', 'ion-md-menu', '\uf32a'],
    ['ion-logo-github', 'ion-logo-github', '\uf239'],
    ['logo-github', 'ion-md-logo-github', null],
    ['IOS-add', 'ion-md-IOS-add', null],
    ['-add', '', null],
    ['lx-i-e02-my-agent-icon-w', 'icon lx-i-e02-my-agent-icon-w', '\ue900'],
    ['lx-i-right-arrow', 'icon lx-i-right-arrow', '\ue913'],
    ['lx-i-locked', 'icon lx-i-locked', '\ue91e'],
    ['my-lx-i-locked', 'icon my-lx-i-locked', null],
  ])('draws %s', async (name, classes, glyph) => {
    const { root } = await render(<lx-ionicon name={name} />);
    expect(root.firstElementChild!.className).toBe(classes);
    // The class is there after the first render, but the glyph of a less common icon appears only
    // once the table has been imported.
    await vi.waitFor(() => expect(root.firstElementChild!.getAttribute('data-glyph')).toBe(glyph));
  });
});
