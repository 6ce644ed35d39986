import { Pipe, PipeTransform } from '@angular/core';
import type { Dayjs } from 'dayjs';
import { parseDate } from './date-utils';

/** A back end's date text as a date: `(claim.dateSaisie | parseDate: 'DDMMYYYY').format('DD/MM/YYYY')`. */
@Pipe({ name: 'parseDate' })
export class ParseDatePipe implements PipeTransform {
  transform(text: string, format: string): Dayjs {
    return parseDate(text, format);
  }
}
