/*
 * Checks in a real browser window that content appears only at its breakpoints and on its
 * platform. Visibility is measured from the layout, since a hidden host keeps its content in the
 * page.
 */
import { afterEach, vi } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../../shared/platform';
import './lx-responsive';

describe('lx-responsive', () => {
  afterEach(async () => {
    vi.restoreAllMocks();
    await page.viewport(414, 896);
  });

  // Content in a host with `display: none` has no box, so its height is 0.
  const isVisible = (element: Element) => element.getBoundingClientRect().height > 0;

  it('shows one of two contents at every width, also after being moved in the page', async () => {
    const { root, waitForChanges } = await render(
      <div>
        <lx-responsive breakpoints={['S', 'M']}>
          <p>Petit</p>
        </lx-responsive>
        <lx-responsive breakpoints={['L', 'XL']}>
          <p>Grand</p>
        </lx-responsive>
      </div>,
    );
    // Appending an attached element moves it, which disconnects and reconnects it; it has to
    // follow the window again afterwards.
    root.append(root.firstElementChild!);
    // 991 and 992 lie on either side of the border between M and L, where the two contents swap.
    for (const [width, shown] of [
      [767, 'Petit'],
      [991, 'Petit'],
      [992, 'Grand'],
      [1366, 'Grand'],
    ] as const) {
      await page.viewport(width, 800);
      await waitForChanges();
      expect(Array.from(root.querySelectorAll('p')).filter(isVisible)).toEqual([expect.objectContaining({ textContent: shown })]);
    }
  });

  // "ios" is neither of the two names the component looks up, so it does not restrict the content.
  it.each([
    ['mobile', false],
    ['browser', true],
    ['ios', true],
  ])('shows content for the platform "%s" on a computer: %s', async (name, isShown) => {
    vi.spyOn(platform, 'mobile').mockReturnValue(false);
    const { root } = await render(
      <lx-responsive breakpoints={['S']} platform={name}>
        <p>Texte</p>
      </lx-responsive>,
    );
    expect(isVisible(root.firstElementChild!)).toBe(isShown);
  });
});
