/*
 * Tests the half-hour picker in a browser by what it shows and sends. The `show` helper renders it
 * on 12/05/2023 unless a test sets another day. Its helpers query the shadow DOM anew at each
 * call, while two spies collect the picked and the confirmed times.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-time';

describe('lx-time', () => {
  async function show(props: object = {}) {
    const page = await render<HTMLLxTimeElement>(<lx-time setDateSelected="12/05/2023" {...props} />);
    const { root, spyOnEvent, waitForChanges } = page;
    const find = (selector: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(selector));
    const picks = spyOnEvent('selectedHour');
    const answers = spyOnEvent('hourOutput');
    return {
      ...page,
      picks: () => picks.events.map(({ detail }) => detail),
      answers: () => answers.events.map(({ detail }) => detail),
      title: () => find('#title')[0].textContent,
      hours: (selector = '') => find(`td${selector}`).map(({ textContent }) => textContent),
      // Finds cells by their text and arrows by their aria-label, one name after the other.
      tap: async (...names: string[]) => {
        for (const name of names) {
          find('td, button')
            .find(({ textContent, ariaLabel }) => textContent === name || ariaLabel === name)!
            .click();
          // The next name may depend on the cells or the day that this tap renders.
          await waitForChanges();
        }
      },
    };
  }

  // Bounds round down to half hours: 08:15 is slot 16 and 18:45 slot 37, which makes 22 cells.
  // 20:00 to 08:00 runs past midnight, and unreadable bounds give the whole day.
  it.each([
    [{}, 48, '00:00', '23:30'],
    [{ minHour: '08:15', maxHour: '18:45' }, 22, '08:00', '18:30'],
    [{ minHour: '20:00', maxHour: '08:00' }, 25, '20:00', '08:00'],
    [{ minHour: '10:00', maxHour: '10:00' }, 1, '10:00', '10:00'],
    [{ minHour: 'matin', maxHour: '30:00' }, 48, '00:00', '23:30'],
  ])('lists the half hours of %o', async (props, count, first, last) => {
    const { hours } = await show(props);
    expect([hours().length, hours()[0], hours().at(-1)]).toEqual([count, first, last]);
  });

  const date = '12/05/2023';
  // A time outside the list or disabled is never chosen, so Confirm sends nothing and only
  // "cancel" arrives. A chosen time is confirmed with the day then shown, not the day of the tap.
  it.each([
    [{ setTimeSelected: '10:45' }, [], [], [{ time: '10:30', date }]],
    [{ setTimeSelected: '10:45', maxHour: '09:00' }, [], [], []],
    [{}, ['09:00', 'Jour suivant'], [{ time: '09:00', date }], [{ time: '09:00', date: '13/05/2023' }]],
    [{ isDateHidden: true }, ['09:00'], [{ time: '09:00' }], [{ time: '09:00' }]],
    [{ hourDisabled: ['10:30 12/05/2023'] }, ['10:30'], [], []],
    // If the chosen half hour is disabled on the next day, it is unselected there, and stays unselected on the way back.
    [{ setTimeSelected: '10:30', hourDisabled: ['10:30 13/05/2023'] }, ['Jour suivant', 'Jour précédent'], [], []],
  ])('with %o, reports and confirms the chosen time after taps on %o', async (props, taps, picked, answer) => {
    const { tap, picks, answers } = await show(props);
    await tap(...taps, 'Confirm', 'Cancel');
    expect([picks(), answers()]).toEqual([picked, [...answer, 'cancel']]);
  });

  // Where the clocks go back on 27 October 2024, that day has 25 hours, so adding 24 hours to its
  // midnight would not leave it.
  it.each([
    ['26/10/2024', ['27 OCT. 2024', '28 OCT. 2024']],
    ['30/03/2024', ['31 MARS 2024', '01 AVR. 2024']],
  ])('moves on from %s by calendar days when the clocks change', async (setDateSelected, days) => {
    const { tap, title } = await show({ setDateSelected, locale: 'fr' });
    for (const day of days) {
      await tap('Jour suivant');
      expect(title()).toBe(day);
    }
  });

  it('moves by keyboard from the chosen time on', async () => {
    const { picks } = await show({ setTimeSelected: '10:30', autofocus: true });
    // 10:30 is cell 21; down adds the 4 columns and right adds 1, so the space key picks cell 26,
    // 13:00.
    await userEvent.keyboard('{ArrowDown}{ArrowRight} ');
    expect(picks()).toEqual([{ time: '13:00', date }]);
  });
});
