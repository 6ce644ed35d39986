import { Component, Event, EventEmitter, Listen, Prop } from '@stencil/core';
import { ENGLISH_WEEK, OfficeWeek, OpeningHoursRow, WeekendHoursRow, isOpen, openingHours } from '../../shared/opening-hours';

/** An office's opening hours, with one row for the working week, and whether the office is open now. */
@Component({ tag: 'lx-opening-hours-table', styleUrl: 'lx-opening-hours-table.scss', shadow: true })
export class LxOpeningHoursTable {
  /** Title above the hours. */
  @Prop() openingTime = 'Opening time';
  /** Opening hours of the working week, which are the same each day. */
  @Prop() weekTable?: OpeningHoursRow;
  /** Hours of the weekend, shown in the last row. */
  @Prop() weekendTable?: WeekendHoursRow;
  /** Names of the days, starting with Sunday. */
  @Prop() week: string[] = ENGLISH_WEEK;
  /** Time zone of the office, such as "Europe/Paris"; by default, the time zone of the device. */
  @Prop() timeZone?: string;
  /** Dates on which the office is closed, such as public holidays, as "YYYY-MM-DD". */
  @Prop() closedDays?: readonly string[];
  /** Text of the badge while the office is open. */
  @Prop() open = 'Open';
  /** Text of the badge while the office is closed. */
  @Prop() closed = 'Closed';
  /**
   * Text for days without hours. From Monday to Friday, the row of the weekend also shows this text, unless `weekendTable` sets
   * `openWeekend`.
   */
  @Prop() closedText?: string;
  /** Shows the texts in a smaller font. */
  @Prop() isTextSmall?: boolean;
  /** Adds space around the content. */
  @Prop() padding = false;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Colour of the badge, set by the element: "green" while the office is open, otherwise "red". */
  @Prop({ mutable: true }) badgeBgColor = '';

  /** Sent when the badge is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  /** Also looks at the clock when the customer comes back to the page. */
  @Listen('visibilitychange', { target: 'document' })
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
