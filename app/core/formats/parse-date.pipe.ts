import { Pipe, PipeTransform } from '@angular/core';
import { parseDate } from './date-utils';

/** A back end's date text as a date: `claim.dateSaisie | parseDate: 'DDMMYYYY' | date: 'shortDate' : 'UTC'`. */
@Pipe({ name: 'parseDate' })
export class ParseDatePipe implements PipeTransform {
  transform(text: string, format: string): Date {
    return parseDate(text, format);
  }
}
