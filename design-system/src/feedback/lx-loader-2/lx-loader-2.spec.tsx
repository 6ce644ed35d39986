/*
 * Checks the loader in a real browser: its measured height, its text size by window width, and its
 * methods.
 */
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-loader-2';

describe('lx-loader-2', () => {
  it('is a little higher than its picture while active, and takes no room otherwise', async () => {
    const { root, setProps } = await render(<lx-loader-2 imgHeight={40} isActive />);
    // The box has a minimum height of the picture's height plus 33 pixels: 40 + 33 = 73.
    expect(root.getBoundingClientRect().height).toBe(73);
    await setProps({ isActive: false });
    expect(root.getBoundingClientRect().height).toBe(0);
  });

  it('shows larger text in a large window, also after being moved in the page', async () => {
    const { root, waitForChanges } = await render(<lx-loader-2 text="Chargement" isActive />);
    const size = () => getComputedStyle(root.shadowRoot!.querySelector('p')!).fontSize;
    expect(size()).toBe('14px');
    // Moving the element disconnects and reconnects it, so this proves that it follows the
    // breakpoints again afterwards.
    document.body.append(root);
    await page.viewport(992, 800);
    await waitForChanges();
    expect(size()).toBe('16px');
    // The window's size outlasts the test, so it is made narrow again for the tests that follow.
    await page.viewport(414, 896);
  });

  it('appears and disappears by its methods', async () => {
    const { root, setProps, waitForChanges } = await render<HTMLLxLoader2Element>(<lx-loader-2 text="Chargement" />);
    await root.create();
    // The methods only set state, so the new content can be read after the next rendering.
    await waitForChanges();
    expect(root.shadowRoot!.textContent).toBe('Chargement');
    // A new text doesn't hide the loader, as only a change of `isActive` overrides what `create`
    // has set.
    await setProps({ text: 'Un instant' });
    expect(root.shadowRoot!.textContent).toBe('Un instant');
    await root.dismiss();
    await waitForChanges();
    expect(root.shadowRoot!.textContent).toBe('');
  });
});
