/*
 * Places the row in a shadow root within a page element, taps its button and records what is heard
 * on either side of that boundary.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-red-title';

describe('lx-list-item-red-title', () => {
  it('sends its events no further than the shadow root around it, and stops the click', async () => {
    const { root: page, waitForChanges } = await render(<div />);
    const holder = document.createElement('div');
    const row = document.createElement('lx-list-item-red-title');
    holder.attachShadow({ mode: 'open' }).append(row);
    page.append(holder);
    await waitForChanges();
    const heard: string[] = [];
    for (const name of ['checkEvent', 'itemClick', 'click']) {
      holder.shadowRoot!.addEventListener(name, () => heard.push(name));
      page.addEventListener(name, () => heard.push(`${name} outside`));
    }
    row.shadowRoot!.querySelector('button')!.click();
    // No `outside` entry, as neither event is composed; no `click`, as `tap` stops it after
    // sending `itemClick`.
    expect(heard).toEqual(['itemClick', 'checkEvent']);
  });
});
