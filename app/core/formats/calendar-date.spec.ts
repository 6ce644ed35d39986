/*
 * Checks how dates are read, moved, compared and written, with the clock held at 22 December 2026,
 * 23:59 local time. Forms without a year and `today()` depend on that clock, so 2026, not a leap
 * year, decides the results for them.
 */
import { CalendarDate, getCurrentYearDueDate, shortDate } from './calendar-date';

const day = (text: string) => CalendarDate.read(text)!;

describe('a calendar date', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 22, 23, 59) }));
  afterEach(() => vi.useRealTimers());

  // A number loses its leading zero: 1042019 has seven digits, is padded to "01042019" and gives
  // 01/04/2019.
  it.each([
    ['26051960', '26/05/1960'],
    ['26/05/1960', '26/05/1960'],
    ['1960-05-26', '26/05/1960'],
    ['1960-05-26T00:00:00', '26/05/1960'],
    ['0801', '01/08/2026'],
    [1042019, '01/04/2019'],
    [12042019, '12/04/2019'],
    ['29022024', '29/02/2024'],
    ['29022026', '-'],
    ['0229', '-'],
    ['31/04/2026', '-'],
    ['00/01/2026', '-'],
    ['1/1/2026', '-'],
    ['', '-'],
    [null, '-'],
  ])('%s is shown as %s', (text, short) => expect(shortDate(text)).toBe(short));

  it.each([
    ['1001', '01 octobre'],
    [501, '01 mai'],
    ['0229', '29 février'],
    ['0230', '-'],
    ['1301', '-'],
    ['01102026', '-'],
    [undefined, '-'],
  ])('due every year on %s is shown as %s', (text, due) => expect(getCurrentYearDueDate(text)).toBe(due));

  // March minus one month has only 28 days in 2026, so day 31 becomes 28.
  it.each([
    [{ days: 90 }, '31/03/2026', '29/06/2026'],
    [{ months: -1 }, '31/03/2026', '28/02/2026'],
    [{ years: 1 }, '29/02/2024', '28/02/2025'],
    [{ years: -2 }, '01/01/2026', '01/01/2024'],
  ])('moved by %j from %s is %s', (step, from, to) => expect(String(day(from).plus(step))).toBe(to));

  it('can be compared and formatted', () => {
    // As texts, "31/12/2025" would sort after "01/01/2026"; `<` asks for the day number instead.
    expect(day('31122025') < day('01012026')).toBe(true);
    expect(+CalendarDate.today()).toBe(+day('22122026'));
    expect(day('01102026').toDate()).toEqual(new Date(2026, 9, 1));
    expect(day('01102026').format('dddd DD MMMM YYYY')).toBe('jeudi 01 octobre 2026');
    expect('le ' + day('01102026') + `, ${day('02102026')}`).toBe('le 01/10/2026, 02/10/2026');
  });
});
