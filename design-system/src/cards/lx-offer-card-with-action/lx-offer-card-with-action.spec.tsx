/*
 * Checks in a rendered card that the description is cut to the lines that fit a given height, and
 * is whole again once the text is short or the height is free.
 */
import { vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-offer-card-with-action';

const subtitle = 'Vos consultations et vos ordonnances au même endroit, à toute heure. '.repeat(8);

describe('lx-offer-card-with-action', () => {
  it('shows as many lines of its description as fit', async () => {
    const { root, setProps } = await render(
      <lx-offer-card-with-action areWidthAndHeightAuto isEllipsisPresent={false} subtitle={subtitle} style={{ width: '300px' }} />,
    );
    const text = root.shadowRoot!.querySelector<HTMLElement>('.description')!;
    // Cut text keeps its full scrollHeight, which then exceeds clientHeight.
    const isWhole = () => text.scrollHeight <= text.clientHeight;
    expect(isWhole()).toBe(true);
    for (const height of [220, 260]) {
      root.style.height = `${height}px`;
      // The card refits from a ResizeObserver, which runs after layout, so the check is retried
      // until it holds.
      await vi.waitFor(() => {
        // The gap from the text to the card's bottom: below 0 the text spills out, and at 20 px or
        // more too much room is wasted. A gap of 12 passes, 24 fails.
        const unused = root.getBoundingClientRect().bottom - text.getBoundingClientRect().bottom;
        expect([isWhole(), unused >= 0, unused < 20]).toEqual([false, true, true]);
      });
    }
    await setProps({ subtitle: 'Vos ordonnances' });
    expect(isWhole()).toBe(true);
    // Freeing the height before the long text returns lets the card grow, so a line limit left
    // from 260 px would show up here.
    root.style.height = '';
    await setProps({ subtitle });
    expect(isWhole()).toBe(true);
  });
});
