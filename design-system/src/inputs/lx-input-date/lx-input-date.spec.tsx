/*
 * These tests run the date field in a real browser, together with the real calendar and list of
 * hours. Nearly all of them call `show`, which renders a field, records its events and returns
 * helpers to type, tap and read the boxes. The recorded events stay in one list until `told`
 * empties it, so a test calls `told` before a step to look at that step's events alone. Values are
 * compared in three places: the boxes, the field's properties, and the value that a form would
 * have read during an event.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../pickers/lx-date/lx-date';
import '../../pickers/lx-time/lx-time';
import './lx-input-date';

/** The events on which a form reads the field's value. */
const FORM = ['lxChange', 'lxKeyDown', 'lxKeyUp', 'lxKeyPress', 'emitDate', 'emitHour'];
/**
 * `show` records only these events, so `told` finds no others. `iconClick` isn't among them, so
 * tests that compare the complete list needn't count the tap that opens the picker.
 */
const OWN = [...FORM, 'lxBlur', 'update', 'lxManualInput', 'emitDateSelected', 'selectedDisabledDate'];

const period = { isRangeDate: true };
/**
 * Rows must pass this object itself, not a copy: the test of values written by a form compares
 * `props === hour` to choose a time as the first value.
 */
const hour = { calendarType: 'hour' };

