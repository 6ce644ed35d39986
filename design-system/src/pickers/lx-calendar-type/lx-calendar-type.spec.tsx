/*
 * These tests check the month grid, the choice of a day by tap or key, and the month shown at
 * first. `show` renders the calendar on 5 March 2024 unless a test passes another day, records
 * chosen and refused days separately, and gives access to the title and the day numbers.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-calendar-type';

describe('lx-calendar-type', () => {
  async function show(props: object = {}) {
    const page = await render<HTMLLxCalendarTypeElement>(<lx-calendar-type setDateSelected="05/03/2024" {...props} />);
    const { root, spyOnEvent, waitForChanges } = page;
    const find = (selector: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(selector));
    return {
      ...page,
      chosen: spyOnEvent('dateOutPut'),
      refused: spyOnEvent('selectedDisabledDate'),
      title: () => find('#title')[0].textContent,
      days: (selector = '') => find(`td${selector}`).map(({ textContent }) => Number(textContent)),
      tap: async (name: string) => {
        // Days of the neighbouring months repeat numbers of this one. Without the exclusion, "29"
        // in March 2024 would find 29 February first.
        find('td:not(.outside), button')
          .find(({ textContent, ariaLabel }) => textContent === name || ariaLabel === name)!
          .click();
        await waitForChanges();
      },
    };
  }

  it.each([
    // a day of the month shown, whether weeks start on Monday; then the days before the month, the days after it, and the number of cells
    ['01/02/2026', false, '', '1 to 7', 35],
    ['01/02/2026', true, '26 to 31', '1 to 8', 42],
    ['01/03/2024', false, '25 to 29', '1 to 6', 42],
    ['01/09/2024', true, '26 to 31', '1 to 6', 42],
    ['01/06/2024', true, '27 to 31', '1 to 7', 42],
  ])('shows the month of %s in whole weeks, Monday first: %s', async (setDateSelected, isMondayFirst, before, after, count) => {
    const { days } = await show({ setDateSelected, isMondayFirst });
    const span = (list: number[]) => (list.length ? `${list[0]} to ${list.at(-1)}` : '');
    const all = days();
    const first = all.indexOf(1);
    // The second 1 in the grid starts the next month, so each case needs days after its month.
    expect([span(all.slice(0, first)), span(all.slice(all.indexOf(1, first + 1))), all.length]).toEqual([before, after, count]);
  });

  it('reports a tapped day, and refuses days outside the limits or in `dateDisable`', async () => {
    const { tap, chosen, refused, days } = await show({ minDate: '04/03/2024', maxDate: '07/03/2024', dateDisable: ['06/03/2024'] });
    expect(days(':not(.outside, .disabled)')).toEqual([4, 5, 7]);
    for (const day of ['3', '6', '7', '8']) await tap(day);
    expect(refused.events.map(({ detail }) => detail)).toEqual(['03/03/2024', '06/03/2024', '08/03/2024']);
    expect(chosen.events.map(({ detail }) => detail)).toEqual(['07/03/2024']);
    expect(days('.selected')).toEqual([7]);
    await tap('Mois suivant');
    await tap('Mois précédent');
    // Turning the month drops the tapped day, so the selection returns to `setDateSelected`, the
    // 5th.
    expect(days('.selected')).toEqual([5]);
  });

  it.each([
    ['31/02/2024', 'March 2024', []],
    ['xx/yy/2024', 'June 2025', []],
    ['', 'June 2025', [12]],
  ])('opened with "%s", shows %s', async (setDateSelected, title, selected) => {
    const now = { setCustomCurrentDay: 12, setCustomCurrentMonth: 6, setCustomCurrentYear: 2025 };
    const page = await show({ setDateSelected, ...now });
    expect([page.title(), page.days('.selected')]).toEqual([title, selected]);
  });

  it.each([
    ['{ArrowLeft}{ArrowUp}', '26 February 2024'],
    ['{PageDown}{ArrowDown}', '12 April 2024'],
    ['{Home}', '3 March 2024'],
    ['{End}', '9 March 2024'],
    ['{Shift>}{PageUp}{/Shift}', '5 March 2023'],
  ])('moves the focus by the keys %s to %s', async (keys, label) => {
    const { root, chosen, waitForChanges } = await show({ autofocus: true });
    await userEvent.keyboard(keys);
    await waitForChanges();
    // Focus is read inside the shadow root, because the document would only name the host element.
    expect(root.shadowRoot!.activeElement!.ariaLabel).toBe(label);
    await userEvent.keyboard('{Enter}');
    expect(chosen).toHaveReceivedEventTimes(1);
  });
});
