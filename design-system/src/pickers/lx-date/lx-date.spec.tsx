/*
 * Checks the calendar in a browser through its shadow DOM, events and properties. A shared helper
 * renders it with 5 March 2024 selected, spies on three events, and returns functions that read
 * the state or tap by visible text. The tables pair properties and taps with the expected outcome.
 * Unless a row sets another date, its day numbers and counts rest on the layout of March 2024.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-date';

describe('lx-date', () => {
  async function show(props: object = {}) {
    // The props come after the default date, so a row can replace it, even with null or an empty
    // string.
    const page = await render<HTMLLxDateElement>(<lx-date setDateSelected="05/03/2024" {...props} />);
    const { root, spyOnEvent, waitForChanges } = page;
    const find = (selector: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(selector));
    const picks = spyOnEvent('selectedDate');
    const answers = spyOnEvent('dateOutPut');
    const refused = spyOnEvent('selectedDisabledDate');
    return {
      ...page,
      // These are functions, so that each call reads the events and cells as they are after the
      // latest taps.
      picks: () => picks.events.map(({ detail }) => detail),
      answers: () => answers.events.map(({ detail }) => detail),
      refused: () => refused.events.map(({ detail }) => detail.item.getDate()),
      title: () => find('#title')[0].textContent,
      days: (selector = '') => find(`td${selector}`).map(({ textContent }) => Number(textContent)),
      isDisabled: (name: string) => find(`[aria-label="${name}"]`)[0].ariaDisabled === 'true',
      /** Taps days of the month, days of other months ("+1"), years or buttons. */
      tap: async (...names: string[]) => {
        for (const name of names) {
          // Searches from the end, so the last match is tapped. The plus sign limits the search to
          // days outside the month: "+1" in March 2024 is 1 April.
          const cells = find(name.startsWith('+') ? 'td.outside' : 'td:not(.outside), button').reverse();
          cells.find(({ textContent, ariaLabel }) => textContent === name.replace('+', '') || ariaLabel === name)!.click();
          // The next name may exist only after this render: "2023" appears once a tap on "Mar
          // 2024" has opened the years.
          await waitForChanges();
        }
      },
    };
  }

  it.each([
    // month, Monday first; cells before the month, number of cells
    ['01/02/2015', false, 0, 42],
    ['01/02/2022', true, 1, 49],
    ['01/02/2016', true, 0, 49],
    ['01/09/2024', true, 6, 42],
  ])('shows the month of %s, Monday first: %s', async (setDateSelected, isMondayFirst, leading, count) => {
    // Cells before the month hold late days of the previous one, so the first 1 is the month's
    // own. Its index is the number of leading cells: 6 for September 2024, which begins on a
    // Sunday.
    const { days } = await show({ setDateSelected, isMondayFirst });
    expect([days().indexOf(1), days().length]).toEqual([leading, count]);
  });

  // A chosen day is sent as padded text, so 5/3/2024 comes back as 05/03/2024. With no chosen day,
  // `setDateSelected` is sent as it is, hence the empty string and null. 29 February becomes 28
  // February in 2023, which has no 29th.
  it.each([
    [{ setDateSelected: '5/3/2024' }, [], '05/03/2024'],
    [{ setDateSelected: '' }, [], ''],
    [{ setDateSelected: null }, [], null],
    [{}, ['12'], '12/03/2024'],
    [{}, ['Mar 2024', '2023'], '05/03/2023'],
    [{ setDateSelected: '29/02/2024' }, ['Feb 2024', '2023'], '28/02/2023'],
    // If the chosen day is disabled in the new year, the original date is confirmed.
    [{ maxDate: '04/03/2025' }, ['Mar 2024', '2025'], '05/03/2024'],
    [{ dateDisable: ['05/03/2023'] }, ['12', '5', 'Mar 2024', '2023'], '05/03/2024'],
  ])('with %o and taps on %o, confirms %s', async (props, taps, answer) => {
    const { tap, answers } = await show(props);
    await tap(...taps, 'Confirm');
    expect(answers()).toEqual([answer]);
  });

  const [start10, start5] = [{ start: '10/03/2024' }, { start: '05/03/2024' }];
  // After a start is picked, taps keep setting the end, so 10, 12, 14 ends on the 14th; a day
  // before the start becomes a new start instead. With both ends given, the first tap moves the
  // start: the 10th keeps an end on the 20th but clears one on the 5th. The button's label and
  // date have no space between them, which explains "Start date05/03/2024".
  it.each([
    ['', '', ['10', '5'], [start10, start5], { ...start5, end: '' }],
    ['', '', ['10', '10'], [start10, { ...start10, end: '10/03/2024' }], { ...start10, end: '10/03/2024' }],
    [
      '',
      '',
      ['10', '12', '14'],
      [start10, { ...start10, end: '12/03/2024' }, { ...start10, end: '14/03/2024' }],
      { ...start10, end: '14/03/2024' },
    ],
    ['05/03/2024', '20/03/2024', ['10'], [start10], { ...start10, end: '20/03/2024' }],
    ['01/03/2024', '05/03/2024', ['10'], [start10], { ...start10, end: '' }],
    ['05/03/2024', '', ['10'], [{ ...start5, end: '10/03/2024' }], { ...start5, end: '10/03/2024' }],
    ['05/03/2024', '', ['Start date05/03/2024', '10'], [start10], { ...start10, end: '' }],
  ])('changes the period that begins on "%s" and ends on "%s" by taps on %o', async (startDate, endDate, taps, picked, answer) => {
    const { tap, picks, answers } = await show({ twoDate: true, startDate, endDate });
    await tap(...taps, 'Confirm');
    expect([picks(), answers()]).toEqual([picked, [answer]]);
  });

  // March 2024 has five Saturdays and five Sundays, hence 10. An arrow is disabled only if the
  // whole neighbouring month is out of range, so single disabled days and weekends leave both
  // enabled.
  it.each([
    [{ minDate: '10/03/2024' }, 9, [true, false]],
    [{ maxDate: '10/03/2024' }, 21, [false, true]],
    [{ dateDisable: ['05/03/2024'] }, 1, [false, false]],
    [{ weekendDisabled: true, areDaysOfOtherMonthsSelectable: true }, 10, [false, false]],
  ])('refuses the days that %o excludes', async (props, count, arrows) => {
    const { tap, days, picks, refused, isDisabled } = await show(props);
    // Days of other months are marked as disabled too, so they are left out of the count.
    const excluded = days('.disabled:not(.outside)');
    expect(excluded).toHaveLength(count);
    await tap(String(excluded[0]), 'Cancel');
    expect([refused(), picks()]).toEqual([[excluded[0]], []]);
    expect(['Mois précédent', 'Mois suivant'].map(isDisabled)).toEqual(arrows);
  });

  it('accepts a day of the next month, and shows this month, only with `areDaysOfOtherMonthsSelectable`', async () => {
    const { tap, picks, refused, title, setProps, days } = await show();
    await tap('+1');
    expect([refused(), title()]).toEqual([[1], 'Mar 2024']);
    await setProps({ areDaysOfOtherMonthsSelectable: true });
    await tap('+1');
    expect([picks(), title(), days('.selected')]).toEqual([['01/04/2024'], 'Apr 2024', [1]]);
  });

  it('applies a new last day at once', async () => {
    const { root, waitForChanges, days, isDisabled } = await show();
    await root.newMax('29/03/2024');
    await waitForChanges();
    expect([days('.disabled:not(.outside)'), isDisabled('Mois suivant')]).toEqual([[30, 31], true]);
  });

  // The start must be less than the end. A range of 2020 to 2020 therefore falls back to 1951 to
  // 2050, which is also written back to the properties.
  it.each([
    [{ startYear: 2020, endYear: 2020 }, [1951, 2050]],
    [{ startYear: 2020, endYear: 2030 }, [2020, 2030]],
  ])('lists the years of %o', async (props, span) => {
    const { root, tap, days } = await show(props);
    await tap('Mar 2024');
    expect([days()[0], days().at(-1)]).toEqual(span);
    expect([root.startYear, root.endYear]).toEqual(span);
  });

  it('can be seen as a whole once it has opened at the lower edge of the window', async () => {
    // The margin leaves only about 150 pixels for the calendar above the window's lower edge.
    const { root } = await show({ autofocus: true, style: { display: 'block', marginTop: `${innerHeight - 150}px` } });
    expect(root.getBoundingClientRect().bottom).toBeLessThanOrEqual(innerHeight);
  });

  it('moves through days, months and years by keyboard', async () => {
    const { root, picks, waitForChanges } = await show({ autofocus: true, maxDate: '20/04/2024' });
    // ArrowDown goes to 12 March and the first PageDown to 12 April. The second does nothing,
    // because May begins after `maxDate`.
    await userEvent.keyboard('{ArrowDown}{PageDown}{PageDown}{Enter}');
    expect(picks()).toEqual(['12/04/2024']);
    root.shadowRoot!.querySelector<HTMLElement>('.month')!.focus();
    await userEvent.keyboard('{Enter}');
    await waitForChanges();
    // The Tabs go past the next-month arrow into the years. ArrowLeft moves to 2023, and Enter
    // closes the list and returns the focus to the same day in that year.
    await userEvent.keyboard('{Tab}{Tab}{ArrowLeft}{Enter}');
    await waitForChanges();
    expect(root.shadowRoot!.activeElement!.ariaLabel).toBe('Wednesday, April 12, 2023');
  });
});
