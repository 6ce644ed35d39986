import { dayText, minutesOf, readDay, timeText } from '../../shared/dates';
import { BoxKind, correctBox } from './corrections';
import type { DateValue } from './lx-input-date';

const DATE: BoxKind[] = ['day', 'month', 'year'];
const HOUR: BoxKind[] = ['hour', 'minute'];

/**
 * Matches complete dates and times, which are shown unchanged. So a date that doesn't exist stays visible beside the form's error message.
 */
const TYPED = /^\d\d(\/\d\d\/\d{4}|:\d\d)$/;

/** Converts a date, a period or a time to the texts of its boxes and back. A period has two parts, 0 and 1, whose texts are in one list. */
export class BoxLayout {
  constructor(
    private readonly isHour: boolean,
    readonly isRange: boolean,
  ) {}

  get kinds(): BoxKind[] {
    if (this.isHour) return HOUR;
    return this.isRange ? [...DATE, ...DATE] : DATE;
  }

  /** Sign between the boxes, and between the numbers of the value. */
  get sign(): string {
    return this.isHour ? ':' : '/';
  }

  /** Number of characters of a complete date or time. */
  get length(): number {
    return this.isHour ? 5 : 10;
  }

  textOf(texts: string[], part: number): string {
    if (this.isHour) return texts.join(':').replace(/:$/, '');
    const date = texts.slice(part * 3, part * 3 + 3);
    return date.some(Boolean) ? date.join('/') : '';
  }

  valueOf(texts: string[]): DateValue {
    return this.isRange ? { start: this.textOf(texts, 0), end: this.textOf(texts, 1) } : this.textOf(texts, 0);
  }

  isWhole(text: string): boolean {
    return text.length === this.length && !!this.read(text)[0];
  }

  /** Whether the boxes hold an incomplete date or time, or one that doesn't exist. */
  isPartial(texts: string[], part: number): boolean {
    const text = this.textOf(texts, part);
    return !!text && !this.isWhole(text);
  }

  isComplete(texts: string[]): boolean {
    return (this.isRange ? [0, 1] : [0]).every((part) => this.isWhole(this.textOf(texts, part)));
  }

  /** Returns the texts of the boxes for a date or time; empty texts if it can't be read. */
  read(text: string | null | undefined): string[] {
    const minutes = this.isHour ? minutesOf(text) : NaN;
    if (!Number.isNaN(minutes)) return timeText(minutes).split(':');
    const day = this.isHour ? undefined : readDay(text);
    return day ? dayText(day).split('/') : ['', '', ''];
  }

  /**
   * Returns the texts of all boxes once this date or time is filled in. `part` is 1 for the end of a period, otherwise 0. A text that can't
   * be read empties its boxes.
   */
  with(texts: string[], part: number, text: string | null | undefined): string[] {
    const boxes = TYPED.test(text ?? '') ? text!.split(/[/:]/) : this.read(text);
    return texts.map((old, at) => boxes[at - part * 3] ?? old);
  }

  /** Returns the texts as `correctBox` corrects them; `left` is the position of the box that is losing the focus. */
  correct(texts: string[], left?: number): string[] {
    return texts.map((text, at) => correctBox(this.kinds[at], text, at === left));
  }

  /** Swaps start and end of a period if the end comes first. */
  order(texts: string[]): string[] {
    const [start, end] = [0, 1].map((part) => {
      const text = this.textOf(texts, part);
      return text.length === this.length ? readDay(text) : undefined;
    });
    return this.isRange && start && end && end < start ? [...texts.slice(3), ...texts.slice(0, 3)] : texts;
  }
}
