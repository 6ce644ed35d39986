/*
 * Checks the badge by its computed styles: which background a colour name leads to, which text
 * colour goes with it, and whether a long text stays inside.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-badge';

/**
 * Browsers return computed colours in this `rgb()` form, so the expected values must be written
 * the same way.
 */
const black = 'rgb(24, 23, 22)';
const white = 'rgb(255, 255, 255)';
const grey = 'rgb(84, 81, 78)';

describe('lx-badge', () => {
  // The text is white on dark backgrounds, however the colour is written: as hex, as a CSS name or
  // as a variable of the page. Outlined badges and `isTextGrey` come before that choice and give
  // grey.
  it.each([
    ['a named colour', { backgroundColor: 'green' }, 'rgb(126, 211, 33)', black],
    ['any CSS colour', { backgroundColor: '#abcdef' }, 'rgb(171, 205, 239)', black],
    ['a dark colour, where black would be hard to read', { backgroundColor: '#6f7072' }, 'rgb(111, 112, 114)', white],
    ['the grey of an inactive badge', { backgroundColor: 'gray' }, 'rgb(111, 112, 114)', white],
    ['a dark colour by its name', { backgroundColor: 'navy' }, 'rgb(0, 0, 128)', white],
    ['a dark colour of the page', { backgroundColor: 'var(--color-night)' }, 'rgb(43, 38, 36)', white],
    ['white, with a border', { backgroundColor: 'white' }, white, grey],
    ['grey text with `isTextGrey`', { backgroundColor: 'orange', isTextGrey: true }, 'rgb(255, 159, 0)', grey],
  ])('takes %s', async (_, props, background, color) => {
    const { root } = await render(<lx-badge badgeText="Actif" {...props} />);
    const badge = root.shadowRoot!.querySelector('.badge')!;
    expect(getComputedStyle(badge).backgroundColor).toBe(background);
    expect(getComputedStyle(badge.querySelector('.text')!).color).toBe(color);
  });

  // The expected 120 pixels for `12rem` rest on a root font size of 10 pixels.
  it('stays within its container when the text is long', async () => {
    const { root } = await render(<lx-badge style={{ width: '12rem' }} badgeText="En attente de la réponse" isEllipsisActive />);
    const badge = root.shadowRoot!.querySelector('.badge')!;
    expect(badge.getBoundingClientRect().width).toBe(120);
  });
});
