/*
 * Renders the consent checkbox in a browser and checks its events, focus, hit area and error
 * state. `show` renders one checkbox, records its events in a list and returns helpers that work
 * on its shadow root. The events arrive during the click itself, so the result of `tap` can be
 * compared at once, whereas changes to the DOM need a wait for the next rendering.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-checkbox-rectangular-error-handling';

const link = { text: 'les conditions', clickableActive: true, url: '#conditions' };
const arrayText = [{ text: 'J’accepte' }, link];

describe('lx-checkbox-rectangular-error-handling', () => {
  async function show(props: object = {}) {
    const page = await render<HTMLLxCheckboxRectangularErrorHandlingElement>(
      <lx-checkbox-rectangular-error-handling arrayText={arrayText} {...props} />,
    );
    const { root } = page;
    // The link would open a new window, in which these tests would run again.
    root.addEventListener('click', (event) => event.composedPath()[0] instanceof HTMLAnchorElement && event.preventDefault());
    const sent: [string, unknown][] = [];
    for (const name of ['onChange', 'booleanCheck', 'lxClick', 'hyperlinkClicked', 'tooltipClick', 'iconClick']) {
      root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    }
    const find = (part: string) => root.shadowRoot!.querySelector<HTMLElement>(part)!;
    const tap = (part: string) => {
      // Emptying the array in place keeps it the one that the listeners fill; the copy returned
      // below isn't changed by a later tap.
      sent.length = 0;
      find(part).click();
      return [...sent];
    };
    return { ...page, find, tap, box: find('input') as HTMLInputElement };
  }

  // One switch of the box sends these three events in this order, so `toggled(true)` starts with
  // ['onChange', true] and ends with ['lxClick', true].
  const toggled = (checked: boolean) => ['onChange', 'booleanCheck', 'lxClick'].map((name) => [name, checked]);
  const opened = ['hyperlinkClicked', { event: expect.any(MouseEvent), item: link, alt: 'les conditions' }];

  // Each row holds a name, the properties, the events of a tap on the text and those of a tap on
  // the link. Both taps go to the same box, so in the first row the link unticks what the text has
  // ticked.
  it.each([
    ['', {}, toggled(true), [opened, ...toggled(false)]],
    ['box disabled', { disableCheckbox: true }, [], [opened]],
    ['disabled', { disabled: true }, [], []],
  ])('handles taps on its text and on a link in it, state: %s', async (_, props, text, part) => {
    const { tap } = await show(props);
    expect(tap('label')).toEqual(text);
    expect(tap('a')).toEqual(part);
  });

  it('keeps the focus when the box is tapped again', async () => {
    const { box, spyOnEvent } = await show();
    const left = spyOnEvent('lxBlur');
    await userEvent.click(box);
    await userEvent.click(box);
    // The two clicks tick and untick the box; a count of 0 shows that neither took the focus from
    // it.
    expect([box.checked, left.length]).toEqual([false, 0]);
  });

  it('is switched only once by a link without URL, tapped or reached with the keyboard', async () => {
    const { tap, find, box } = await show({ arrayText: [{ text: 'les conditions', clickableActive: true }] });
    expect(tap('[role=button]')).toEqual([['hyperlinkClicked', expect.anything()], ...toggled(true)]);
    find('[role=button]').focus();
    await userEvent.keyboard('{Enter}');
    // The tap above has ticked the box, so one switch by Enter unticks it; a double switch would
    // leave it ticked.
    expect(box.checked).toBe(false);
  });

  it('handles taps on its whole row, and none outside', async () => {
    const { root } = await render(
      <div>
        <lx-checkbox-rectangular-error-handling arrayText={arrayText} />
        <lx-checkbox-rectangular-error-handling arrayText={arrayText} />
      </div>,
    );
    const [first, second] = root.querySelectorAll('lx-checkbox-rectangular-error-handling');
    const { left, top, bottom } = first.getBoundingClientRect();
    expect(bottom - top).toBeGreaterThanOrEqual(44);
    // The points lie 1 pixel inside the top and bottom edges of the first row and 1 pixel below
    // it. The first box is therefore switched twice and ends unticked, the second once.
    for (const [y, hit] of [
      [top + 1, first],
      [bottom - 1, first],
      [bottom + 1, second],
    ] as const) {
      // The document reports only the host element, so the part to click is looked up again inside
      // its shadow root.
      expect(document.elementFromPoint(left + 12, y)).toBe(hit);
      (hit.shadowRoot!.elementFromPoint(left + 12, y) as HTMLElement).click();
    }
    expect([first.checked, second.checked]).toEqual([false, true]);
  });

  it('is dirty after the first tap', async () => {
    const { root, tap } = await show();
    expect(await root.isPristine()).toBe(true);
    tap('input');
    expect(await root.isDirty()).toBe(true);
  });

  it('shows the state that the page sets in answer to a tap', async () => {
    const { root, box, tap, waitForChanges } = await show();
    root.addEventListener('lxClick', () => (root.checked = false));
    tap('input');
    await waitForChanges();
    expect(box.checked).toBe(false);
  });

  it("shows its error message while the box isn't ticked", async () => {
    const { box, find, setProps } = await show({ textError: 'Obligatoire' });
    // `textError` is enough to mark the box as invalid, without `error`. The element around the
    // message stays when the message goes, so its text becomes empty.
    expect([find('#error').textContent, box.ariaInvalid]).toEqual(['Obligatoire', 'true']);
    await setProps({ checked: true });
    expect([find('#error').textContent, box.ariaInvalid]).toEqual(['', 'false']);
  });

  it.each([
    [false, 'tooltipClick'],
    [true, 'iconClick'],
  ])('with `isEmitOnTooltipDifferent` %s, a tap on the tooltip sends %s', async (isEmitOnTooltipDifferent, name) => {
    const { tap } = await show({ tooltip: true, isEmitOnTooltipDifferent });
    expect(tap('lx-tooltip')).toEqual([[name, expect.any(MouseEvent)]]);
  });
});
