import { Pipe, PipeTransform } from '@angular/core';
import { isMoreRecentThan } from './date-utils';

/** Whether a date is recent, to mark what is new: `document.date | parseDate: 'DDMMYYYY' | isMoreRecentThan: 1 : 'month'`. */
@Pipe({ name: 'isMoreRecentThan' })
export class IsMoreRecentThanPipe implements PipeTransform {
  transform(date: Date, amount: number, unit: Parameters<typeof isMoreRecentThan>[2]): boolean {
    return isMoreRecentThan(date, amount, unit);
  }
}
