/*
 * Checks that actions and agents each replace their placeholders after a wait of their own. The
 * test steps a fake clock by hand and reads from the shadow root which kind of element is present.
 */
import { afterEach, beforeEach, vi } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../lx-responsive/lx-responsive';
import './lx-quick-action-bar';

const ctas = [{ id: 'refund', icon: 'data:,', text: 'Demander un remboursement' }];
const agents = [{ id: 7, image: 'data:,', name: 'Votre conseiller', surname: 'Aubertin' }];

describe('lx-quick-action-bar', () => {
  // The agents are limited to the breakpoints L and XL, which this width reaches.
  beforeEach(() => page.viewport(1200, 800));
  afterEach(async () => {
    vi.useRealTimers();
    await page.viewport(414, 896);
  });

  it('shows separate placeholders until its actions and its agents arrive', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    const { root, setProps, waitForChanges } = await render(
      <lx-quick-action-bar isLazyLoadingActive isCtaAnimationPresent isAgentAnimationPresent agents={agents} />,
    );
    // Real items and placeholders share their class names; only the tag, `button` or `div`, tells
    // them apart.
    const shown = () => ['button.cta', 'div.cta', 'button.agent', 'div.agent'].filter((part) => root.shadowRoot!.querySelector(part));
    expect(shown()).toEqual(['div.cta', 'div.agent']);
    vi.advanceTimersByTime(500);
    await waitForChanges();
    expect(shown()).toEqual(['div.cta', 'button.agent']);
    await setProps({ ctas });
    // The 500 ms that revealed the agents do not count for the actions: their wait starts when
    // they arrive.
    expect(shown()).toEqual(['div.cta', 'button.agent']);
    vi.advanceTimersByTime(500);
    await waitForChanges();
    expect(shown()).toEqual(['button.cta', 'button.agent']);
  });
});
