import { Pipe, PipeTransform } from '@angular/core';
import type { Dayjs, ManipulateType } from 'dayjs';
import { isMoreRecentThan } from './date-utils';

/** Marks what is new: `document.date | parseDate: 'DDMMYYYY' | isMoreRecentThan: 1 : 'month'`. */
@Pipe({ name: 'isMoreRecentThan' })
export class IsMoreRecentThanPipe implements PipeTransform {
  transform(date: Dayjs | Date, amount: number, unit: ManipulateType): boolean {
    return isMoreRecentThan(date, amount, unit);
  }
}
