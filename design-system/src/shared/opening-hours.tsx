import { EventEmitter, h } from '@stencil/core';
import { minutesOf } from './dates';

/** Up to two ranges of opening hours: from `time1` to `time2` and from `time3` to `time4`, as "HH:mm". Any other text is shown as it is. */
interface Hours {
  time1?: string;
  time2?: string;
  time3?: string;
  time4?: string;
}

export interface OpeningHoursRow extends Hours {
  /** The day or days for which the row gives the hours. */
  weekdays: string;
}

export interface WeekendHoursRow extends Hours {
  /** One day, or the first and the last day with "-" between them. */
  weekenddays: string;
  /** Shows the hours of the weekend on other days, too. */
  openWeekend?: boolean;
}

export const ENGLISH_WEEK = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** The data that decide whether an office is open. */
export interface OfficeWeek {
  weekTable?: OpeningHoursRow[];
  weekendTable?: WeekendHoursRow;
  week?: string[];
  singleView?: boolean;
  timeZone?: string;
  closedDays?: readonly string[];
}

export const rangesOf = ({ time1, time2, time3, time4 }: Hours) => [
  [time1, time2],
  [time3, time4],
];

export const hasTimes = (hours: Hours): boolean => rangesOf(hours).flat().some(Boolean);

/** Returns the current day ("YYYY-MM-DD"), weekday and time at the office. */
function clockOf({ timeZone }: OfficeWeek) {
  // The Swedish format is "YYYY-MM-DD HH:mm:ss".
  const [day, time] = new Date().toLocaleString('sv-SE', { timeZone }).split(' ');
  return { day, weekday: new Date(day).getUTCDay(), minutes: minutesOf(time) };
}

/** Returns whether today is one of the days in the weekend row, which may run from Saturday into Sunday. */
export function isWeekend(office: OfficeWeek): boolean {
  const { weekendTable, week } = office;
  const days = (weekendTable?.weekenddays ?? '').split('-').map((name) => (week ?? ENGLISH_WEEK).indexOf(name.trim()));
  const [first, last = first] = days;
  const today = clockOf(office).weekday;
  return first <= last ? first <= today && today <= last : last >= 0 && (today >= first || today <= last);
}

/** Returns whether the office is open now. Both ends of a range count as open. */
export function isOpen(office: OfficeWeek): boolean {
  const { weekTable, weekendTable, week, singleView, closedDays } = office;
  const { day, weekday, minutes: now } = clockOf(office);
  if (closedDays?.includes(day)) return false;
  const today = (week ?? ENGLISH_WEEK)[weekday];
  const row = isWeekend(office) ? weekendTable : singleView ? weekTable?.[0] : weekTable?.find(({ weekdays }) => weekdays === today);
  return rangesOf(row ?? {}).some((range) => {
    const ends = range.map(minutesOf);
    return Math.min(...ends) <= now && now <= Math.max(...ends);
  });
}

interface OpeningHours {
  openingTime?: string;
  isTextSmall?: boolean;
  padding: boolean;
  badgeActive?: boolean;
  closedText?: string;
  checkEvent: EventEmitter<MouseEvent>;
}

/** Draws a title, an optional badge that tells whether the office is open, and the office's hours. */
export const openingHours = (element: OpeningHours, office: OfficeWeek, badge: { text: string; color: string }) => (
  <div class={{ padded: element.padding }}>
    <div class="header">
      <span class={element.isTextSmall ? 'small' : 'big'}>{element.openingTime}</span>
      {element.badgeActive && <lx-badge badgeText={badge.text} backgroundColor={badge.color} onClick={element.checkEvent.emit} />}
    </div>
    <lx-day-table {...office} isTextSmall={element.isTextSmall} closedText={element.closedText} />
  </div>
);
