/*
 * Checks the days and time slots on offer in the minutes around each closing time, for a network
 * with the ordinary slots and for the remote centre.
 */
import { CalendarDate } from 'app/core/formats/calendar-date';
import { callbackDays, callbackSlots } from './callback-times';

const HOLIDAYS = ['2026-12-25'].map((day) => CalendarDate.read(day)!);

// On Thursday 24 December at 14:00 both slots of that day have closed. The 25th is a holiday and a
// weekend follows, so Monday the 28th comes first.
it.each([
  ['AGENT', '2026-12-14T13:59', 'lundi 14, mardi 15, mercredi 16'],
  ['AGENT', '2026-12-14T14:00', 'mardi 15, mercredi 16, jeudi 17'],
  ['AGENT', '2026-12-24T14:00', 'lundi 28, mardi 29, mercredi 30'],
  ['PMC_IARD', '2026-12-11T17:29', 'vendredi 11, samedi 12, lundi 14'],
  ['PMC_IARD', '2026-12-11T17:30', 'samedi 12, lundi 14, mardi 15'],
  ['PMC_IARD', '2026-12-12T11:29', 'samedi 12, lundi 14, mardi 15'],
  ['PMC_IARD', '2026-12-12T11:30', 'lundi 14, mardi 15, mercredi 16'],
])('customers of %s who ask on %s can choose the days %s', (network, now, days) => {
  const found = callbackDays(network, HOLIDAYS, new Date(now));
  expect(found.map((day) => day.format('dddd DD')).join(', ')).toBe(days);
});

// An empty string means that no slot is left, here because the day is already over. The 19th is a
// Saturday, without the evening slot.
it.each([
  ['AGENT', '2026-12-14', '2026-12-14T08:59', 'matin après-midi'],
  ['AGENT', '2026-12-14', '2026-12-14T10:00', 'après-midi'],
  ['AGENT', '2026-12-15', '2026-12-14T18:00', 'matin après-midi'],
  ['AGENT', '2026-12-14', '2026-12-15T08:30', ''],
  ['PMC_IARD', '2026-12-14', '2026-12-14T12:00', '180000'],
  ['PMC_IARD', '2026-12-19', '2026-12-14T12:00', '080000 120000'],
])('customers of %s can choose a time slot on %s when they ask on %s: %s', (network, day, now, slots) => {
  const found = callbackSlots(CalendarDate.read(day)!, network, new Date(now));
  expect(found.map(({ value }) => value).join(' ')).toBe(slots);
});
