import { CalendarDate, getCurrentYearDueDate } from 'app/core/formats/calendar-date';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';

type Day = string | number | null | undefined;

/** Since when a contract runs, blank where nobody knows, and the day on which it falls due each year. */
export const datesLine = (start: Day, due: Day): InfoLine => ({
  label: 'contract.date.effective',
  value: String(CalendarDate.read(start) ?? ' '),
  beside: { label: 'contract.date.echeance', value: getCurrentYearDueDate(due) },
});
