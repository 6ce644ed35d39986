import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ENGLISH_WEEK, OpeningHoursRow, WeekendHoursRow, hasTimes, isOpen, isWeekend, rangesOf } from '../../shared/opening-hours';

/** The opening hours of an office, in a row for each day. */
@Component({ tag: 'lx-day-table', styleUrl: 'lx-day-table.scss', shadow: true })
export class LxDayTable {
  /** Opening hours of the week, one entry for each row. */
  @Prop() weekTable: OpeningHoursRow[] = [];
  /** Hours of the weekend, shown in the last row. */
  @Prop() weekendTable?: WeekendHoursRow;
  /** Names of the days, starting with Sunday, as written in the rows. */
  @Prop() week: string[] = ENGLISH_WEEK;
  /** Whether the first row holds the hours of every day but the weekend. */
  @Prop() singleView?: boolean;
  /** Time zone of the office, such as "Europe/Paris"; by default, the time zone of the device. */
  @Prop() timeZone?: string;
  /** Dates on which the office is closed, such as public holidays, as "YYYY-MM-DD". */
  @Prop() closedDays?: readonly string[];
  /**
   * Text for days without hours. Until the weekend begins, it also replaces the hours of the weekend, unless `weekendTable` sets
   * `openWeekend`.
   */
  @Prop() closedText?: string;
  /** Shows the texts in a smaller font, without a line above the rows. */
  @Prop() isTextSmall?: boolean;

  /** Sent when the element is first rendered, and later when a rendering finds a change; the detail tells whether the office is open. */
  @Event() isOpened!: EventEmitter<boolean>;

  private wasOpen?: boolean;

  componentWillRender() {
    const isNowOpen = isOpen(this);
    if (isNowOpen !== this.wasOpen) this.isOpened.emit(isNowOpen);
    this.wasOpen = isNowOpen;
  }

  private renderRow(days: string, hours: object, isShown = true) {
    const ranges = rangesOf(hours).map((range) => range.filter(Boolean).join(' - '));
    return (
      <div>
        <dt>{days}</dt>
        <dd>{isShown && hasTimes(hours) ? ranges.map((range) => range && <span>{range}</span>) : this.closedText}</dd>
      </div>
    );
  }

  render() {
    const { weekTable, weekendTable } = this;
    return (
      <dl class={{ small: !!this.isTextSmall }}>
        {weekTable?.map((row) => this.renderRow(row.weekdays, row))}
        {weekendTable && this.renderRow(weekendTable.weekenddays, weekendTable, weekendTable.openWeekend || isWeekend(this))}
      </dl>
    );
  }
}
