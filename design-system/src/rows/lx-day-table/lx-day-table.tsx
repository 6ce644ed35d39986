import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ENGLISH_WEEK, OpeningHoursRow, WeekendHoursRow, hasTimes, isOpen, isWeekend, rangesOf } from '../../shared/opening-hours';

/** The opening hours of an office, a row for each day. */
@Component({ tag: 'lx-day-table', styleUrl: 'lx-day-table.scss', shadow: true })
export class LxDayTable {
  /** The rows, in their order. */
  @Prop() weekTable: OpeningHoursRow[] = [];
  /** The last row: the weekend. */
  @Prop() weekendTable?: WeekendHoursRow;
  /** Names of the days, from Sunday on; the rows call them the same. */
  @Prop() week: string[] = ENGLISH_WEEK;
  /** The first row stands for every day but the weekend. */
  @Prop() singleView?: boolean;
  /** Time zone of the office, which its hours are meant in; that of the device if there is none. */
  @Prop() timeZone?: string;
  /** Days on which the office stays closed, such as public holidays: "YYYY-MM-DD". */
  @Prop() closedDays?: readonly string[];
  /** Stands for the times of a closed day. */
  @Prop() closedText?: string;
  /** Small text, and no line above the rows. */
  @Prop() isTextSmall?: boolean;

  /** Whether the office is open; sent at first, and when new hours say otherwise. */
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
