/*
 * Checks which item the list shows as chosen and which events it sends, for choices made by the
 * customer and by the page. `show` renders the list and records `radioCheck` and `lxClick` in
 * order; `sentBy` narrows that record to a single action, and `told` builds the pair expected for
 * a reported choice. The divider is imported as well, so that it is registered when the rows use
 * it.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../feedback/lx-divider/lx-divider';
import './lx-radio-buttons-list';

/**
 * New objects for each call, as the list updates `checked` in them. `id` and `value` differ, so a
 * test can tell which of them was used.
 */
const yes = () => ({ id: 1, text: 'Oui', subtext: 'Je le certifie', value: 'oui' });
const no = () => ({ id: 2, text: 'Non', value: 'non' });

describe('lx-radio-buttons-list', () => {
  // The listeners are attached through `ref`, because a list with a checked item already reports
  // it while loading, before `render` returns.
  async function show(props: object = {}) {
    const sent: [string, unknown][] = [];
    const listen = (root?: HTMLElement) =>
      ['radioCheck', 'lxClick'].forEach((name) =>
        root?.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail])),
      );
    const page = await render<HTMLLxRadioButtonsListElement>(
      <lx-radio-buttons-list radioButtonList={[yes(), no()]} {...props} ref={listen} />,
    );
    const all = <T extends HTMLElement>(part: string) => [...page.root.shadowRoot!.querySelectorAll<T>(part)];
    return {
      ...page,
      all,
      chosen: () => all<HTMLInputElement>('input:checked').map(({ value }) => value),
      /** Returns the events that the list sends during an action. */
      sentBy: async (act: () => unknown) => {
        // Empties the array in place, as the listeners keep pushing into this same one. The copy
        // returned below survives the next call.
        sent.length = 0;
        await act();
        await page.waitForChanges();
        return [...sent];
      },
      sent,
    };
  }

  const told = (item: { value: string }) => [
    ['radioCheck', expect.objectContaining({ value: item.value, checked: true })],
    ['lxClick', item.value],
  ];

  // Both items are marked, but only the first counts, and the list clears the mark of the second.
  // A new list without a mark sends null.
  it('reports the choice that it is given, and each new one', async () => {
    const radioButtonList = [
      { ...yes(), checked: true },
      { ...no(), checked: true },
    ];
    const { root, sent, sentBy, chosen, all } = await show({ radioButtonList });
    expect(sent).toEqual(told(yes()));
    expect(chosen()).toEqual(['oui']);
    expect(await sentBy(() => all('label')[1].click())).toEqual(told(no()));
    expect([chosen(), root.radioButtonList.map(({ checked }) => checked)]).toEqual([['non'], [false, true]]);
    expect(await sentBy(() => (root.radioButtonList = [yes(), no()]))).toEqual([['lxClick', null]]);
    expect(chosen()).toEqual([]);
  });

  it('is used by keyboard as one field', async () => {
    const { all, chosen } = await show();
    all('input')[0].focus();
    await userEvent.keyboard(' {ArrowDown}');
    expect(chosen()).toEqual(['non']);
  });

  // The small lines are outside the label, so a tap on them selects nothing.
  it('reacts to taps on the whole row, but not on the small lines of its text', async () => {
    const { all, chosen } = await show({ padding: true });
    await userEvent.click(all('p')[0]);
    expect(chosen()).toEqual([]);
    await userEvent.click(all('.row')[0], { position: { x: 200, y: 4 } });
    expect(chosen()).toEqual(['oui']);
  });

  // The first value set by the page is reported and the second is not. The value 1 matches no
  // item, although it is the `id` of one: items are found by `value` only, so null is sent.
  it("shows the form's value, but reports only the first one, and each one that isn't in the list", async () => {
    const { root, sentBy, chosen } = await show();
    expect(await sentBy(() => root.updateListByValue('oui'))).toEqual(told(yes()));
    expect(await sentBy(() => root.updateListByValue('non'))).toEqual([]);
    expect(chosen()).toEqual(['non']);
    expect(await sentBy(() => root.updateListByValue(1))).toEqual([['lxClick', null]]);
    expect(chosen()).toEqual([]);
  });

  // With no items yet, the value is kept and nothing is sent; the list that arrives later selects
  // and reports it.
  it.each([[[]], [undefined]])('keeps a value that is set before the list (%j)', async (radioButtonList) => {
    const { root, sentBy, chosen } = await show({ radioButtonList });
    expect(await sentBy(() => root.updateListByValue('non'))).toEqual([]);
    expect(await sentBy(() => (root.radioButtonList = [yes(), no()]))).toEqual(told(no()));
    expect(chosen()).toEqual(['non']);
  });

  // The empty `value` makes `lxClick` fall back to the `id`, 2. The frozen first item stays marked
  // as `checked`, so the list must remember the choice itself when a new array brings the same
  // items.
  it('works with a frozen list, and keeps the choice when the same items are set again', async () => {
    const item = Object.freeze({ ...no(), value: '' });
    const { root, all, sentBy } = await show({ radioButtonList: Object.freeze([Object.freeze({ ...yes(), checked: true }), item]) });
    expect(await sentBy(() => all('input')[1].click())).toEqual([
      ['radioCheck', item],
      ['lxClick', 2],
    ]);
    await sentBy(() => (root.radioButtonList = [...root.radioButtonList]));
    expect(all<HTMLInputElement>('input').map(({ checked }) => checked)).toEqual([false, true]);
  });

  // The browser has already checked the tapped button when the page goes back, so the list must
  // correct the input itself. `once` matters because the page's own call is reported too and would
  // trigger the listener again.
  it('returns to the choice that the page sets in answer to a tap', async () => {
    const { root, all, chosen, waitForChanges } = await show({ radioButtonList: [{ ...yes(), checked: true }, no()] });
    root.addEventListener('radioCheck', () => void root.updateListByValue('oui'), { once: true });
    all('input')[1].click();
    await waitForChanges();
    expect(chosen()).toEqual(['oui']);
  });

  // Two rows have one line between them; `filterOn` adds one after the last row.
  it.each([
    [{}, 1],
    [{ filterOn: true }, 2],
    [{ noDivider: true }, 0],
    [{ showDesktopCol: true }, 0],
  ])('with %j shows %i lines between its rows', async (props, count) => {
    const { all } = await show(props);
    expect(all('lx-divider')).toHaveLength(count);
  });
});
