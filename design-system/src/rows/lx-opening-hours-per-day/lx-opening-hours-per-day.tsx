import { Component, Event, EventEmitter, Listen, Prop } from '@stencil/core';
import { ENGLISH_WEEK, OpeningHoursRow, WeekendHoursRow, isOpen, openingHours } from '../../shared/opening-hours';

/** An office's opening hours for each day, and whether the office is open now. */
@Component({ tag: 'lx-opening-hours-per-day', styleUrl: 'lx-opening-hours-per-day.scss', shadow: true })
export class LxOpeningHoursPerDay {
  /** Title above the hours. */
  @Prop() openingTime?: string;
  /** Opening hours of the week, in a row for each day. The days are named as in `week`. */
  @Prop() weekTable?: OpeningHoursRow[];
  /** Hours of the weekend, shown in the last row. */
  @Prop() weekendTable?: WeekendHoursRow;
  /** Names of the days, starting with Sunday. */
  @Prop() week: string[] = ENGLISH_WEEK;
  /** Time zone of the office, such as "Europe/Paris"; by default, the time zone of the device. */
  @Prop() timeZone?: string;
  /** Dates on which the office is closed, such as public holidays, as "YYYY-MM-DD". */
  @Prop() closedDays?: readonly string[];
  /** Text of the badge while the office is open. */
  @Prop() openBadge = 'Open';
  /** Text of the badge while the office is closed. */
  @Prop() closedBadge = 'Closed';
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
    this.badgeBgColor = isOpen(this) ? 'green' : 'red';
  }

  render() {
    const { weekTable, weekendTable, week, timeZone, closedDays, badgeBgColor: color } = this;
    const badge = { color, text: color === 'green' ? this.openBadge : this.closedBadge };
    return openingHours(this, { weekTable, weekendTable, week, timeZone, closedDays }, badge);
  }
}
