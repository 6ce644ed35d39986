/*
 * Tests the form group without a component: which single message a pair of dates gets, and how its
 * values are read as days.
 */
import { CalendarDate } from 'app/core/formats/calendar-date';
import { dateRange } from './date-range';

describe('the two dates of a filter', () => {
  const messages = { required: 'empty', pattern: 'invalid', outOfRange: 'range' };
  const limits = { min: CalendarDate.read('05/03/2022'), max: CalendarDate.read('05/03/2024') };

  // The limits themselves are allowed. A missing date counts before an invalid one, and that
  // before the range: "5/03/2023" with "06/03/2024" gives "invalid".
  it.each([
    ['05/03/2022', '05/03/2024', undefined],
    ['04/03/2022', '05/03/2024', 'range'],
    ['05/03/2022', '06/03/2024', 'range'],
    ['', '06/03/2024', 'empty'],
    ['5/03/2023', '', 'empty'],
    ['5/03/2023', '06/03/2024', 'invalid'],
    ['30/02/2023', '01/03/2023', 'invalid'],
  ])('from %j to %j have the error message %s', (beginDate, endDate, message) => {
    const range = dateRange({ ...limits, messages });
    range.setValue({ beginDate, endDate });
    expect([range.message, range.valid]).toEqual([message, !message]);
  });

  it('may be empty if none is required', () => {
    // Months count from 0, so 1 is February. The time is dropped.
    const range = dateRange({ ...limits, end: new Date(2023, 1, 28, 23, 59), messages: { ...messages, required: undefined } });
    expect([range.valid, range.days.begin, String(range.days.end)]).toEqual([true, undefined, '28/02/2023']);
  });
});
