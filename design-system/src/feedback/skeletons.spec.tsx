/*
 * Checks which shapes the loading card draws for each kind of detail, and where the shapes get
 * their colour.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-avatar-skeleton/lx-avatar-skeleton';
import './lx-badge-skeleton/lx-badge-skeleton';
import './lx-label-skeleton/lx-label-skeleton';
import './lx-skeleton-loader/lx-skeleton-loader';

describe('the skeletons', () => {
  // The numbers are the heights in pixels of the lines other than the title. "POLICY" gives the
  // same card as no type, so the case of the letters matters.
  it.each([
    ['', [41], false],
    ['POLICY', [41], false],
    ['policy', [41, 58], false],
    ['claim', [58], true],
  ])('show a card with the details "%s"', async (detailType, heights, hasCourse) => {
    const { root } = await render(<lx-skeleton-loader detailType={detailType} />);
    const lines = Array.from(root.shadowRoot!.querySelectorAll('lx-label-skeleton:not(.title)'));
    expect(lines.map((line) => line.getBoundingClientRect().height)).toEqual(heights);
    expect(!!root.shadowRoot!.querySelector('.course')).toBe(hasCourse);
  });

  it('use the colours of the card around them, and their own outside of a card', async () => {
    const { root } = await render(
      <div style={{ '--lx-skeleton-loader-animation-background': 'rgb(255, 0, 0)' }}>
        <lx-skeleton-loader />
        <lx-label-skeleton />
      </div>,
    );
    const inside = root.firstElementChild!.shadowRoot!.querySelectorAll('lx-avatar-skeleton, lx-badge-skeleton, lx-label-skeleton');
    const colors = [...inside, root.lastElementChild!].map((shape) => getComputedStyle(shape).backgroundColor);
    // The lone label inherits the variable from the `div` too, but keeps its own grey: only the
    // four shapes inside the card take the red.
    expect(colors).toEqual([...Array(4).fill('rgb(255, 0, 0)'), 'rgb(240, 240, 240)']);
  });
});
