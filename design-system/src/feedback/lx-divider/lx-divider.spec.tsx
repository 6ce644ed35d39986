/*
 * Renders the divider in a browser, measures the height that each mix of properties gives, and
 * checks which part of a title row reports a tap.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-divider';

describe('lx-divider', () => {
  // Heights are in pixels with 1rem as 10px, so the default 1.6rem spacer gives 16, and a 1px line
  // below it gives 17.
  it.each([
    ['nothing', {}, 0],
    ['a line', { hrShow: true }, 1],
    ['a spacer', { logoText: true }, 16],
    ['a spacer whose padding lies inside its height', { logoText: true, padding: true }, 16],
    ['a small spacer', { logoText: true, smallSize: true }, 8],
    ['a big spacer, regardless of the other properties', { logoText: true, smallSize: true, bigSize: true, padding: true }, 32],
    ["a title row, regardless of the spacer's size", { logoText: true, bigSize: true, text: 'Mes garanties' }, 24],
    ['a spacer over a line', { logoText: true, hrShow: true }, 17],
  ])('draws %s', async (_, props, height) => {
    const { root } = await render(<lx-divider {...props} />);
    expect(root.getBoundingClientRect().height).toBe(height);
  });

  // The button exists only if `icon` is set, hence the empty data URL.
  it('reports a tap on the image and not on the title', async () => {
    const { root, spyOnEvent } = await render(<lx-divider logoText text="Mes garanties" icon="data:," />);
    const checked = spyOnEvent('checked');
    root.shadowRoot!.querySelector<HTMLElement>('.text')!.click();
    expect(checked).not.toHaveReceivedEvent();
    root.shadowRoot!.querySelector('button')!.click();
    expect(checked).toHaveReceivedEventTimes(1);
  });
});
