import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../feedback/lx-ionicon/lx-ionicon';
import './lx-link-with-icon';

describe('lx-link-with-icon', () => {
  it.each([
    ['the icon', 'i', 'checkEvent'],
    ['the text', '.text', 'textEvent'],
    ['the link, from the keyboard', 'button', 'textEvent'],
  ])('reports a tap on %s once, and lets the click through', async (_, part, sent) => {
    const { root, spyOnEvent } = await render(<lx-link-with-icon icon="ios-arrow-forward" title="En savoir plus" />);
    const events = { checkEvent: spyOnEvent('checkEvent'), textEvent: spyOnEvent('textEvent'), click: spyOnEvent('click') };
    root.shadowRoot!.querySelector<HTMLElement>(part)!.click();
    const counts = Object.fromEntries(Object.entries(events).map(([name, { length }]) => [name, length]));
    expect(counts).toEqual({ checkEvent: 0, textEvent: 0, click: 1, [sent]: 1 });
  });

  it('takes taps on the link and none on the space beside it', async () => {
    const { root, spyOnEvent } = await render(<lx-link-with-icon title="Retour" alignLink="right" />);
    const click = spyOnEvent('click');
    await userEvent.click(root.parentElement!, { position: { x: 5, y: 20 } });
    expect(click).not.toHaveReceivedEvent();
    await userEvent.click(root.shadowRoot!.querySelector('.text')!);
    expect(click).toHaveReceivedEventTimes(1);
  });

  it('shows its title until it has a text', async () => {
    const { root, setProps, waitForChanges } = await render(<lx-link-with-icon title="Retour" />);
    root.title = 'Retour à l’accueil';
    await waitForChanges();
    expect(root.shadowRoot!.textContent).toBe('Retour à l’accueil');
    await setProps({ componentText: 'Fermer' });
    expect(root.shadowRoot!.textContent).toBe('Fermer');
  });
});
