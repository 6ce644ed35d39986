import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { HALF_HOURS, addDays, dayAt, dayText, halfHourOf, minutesNow, minutesOf, today } from '../../shared/dates';
import { ENGLISH_MONTHS, PickerGrid, arrow, enterPicker, followFocus, monthName } from '../../shared/picker';
import { platform } from '../../shared/platform';
import { scrollToCentre } from '../../shared/scroll';
import { words } from '../../shared/words';

/** Height of the earlier hours that stay visible above the chosen one on iOS, in pixels. */
const ABOVE = 50;

/** A half hour of the day shown. */
export interface HalfHourSlot {
  /** Two digits, such as "09". */
  hour: string;
  /** "00" or "30" */
  minute: string;
  /** Whether the half hour is disabled. */
  status: boolean;
}

interface CalendarDay {
  day: number;
  /** 1 to 12 */
  month: number;
  year: number;
}

const recordOf = (day: Date): CalendarDay => ({ day: day.getDate(), month: day.getMonth() + 1, year: day.getFullYear() });

/** Whether a limit applies on a day. "HH:mm" applies every day, "HH:mm DD/MM/YYYY" only on its own day. */
const isFor = (day: Date, text: string) => text.length !== 16 || text.slice(6) === dayText(day);

/** A picker for one of the half hours of a day, without buttons to confirm. */
@Component({ tag: 'lx-calendar-type-hour', styleUrl: 'lx-calendar-type-hour.scss', shadow: true })
export class LxCalendarTypeHour {
  /** Half hours that can't be chosen: "HH:mm" on every day, "HH:mm DD/MM/YYYY" on one. */
  @Prop() hourDisabled?: string[];
  /** The day shown at first, "DD/MM/YYYY"; today by default. */
  @Prop() setDateSelected = '';
  /** The chosen time: "HH:mm". */
  @Prop() setTimeSelected = '';
  /** First time that can be chosen: "HH:mm" on every day, "HH:mm DD/MM/YYYY" on one. */
  @Prop() minHour?: string;
  /** Last time that can be chosen: "HH:mm" on every day, "HH:mm DD/MM/YYYY" on one. */
  @Prop() maxHour?: string;
  /** Names of the months, from January on. */
  @Prop() monthNames: string[] = ENGLISH_MONTHS;
  /** Hides the day above the half hours. */
  @Prop() isDateHidden = false;
  /** Hour of a time that replaces the current one. Needs `setCustomCurrentMinute`. */
  @Prop() setCustomCurrentHour: number | null = null;
  /** Minute of a time that replaces the current one. Needs `setCustomCurrentHour`. */
  @Prop() setCustomCurrentMinute: number | null = null;

  /** Sent when a tap on an arrow shows another day; the detail holds this day and its half hours. */
  @Event() dateOutPut!: EventEmitter<CalendarDay & { minCheck: HalfHourSlot[] }>;
  /** Sent when a half hour is chosen; the detail holds it as "HH:mm", with its day. */
  @Event() hourOutPut!: EventEmitter<{ hour: string; date: CalendarDay[] }>;

  @State() day!: Date;
  @State() selected?: string;
  /** The half hour that the arrow keys have reached. */
  @State() current!: string;

  @Element() private readonly host!: HTMLElement;

  private list!: HTMLElement;
  /** The half hour that was current when the picker opened. */
  private now?: string;
  /** The half hour to scroll to. */
  private target?: string;

  componentWillLoad() {
    const { setCustomCurrentHour: hour, setCustomCurrentMinute: minute } = this;
    this.day = dayAt(this.setDateSelected) ?? today();
    this.now = halfHourOf(hour == null || minute == null ? minutesNow() : hour * 60 + minute);
    this.target = this.selected = halfHourOf(minutesOf(this.setTimeSelected)) ?? this.now;
    this.current = this.selected ?? HALF_HOURS[0];
  }

  componentDidLoad() {
    enterPicker(this.host);
  }

  componentDidRender() {
    followFocus(this.host);
    this.scroll();
  }

  @Watch('setTimeSelected')
  selectTime(time: string) {
    this.target = this.selected = time ? halfHourOf(minutesOf(time)) : this.now;
    this.current = this.selected ?? this.current;
  }

  private scroll() {
    const slot = this.list.querySelector<HTMLElement>(`[id="${this.target}"]`);
    if (!slot) return;
    if (platform.android()) scrollToCentre(slot);
    else if (platform.ios()) this.list.scrollTop = slot.offsetTop - ABOVE;
  }

  private isDisabled(hour: string): boolean {
    const { hourDisabled, minHour, maxHour, day } = this;
    return (
      !!hourDisabled?.some((text) => text.startsWith(hour) && isFor(day, text)) ||
      (!!minHour && isFor(day, minHour) && minutesOf(hour) < minutesOf(minHour)) ||
      (!!maxHour && isFor(day, maxHour) && minutesOf(hour) > minutesOf(maxHour))
    );
  }

  private move(days: number) {
    this.day = addDays(this.day, days);
    const minCheck = HALF_HOURS.map((text) => ({ hour: text.slice(0, 2), minute: text.slice(3), status: this.isDisabled(text) }));
    this.dateOutPut.emit({ minCheck, ...recordOf(this.day) });
  }

  private pick(hour: string) {
    this.current = hour;
    if (this.isDisabled(hour)) return;
    this.selected = hour;
    this.hourOutPut.emit({ hour, date: [recordOf(this.day)] });
  }

  render() {
    const { day } = this;
    return (
      <div class="calendar">
        <div class="header" hidden={this.isDateHidden}>
          {arrow('ios-arrow-back', words.previousDay, () => this.move(-1))}
          <div id="title" aria-live="polite">
            {day.getDate()} {monthName(this.monthNames ?? ENGLISH_MONTHS, day)} {day.getFullYear()}
          </div>
          {arrow('ios-arrow-forward', words.nextDay, () => this.move(1))}
        </div>
        <div id="container-scroll" ref={(list) => (this.list = list!)}>
          <PickerGrid
            columns={4}
            cells={HALF_HOURS.map((hour) => ({
              id: hour,
              text: hour,
              isSelected: hour === this.selected,
              isNow: hour === this.now,
              isDisabled: this.isDisabled(hour),
            }))}
            current={HALF_HOURS.indexOf(this.current)}
            onPick={(at) => this.pick(HALF_HOURS[at])}
            onEnter={() => this.pick(this.current)}
            onMove={(steps) => (this.current = HALF_HOURS[HALF_HOURS.indexOf(this.current) + steps] ?? this.current)}
          />
        </div>
      </div>
    );
  }
}