describe('lx-input-date', () => {
  // `props` come last and so replace the defaults. The default `rightIcon` matters: with no icon
  // set, the field renders no button, and `tapIcon` would fail.
  async function show(props: object = {}) {
    const page = await render<HTMLLxInputDateElement>(<lx-input-date rightIcon="agenda" locale="fr" {...props} />);
    const { root, waitForChanges } = page;
    const sent: [string, unknown][] = [];
    let inForm: unknown;
    for (const name of OWN) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    // Reads the property while the event is being sent, as a form does. A value that the field
    // stored only after the event would therefore show up here as an outdated one. `update` and
    // `lxBlur` don't refresh it.
    for (const name of FORM) root.addEventListener(name, () => (inForm = root.ngModelVar));
    const boxes = () => Array.from(root.shadowRoot!.querySelectorAll('input'));
    const picker = () => root.shadowRoot!.querySelector('lx-date, lx-time');
    return {
      ...page,
      boxes,
      picker,
      inForm: () => inForm,
      // An empty box becomes a dot, so "12 . ." means a day without month and year.
      texts: () =>
        boxes()
          .map(({ value }) => value || '.')
          .join(' '),
      // Gives -1 if the focus is outside the boxes, for example on the icon.
      focused: () => boxes().indexOf(root.shadowRoot!.activeElement as HTMLInputElement),
      /** Returns the events with these names since the last call. */
      told: (...names: string[]) => sent.splice(0).filter(([name]) => names.includes(name)),
      // Focuses the box without a mouse event, so the field's handling of taps doesn't lead to
      // another box or select the text. The keys act at the caret's present place.
      type: async (keys: string, at = 0) => {
        boxes()[at].focus();
        await userEvent.keyboard(keys);
        await waitForChanges();
      },
      // A scripted click sends no `mousedown` and doesn't move the focus by itself.
      tapIcon: async () => {
        root.shadowRoot!.querySelector<HTMLElement>('.icon')!.click();
        await waitForChanges();
      },
      /** Taps a day, a time or a button in the open picker. */
      pick: async (text: string) => {
        // Leaves out the days of the neighbouring months; otherwise a text such as "30" could
        // match a day of the month before.
        const cells = Array.from(picker()!.shadowRoot!.querySelectorAll<HTMLElement>('td:not(.outside), button'));
        cells.find(({ textContent }) => textContent === text)!.click();
        await waitForChanges();
      },
    };
  }

  // Some rows depend on several rules at once. In "452023", 4 becomes 04 as no day begins with 4,
  // so 5 already goes to the month. In "a1b2c3", the c moves the focus from the full day 12 to the
  // month but is removed there, and 3 becomes 03. In "1205" with three Backspaces, two empty the
  // month and the third goes back and deletes the 2. After Delete, 24 becomes 4 without a zero, so
  // that typing 1 can make 14.
  it.each([
    // keys, props; the texts of the boxes, and the index of the box with the focus
    ['12052023', {}, '12 05 2023 2'],
    ['452023', {}, '04 05 2023 2'],
    ['1/5/2023', {}, '01 05 2023 2'],
    ['a1b2c3', {}, '12 03 . 1'],
    ['1299', {}, '12 09 9 2'],
    // A date that doesn't exist must not be replaced by another one, which could be somebody's birthday.
    ['00000000', {}, '00 00 0000 2'],
    ['39131066', {}, '39 13 1066 2'],
    ['31022025', {}, '31 02 2025 2'],
    ['010119{Tab}', {}, '01 01 19 -1'],
    ['0{Tab}', {}, '00 . . 1'],
    ['1205{Backspace}{Backspace}{Backspace}', {}, '1 . . 0'],
    ['1205{ArrowLeft}{ArrowLeft}{ArrowLeft}', {}, '12 05 . 0'],
    ['1205{Home}{ArrowLeft}{ArrowRight}6', {}, '12 06 . 1'],
    ['1205{Shift>}{Tab}{/Shift}', {}, '12 05 . 0'],
    ['{Home}{Delete}1', { inputValue: '24/12/1985' }, '14 12 1985 0'],
    ['251', hour, '25 1 1'],
    ['775', hour, '07 75 1'],
    ['0{Tab}0{Tab}', hour, '00 00 -1'],
  ])('handles the keys %s with %o', async (keys, props, state) => {
    const { type, texts, focused } = await show(props);
    await type(keys);
    expect(`${texts()} ${focused()}`).toBe(state);
  });

  it.each([
    [1, 0],
    [5, 3],
  ])('leads a tap on box %i of an empty period to box %i, the day of the same date', async (tapped, day) => {
    const { boxes, focused, told } = await show(period);
    // Needs a real mouse click, because the field redirects the tap on `mousedown`. No `lxBlur`
    // may be sent: the tapped box must not get the focus first and lose it again.
    await userEvent.click(boxes()[tapped]);
    expect([focused(), told('lxBlur')]).toEqual([day, []]);
  });

  it('moves on from a full box on the character that a phone writes, not on an unidentified key', async () => {
    const { type, boxes, texts, focused } = await show();
    await type('13');
    boxes()[0].dispatchEvent(new KeyboardEvent('keydown', { key: 'Unidentified' }));
    // Pasted text must stay in its box, so this event mustn't move the focus, although the box is
    // full and the caret is at its end.
    boxes()[0].dispatchEvent(new InputEvent('beforeinput', { data: '5', inputType: 'insertFromPaste', cancelable: true }));
    expect(focused()).toBe(0);
    boxes()[0].dispatchEvent(new InputEvent('beforeinput', { data: '5', cancelable: true }));
    expect(`${texts()} ${focused()}`).toBe('13 05 . 1');
    // The month is already 05, so its text doesn't change. The caret still has to move behind it, so that the next digit goes to the year.
    boxes()[0].focus();
    // The field only moves on if the caret is behind the second digit, so the test puts it there.
    boxes()[0].setSelectionRange(2, 2);
    boxes()[0].dispatchEvent(new InputEvent('beforeinput', { data: '5', cancelable: true }));
    expect([texts(), focused(), boxes()[1].selectionStart]).toEqual(['13 05 .', 1, 2]);
  });

  it('adds the zero to a digit only after the keyboard has finished composing', async () => {
    const { boxes, texts } = await show();
    const [day] = boxes();
    day.focus();
    day.value = '4';
    // The text is set by hand, as a dispatched event inserts nothing. While composing, the 4 stays
    // single; `compositionend` then passes the same text on for correction, which gives 04.
    day.dispatchEvent(new InputEvent('input', { isComposing: true }));
    expect(texts()).toBe('4 . .');
    day.dispatchEvent(new CompositionEvent('compositionend'));
    expect(texts()).toBe('04 . .');
  });

  it('sends `update` on each input, and `lxManualInput` for a complete date', async () => {
    const { type, told, inForm } = await show();
    await type('2/5/202');
    // There are five updates for seven keys, as a slash only moves the focus. The zero that 2 gets
    // on leaving its box sends no update of its own, because the date is still incomplete; it
    // shows in the next one, "02/05/".
    expect(told('update', 'lxManualInput').map(([, detail]) => detail)).toEqual(['2//', '02/05/', '02/05/2', '02/05/20', '02/05/202']);
    await type('4', 2);
    expect(told('update', 'lxManualInput')).toEqual([
      ['update', '02/05/2024'],
      ['lxManualInput', '02/05/2024'],
    ]);
    expect(inForm()).toBe('02/05/2024');
  });

  it('keeps the typed text when the page writes back an older value', async () => {
    const { root, boxes, texts, waitForChanges } = await show(period);
    let last = { start: '', end: '' };
    root.addEventListener('update', ({ detail }) => {
      // Always writes the value of the update before, so the page is one key behind. The field has
      // to ignore these unfinished texts while a box has the focus, or it would lose the digit
      // just typed.
      [root.inputValue, root.secondDateValue] = [last.start, last.end];
      last = detail as typeof last;
    });
    for (const [at, keys] of ['12052023', '13052023'].entries()) {
      boxes()[at * 3].focus();
      await userEvent.keyboard(keys);
    }
    await waitForChanges();
    expect(texts()).toBe('12 05 2023 13 05 2023');
  });

  it('gives the form the value that is completed when a box loses the focus', async () => {
    const { type, boxes, inForm } = await show({ inputValue: '12/05/2023' });
    // The 3 stays single at first, since 30 or 31 could follow. Only the blur turns it into 03,
    // and the form reads the result on `lxChange`.
    await type('{Backspace}{Backspace}3');
    boxes()[0].blur();
    expect(inForm()).toBe('03/05/2023');
  });

  it.each([
    // pasted text, props; the texts of the boxes, the value, and whether the browser inserts the text itself
    ['12/05/2023', {}, '12 05 2023', '12/05/2023', false],
    [' 1.6.2023', {}, '01 06 2023', '01/06/2023', false],
    ['12052023', {}, '12 05 2023', '12/05/2023', false],
    ['2023-05-12T10:00', {}, '12 05 2023', '12/05/2023', false],
    ['12/05/23', {}, '. . .', undefined, false],
    ['9h30', hour, '09 30', '09:30', false],
    ['05', {}, '. . .', undefined, true],
  ])('handles the pasted text "%s" with %o', async (text, props, shown, value, isLeftToBrowser) => {
    const { boxes, texts, root } = await show(props);
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/plain', text);
    const paste = new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true });
    // `dispatchEvent` returns false if the field has prevented the default action. The paste goes
    // to the month's box, yet a complete date fills all three. "12/05/23" isn't accepted and has
    // six digits, too many for the box, so it is dropped. "05" fits and is left to the browser,
    // which inserts nothing for a dispatched event, so the boxes stay empty.
    expect(boxes()[1].dispatchEvent(paste)).toBe(isLeftToBrowser);
    expect([texts(), root.ngModelVar]).toEqual([shown, value]);
  });

  it('swaps start and end of a period if the end comes first, once both are complete', async () => {
    const { type, told, texts } = await show({ ...period, secondDateValue: '01/01/2020' });
    await type('010620');
    // The year "20" is unfinished, so the start isn't compared with the end yet.
    expect(texts()).toBe('01 06 20 01 01 2020');
    told();
    await type('20', 2);
    const detail = { start: '01/01/2020', end: '01/06/2020' };
    // Only the last two events count, as the year 202 has sent an update before.
    expect(told('update', 'lxManualInput').slice(-2)).toEqual([
      ['update', detail],
      ['lxManualInput', detail],
    ]);
  });

  // The period is complete in the first row when the box gets the focus, and in the second only
  // after typing. In both, the later corrections begin with a complete period, so the dates must
  // keep their places.
  it.each([
    // the end that the page has set, and the keys typed there; the period begins on 01/01/2023
    ['01/06/2023', '{Home}'],
    ['', '01062023'],
  ])('swaps start and end of a complete period only when the field loses the focus, not while they are corrected', async (end, keys) => {
    const { type, told, texts, boxes, inForm } = await show({ ...period, inputValue: '01/01/2023', secondDateValue: end });
    await type(keys, 3);
    // The click selects the text of the box, so the keys replace it. Without it, a digit typed at
    // the end of a full box would go to the next one.
    const retype = (keys: string, at: number) => (boxes()[at].click(), type(keys, at));
    await retype('0107', 0);
    expect(texts()).toBe('01 07 2023 01 06 2023');
    await retype('3108', 3);
    expect(texts()).toBe('01 07 2023 31 08 2023');
    await retype('03', 4);
    told();
    // The end is now 31/03/2023, before the start 01/07/2023. Leaving the field swaps them, and
    // this swap is reported like typing, before `lxBlur`.
    boxes()[4].blur();
    const detail = { start: '31/03/2023', end: '01/07/2023' };
    expect(told('update', 'lxManualInput', 'lxBlur')).toEqual(['update', 'lxManualInput', 'lxBlur'].map((name) => [name, detail]));
    expect(inForm()).toEqual(detail);
  });

  it("shows a date that doesn't exist if the form sets it again, but clears it when the calendar opens", async () => {
    const { root, type, boxes, texts, told, tapIcon, setProps } = await show();
    await type('31022025');
    boxes()[2].blur();
    expect(told('lxManualInput')).toEqual([]);
    // The property already holds "31/02/2025" from typing, and setting the same value again would
    // change nothing. Hence it is emptied first. The blur above matters too: while a box has the
    // focus, the field ignores a date that doesn't exist.
    await setProps({ ngModelVar: '' });
    await setProps({ ngModelVar: '31/02/2025' });
    expect(texts()).toBe('31 02 2025');
    await tapIcon();
    expect([texts(), root.ngModelVar]).toEqual(['. . .', '']);
  });

  // Each date must be sent once, not again for every Tab. In the last row, 31 completes
  // 31/05/2023, which is sent; the month 06 then makes 31/06/2023, which doesn't exist and isn't
  // sent.
  it.each([
    // a box of 12/05/2023, the keys typed there, and the dates that are sent as complete
    [0, '3{Tab}{Tab}{Tab}', ['03/05/2023']],
    [1, '02{Tab}{Tab}', ['12/02/2023']],
    [0, '3106{Tab}{Tab}', ['31/05/2023']],
  ])('sends the date that is completed by leaving box %i after %s', async (at, keys, dates) => {
    const { type, told, boxes } = await show({ inputValue: '12/05/2023' });
    boxes()[at].click();
    await type(keys, at);
    expect(told('lxManualInput').map(([, date]) => date)).toEqual(dates);
  });

  // Empty values clear the boxes, but the partial "01/0" leaves them as they are, even without the
  // focus. For a period, an empty text clears both dates.
  it.each([
    // value written by the form over 12/05/2023 or 10:30, props; the texts of the boxes
    ['', {}, '. . .'],
    [null, {}, '. . .'],
    ['01/02/2024', {}, '01 02 2024'],
    ['01/0', {}, '12 05 2023'],
    ['14:05', hour, '14 05'],
    [{ start: '01/02/2024', end: '' }, period, '01 02 2024 . . .'],
    [{ start: '', end: '03/02/2024' }, period, '. . . 03 02 2024'],
    ['', period, '. . . . . .'],
  ])('shows the value that a form writes: %o with %o', async (ngModelVar, props, shown) => {
    const { setProps, texts } = await show({
      inputValue: props === hour ? '10:30' : '12/05/2023',
      secondDateValue: '13/05/2023',
      ...props,
    });
    await setProps({ ngModelVar });
    expect(texts()).toBe(shown);
  });

  it('shows a value that the form writes again over a half-erased one', async () => {
    const { root, setProps, type, texts } = await show({ ngModelVar: '12/05/2023' });
    await type('{Backspace}');
    expect(root.ngModelVar).toBe('1/05/2023');
    // The box still has the focus, but a complete date is accepted even then. The write counts as
    // a change because the field has stored "1/05/2023" in the property.
    await setProps({ ngModelVar: '12/05/2023' });
    expect(texts()).toBe('12 05 2023');
  });

  it.each([
    ['lundi', {}, '. . .', ''],
    ['5/3/2024', {}, '05 03 2024', '05/03/2024'],
    ['5/3/24', {}, '. . .', ''],
    ['matin', hour, '. .', ''],
  ])('reads the value "%s" with %o', async (inputValue, props, shown, value) => {
    const { root, texts } = await show({ inputValue, ...props });
    // The field also writes the text it has understood back to `inputValue`: "5/3/2024" gets its
    // zeros, and an unreadable text becomes empty.
    expect([texts(), root.inputValue]).toEqual([shown, value]);
  });

  it('accepts a day on the first tap when the calendar has no buttons', async () => {
    const { root, tapIcon, pick, picker, told, texts, inForm } = await show({ inputValue: '12/05/2023', hideCalendarButtons: true });
    await tapIcon();
    expect(picker()!.shadowRoot!.activeElement!.textContent).toBe('12');
    await pick('15');
    expect([picker(), texts(), inForm()]).toEqual([null, '15 05 2023', '15/05/2023']);
    expect(root.shadowRoot!.activeElement!.className).toContain('icon');
    // The complete list in its order: the tap, the accepted date, then the change. A choice in the
    // calendar sends no `update`, as nothing was typed.
    expect(told(...OWN)).toEqual(['emitDateSelected', 'emitDate', 'lxChange'].map((name) => [name, '15/05/2023']));
  });

  it('takes the first tap as the start of a period and the next one as its end', async () => {
    const { tapIcon, pick, told, texts } = await show({
      ...period,
      hideCalendarButtons: true,
      inputValue: '12/05/2023',
      secondDateValue: '20/05/2023',
    });
    await tapIcon();
    await pick('15');
    // The detail has no `end`, which clears the old end 20/05/2023. The calendar closes after this
    // tap and has to be opened again for the end.
    expect([texts(), told('emitDate')]).toEqual(['15 05 2023 . . .', [['emitDate', { start: '15/05/2023' }]]]);
    await tapIcon();
    await pick('18');
    expect([texts(), told('emitDate')]).toEqual(['15 05 2023 18 05 2023', [['emitDate', { start: '15/05/2023', end: '18/05/2023' }]]]);
  });

  it('changes the value only after a picker with buttons is confirmed', async () => {
    const { tapIcon, pick, told, texts, picker } = await show({ ...hour, inputValue: '10:30', isDateHidden: true });
    await tapIcon();
    await pick('11:00');
    await pick('Cancel');
    // Cancelling drops the tapped 11:00, but still sends `lxChange`, with the old time.
    expect([texts(), picker(), told('emitHour', 'lxChange')]).toEqual(['10 30', null, [['lxChange', '10:30']]]);
    await tapIcon();
    await pick('11:00');
    await pick('Confirm');
    expect(texts()).toBe('11 00');
    expect(told('emitHour', 'lxChange')).toEqual([
      ['emitHour', { time: '11:00' }],
      ['lxChange', '11:00'],
    ]);
  });

  it('sends one event for a tap on a disabled day', async () => {
    const { tapIcon, pick, told } = await show({ inputValue: '12/05/2023', maxDate: '12/05/2023' });
    await tapIcon();
    await pick('13');
    // The calendar's own event has the same name. The field stops it and sends one of its own; if
    // it let both through, the listener would count two.
    expect(told('selectedDisabledDate')).toHaveLength(1);
  });

  it('clears an incomplete date when the calendar opens, also in the form', async () => {
    const { tapIcon, type, texts, inForm } = await show({ inputValue: '12/05/2023' });
    // Leaves the year at 202. The picker can only show a complete date, so opening it empties all
    // three boxes and reports the change.
    await type('{Backspace}', 2);
    await tapIcon();
    expect([texts(), inForm()]).toEqual(['. . .', '']);
  });

  it('closes its picker on Escape, on a tap on its icon or beside it, and when the focus moves elsewhere', async () => {
    const { root, tapIcon, picker, told, boxes, waitForChanges } = await show();
    // Opens the picker, forgets the events of opening, closes it by `act` and returns how many
    // `lxBlur` events the closing sent.
    const closeBy = async (act: () => unknown) => {
      await tapIcon();
      expect(picker()).not.toBeNull();
      told();
      await act();
      await waitForChanges();
      expect(picker()).toBeNull();
      return told('lxBlur').length;
    };
    const other = document.createElement('button');
    root.after(other);
    expect(await closeBy(() => userEvent.keyboard('{Escape}'))).toBe(1);
    expect(root.shadowRoot!.activeElement!.className).toContain('icon');
    expect(await closeBy(tapIcon)).toBe(1);
    expect(await closeBy(() => boxes()[0].click())).toBe(1);
    // A click or focus outside the field closes the picker without `lxBlur`; closing it from
    // within the field sends one.
    expect(await closeBy(() => other.click())).toBe(0);
    expect(await closeBy(() => other.focus())).toBe(0);
    other.remove();

    // Some browsers don't focus a pressed button, but a focusable element around it, such as a modal.
    await tapIcon();
    root.dispatchEvent(new FocusEvent('focusout', { relatedTarget: document.body }));
    await waitForChanges();
    expect(picker()).not.toBeNull();
  });

  it('moves typed dates into the allowed range with `autoCheckMinMaxDate`', async () => {
    const { type, texts, inForm } = await show({ autoCheckMinMaxDate: true, minDate: '10/05/2023', maxDate: '20/05/2023' });
    await type('01052023');
    expect([texts(), inForm()]).toEqual(['10 05 2023', '10/05/2023']);
    // While the day is erased or only 3, the date is incomplete and isn't moved. Once it is 30,
    // 30/05/2023 is after the last day and becomes 20/05/2023.
    await type('{Backspace}{Backspace}30');
    expect([texts(), inForm()]).toEqual(['20 05 2023', '20/05/2023']);
  });

  it('with `enableBlurFlag`, keeps its value up to date, but sends no form events before a tap elsewhere', async () => {
    const { root, type, told, boxes } = await show({ enableBlurFlag: true });
    await type('12');
    boxes()[0].blur();
    expect([told('update', 'lxKeyUp', 'lxBlur', 'lxChange').map(([name]) => name), root.ngModelVar]).toEqual([
      ['update', 'update'],
      '12//',
    ]);
    document.body.click();
    // The second click must add nothing: the first one has already ended the suppression and sent
    // both events.
    document.body.click();
    expect(told(...OWN)).toEqual([
      ['lxBlur', '12//'],
      ['lxKeyUp', '12//'],
    ]);
    expect(await Promise.all([root.isTouched(), root.isDirty(), root.isPristine()])).toEqual([true, true, false]);
  });

  it('offers later days after the page has changed the maximum date', async () => {
    const { root, tapIcon, picker, waitForChanges } = await show({ inputValue: '12/05/2023', maxDate: '12/05/2023' });
    await tapIcon();
    await root.setDinamivallyMaxDate('30/05/2023');
    await waitForChanges();
    // May has 31 days, so with the new maximum only the 31st is still disabled. With the old one,
    // it would be the 13th to the 31st.
    expect(picker()!.shadowRoot!.querySelectorAll('.disabled:not(.outside)')).toHaveLength(1);
  });
});
