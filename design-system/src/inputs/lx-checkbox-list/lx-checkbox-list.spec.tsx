/*
 * Tests the checkbox list in a real browser, as a short list and as a dropdown. `show` renders it
 * at a given width and records its events in the order they are sent; `sentBy` narrows that record
 * to a single action. Layout matters here: the summary depends on measured widths, and the opening
 * direction on the scroll position.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-checkbox-list';

/**
 * Ids are texts such as "n0", so a test can tell an id from a position: `lxClick` carries "n0"
 * where `selectedElementId` is 0.
 */
const elements = (count: number, chosen: number[] = []) =>
  Array.from({ length: count }, (_, id) => ({ id: `n${id}`, description: `Choix ${id}`, checked: chosen.includes(id) }));

const EVENTS = ['lxClick', 'checkboxElementChange', 'checkboxListMultipleChanges', 'dropdownStatusChange', 'lxBlur'];

describe('lx-checkbox-list', () => {
  async function show(props: object = {}, width = 400) {
    const page = await render<HTMLLxCheckboxListElement>(<lx-checkbox-list topText="Question" {...props} />, {
      stageAttrs: { style: `width: ${width}px` },
    });
    const { root, waitForChanges } = page;
    const sent: [string, unknown][] = [];
    for (const name of EVENTS) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    const find = <T extends HTMLElement>(part: string) => root.shadowRoot!.querySelector<T>(part)!;
    return {
      ...page,
      find,
      boxes: () => [...root.shadowRoot!.querySelectorAll('input')],
      /** Returns the events that the list sends during an action. */
      sentBy: async (act: () => unknown) => {
        // Emptied in place, because the listeners keep pushing to this same array. The copy
        // returned below keeps earlier results intact when the next action empties it.
        sent.length = 0;
        await act();
        await waitForChanges();
        return [...sent];
      },
    };
  }

  it.each([
    [4, undefined, false],
    [5, undefined, true],
    [5, 0, true],
    [5, -3, true],
    [19, 20, false],
    [20, 20, true],
  ])('with %i choices and a minimum of %j is a dropdown: %s', async (count, dropdownMinimumItemNumber, isLong) => {
    // `undefined`, 0 and -3 fall back to 5, so five choices make a dropdown but four don't. A
    // closed dropdown renders no boxes at all.
    const { find, boxes } = await show({ checkboxElementList: elements(count), dropdownMinimumItemNumber });
    expect([!!find('.box'), boxes().length]).toEqual([isLong, isLong ? 0 : count]);
  });

  it('sends the chosen ids, then the change', async () => {
    const checkboxElementList = elements(3, [2]);
    const { find, sentBy } = await show({ checkboxElementList });
    const [before, after] = [false, true].map((checked) => ({ id: 'n0', description: 'Choix 0', checked }));
    const change = { selectedElementId: 0, previousValue: before, currentValue: after, changeType: 'selection' };
    expect(await sentBy(() => find('label').click())).toEqual([
      ['lxClick', ['n0', 'n2']],
      ['checkboxElementChange', change],
    ]);
    // A single toggle shows in the page's own record, unlike "select all" in the next test, which
    // replaces the records by copies.
    expect(checkboxElementList[0].checked).toBe(true);
  });

  it("selects all choices, including disabled ones, or none, without changing the page's records", async () => {
    const checkboxElementList = elements(5).map((element, at) => ({ ...element, disabled: !at }));
    const { root, find, sentBy, boxes } = await show({ checkboxElementList });
    await sentBy(() => find('.box').click());
    // `textContent` joins the count and the button's label without a space between them.
    expect(find('.head').textContent).toBe('0 item selectedSelect all');
    const [click, change] = await sentBy(() => find('.head button').click());
    expect(click).toEqual(['lxClick', ['n0', 'n1', 'n2', 'n3', 'n4']]);
    // The previous list is an object with the positions as keys, hence the spread of the array
    // into braces.
    expect(change).toEqual([
      'checkboxListMultipleChanges',
      { previousListValue: { ...checkboxElementList }, currentListValue: root.checkboxElementList, changeType: 'select-all' },
    ]);
    expect([boxes().every(({ checked }) => checked), checkboxElementList.some(({ checked }) => checked)]).toEqual([true, false]);
    expect((await sentBy(() => find('.head button').click()))[0]).toEqual(['lxClick', []]);
  });

  // Each name is about 60 pixels wide; the field's arrow and padding take another 60.
  it.each([
    [400, 'Choix 0; Choix 1; Choix 2;'],
    [180, 'Choix 0; +2'],
    [100, 'Choix 0; Choix 1; Choix 2;'],
  ])('sums up three choices at a width of %i pixels as "%s"', async (width, text) => {
    // At 180 pixels about 120 are left: one name and "+2" fit, two names and "+1" don't, so two
    // stay unnamed. At 100 not even one name fits, so the count is 0 and the whole text stays.
    const { find, waitForChanges } = await show({ checkboxElementList: elements(5, [0, 1, 2]) }, width);
    // The first rendering has no summary to measure yet. The `ResizeObserver` reports after
    // layout, and its count then causes another rendering.
    await new Promise(requestAnimationFrame);
    await waitForChanges();
    expect(find('.summary').textContent).toBe(text);
  });

  it('stays open while choices are made, and closes on a tap elsewhere, even inside the element', async () => {
    const { root, find, sentBy } = await show({ checkboxElementList: elements(6) });
    const [opened, closed] = [true, false].map((isDropdownOpen) => ['dropdownStatusChange', { isDropdownOpen }]);
    // The title lies inside the element, so its own click handler closes the dropdown; a tap on
    // the body is reported by `outsideClick`.
    for (const elsewhere of [find('.title'), document.body]) {
      expect(await sentBy(() => find('.box').click())).toEqual([opened]);
      expect(await sentBy(() => find('label').click())).not.toContainEqual(closed);
      expect(await sentBy(() => elsewhere.click())).toEqual([['lxBlur', null], closed]);
    }
    expect(await root.isDirty()).toBe(true);
  });

  it('opens and closes by keyboard, and returns the focus to the field', async () => {
    const { root, find, sentBy } = await show({ checkboxElementList: elements(6) });
    find('.box').focus();
    await sentBy(() => userEvent.keyboard('{Enter}'));
    // The first Tab reaches the "Select all" button, the second the first box, which the space key
    // then switches.
    expect((await sentBy(() => userEvent.keyboard('{Tab}{Tab} ')))[0]).toEqual(['lxClick', ['n0']]);
    await sentBy(() => userEvent.keyboard('{Escape}'));
    expect([find('.menu'), root.shadowRoot!.activeElement]).toEqual([null, find('.box')]);
  });

  it('sends `lxBlur` once when a short list is left after a change', async () => {
    const { boxes, sentBy } = await show({ checkboxElementList: elements(3) });
    // A real click, unlike `click()`, also moves the focus. The position is meant to lie clear of
    // the three rows.
    const elsewhere = () => userEvent.click(document.body, { position: { x: 1, y: 300 } });
    const blurs = (events: [string, unknown][]) => events.filter(([name]) => name === 'lxBlur').length;
    expect(blurs(await sentBy(elsewhere))).toBe(0);
    await sentBy(() => userEvent.click(boxes()[0]));
    expect(blurs(await sentBy(() => userEvent.click(boxes()[1])))).toBe(0);
    expect(blurs(await sentBy(elsewhere))).toBe(1);
    // Leaving has reset the mark of a change, and no box has the focus to take this key, so the
    // next tap elsewhere stays silent.
    await sentBy(() => userEvent.keyboard(' '));
    expect(blurs(await sentBy(elsewhere))).toBe(0);
  });

  it.each([
    ['auto', 0, false],
    ['auto', innerHeight - 90, true],
    ['top', 0, true],
    [undefined, innerHeight - 90, false],
  ])('with the position %s, %i pixels below the top of the window, opens upwards: %s', async (dropdownOpeningPosition, top, isAbove) => {
    const { root, find, sentBy } = await show({ checkboxElementList: elements(6), dropdownOpeningPosition });
    // The padding gives the page enough height to scroll the element to either edge of the window.
    root.parentElement!.style.padding = '3000px 0';
    // An element now 3000 pixels down with a `top` of 0 scrolls the page by 3000.
    scrollBy(0, root.getBoundingClientRect().top - top);
    await sentBy(() => find('.box').click());
    expect(find('.menu').classList.contains('above')).toBe(isAbove);
    // Puts the page back, so that later tests don't start from a scrolled window.
    scrollTo(0, 0);
  });
});
