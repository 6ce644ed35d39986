import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { toggled } from '../../shared/toggled';

export interface WeekDayChoice {
  day: string;
  selected: boolean;
}

/** The days of a week, of which several can be chosen. */
@Component({ tag: 'lx-day-picker', styleUrl: 'lx-day-picker.scss', shadow: true })
export class LxDayPicker {
  /** The days. Each tap replaces the array and switches `selected` of one day. */
  @Prop({ mutable: true }) radioButtons?: WeekDayChoice[];
  /** Adds space around the days. */
  @Prop() padding?: boolean;

  /** Sent when a day is selected or unselected; the detail is the day with its new `selected`. */
  @Event() dayEvent!: EventEmitter<WeekDayChoice>;

  private selectedButton(at: number) {
    this.radioButtons = toggled(this.radioButtons!, at, 'selected');
    this.dayEvent.emit(this.radioButtons[at]);
  }

  render() {
    return (
      <div class={{ days: true, padded: !!this.padding }} role="group">
        {this.radioButtons?.map(({ day, selected }, at) => (
          <button type="button" aria-label={day} aria-pressed={String(!!selected)} onClick={() => this.selectedButton(at)}>
            {day.charAt(0)}
          </button>
        ))}
      </div>
    );
  }
}
