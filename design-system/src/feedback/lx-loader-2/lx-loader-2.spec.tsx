import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-loader-2';

describe('lx-loader-2', () => {
  it('is as high as its picture and a little more, and nothing while it is off', async () => {
    const { root, setProps } = await render(<lx-loader-2 imgHeight={40} isActive />);
    expect(root.getBoundingClientRect().height).toBe(73);
    await setProps({ isActive: false });
    expect(root.getBoundingClientRect().height).toBe(0);
  });

  it('obeys its methods until it is told otherwise', async () => {
    const { root, setProps, waitForChanges } = await render<HTMLLxLoader2Element>(<lx-loader-2 text="Chargement" />);
    await root.create();
    await waitForChanges();
    expect(root.shadowRoot!.textContent).toBe('Chargement');
    await setProps({ text: 'Un instant' });
    expect(root.shadowRoot!.textContent).toBe('Un instant');
    await root.dismiss();
    await waitForChanges();
    expect(root.shadowRoot!.textContent).toBe('');
  });
});
