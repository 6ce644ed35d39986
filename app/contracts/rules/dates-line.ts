import { CalendarDate, getCurrentYearDueDate } from 'app/core/formats/calendar-date';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';

type Day = string | number | null | undefined;

/** Returns the line with the contract's start date and its yearly due date. */
export const datesLine = (start: Day, due: Day, unknownStart = ' '): InfoLine => ({
  label: 'contract.date.effective',
  value: String(CalendarDate.read(start) ?? unknownStart),
  beside: { label: 'contract.date.echeance', value: getCurrentYearDueDate(due) },
});
