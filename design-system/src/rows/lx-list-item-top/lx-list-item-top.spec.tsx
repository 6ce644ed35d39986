/*
 * Checks the heading as rendered: its height with and without a subtitle, and which event a tap on
 * each part sends.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-top';

describe('lx-list-item-top', () => {
  it.each([
    ['alone', {}, 72],
    ['with a line under it', { subtitle: 'Les douze derniers mois' }, 96],
  ])('has the height of a heading %s', async (_, props, height) => {
    const { root } = await render(<lx-list-item-top title="Mes documents" padding {...props} />);
    expect(root.getBoundingClientRect().height).toBe(height);
  });

  it('sends checkEvent only for taps on its title, badge and icon', async () => {
    const { root, spyOnEvent } = await render(
      <lx-list-item-top title="Mes documents" subtitle="2026" padding badgeActive iconActive icon="a" iconOne="b" tooltipActive />,
    );
    const [checkEvent, tooltipClick] = ['checkEvent', 'tooltipClick'].map(spyOnEvent);
    // Six parts are clicked, but three send checkEvent: title, badge and icon button. The frame
    // and the subtitle have no handler, and the tooltip sends tooltipClick because
    // `isEmitOnTooltipDifferent` is unset.
    for (const part of ['h2', 'lx-badge', 'button', '.heading', '.subtitle', 'lx-tooltip']) {
      root.shadowRoot!.querySelector<HTMLElement>(part)!.click();
    }
    expect([checkEvent.length, tooltipClick.length]).toEqual([3, 1]);
    // With both names set, `iconOne` wins over `icon`, so "b" is loaded and not "a".
    expect(root.shadowRoot!.querySelector('img')!.getAttribute('src')).toContain('/b.svg');
  });
});
