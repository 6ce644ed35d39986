/*
 * Checks in a real browser where the texts stand at different window widths, and that a tap sends
 * one event.
 */
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-icon-text';

const icon = { iconName: 'emergency', iconDescription: 'Assistance auto', subtitle: '01 99 00 12 34' };

describe('lx-icon-text', () => {
  // The widths lie on either side of the 992px limit. The last row empties the subtitle, since a
  // subtitle alone would put the texts beside the icon.
  it.each([
    [1024, 'beside its icon, with its number', {}, true],
    [600, 'under its icon, without its number', {}, false],
    [1024, 'under its icon when it is centred', { icon: { ...icon, subtitle: '' } }, false],
  ])('at %i px shows its text %s', async (width, _, props, isBeside) => {
    await page.viewport(width, 600);
    const { root } = await render(<lx-icon-text icon={icon} iconSizeBig {...props} />);
    const [image, texts] = ['img', '.texts'].map((part) => root.shadowRoot!.querySelector<HTMLElement>(part)!);
    expect(texts.getBoundingClientRect().left > image.getBoundingClientRect().right).toBe(isBeside);
    // `innerText` leaves out text that CSS hides, whereas `textContent` would still contain the
    // number at 600px.
    expect(texts.innerText.includes(icon.subtitle)).toBe(isBeside);
  });

  it('sends one event for a tap', async () => {
    const { root, spyOnEvent } = await render(<lx-icon-text icon={icon} />);
    const event = spyOnEvent('event');
    root.shadowRoot!.querySelector<HTMLElement>('.subtitle')!.click();
    expect(event).toHaveReceivedEventTimes(1);
  });
});
