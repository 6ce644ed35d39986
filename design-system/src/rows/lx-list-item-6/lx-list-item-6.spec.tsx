import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-6';

describe('lx-list-item-6', () => {
  it.each([
    ['an icon invites the tap', { iconRightActive: true, iconRight: 'ios-arrow-forward' }, true],
    ['the document at its left does', { iconLeftActive: true, icon: 'g07-pdf-document' }, true],
    ['it has no icon', { iconRightActive: true, iconRight: '' }, false],
    ['the page takes the pointer off', { iconLeftActive: true, icon: 'a', enableAllCardCursorPointer: false }, false],
  ])('is a button or not: %s', async (_, props, expected) => {
    const { root } = await render(<lx-list-item-6 title="Actions Europe" {...props} />);
    expect(!!root.shadowRoot!.querySelector('button')).toBe(expected);
  });

  it('keeps an amount on the line of its title, at the right edge', async () => {
    const { root } = await render(<lx-list-item-6 title="Rachat partiel" value="-1 200,00 €" date="24/08/2026" textRowsReversed padding />);
    const box = (part: string) => root.shadowRoot!.querySelector(part)!.getBoundingClientRect();
    expect(box('.value').right).toBe(root.getBoundingClientRect().right - 16);
    expect(box('.date').bottom).toBeLessThanOrEqual(box('.value').top);
    expect(box('.title').top).toBeLessThan(box('.value').bottom);
  });
});
