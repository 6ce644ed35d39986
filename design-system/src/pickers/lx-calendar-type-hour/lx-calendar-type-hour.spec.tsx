/*
 * These tests check which half hours the picker disables, selects and reports, and how it moves
 * between days. `show` renders it on 5 March 2024 unless a test passes another day, listens to
 * both events and offers `tap`, which finds a cell or arrow by its text or label.
 */
import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../../shared/platform';
import './lx-calendar-type-hour';

describe('lx-calendar-type-hour', () => {
  // Without this, the faked iPhone would stay in place for tests that run afterwards.
  afterEach(() => vi.restoreAllMocks());

  async function show(props: object = {}) {
    const page = await render<HTMLLxCalendarTypeHourElement>(<lx-calendar-type-hour setDateSelected="05/03/2024" {...props} />);
    const { root, spyOnEvent, waitForChanges } = page;
    const find = (selector: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(selector));
    return {
      ...page,
      chosen: spyOnEvent('hourOutPut'),
      moved: spyOnEvent('dateOutPut'),
      list: find('#container-scroll')[0],
      slots: (selector: string) => find(`td${selector}`).map(({ textContent }) => textContent),
      tap: async (name: string) => {
        find('td, button')
          .find(({ textContent, ariaLabel }) => textContent === name || ariaLabel === name)!
          .click();
        await waitForChanges();
      },
    };
  }

  it.each([
    [{ hourDisabled: ['10:30', '11:00 05/03/2024', '10:15'] }, ['10:30', '11:00'], ['10:30']],
    [{ minHour: '01:15 05/03/2024' }, ['00:00', '00:30', '01:00'], []],
    [{ minHour: '00:30', maxHour: '22:45' }, ['00:00', '23:00', '23:30'], ['00:00', '23:00', '23:30']],
    [{ minHour: '', maxHour: '' }, [], []],
  ])('with %o, excludes %o, and %o on the next day', async (props, today, tomorrow) => {
    const { slots, tap, moved } = await show(props);
    expect(slots('.disabled')).toEqual(today);
    await tap('Jour suivant');
    expect(slots('.disabled')).toEqual(tomorrow);
    const { minCheck, ...day } = moved.lastEvent!.detail;
    expect(day).toEqual({ day: 6, month: 3, year: 2024 });
    // A `status` of true means disabled, so the count must match the disabled cells of the new
    // day.
    expect(minCheck.filter(({ status }: { status: boolean }) => status)).toHaveLength(tomorrow.length);
  });

  it.each([
    ['31/12/2024', 'Jour suivant', { day: 1, month: 1, year: 2025 }],
    ['01/03/2024', 'Jour précédent', { day: 29, month: 2, year: 2024 }],
    ['27/10/2024', 'Jour suivant', { day: 28, month: 10, year: 2024 }],
  ])('moves on from %s by calendar days', async (setDateSelected, arrow, day) => {
    const { tap, moved } = await show({ setDateSelected });
    await tap(arrow);
    expect(moved.lastEvent!.detail).toMatchObject(day);
  });

  it.each([
    ['14:45', ['14:30']],
    ['14:29', ['14:00']],
    ['', ['09:30']],
    ['25:00', ['09:30']],
  ])('opens with the half hour of "%s", or with the current one', async (setTimeSelected, selected) => {
    const { slots } = await show({ setTimeSelected, setCustomCurrentHour: 9, setCustomCurrentMinute: 59 });
    expect([slots('.selected'), slots('.now')]).toEqual([selected, ['09:30']]);
  });

  it('reports a tapped half hour with its day, and ignores an excluded one', async () => {
    const { tap, chosen, slots } = await show({ hourDisabled: ['10:00'] });
    await tap('09:30');
    await tap('10:00');
    expect(chosen.events.map(({ detail }) => detail)).toEqual([{ hour: '09:30', date: [{ day: 5, month: 3, year: 2024 }] }]);
    expect(slots('.selected')).toEqual(['09:30']);
  });

  it('scrolls to the half hour that is typed into the field on an iPhone', async () => {
    // Has to come before the rendering, since the platform is asked after each render and decides
    // whether the list scrolls.
    vi.spyOn(platform, 'ios').mockReturnValue(true);
    const { list, setProps, slots } = await show({ setTimeSelected: '00:00' });
    await setProps({ setTimeSelected: '14:45' });
    expect(slots('.selected')).toEqual(['14:30']);
    expect(list.scrollTop).toBeGreaterThan(200);
  });
});
