/*
 * Exercises the dropdown field in a real browser, from taps, keys and form values to the side on
 * which its list opens. Tests render it through one helper, act on it, wait for the component to
 * render again, and then compare the visible text, the listed options, the form value or the
 * events sent. The search variant has its own group, because there the page supplies the items
 * while the user types.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-input-field-dropdown';

/**
 * The three items differ on purpose: one has a key and a dot, one a key and an accented title, and
 * one only a title, which then serves as its key.
 */
const dental = { titleUp: 'Dentaire', key: 'D', dotColor: 'red' };
const glasses = { titleUp: 'Équipement optique', key: 'O' };
const other = { titleUp: 'Autre' };
const elementList = [dental, glasses, other];

/**
 * Only events named here are recorded, so an expectation of no events says nothing about others.
 */
const EVENTS = ['update', 'lxClick', 'lxInput', 'linkClicked', 'lxBlur', 'lxFocus', 'lxKeyDown', 'lxKeyUp'];

describe('lx-input-field-dropdown', () => {
  // Given props come after the defaults and replace them, even with undefined, which is how a test
  // starts without a list.
  async function show(props: object = {}, stageStyle = '') {
    const page = await render<HTMLLxInputFieldDropdownElement>(
      <lx-input-field-dropdown label="Soin" elementList={elementList} {...props} />,
      { stageAttrs: { style: stageStyle } },
    );
    const { root, waitForChanges } = page;
    const sent: [string, unknown][] = [];
    for (const name of EVENTS) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    const all = (part: string) => [...root.shadowRoot!.querySelectorAll<HTMLElement>(part)];
    // Looked up once, after the first render, whereas `all` queries the shadow root again at each
    // call and so sees options that appear later.
    const field = all('[role=combobox]')[0];
    return {
      ...page,
      all,
      field,
      options: () => all('[role=option]').map(({ textContent }) => textContent),
      // An element without a `value` property falls back to its text. An input that is empty keeps
      // its empty string, since `??` replaces only null and undefined.
      shown: () => (field as HTMLInputElement).value ?? field.textContent,
      /** Returns the events that the field sends during an action. */
      sentBy: async (act: () => unknown) => {
        // Emptying the array drops events from earlier actions. The copy returned below stays
        // intact when the next call empties it again.
        sent.length = 0;
        await act();
        await waitForChanges();
        return [...sent];
      },
    };
  }

  it('opens and closes by taps, and sends the key of the chosen item', async () => {
    const { root, all, field, options, shown, sentBy } = await show();
    await sentBy(() => field.click());
    expect(options()).toEqual(['Dentaire', 'Équipement optique', 'Autre']);
    await sentBy(() => all('.icon')[0].click());
    expect(options()).toEqual([]);
    await sentBy(() => field.click());
    const previous: unknown[] = [];
    // Reads the value while the event is being sent. The undefined expected below shows that
    // `update` goes out before the component changes its own value.
    root.addEventListener('update', () => previous.push(root.value));
    expect(await sentBy(() => all('[role=option]')[1].click())).toEqual([
      ['update', { value: glasses }],
      ['lxClick', 'O'],
    ]);
    expect([previous, shown(), root.ngModelVar, options()]).toEqual([[undefined], 'Équipement optique', 'O', []]);
    await sentBy(() => field.click());
    await sentBy(() => document.body.click());
    expect(options()).toEqual([]);
  });

  // Typed letters match titles regardless of case and accents, so "eq" finds "Équipement optique".
  // The space in "equipement opt" belongs to the search, while a space after arrow keys chooses
  // the current item. Escape and Tab close the list without choosing.
  it.each([
    ['{Enter}{ArrowDown}{ArrowDown}{Enter}', 'Équipement optique'],
    ['{ArrowUp}{ArrowUp} ', 'Autre'],
    ['{Enter}{End}{Enter}', 'Autre'],
    ['{Enter}{End}{Home}{Enter}', 'Dentaire'],
    ['eq{Enter}', 'Équipement optique'],
    ['equipement opt{Enter}', 'Équipement optique'],
    [' {ArrowDown}{Escape}', ''],
    [' {ArrowDown}{Tab}', ''],
  ])('with the keys %s chooses "%s"', async (keys, choice) => {
    const { field, options, shown, waitForChanges } = await show();
    field.focus();
    await userEvent.keyboard(keys);
    await waitForChanges();
    expect([shown(), options()]).toEqual([choice, []]);
  });

  it.each([false, true])('gets the focus by a click on its label, unless it is disabled: %s', async (disabled) => {
    const { root, all, field } = await show({ disabled });
    all('label')[0].click();
    expect(root.shadowRoot!.activeElement).toBe(disabled ? null : field);
  });

  it('stops the Escape that closes its list, so that a modal around it stays open', async () => {
    const { root, field, waitForChanges } = await show();
    const keys: string[] = [];
    // Listens on the host, outside the shadow root, as a surrounding modal would. Of the two
    // Escapes, the first closes the list and must not arrive; the second finds it closed and
    // passes. The opening Enter must not arrive either.
    root.addEventListener('keydown', ({ key }) => keys.push(key));
    field.focus();
    await userEvent.keyboard('{Enter}');
    await waitForChanges();
    await userEvent.keyboard('{Escape}{Escape}');
    expect(keys).toEqual(['Escape']);
  });

  // The form may pass a key or, for an item without one, its title. An unknown value and null both
  // clear the field.
  it.each([
    ['O', 'Équipement optique', 'O'],
    ['Autre', 'Autre', 'Autre'],
    ['?', '', ''],
    [null, '', ''],
  ])('shows the value %j of the form as "%s"', async (value, text, ngModelVar) => {
    const { root, shown, sentBy } = await show({ value: 'Dentaire' });
    expect(await sentBy(() => root.updateListByValue(value))).toEqual([]);
    expect([shown(), root.ngModelVar]).toEqual([text, ngModelVar]);
    // Goes back to another item first, so that the next call is a real change. Without the second
    // argument the call is silent; with true it sends `lxInput` with the resulting form value.
    await root.updateListByValue('D');
    expect(await sentBy(() => root.updateListByValue(value, true))).toEqual([['lxInput', ngModelVar]]);
  });

  it('shows a value that was set before its list', async () => {
    const { root, shown, waitForChanges } = await show({ elementList: undefined });
    // No item can match yet, so the component has to remember "O" and resolve it when the list
    // arrives.
    await root.updateListByValue('O');
    root.elementList = elementList;
    await waitForChanges();
    expect([shown(), root.ngModelVar]).toEqual(['Équipement optique', 'O']);
  });

  it('keeps the last dot when the new choice has none', async () => {
    const { root, all, waitForChanges } = await show({ elementList: [other, dental] });
    expect(all('.dot')).toEqual([]);
    // The order matters: "Dentaire" brings the red dot, then "Autre", which has no colour, must
    // leave it in place.
    for (const choice of ['Dentaire', 'Autre']) {
      root.value = choice;
      await waitForChanges();
      expect(all('.dot')[0].style.background).toBe('red');
    }
  });

  // The columns are the field's distance from the window top, the safe area there, and whether the
  // list opens above. In the last row, the room above is (innerHeight - 60) - (innerHeight - 290)
  // = 230 pixels, too little for the list at a 20px root font.
  it.each([
    ['at the top of the window', 0, 0, false],
    ['at the bottom of the window', innerHeight - 60, 0, true],
    ['at the bottom of the window without room above', innerHeight - 60, innerHeight, false],
    ['at the bottom of the window with a font too large for the room above', innerHeight - 60, innerHeight - 290, false, '20px'],
  ])('%s, on a scrolled page, opens in the right direction', async (_, top, safeAreaTop, isAbove, letters = '') => {
    document.documentElement.style.fontSize = letters;
    const { root, all, field, waitForChanges } = await show({ safeAreaTop }, 'padding: 3000px 0');
    // The large padding makes the page scrollable both ways, so this can bring the field to
    // exactly `top`. A field at 3000 with a target of 0 scrolls by 3000.
    scrollBy(0, root.getBoundingClientRect().top - top);
    field.click();
    await waitForChanges();
    expect(all('.popup')[0].classList.contains('above')).toBe(isAbove);
    // The scroll position and root font size belong to the document, which outlives this case, so
    // both are put back.
    scrollTo(0, 0);
    document.documentElement.style.fontSize = '';
  });

  it('opens downwards in a low box at the bottom of the window, which would cut off a list above', async () => {
    const { all, field, waitForChanges } = await show({}, 'position: fixed; bottom: 0; height: 90px; overflow: auto');
    field.click();
    await waitForChanges();
    expect(all('.popup')[0].classList.contains('above')).toBe(false);
  });

  describe('as a search field', () => {
    const search = { isSearchDropdown: true, linkText: 'Saisir mon adresse' };

    it('lists what the page finds, even if it comes late, and closes the list after a choice', async () => {
      const { root, field, options, shown, waitForChanges } = await show({ ...search, elementList: [] });
      await userEvent.type(field, 'dent');
      expect(options()).toEqual([]);
      // Results arriving after the typing must open the list by themselves, with the link as an
      // extra last option.
      root.elementList = [dental];
      await waitForChanges();
      expect(options()).toEqual(['Dentaire', 'Saisir mon adresse']);
      await userEvent.keyboard('{ArrowDown}{Enter}');
      // Once a choice is made, new results must not open the list again.
      root.elementList = [dental, other];
      await waitForChanges();
      expect([shown(), root.ngModelVar, options()]).toEqual(['Dentaire', 'D', []]);
    });

    // Both the flag and a link text are needed: with the text empty, nothing is offered.
    it('with `showLinkAlone`, offers the link without any items once its text is set', async () => {
      const { root, field, options, waitForChanges } = await show({ ...search, linkText: '', showLinkAlone: true, elementList: [] });
      await userEvent.type(field, 'dent');
      expect(options()).toEqual([]);
      root.linkText = 'Saisir mon adresse';
      await waitForChanges();
      expect(options()).toEqual(['Saisir mon adresse']);
    });

    it('holds the typed text, or the key of the item with exactly this text', async () => {
      const { root, field } = await show(search);
      // "Dentair" equals no title, so the form gets the text itself. The added "e" completes
      // "Dentaire", and the form gets its key "D".
      await userEvent.type(field, 'Dentair');
      expect(root.ngModelVar).toBe('Dentair');
      await userEvent.type(field, 'e');
      expect(root.ngModelVar).toBe('D');
    });

    it("doesn't report a lost focus when an option is tapped", async () => {
      const { all, field, sentBy } = await show(search);
      await userEvent.type(field, 'De');
      // A simulated pointer click can move the focus, unlike the element's own `click()`, so only
      // this way could an unwanted `lxBlur` show up.
      const names = (await sentBy(() => userEvent.click(all('[role=option]')[0]))).map(([name]) => name);
      expect(names).toEqual(['update', 'lxClick']);
    });

    it('has the link at the end of its list, which can be chosen by keyboard', async () => {
      const { field, options, sentBy } = await show(search);
      await userEvent.type(field, 'De');
      // ArrowUp goes straight to the last option, the link. The keystrokes may send other events
      // too, so the test looks for this one among them.
      expect(await sentBy(() => userEvent.keyboard('{ArrowUp}{Enter}'))).toContainEqual(['linkClicked', expect.any(KeyboardEvent)]);
      expect(options()).toEqual([]);
    });
  });
});
