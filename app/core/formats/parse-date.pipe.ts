import { Pipe, PipeTransform } from '@angular/core';
import { parseDate } from './date-utils';

/** Converts a back end's text to a date: `claim.dateSaisie | parseDate: 'DDMMYYYY' | date: 'shortDate' : 'UTC'`. */
@Pipe({ name: 'parseDate' })
export class ParseDatePipe implements PipeTransform {
  transform(text: string, format: string): Date {
    return parseDate(text, format);
  }
}
