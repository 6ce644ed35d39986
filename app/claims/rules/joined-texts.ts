import { CalendarDate } from 'app/core/formats/calendar-date';

/** The engine puts several texts into one: an insurer's codes and name, a file's name and address, the lines of a message. */
const BAR = '|';

export const splitParts = (text: string | null | undefined): string[] => (text ?? '').split(BAR);
/** A bar within a text, as the name of a file may hold, would shift all that follows. */
export const joinParts = (parts: readonly (string | null | undefined)[]): string =>
  parts.map((part) => part?.replaceAll(BAR, ' ')).join(BAR);

export const insurerName = (answer: string): string | undefined => splitParts(answer)[2];

export const fileName = (answer: string): string => splitParts(answer)[0];

/** "YYYY-MM-DD" as customers read and type it; nothing for what is no day in this form. */
export const setECLDateFomat = (text: string): string | undefined =>
  /^\d{4}-\d\d-\d\d$/.test(text) ? CalendarDate.read(text)?.toString() : undefined;

/** And back. */
export const unSetECLDateFomat = (text: string): string | undefined =>
  text.includes('/') ? CalendarDate.read(text)?.format('YYYY-MM-DD') : undefined;
