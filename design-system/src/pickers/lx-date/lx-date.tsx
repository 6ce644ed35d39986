import { Component, Element, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import {
  addDays,
  addMonths,
  dayFormat,
  dayOf,
  dayText,
  isSameDay,
  isSameMonth,
  readDay,
  sixWeeks,
  today,
  weekDays,
} from '../../shared/dates';
import { PickerGrid, arrow, endButtons, enterPicker, followFocus } from '../../shared/picker';
import { words } from '../../shared/words';

/** First and last year of the list, unless the page sets a valid range. */
const YEARS = [1951, 2050];

/** Height of the earlier years that stay visible above the chosen one, in pixels: for a single date, and for a period. */
const ABOVE = { one: 70, two: 141 };

/** A period; either end may be missing. */
export interface DateRange {
  start?: string | null;
  end?: string | null;
}

/** A day in the calendar, from the month shown or from the days around it. */
export interface DayCell {
  item: Date;
  /** Whether the day is today. Always false for a day of another month. */
  current: boolean;
  selected: boolean;
  /** Whether the day is disabled or belongs to another month. */
  unselectable: boolean;
  /** Whether the day is between the start and the end of the chosen period. */
  redUnderline: boolean;
  /** Whether the day is before `minDate` or after `maxDate`. */
  isOutOfRange: boolean;
  /** Whether a day of another month can be chosen nevertheless. */
  selectableFromOtherMonths?: boolean;
}

/** A calendar for one date or a period. Its properties hold days as "DD/MM/YYYY". */
@Component({ tag: 'lx-date', styleUrl: 'lx-date.scss', shadow: true })
export class LxDate {
  /** Days that can't be chosen, "DD/MM/YYYY". */
  @Prop() dateDisable: string[] = [];
  /** The date that is selected at first, "DD/MM/YYYY". */
  @Prop() setDateSelected: string | null = '';
  /** First day that can be chosen, "DD/MM/YYYY". */
  @Prop() minDate = '';
  /** Last day that can be chosen, "DD/MM/YYYY". */
  @Prop({ mutable: true }) maxDate = '';
  /** Starts the weeks on Monday. */
  @Prop() isMondayFirst = false;
  /** First year in the list of years. */
  @Prop({ mutable: true }) startYear = YEARS[0];
  /** Last year in the list of years. */
  @Prop({ mutable: true }) endYear = YEARS[1];
  /** Language tag for the names of days and months. */
  @Prop() locale = 'en';
  /** Asks for a period instead of a single date. */
  @Prop() twoDate = false;
  /** Text shown in place of a start or end that isn't chosen yet. */
  @Prop() placeholderFormat = 'dd/mm/yyyy';
  /** Has no effect. */
  @Prop() format = '';
  /** Label of the period's start. */
  @Prop() startLabel = 'Start date';
  /** Label of the period's end. */
  @Prop() endLabel = 'End date';
  /** Start of the period, "DD/MM/YYYY". */
  @Prop({ mutable: true }) startDate: string | null = '';
  /** End of the period, "DD/MM/YYYY". */
  @Prop({ mutable: true }) endDate: string | null = '';
  /** Text of the confirm button. */
  @Prop() confirmButton = 'Confirm';
  /** Text of the cancel button. */
  @Prop() cancelButton = 'Cancel';
  /** Hides the buttons that confirm and cancel. */
  @Prop() hideCalendarButtons = false;
  /** Lets the customer also choose the days shown before and after the month. */
  @Prop() areDaysOfOtherMonthsSelectable = false;
  /** Scrolls the list of years to the chosen year when the list opens. */
  @Prop() automaticScrollToCurrentYear = false;
  /** Year shown at first if there is no date. */
  @Prop() inputYear?: number;
  /** Disables Saturdays and Sundays. */
  @Prop() weekendDisabled = false;

  /** Sent when the date or period is confirmed or cancelled; the detail is the date or period, or "cancel". */
  @Event() dateOutPut!: EventEmitter<string | DateRange | null>;
  /** Sent when a day is chosen, which may still have to be confirmed. Not sent for the end of a period without a start. */
  @Event() selectedDate!: EventEmitter<string | DateRange>;
  /** Sent when a disabled day is tapped, or a day of another month that can't be chosen. */
  @Event() selectedDisabledDate!: EventEmitter<DayCell>;

  /** The day from which the arrow keys move on. Its month is shown. */
  @State() current!: Date;
  /** The chosen date, which is still to be confirmed. */
  @State() chosen?: Date;
  /** Whether the next tap sets the end of the period. */
  @State() selectTo = false;
  @State() isYearOpen = false;

  @Element() private readonly host!: HTMLElement;

  private years?: HTMLElement;
  /** Whether the list of years has just been opened, or closed by the choice of a year. */
  private isTurned = false;

  componentWillLoad() {
    const { setDateSelected, startDate, endDate, inputYear, twoDate } = this;
    if (!(this.startYear < this.endYear)) [this.startYear, this.endYear] = YEARS;
    this.chosen = twoDate ? undefined : readDay(setDateSelected);
    this.current = (twoDate && readDay(startDate)) || readDay(setDateSelected) || today();
    if (inputYear && !setDateSelected && !startDate && !endDate) this.showYear(inputYear);
    this.selectTo = twoDate && !!startDate && !endDate;
  }

  componentDidLoad() {
    enterPicker(this.host);
  }

  componentDidRender() {
    followFocus(this.host, this.isTurned && !this.isYearOpen);
    if (this.isTurned && this.isYearOpen && this.automaticScrollToCurrentYear) this.scrollToCurrentYear();
    this.isTurned = false;
  }

  /** Changes the last day that can be chosen, "DD/MM/YYYY". */
  @Method()
  async newMax(maxDate: string): Promise<void> {
    this.maxDate = maxDate;
  }

  private isOutOfRange(day: Date): boolean {
    const [first, last] = [readDay(this.minDate), readDay(this.maxDate)];
    return (!!first && day < first) || (!!last && day > last);
  }

  private canBeChosen(day: Date): boolean {
    const isWeekend = day.getDay() % 6 === 0;
    return !this.isOutOfRange(day) && !this.dateDisable?.includes(dayText(day)) && !(this.weekendDisabled && isWeekend);
  }

  private cellOf(day: Date): DayCell {
    const isOfMonth = isSameMonth(day, this.current);
    const [start, end] = this.twoDate ? [readDay(this.startDate), readDay(this.endDate)] : [this.chosen];
    return {
      item: day,
      current: isOfMonth && isSameDay(day, today()),
      selected: isSameDay(day, start) || isSameDay(day, end),
      unselectable: !isOfMonth || !this.canBeChosen(day),
      redUnderline: !!start && !!end && start < day && day < end,
      isOutOfRange: this.isOutOfRange(day),
      ...(!isOfMonth && { selectableFromOtherMonths: this.areDaysOfOtherMonthsSelectable && this.canBeChosen(day) }),
    };
  }

  /** Whether `minDate` allows the previous month (-1), or `maxDate` the next one (1). */
  private canTurn(direction: number): boolean {
    const { current } = this;
    const [year, month] = [current.getFullYear(), current.getMonth() + 1];
    const [first, last] = [readDay(this.minDate), readDay(this.maxDate)];
    return direction < 0 ? !first || dayOf(year, month, 0) >= first : !last || dayOf(year, month + 1, 1) <= last;
  }

  /** Returns the CSS classes for a day: whether it is dimmed, within the period or at one of its ends. */
  private lookOf({ item, redUnderline, isOutOfRange }: DayCell): string {
    const [start, end] = [readDay(this.startDate), readDay(this.endDate)];
    if (isOutOfRange && !this.canTurn(-1)) return 'dim';
    if (!this.twoDate || !start || !end || !(start < end)) return '';
    if (isSameDay(item, start)) return 'between start';
    if (isSameDay(item, end)) return 'between end';
    return redUnderline ? 'between' : '';
  }

  private show(day: Date) {
    if (isSameMonth(day, this.current) || this.canTurn(day < this.current ? -1 : 1)) this.current = day;
  }

  private readonly turn = (months: number) => this.show(addMonths(this.current, months));

  private showYear(year: number) {
    this.current = addMonths(this.current, (year - this.current.getFullYear()) * 12);
  }

  private moveYear(steps: number) {
    const year = this.current.getFullYear() + steps;
    if (year >= this.startYear && year <= this.endYear) this.showYear(year);
  }

  private pick(cell: DayCell) {
    const { item: day, unselectable, selectableFromOtherMonths } = cell;
    if (unselectable && !selectableFromOtherMonths) {
      if (isSameMonth(day, this.current)) this.current = day;
      this.selectedDisabledDate.emit(cell);
      return;
    }
    if (this.twoDate) this.pickEnd(day);
    else this.selectedDate.emit(dayText((this.chosen = day)));
    this.current = day;
  }

  private pickEnd(day: Date) {
    const [start, end] = [readDay(this.startDate), readDay(this.endDate)];
    const text = dayText(day);
    if (this.selectTo && !(start && day < start)) {
      this.endDate = text;
      if (start) this.selectedDate.emit({ start: this.startDate, end: text });
      return;
    }
    if (this.selectTo || (end && end < day)) this.endDate = '';
    this.startDate = text;
    this.selectTo = true;
    this.selectedDate.emit({ start: text });
  }

  private pickYear(year: number) {
    const [first, last] = [readDay(this.minDate), readDay(this.maxDate)];
    const { chosen } = this;
    this.showYear(year);
    if (last?.getFullYear() === year && this.current > last) this.current = last;
    else if (first?.getFullYear() === year && this.current < first) this.current = first;
    if (chosen) {
      const moved = addMonths(chosen, (year - chosen.getFullYear()) * 12);
      this.chosen = this.canBeChosen(moved) ? moved : undefined;
    }
    this.isYearOpen = false;
    this.isTurned = true;
  }

  private readonly openYear = () => {
    this.isYearOpen = !this.isYearOpen;
    this.isTurned = this.isYearOpen;
  };

  private scrollToCurrentYear() {
    const year = (readDay(this.setDateSelected) ?? this.current).getFullYear();
    const cell = this.host.shadowRoot!.getElementById(String(year));
    if (cell) this.years!.scrollTop = cell.offsetTop - (this.twoDate ? ABOVE.two : ABOVE.one);
  }

  private readonly confirmDate = () => {
    const { chosen, setDateSelected, startDate, endDate } = this;
    if (this.twoDate) this.dateOutPut.emit({ start: startDate, end: endDate });
    else this.dateOutPut.emit(chosen ? dayText(chosen) : setDateSelected);
  };

  private renderPeriod() {
    const column = (isEnd: boolean, label: string, date: string | null) => (
      <button
        type="button"
        class={{ end: isEnd, set: !!date }}
        aria-pressed={String(this.selectTo === isEnd)}
        onClick={() => (this.selectTo = isEnd)}
      >
        <span>{label}</span>
        <span class="date">{date || this.placeholderFormat}</span>
      </button>
    );
    return (
      <div class="period">
        {column(false, this.startLabel, this.startDate)}
        {column(true, this.endLabel, this.endDate)}
      </div>
    );
  }

  private renderYears() {
    const years = Array.from({ length: this.endYear - this.startYear + 1 }, (_, at) => this.startYear + at);
    const shown = this.current.getFullYear();
    const hasDate = !!this.setDateSelected;
    return (
      <div class="years" ref={(list) => (this.years = list)}>
        <PickerGrid
          columns={4}
          cells={years.map((year) => ({
            id: String(year),
            text: year,
            isSelected: year === shown && hasDate,
            isNow: year === shown && !hasDate,
          }))}
          current={Math.max(0, years.indexOf(shown))}
          onPick={(at) => this.pickYear(years[at])}
          onEnter={() => this.pickYear(this.current.getFullYear())}
          onMove={(steps) => this.moveYear(steps)}
        />
      </div>
    );
  }

  private renderDays() {
    const { current, locale, isMondayFirst } = this;
    const days = sixWeeks(current, isMondayFirst);
    const cells = days.map((day) => this.cellOf(day));
    const nameOf = dayFormat(locale, { dateStyle: 'full' });
    return (
      <PickerGrid
        columns={7}
        headings={weekDays(locale, isMondayFirst).map(([letter]) => letter.toUpperCase())}
        cells={cells.map((cell) => ({
          text: cell.item.getDate(),
          label: nameOf(cell.item),
          isSelected: cell.selected,
          isNow: cell.current,
          isDisabled: cell.unselectable && !cell.selectableFromOtherMonths,
          isOutside: !isSameMonth(cell.item, current),
          look: this.lookOf(cell),
        }))}
        current={days.findIndex((day) => isSameDay(day, current))}
        onPick={(at) => this.pick(cells[at])}
        onEnter={() => this.pick(this.cellOf(this.current))}
        onMove={(steps) => this.show(addDays(this.current, steps))}
        onTurn={this.turn}
      />
    );
  }

  render() {
    const { current, isYearOpen } = this;
    return (
      <div class="calendar">
        {this.twoDate && this.renderPeriod()}
        <div class="header">
          {arrow('ios-arrow-back', words.previousMonth, () => this.turn(-1), !this.canTurn(-1))}
          <button type="button" class="month" aria-expanded={String(isYearOpen)} onClick={this.openYear}>
            <span id="title" aria-live="polite">
              {dayFormat(this.locale, { month: 'short' })(current)} {current.getFullYear()}
            </span>
            <lx-ionicon name={isYearOpen ? 'ios-arrow-up' : 'ios-arrow-down'} color="var(--grey-10)" />
          </button>
          {arrow('ios-arrow-forward', words.nextMonth, () => this.turn(1), !this.canTurn(1))}
        </div>
        {isYearOpen ? this.renderYears() : this.renderDays()}
        {!isYearOpen && !this.hideCalendarButtons && endButtons(this, () => this.dateOutPut.emit('cancel'), this.confirmDate)}
      </div>
    );
  }
}
