/*
 * Renders the flow in a real layout and checks the three things that depend on its steps: links
 * that expand long texts, the details of `checkEvent`, and the choice of a card. The component
 * measures its texts after a render and then renders again with the links, so the tests wait for
 * changes before they look for a link.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-vertical-flow';

const long = 'L’expert a vu le véhicule au garage des Tilleuls. '.repeat(12);
const read = { readMore: true, readMoreString: 'Lire la suite', readLessString: 'Réduire' };

describe('lx-vertical-flow', () => {
  // The fixed width makes the texts wrap alike in each test, so that `long` takes more than three
  // lines and "Court" one.
  async function show(props: object) {
    const page = await render<HTMLLxVerticalFlowElement>(<lx-vertical-flow {...props} style={{ width: '320px' }} />);
    const all = (part: string) => Array.from(page.root.shadowRoot!.querySelectorAll<HTMLElement>(part));
    return { ...page, all, links: () => all('.more').map(({ textContent }) => textContent) };
  }

  it('shows a link that expands a cut text, also in steps that arrive later', async () => {
    // Only the last step gets a link: the first has no text and the second is too short. Its empty
    // `readLessString` falls back to "less".
    const steps = [{ status: 2 }, { status: 2, text: 'Court', ...read }, { status: 1, text: long, ...read, readLessString: '' }];
    const { all, links, setProps, waitForChanges } = await show({ claimTracking: steps });
    await waitForChanges();
    // A cut text is higher inside than its visible box, so one such text makes this false.
    const isWhole = () => all('.text').every(({ scrollHeight, clientHeight }) => scrollHeight <= clientHeight);
    expect([links(), isWhole()]).toEqual([['Lire la suite'], false]);
    all('.more')[0].click();
    await waitForChanges();
    expect([links(), isWhole()]).toEqual([['less'], true]);
    // New steps close the opened texts, and the long text moves from index 2 to 0. The second step
    // has no `readMore`, so it is neither cut nor given a link.
    await setProps({
      claimTracking: [
        { status: 1, text: long, ...read },
        { status: 0, text: long },
      ],
    });
    await waitForChanges();
    expect([links(), isWhole()]).toEqual([['Lire la suite'], false]);
    all('.more')[0].click();
    await waitForChanges();
    expect(links()).toEqual(['Réduire']);
    all('.more')[0].click();
    await waitForChanges();
    expect(links()).toEqual(['Lire la suite']);
  });

  it('reports the button of a step and the link at its foot', async () => {
    const button = { id: 'garage', label: 'Appeler', icon: 'ios-call' };
    const { all, spyOnEvent } = await show({ claimTracking: [{ status: 2 }, { status: 1, button }], linkWithIconActive: true });
    const sent = spyOnEvent('checkEvent');
    // These events do not bubble, so the spy on the host receives only what the component itself
    // emits.
    const tapped = ['checkEvent', 'textEvent'].map((name) => new CustomEvent(name));
    all('lx-link-with-icon').forEach((link, at) => link.dispatchEvent(tapped[at]));
    // The index is 1 because steps without a button count too. The link at the foot passes on the
    // very event it received.
    expect(sent.events.map(({ detail }) => detail)).toEqual([{ id: 'garage', label: 'Appeler', index: 1 }, tapped[1]]);
  });

  // A card needs one or two steps and no `lockFullWidth`; a missing list gives none.
  it.each([
    [{}, false],
    [{ claimTracking: [{ status: 1 }] }, true],
    [{ claimTracking: [{ status: 1 }], lockFullWidth: true }, false],
    [{ claimTracking: [{ status: 2 }, { status: 1 }, { status: 0 }] }, false],
  ])('with %o draws a card: %s', async (props, expected) => {
    const { all } = await show(props);
    expect(all('.card').length > 0).toBe(expected);
  });
});
