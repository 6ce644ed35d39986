/*
 * Renders the link in a browser and checks which events its parts send, where it reacts to taps
 * and which text it shows.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../feedback/lx-ionicon/lx-ionicon';
import './lx-link-with-icon';

describe('lx-link-with-icon', () => {
  // A click by keyboard has the button itself as its target, outside `.icon`, so the third row
  // clicks the button and expects `textEvent`.
  it.each([
    ['the icon', 'i', 'checkEvent'],
    ['the text', '.text', 'textEvent'],
    ['the link by keyboard', 'button', 'textEvent'],
  ])("sends one event for a tap on %s, and doesn't stop the click", async (_, part, sent) => {
    const { root, spyOnEvent } = await render(<lx-link-with-icon icon="ios-arrow-forward" title="En savoir plus" />);
    const events = { checkEvent: spyOnEvent('checkEvent'), textEvent: spyOnEvent('textEvent'), click: spyOnEvent('click') };
    root.shadowRoot!.querySelector<HTMLElement>(part)!.click();
    const counts = Object.fromEntries(Object.entries(events).map(([name, { length }]) => [name, length]));
    // `[sent]: 1` overrides one of the zeros, so the other custom event must stay at 0.
    expect(counts).toEqual({ checkEvent: 0, textEvent: 0, click: 1, [sent]: 1 });
  });

  it('reacts to taps on the link, but not on the space beside it', async () => {
    const { root, spyOnEvent } = await render(<lx-link-with-icon title="Retour" alignLink="right" />);
    const click = spyOnEvent('click');
    // The link is at the right, so a click 5 pixels from the left edge hits the space beside it.
    await userEvent.click(root.parentElement!, { position: { x: 5, y: 20 } });
    expect(click).not.toHaveReceivedEvent();
    await userEvent.click(root.shadowRoot!.querySelector('.text')!);
    expect(click).toHaveReceivedEventTimes(1);
  });

  it('shows its title unless it has a text', async () => {
    const { root, setProps, waitForChanges } = await render(<lx-link-with-icon title="Retour" />);
    // The `title` attribute feeds `firstTitle`, so setting the DOM property must cause a new
    // rendering, which `waitForChanges` awaits.
    root.title = 'Retour à l’accueil';
    await waitForChanges();
    expect(root.shadowRoot!.textContent).toBe('Retour à l’accueil');
    await setProps({ componentText: 'Fermer' });
    expect(root.shadowRoot!.textContent).toBe('Fermer');
  });
});
