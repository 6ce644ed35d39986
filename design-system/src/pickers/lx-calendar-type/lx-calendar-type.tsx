import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { addDays, addMonths, dayAt, dayOf, dayText, isSameDay, isSameMonth, monthGrid, today } from '../../shared/dates';
import { ENGLISH_MONTHS, PickerGrid, arrow, enterPicker, followFocus, monthName } from '../../shared/picker';
import { platform } from '../../shared/platform';
import { scrollToCentre } from '../../shared/scroll';
import { words } from '../../shared/words';

/** A calendar month, in which one tap chooses a day. All days are texts, "DD/MM/YYYY". */
@Component({ tag: 'lx-calendar-type', styleUrl: 'lx-calendar-type.scss', shadow: true })
export class LxCalendarType {
  /** Days that can't be chosen, "DD/MM/YYYY". */
  @Prop() dateDisable: string[] = [];
  /** The chosen day, "DD/MM/YYYY". Its month is shown first. */
  @Prop() setDateSelected = '';
  /** First day that can be chosen, "DD/MM/YYYY". */
  @Prop() minDate = '';
  /** Last day that can be chosen, "DD/MM/YYYY". */
  @Prop() maxDate = '';
  /** Starts the weeks on Monday. */
  @Prop() isMondayFirst = false;
  /** Names of the months, from January on. */
  @Prop() monthNames: string[] = ENGLISH_MONTHS;
  /** Headings of the seven columns; English by default. */
  @Prop({ mutable: true }) daysNames?: string[];
  /** Day of a date that replaces today. Needs `setCustomCurrentMonth` and `setCustomCurrentYear`. */
  @Prop() setCustomCurrentDay: number | null = null;
  /** Month, from 1 to 12, of a date that replaces today. Needs `setCustomCurrentDay` and `setCustomCurrentYear`. */
  @Prop() setCustomCurrentMonth: number | null = null;
  /** Year of a date that replaces today. Needs `setCustomCurrentDay` and `setCustomCurrentMonth`. */
  @Prop() setCustomCurrentYear: number | null = null;

  /** Sent when a day is chosen; the detail is "DD/MM/YYYY". */
  @Event() dateOutPut!: EventEmitter<string>;
  /** Sent when a disabled day is tapped; the detail is "DD/MM/YYYY". */
  @Event() selectedDisabledDate!: EventEmitter<string>;

  /** The day from which the arrow keys move on. Its month is shown. */
  @State() current!: Date;
  /** The day chosen last, until another month is shown. */
  @State() chosen?: string;

  @Element() private readonly host!: HTMLElement;

  private grid!: HTMLElement;

  componentWillLoad() {
    this.daysNames ??= [...(this.isMondayFirst ? 'MTWTFSS' : 'SMTWTFS')];
    this.current = dayAt(this.setDateSelected) ?? this.today;
  }

  componentDidLoad() {
    enterPicker(this.host);
  }

  componentDidRender() {
    followFocus(this.host);
    if (platform.android()) scrollToCentre(this.grid);
  }

  private get today(): Date {
    const { setCustomCurrentDay: day, setCustomCurrentMonth: month, setCustomCurrentYear: year } = this;
    return day && month && year ? dayOf(year, month, day) : today();
  }

  private isDisabled(day: Date): boolean {
    const [first, last] = [dayAt(this.minDate), dayAt(this.maxDate)];
    return !!this.dateDisable?.includes(dayText(day)) || (!!first && day < first) || (!!last && day > last);
  }

  private show(day: Date) {
    if (!isSameMonth(day, this.current)) this.chosen = undefined;
    this.current = day;
  }

  private readonly turn = (months: number) => this.show(addMonths(this.current, months));

  private pick(day: Date) {
    const text = dayText(day);
    const isOfMonth = isSameMonth(day, this.current);
    this.show(day);
    if (!isOfMonth) return;
    if (this.isDisabled(day)) {
      this.selectedDisabledDate.emit(text);
    } else {
      this.chosen = text;
      this.dateOutPut.emit(text);
    }
  }

  render() {
    const { current, isMondayFirst } = this;
    const monthNames = this.monthNames ?? ENGLISH_MONTHS;
    const now = this.today;
    const selected = this.chosen ?? (this.setDateSelected || dayText(now));
    const days = monthGrid(current, isMondayFirst, (filled) => (filled === 28 && !isMondayFirst ? 35 : 42));
    return (
      <div class="calendar">
        <div class="header">
          {arrow('lx-i-double-arrow-backward', words.previousYear, () => this.turn(-12))}
          {arrow('ios-arrow-back', words.previousMonth, () => this.turn(-1))}
          <div id="title" aria-live="polite">
            {monthName(monthNames, current)} {current.getFullYear()}
          </div>
          {arrow('ios-arrow-forward', words.nextMonth, () => this.turn(1))}
          {arrow('lx-i-double-arrow-forward', words.nextYear, () => this.turn(12))}
        </div>
        <div ref={(grid) => (this.grid = grid!)}>
          <PickerGrid
            columns={7}
            headings={this.daysNames}
            cells={days.map((day) => {
              const isOutside = !isSameMonth(day, current);
              return {
                text: day.getDate(),
                label: `${day.getDate()} ${monthNames[day.getMonth()]} ${day.getFullYear()}`,
                isOutside,
                isSelected: !isOutside && dayText(day) === selected,
                isNow: !isOutside && isSameDay(day, now),
                isDisabled: !isOutside && this.isDisabled(day),
              };
            })}
            current={days.findIndex((day) => isSameDay(day, current))}
            onPick={(at) => this.pick(days[at])}
            onEnter={() => this.pick(this.current)}
            onMove={(days) => this.show(addDays(this.current, days))}
            onTurn={this.turn}
          />
        </div>
      </div>
    );
  }
}
