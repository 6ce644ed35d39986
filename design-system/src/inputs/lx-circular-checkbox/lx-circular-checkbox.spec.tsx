/*
 * Checks the events, description, state and amount of the row with a round checkbox. As in a real
 * page, listeners sit on the host element, while `find` and `tap` reach into its shadow root.
 * `tap` returns only the events of its own click, so an unexpected event fails the comparison.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-circular-checkbox';

const EVENTS = ['booleanCheck', 'lxClick', 'onTap', 'tooltipTap', 'iconClick'];

describe('lx-circular-checkbox', () => {
  async function show(props: object) {
    const page = await render<HTMLLxCircularCheckboxElement>(<lx-circular-checkbox text="Mon compte" {...props} />);
    const { root } = page;
    const sent: [string, unknown][] = [];
    for (const name of EVENTS) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    const find = (part: string) => root.shadowRoot!.querySelector<HTMLElement>(part)!;
    const tap = (part: string) => {
      sent.length = 0;
      find(part).click();
      return [...sent];
    };
    return { ...page, find, tap, box: find('input') as HTMLInputElement };
  }

  const toggled = (checked: boolean) => [
    ['booleanCheck', checked],
    ['lxClick', checked],
  ];

  it('is ticked and unticked by a tap on its text, but not on its icon', async () => {
    const { root, tap } = await show({ icon: 'g07-pdf-document', iconAction: 'Voir la fiche' });
    // The second tap undoes the first, so the row is unselected before the icon is tapped and must
    // still be so afterwards.
    expect([tap('label'), tap('label')]).toEqual([toggled(true), toggled(false)]);
    expect([tap('.icon'), root.checked]).toEqual([[['onTap', expect.any(MouseEvent)]], false]);
  });

  it('is described by its subtitle, also by one that comes late', async () => {
    const { box, find, setProps } = await show({});
    expect(box.hasAttribute('aria-describedby')).toBe(false);
    await setProps({ subtitle: 'Facultatif' });
    // The subtitle is looked up by the id that the box refers to, so the test fails if the two
    // stop matching.
    expect(find(`#${box.getAttribute('aria-describedby')}`).textContent).toBe('Facultatif');
  });

  it('shows the state that the page sets in answer to a tap', async () => {
    const { root, box, tap, waitForChanges } = await show({ checked: true });
    // The tap unticks the box, and this listener sets `checked` back to true before the next
    // rendering. The property ends as it began, yet the box itself still has to be ticked again.
    root.addEventListener('lxClick', () => (root.checked = true));
    tap('input');
    await waitForChanges();
    expect(box.checked).toBe(true);
  });

  it.each([
    [false, 'tooltipTap'],
    [true, 'iconClick'],
  ])('with `isEmitOnTooltipDifferent` %s, a tap on the tooltip sends %s', async (isEmitOnTooltipDifferent, name) => {
    const { tap } = await show({ tooltip: true, isEmitOnTooltipDifferent });
    expect(tap('lx-tooltip')).toEqual([[name, expect.any(MouseEvent)]]);
  });

  // The French format has a narrow no-break space in 1 128,50 and a no-break space before the euro
  // sign. Without `locale` the English format applies. With a tooltip there is no amount element,
  // hence undefined.
  it.each([
    [{ value: 1128.5, currency: 'EUR', locale: 'fr-FR' }, false, '1\u202f128,50\u00a0€'],
    [{ value: 1128.5, currency: 'EUR' }, false, '€1,128.50'],
    [{ value: 1128.5, currency: 'EUR' }, true, undefined],
  ])('shows the amount %j, with a tooltip: %s, as %s', async (amount, tooltip, text) => {
    // The amount must be there from the first rendering, since its text is formatted once, when
    // the component loads.
    const { find } = await show({ amount, tooltip });
    expect(find('.amount')?.textContent).toBe(text);
  });
});
