import { CalendarDate } from 'app/core/formats/calendar-date';
import { NetworkType } from './network-types';

interface TimeSlot {
  /** Translation key. */
  text: string;
  /** Value in the request. */
  value: string;
  /** For today, the time slot is only offered before this time. */
  until: string;
  isClosedOnSaturday?: boolean;
}

const TEXTS = 'callbackRequest.form.section.availabilities.timeSlots';

/** The remote service centre has its own time slots, and also works on Saturdays. */
const REMOTE_CENTRE_SLOTS: TimeSlot[] = [
  { text: `${TEXTS}.8am`, value: '080000', until: '07:30' },
  { text: `${TEXTS}.noon`, value: '120000', until: '11:30' },
  { text: `${TEXTS}.6pm`, value: '180000', until: '17:30', isClosedOnSaturday: true },
];

const SLOTS: TimeSlot[] = [
  { text: `${TEXTS}.morning`, value: 'matin', until: '09:00' },
  { text: `${TEXTS}.afternoon`, value: 'après-midi', until: '14:00' },
];

const [SUNDAY, SATURDAY] = [0, 6];
const DAYS_OFFERED = 3;

/** Returns the time slots that are offered for a call on `day`. */
export function callbackSlots(day: CalendarDate, network: string | undefined, now: Date): TimeSlot[] {
  if (day < CalendarDate.at(now)) return [];
  const isRemoteCentre = network === NetworkType.PMC_IARD;
  const weekday = day.toDate().getDay();
  if (weekday === SUNDAY || (weekday === SATURDAY && !isRemoteCentre)) return [];
  const time = [now.getHours(), now.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');
  const isToday = +day === +CalendarDate.at(now);
  return (isRemoteCentre ? REMOTE_CENTRE_SLOTS : SLOTS).filter(
    ({ until, isClosedOnSaturday }) => !(isClosedOnSaturday && weekday === SATURDAY) && (!isToday || time < until),
  );
}

/** Returns the next days on which a call is possible. */
export function callbackDays(network: string | undefined, bankHolidays: readonly CalendarDate[], now: Date): CalendarDate[] {
  const isHoliday = (day: CalendarDate) => bankHolidays.some((holiday) => +holiday === +day);
  const days: CalendarDate[] = [];
  for (let day = CalendarDate.at(now); days.length < DAYS_OFFERED; day = day.plus({ days: 1 })) {
    if (!isHoliday(day) && callbackSlots(day, network, now).length) days.push(day);
  }
  return days;
}
