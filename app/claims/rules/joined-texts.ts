import { CalendarDate } from 'app/core/formats/calendar-date';

/** Separator of texts that the claims engine joins into one: an insurer's codes and name, a file's name and URL, the lines of a message. */
const BAR = '|';

export const splitParts = (text: string | null | undefined): string[] => (text ?? '').split(BAR);
/**
 * Joins texts with the separator. A bar within a text, such as a file name, is replaced with a space, as it would shift the parts after it.
 */
export const joinParts = (parts: readonly (string | null | undefined)[]): string =>
  parts.map((part) => part?.replaceAll(BAR, ' ')).join(BAR);

export const insurerName = (answer: string): string | undefined => splitParts(answer)[2];

export const fileName = (answer: string): string => splitParts(answer)[0];

/** Converts "YYYY-MM-DD" to "DD/MM/YYYY". Returns undefined for anything else. */
export const setECLDateFomat = (text: string): string | undefined =>
  /^\d{4}-\d\d-\d\d$/.test(text) ? CalendarDate.read(text)?.toString() : undefined;

/** Converts a typed date to "YYYY-MM-DD". Returns undefined for anything else. */
export const unSetECLDateFomat = (text: string): string | undefined =>
  text.includes('/') ? CalendarDate.read(text)?.format('YYYY-MM-DD') : undefined;
