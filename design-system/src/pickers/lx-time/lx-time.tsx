import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { HALF_HOURS, addDays, dayFormat, dayText, halfHourOf, isSameDay, minutesNow, minutesOf, readDay, today } from '../../shared/dates';
import { PickerGrid, arrow, endButtons, enterPicker, followFocus } from '../../shared/picker';
import { words } from '../../shared/words';

/** A time ("HH:mm") and its day ("DD/MM/YYYY"). The day is missing if the picker hides it. */
export interface TimeSelection {
  time: string;
  date?: string;
}

/** A picker for one of the half hours of a day. */
@Component({ tag: 'lx-time', styleUrl: 'lx-time.scss', shadow: true })
export class LxTime {
  /** First time in the list, "HH:mm". If it is later than `maxHour`, the list continues after midnight. */
  @Prop() minHour?: string;
  /** Last time in the list, "HH:mm". */
  @Prop() maxHour?: string;
  /** The time that is selected at first, "HH:mm". */
  @Prop() setTimeSelected = '';
  /** The day shown at first, "DD/MM/YYYY"; today by default. */
  @Prop() setDateSelected = '';
  /** Half hours that can't be chosen, "HH:mm DD/MM/YYYY". */
  @Prop() hourDisabled: string[] = [];
  /** Hides the day, which is then missing in the events, too. */
  @Prop() isDateHidden?: boolean;
  /** Hides the buttons that confirm and cancel. */
  @Prop() hideCalendarButtons?: boolean;
  /** Text of the confirm button. */
  @Prop() confirmButton = 'Confirm';
  /** Text of the cancel button. */
  @Prop() cancelButton = 'Cancel';
  /** Language tag for the name of the month. */
  @Prop() locale = 'en';
  /** Time that the picker takes as the current one in place of the real time, "HH:mm". */
  @Prop() setCustomCurrentTime?: string;

  /** Sent when a half hour is chosen, which may still have to be confirmed. */
  @Event() selectedHour!: EventEmitter<TimeSelection>;
  /** Sent when the half hour is confirmed or the choice is cancelled; the detail is the half hour, or "cancel". */
  @Event() hourOutput!: EventEmitter<TimeSelection | 'cancel'>;

  @State() day!: Date;
  @State() chosen?: string;
  /** The half hour that the arrow keys have reached. */
  @State() current?: string;

  @Element() private readonly host!: HTMLElement;

  componentWillLoad() {
    const time = halfHourOf(minutesOf(this.setTimeSelected));
    this.chosen = this.hours.find((hour) => hour === time);
    this.show(readDay(this.setDateSelected) ?? today());
  }

  componentDidLoad() {
    enterPicker(this.host);
  }

  componentDidRender() {
    followFocus(this.host);
  }

  private get hours(): string[] {
    const [first, last] = [this.minHour, this.maxHour].map((time) => Math.floor(minutesOf(time) / 30));
    const start = first || 0;
    const count = (((Number.isNaN(last) ? 47 : last) - start + 48) % 48) + 1;
    return Array.from({ length: count }, (_, at) => HALF_HOURS[(start + at) % 48]);
  }

  private get now(): string | undefined {
    return halfHourOf(this.setCustomCurrentTime ? minutesOf(this.setCustomCurrentTime) : minutesNow());
  }

  /**
   * Index of the half hour from which the arrow keys move on: the one that they have reached, or else the chosen, the current or the first
   * one.
   */
  private get place(): number {
    const places = [this.current, this.chosen, this.now].map((hour) => this.hours.indexOf(hour!));
    return places.find((at) => at >= 0) ?? 0;
  }

  private isDisabled(hour: string | undefined): boolean {
    return !!this.hourDisabled?.some((text) => {
      const [time, day] = text.split(' ');
      return minutesOf(time) === minutesOf(hour) && isSameDay(readDay(day), this.day);
    });
  }

  private show(day: Date) {
    this.day = day;
    if (this.isDisabled(this.chosen)) this.chosen = undefined;
  }

  private selectionOf(time: string): TimeSelection {
    return this.isDateHidden ? { time } : { time, date: dayText(this.day) };
  }

  private pick(hour: string) {
    this.current = hour;
    if (this.isDisabled(hour)) return;
    this.chosen = hour;
    this.selectedHour.emit(this.selectionOf(hour));
  }

  private readonly confirm = () => {
    if (this.chosen) this.hourOutput.emit(this.selectionOf(this.chosen));
  };

  private get label(): string {
    const month = dayFormat(this.locale, { month: 'short' })(this.day);
    return dayText(this.day)
      .replace(/\/.*\//, ` ${month} `)
      .toUpperCase();
  }

  render() {
    const { hours, day, now } = this;
    return (
      <div class="time">
        <div class="header" hidden={this.isDateHidden}>
          {arrow('ios-arrow-back', words.previousDay, () => this.show(addDays(day, -1)))}
          <div id="title" aria-live="polite">
            {this.label}
          </div>
          {arrow('ios-arrow-forward', words.nextDay, () => this.show(addDays(day, 1)))}
        </div>
        <div class={{ hours: true, long: hours.length > 24 }}>
          <PickerGrid
            columns={4}
            cells={hours.map((hour) => ({
              text: hour,
              isSelected: hour === this.chosen,
              isNow: hour === now,
              isDisabled: this.isDisabled(hour),
            }))}
            current={this.place}
            onPick={(at) => this.pick(hours[at])}
            onEnter={() => this.pick(hours[this.place])}
            onMove={(steps) => (this.current = hours[this.place + steps] ?? this.current)}
          />
        </div>
        {!this.hideCalendarButtons && endButtons(this, () => this.hourOutput.emit('cancel'), this.confirm)}
      </div>
    );
  }
}
