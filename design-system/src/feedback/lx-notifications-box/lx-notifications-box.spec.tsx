/*
 * Checks that a closed notice stays closed and that the link depends on its icon.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../inputs/lx-link-with-icon/lx-link-with-icon';
import './lx-notifications-box';

describe('lx-notifications-box', () => {
  // Closing is kept in the element's state, which no property resets. The new text therefore
  // renders nothing visible, and `remove` is still counted once.
  it('stays closed when its properties change', async () => {
    const { root, spyOnEvent, setProps, waitForChanges } = await render(<lx-notifications-box text="Indisponible" icon="ios-close" />);
    const remove = spyOnEvent('remove');
    root.shadowRoot!.querySelector('button')!.click();
    await waitForChanges();
    await setProps({ text: 'Disponible' });
    expect(remove).toHaveReceivedEventTimes(1);
    expect(root.getBoundingClientRect().height).toBe(0);
  });

  // The link row needs both `link` and `icon1`, so it appears when the second is added.
  it('shows its link only with an icon', async () => {
    const { root, setProps } = await render(<lx-notifications-box link="Voir" />);
    expect(root.shadowRoot!.querySelector('lx-link-with-icon')).toBeNull();
    await setProps({ icon1: 'ios-arrow-forward' });
    expect(root.shadowRoot!.querySelector('lx-link-with-icon')).not.toBeNull();
  });
});
