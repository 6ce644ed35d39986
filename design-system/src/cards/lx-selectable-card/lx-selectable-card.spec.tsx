/*
 * Checks how taps and new props change the selection of the card. A helper renders the card with a
 * given `checkbox` record and returns a tap function that compares the event, the native input and
 * the property.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import type { CardChoice } from './lx-selectable-card';
import './lx-selectable-card';

describe('lx-selectable-card', () => {
  async function show(checkbox: CardChoice) {
    const page = await render<HTMLLxSelectableCardElement>(<lx-selectable-card checkbox={checkbox} />);
    const control = page.root.shadowRoot!.querySelector('input')!;
    const sent = page.spyOnEvent('lxClick');
    const tap = async () => {
      control.click();
      // The card writes the state back to the input after rendering, so `shown` is read after
      // that.
      await page.waitForChanges();
      return { sent: sent.lastEvent!.detail, shown: control.checked, held: page.root.checkbox!.checked };
    };
    return { ...page, control, tap };
  }

  // The last column is the state after the second tap.
  it.each([
    ['turns a check box on and off with each tap', 'checkbox', false],
    ['keeps a radio button on after another tap', 'radio', true],
  ])('%s', async (_, type, second) => {
    const given = { type, id: 'auto' };
    const { tap, root } = await show(given);
    expect(await tap()).toEqual({ sent: true, shown: true, held: true });
    // The page's own record is updated in place, yet the property then holds a new object.
    expect(given).toEqual({ type, id: 'auto', checked: true });
    expect(root.checkbox).not.toBe(given);
    expect(await tap()).toEqual({ sent: second, shown: second, held: second });
  });

  // The card skips writing to a frozen record and keeps the choice in its copy.
  it('can be selected even if the record of the page is frozen', async () => {
    const { tap } = await show(Object.freeze({ type: 'checkbox' }));
    expect(await tap()).toEqual({ sent: true, shown: true, held: true });
  });

  it('is unselected when the page selects another card', async () => {
    const { control, tap, setProps } = await show({ type: 'radio' });
    await tap();
    await setProps({ checkbox: { type: 'radio', checked: false } });
    expect(control.checked).toBe(false);
  });
});
