import { EventEmitter, h } from '@stencil/core';
import { minutesOf } from './dates';

/** Up to two ranges of opening hours, "HH:mm"; another text is shown as it is. */
interface Hours {
  time1?: string;
  time2?: string;
  time3?: string;
  time4?: string;
}

export interface OpeningHoursRow extends Hours {
  /** The day, or the days that the row stands for. */
  weekdays: string;
}

export interface WeekendHoursRow extends Hours {
  /** One day, or the first and the last one with "-" between them. */
  weekenddays: string;
  /** Shows the times also on other days. */
  openWeekend?: boolean;
}

export const ENGLISH_WEEK = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** What decides whether an office is open. */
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

/** The day ("YYYY-MM-DD") and time that it is at the office. */
function clockOf({ timeZone }: OfficeWeek) {
  // Swedish writes them in this order.
  const [day, time] = new Date().toLocaleString('sv-SE', { timeZone }).split(' ');
  return { day, weekday: new Date(day).getUTCDay(), minutes: minutesOf(time) };
}

/** Whether today is one of the weekend row's days; they may run past Saturday into Sunday. */
export function isWeekend(office: OfficeWeek): boolean {
  const { weekendTable, week } = office;
  const days = (weekendTable?.weekenddays ?? '').split('-').map((name) => (week ?? ENGLISH_WEEK).indexOf(name.trim()));
  const [first, last = first] = days;
  const today = clockOf(office).weekday;
  return first <= last ? first <= today && today <= last : last >= 0 && (today >= first || today <= last);
}

/** Whether the office is open now, both ends of a range included. */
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

/** A title, a badge that tells whether the office is open, and its hours. */
export const openingHours = (element: OpeningHours, office: OfficeWeek, badge: { text: string; color: string }) => (
  <div class={{ padded: element.padding }}>
    <div class="header">
      <span class={element.isTextSmall ? 'small' : 'big'}>{element.openingTime}</span>
      {element.badgeActive && <lx-badge badgeText={badge.text} backgroundColor={badge.color} onClick={element.checkEvent.emit} />}
    </div>
    <lx-day-table {...office} isTextSmall={element.isTextSmall} closedText={element.closedText} />
  </div>
);
