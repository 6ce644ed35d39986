import { Pipe, PipeTransform } from '@angular/core';
import { FOOTNOTE_MARK_PATTERN } from '../area-constants';
import { CalendarDate, getCurrentYearDueDate } from './calendar-date';
import { capitalizeFirstWord, formatSocialSecurityNumber } from './string-utils';

type Text = string | null | undefined;

/** Keeps the line breaks of a text. Use it before `safeHtml`. */
@Pipe({ name: 'convertNewlineCharToBrElement' })
export class ConvertNewlineCharToBrElementPipe implements PipeTransform {
  transform(text: Text): string {
    return (text ?? '').replaceAll('\n', '<br>');
  }
}

/** Shows footnote marks such as "(1)" and "(*)" as superscript. Use it before `safeHtml`. */
@Pipe({ name: 'convertSuperscriptElement' })
export class ConvertSuperscriptElementPipe implements PipeTransform {
  transform(text: Text): string {
    return (text ?? '').replace(new RegExp(FOOTNOTE_MARK_PATTERN, 'g'), '<sup class="super">$&</sup>');
  }
}

@Pipe({ name: 'capitalizeFirstWord' })
export class CapitalizeFirstWordPipe implements PipeTransform {
  transform<T extends Text>(text: T): T {
    return capitalizeFirstWord(text);
  }
}

@Pipe({ name: 'securityNumber' })
export class SecurityNumberPipe implements PipeTransform {
  transform(text: Text): string {
    return formatSocialSecurityNumber(text ?? '');
  }
}

/** Converts a back end's date for Angular's date pipe, which shows nothing for null. */
@Pipe({ name: 'convertTerminationDateToDate' })
export class ConvertTerminationDateToDatePipe implements PipeTransform {
  transform(text: Text): Date | null {
    return CalendarDate.read(text)?.toDate() ?? null;
  }
}

@Pipe({ name: 'getCurrentYearDueDate' })
export class GetCurrentYearDueDatePipe implements PipeTransform {
  transform(monthAndDay: Text): string {
    return getCurrentYearDueDate(monthAndDay);
  }
}
