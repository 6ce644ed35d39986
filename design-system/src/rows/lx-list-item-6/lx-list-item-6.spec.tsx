/*
 * Checks in a rendered `lx-list-item-6` when the row contains a button, and where its amount, date
 * and title are placed.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-6';

describe('lx-list-item-6', () => {
  // A left icon counts even without a name, but a right icon needs one, so `iconRight: ''` gives
  // no button.
  it.each([
    ['with a right icon', { iconRightActive: true, iconRight: 'ios-arrow-forward' }, true],
    ['with a left icon', { iconLeftActive: true, icon: 'g07-pdf-document' }, true],
    ['with a right icon that has no name', { iconRightActive: true, iconRight: '' }, false],
    ['with an icon, but without the pointer', { iconLeftActive: true, icon: 'a', enableAllCardCursorPointer: false }, false],
  ])('is a button only if it has an icon and the pointer: %s', async (_, props, expected) => {
    const { root } = await render(<lx-list-item-6 title="Actions Europe" {...props} />);
    expect(!!root.shadowRoot!.querySelector('button')).toBe(expected);
  });

  it('shows the amount at the right edge, on the line of the title', async () => {
    const { root } = await render(<lx-list-item-6 title="Rachat partiel" value="-1 200,00 €" date="24/08/2026" textRowsReversed padding />);
    const box = (part: string) => root.shadowRoot!.querySelector(part)!.getBoundingClientRect();
    // The 16 pixels are the space that `padding` leaves at the right.
    expect(box('.value').right).toBe(root.getBoundingClientRect().right - 16);
    // `textRowsReversed` puts the date above the amount; the two boxes may touch but not overlap.
    expect(box('.date').bottom).toBeLessThanOrEqual(box('.value').top);
    expect(box('.title').top).toBeLessThan(box('.value').bottom);
  });
});
