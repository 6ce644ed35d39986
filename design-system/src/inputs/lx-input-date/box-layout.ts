import { dayText, minutesOf, readDay, timeText } from '../../shared/dates';
import { BoxKind, correctBox } from './corrections';
import type { DateValue } from './lx-input-date';

const DATE: BoxKind[] = ['day', 'month', 'year'];
const HOUR: BoxKind[] = ['hour', 'minute'];

/** Shows as it stands: whoever comes back to a date that doesn't exist finds it there, with the form's message. */
const TYPED = /^\d\d(\/\d\d\/\d{4}|:\d\d)$/;

/** How a date, a period or a time stands in its boxes. The texts of the boxes come and go as one list; a period has two parts. */
export class BoxLayout {
  constructor(
    private readonly isHour: boolean,
    readonly isRange: boolean,
  ) {}

  get kinds(): BoxKind[] {
    if (this.isHour) return HOUR;
    return this.isRange ? [...DATE, ...DATE] : DATE;
  }

  /** Between the boxes, and in the text. */
  get sign(): string {
    return this.isHour ? ':' : '/';
  }

  /** Characters of a complete date or time. */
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

  /** What is typed so far is no date yet, or one that doesn't exist. */
  isPartial(texts: string[], part: number): boolean {
    const text = this.textOf(texts, part);
    return !!text && !this.isWhole(text);
  }

  isComplete(texts: string[]): boolean {
    return (this.isRange ? [0, 1] : [0]).every((part) => this.isWhole(this.textOf(texts, part)));
  }

  /** What a date or time puts into its boxes; a text that can't be read leaves them empty. */
  read(text: string | null | undefined): string[] {
    const minutes = this.isHour ? minutesOf(text) : NaN;
    if (!Number.isNaN(minutes)) return timeText(minutes).split(':');
    const day = this.isHour ? undefined : readDay(text);
    return day ? dayText(day).split('/') : ['', '', ''];
  }

  /** With this date or time in one part. */
  with(texts: string[], part: number, text: string | null | undefined): string[] {
    const boxes = TYPED.test(text ?? '') ? text!.split(/[/:]/) : this.read(text);
    return texts.map((old, at) => boxes[at - part * 3] ?? old);
  }

  /** Writes out what was typed; `left` is the place of the box that is being left. */
  correct(texts: string[], left?: number): string[] {
    return texts.map((text, at) => correctBox(this.kinds[at], text, at === left));
  }

  /** Puts both ends of a period in their order. */
  order(texts: string[]): string[] {
    const [start, end] = [0, 1].map((part) => {
      const text = this.textOf(texts, part);
      return text.length === this.length ? readDay(text) : undefined;
    });
    return this.isRange && start && end && end < start ? [...texts.slice(3), ...texts.slice(0, 3)] : texts;
  }
}
