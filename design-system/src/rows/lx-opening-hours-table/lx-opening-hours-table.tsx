import { Component, Event, EventEmitter, Prop } from '@stencil/core';
import { ENGLISH_WEEK, OfficeWeek, OpeningHoursRow, WeekendHoursRow, isOpen, openingHours } from '../../shared/opening-hours';

/** An office's opening hours, one row for the working week, and whether it is open now. */
@Component({ tag: 'lx-opening-hours-table', styleUrl: 'lx-opening-hours-table.scss', shadow: true })
export class LxOpeningHoursTable {
  /** Title. */
  @Prop() openingTime = 'Opening time';
  /** The working week. */
  @Prop() weekTable?: OpeningHoursRow;
  /** The last row: the weekend. */
  @Prop() weekendTable?: WeekendHoursRow;
  /** Names of the days, from Sunday on. */
  @Prop() week: string[] = ENGLISH_WEEK;
  /** Time zone of the office, which its hours are meant in; that of the device if there is none. */
  @Prop() timeZone?: string;
  /** Days on which the office stays closed, such as public holidays: "YYYY-MM-DD". */
  @Prop() closedDays?: readonly string[];
  /** Text of the badge while the office is open. */
  @Prop() open = 'Open';
  /** Text of the badge while it is closed. */
  @Prop() closed = 'Closed';
  /** Stands for the times of a closed day. */
  @Prop() closedText?: string;
  /** Small texts. */
  @Prop() isTextSmall?: boolean;
  /** Space around the block. */
  @Prop() padding = false;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Colour of the badge; set by the element. */
  @Prop({ mutable: true }) badgeBgColor = '';

  /** The badge was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  componentWillRender() {
    this.badgeBgColor = isOpen(this.office) ? 'green' : 'red';
  }

  private get office(): OfficeWeek {
    const { weekTable, weekendTable, week, timeZone, closedDays } = this;
    return { weekTable: weekTable && [weekTable], weekendTable, week, timeZone, closedDays, singleView: true };
  }

  render() {
    const { badgeBgColor: color } = this;
    return openingHours(this, this.office, { color, text: color === 'green' ? this.open : this.closed });
  }
}
