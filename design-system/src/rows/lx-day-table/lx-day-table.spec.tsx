/*
 * Checks when an office counts as open, and how its hours and badge show that. Each test sets a
 * fake clock before it renders, because the elements work out their state while rendering. The
 * first two tests read the `isOpened` events and the row texts of `lx-day-table`; the last one
 * covers the badge of the two other opening-hours elements.
 */
import { afterEach, beforeEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../feedback/lx-badge/lx-badge';
import '../lx-opening-hours-per-day/lx-opening-hours-per-day';
import '../lx-opening-hours-table/lx-opening-hours-table';
import './lx-day-table';

const week = ['Dimanche', 'Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'];
/**
 * These dates must fall on the weekdays they are named after, since rows are matched by the name
 * of the day.
 */
const [saturday, sunday, monday, wednesday] = ['2024-03-02', '2024-03-03', '2024-03-04', '2024-03-06'];
const morning = { time1: '08:30', time2: '12:30' };
const day = { ...morning, time3: '13:30', time4: '17:30' };
/**
 * Saturday's times are in reverse order and "8:00" has no leading zero. The case at 09:00 still
 * expects open, as 09:00 lies between 8:00 and 14:00.
 */
const weekTable = [
  { weekdays: 'Lundi', ...day },
  { weekdays: 'Mercredi' },
  { weekdays: 'Samedi', time1: '', time3: '14:00', time4: '8:00' },
];

describe('opening hours', () => {
  // Fakes only `Date`; real timers keep running, so waiting for a rendering still works.
  beforeEach(() => vi.useFakeTimers({ toFake: ['Date'] }));
  afterEach(() => vi.useRealTimers());

  // `replace` with a string swaps only the first line break, which is enough for a row of two
  // ranges.
  const shown = (root: HTMLElement) => [...root.shadowRoot!.querySelectorAll('dd')].map(({ innerText }) => innerText.replace('\n', ', '));

  // The closing minute counts as open: 12:30:59 is, 12:31 is not. A weekend table that names the
  // day overrides its row, so Saturday without weekend hours is closed. Times without "Z" are in
  // the device's zone. 10:00Z is 11:00 in Paris but 06:00 in Martinique, before opening; Sunday
  // 22:00Z is already Monday 09:00 in Nouméa, so `closedDays` is compared with the office's own
  // date.
  it.each([
    // Date, time, further properties, and whether the office is open
    [monday, '08:30', {}, true],
    [monday, '12:30:59', {}, true],
    [monday, '12:31', {}, false],
    [monday, '13:30', {}, true],
    [saturday, '09:00', {}, true],
    [wednesday, '10:00', {}, false],
    [sunday, '10:00', {}, false],
    [monday, '10:00', { weekTable: [{ weekdays: 'Lundi', time1: 'Sur rendez-vous', time2: '' }] }, false],
    [monday, '10:00', { weekTable: [{ weekdays: 'Lundi', time1: '20:00', time2: '02:00' }] }, true],
    [wednesday, '17:30', { weekTable: [{ weekdays: 'Du lundi au vendredi', ...day }], singleView: true }, true],
    [saturday, '10:00', { weekendTable: { weekenddays: 'Samedi - Dimanche' } }, false],
    [sunday, '10:00', { weekendTable: { weekenddays: 'Samedi - Dimanche', ...morning } }, true],
    [monday, '10:00', { weekendTable: { weekenddays: 'Samedi - Dimanche' } }, true],
    [saturday, '09:00', { weekendTable: { weekenddays: 'Dimanche' } }, true],
    [monday, '10:00', { weekendTable: { weekenddays: '' } }, true],
    [monday, '10:00', { weekTable: undefined }, false],
    [monday, '10:00', { closedDays: [sunday, monday] }, false],
    [monday, '10:00Z', { timeZone: 'Europe/Paris' }, true],
    [monday, '10:00Z', { timeZone: 'America/Martinique' }, false],
    [sunday, '22:00Z', { timeZone: 'Pacific/Noumea', closedDays: [sunday] }, true],
    [sunday, '22:00Z', { timeZone: 'Pacific/Noumea', closedDays: [monday] }, false],
  ])('on %s at %s with %o, reports isOpened as %s', async (date, time, props, isOpen) => {
    vi.setSystemTime(`${date}T${time}`);
    const reported = vi.fn();
    // The spread comes after `weekTable`, so a case can replace the table, even with undefined.
    await render(<lx-day-table week={week} weekTable={weekTable} {...props} onIsOpened={({ detail }) => reported(detail)} />);
    // Checks the number of events as well as the value: a closed office must also report once, on
    // its first rendering.
    expect(reported.mock.calls).toEqual([[isOpen]]);
  });

  it.each([
    [monday, undefined, 'Fermé'],
    [monday, true, '08:30 - 12:30'],
    [sunday, undefined, '08:30 - 12:30'],
  ])('on %s with openWeekend %s, shows the weekend as %s', async (date, openWeekend, weekend) => {
    vi.setSystemTime(`${date}T10:00`);
    // Frozen, so an attempt by the component to change the caller's object would throw.
    const weekendTable = Object.freeze({ weekenddays: 'Samedi - Dimanche', ...morning, openWeekend });
    const { root } = await render(
      <lx-day-table week={week} weekTable={weekTable.slice(0, 2)} weekendTable={weekendTable} closedText="Fermé" />,
    );
    // The rows are Monday, Wednesday without hours, and the weekend.
    expect(shown(root)).toEqual(['08:30 - 12:30, 13:30 - 17:30', 'Fermé', weekend]);
  });

  it.each([
    ['lx-opening-hours-per-day', { openBadge: 'Ouvert', closedBadge: 'Fermé' }, [{ weekdays: 'Lundi', ...morning }]],
    ['lx-opening-hours-table', { open: 'Ouvert', closed: 'Fermé' }, { weekdays: 'Du lundi au vendredi', ...morning }],
  ])(
    '%s shows in its badge whether the office is open, also when the hours arrive late or the customer comes back',
    async (Element, props, weekTable) => {
      vi.setSystemTime(`${monday}T10:00`);
      const { root, setProps, spyOnEvent, waitForChanges } = await render<HTMLElement>(
        <Element week={week} badgeActive badgeBgColor="blue" {...props} />,
      );
      const badge = () => root.shadowRoot!.querySelector<HTMLLxBadgeElement>('lx-badge')!;
      // No hours have arrived yet, so the badge says closed, and its red wins over `badgeBgColor`.
      expect([badge().badgeText, badge().backgroundColor]).toEqual(['Fermé', 'red']);
      await setProps({ weekTable });
      expect([badge().badgeText, badge().backgroundColor]).toEqual(['Ouvert', 'green']);
      const check = spyOnEvent('checkEvent');
      badge().click();
      expect(check).toHaveReceivedEventTimes(1);
      vi.setSystemTime(`${monday}T13:00`);
      // Moving the fake clock triggers no rendering; this event stands for the customer returning
      // to the page, now past 12:30.
      document.dispatchEvent(new Event('visibilitychange'));
      await waitForChanges();
      expect(badge().badgeText).toBe('Fermé');
    },
  );
});
