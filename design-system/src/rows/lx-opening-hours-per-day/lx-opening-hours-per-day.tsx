import { Component, Event, EventEmitter, Prop } from '@stencil/core';
import { ENGLISH_WEEK, OpeningHoursRow, WeekendHoursRow, isOpen, openingHours } from '../../shared/opening-hours';

/** An office's opening hours, day by day, and whether it is open now. */
@Component({ tag: 'lx-opening-hours-per-day', styleUrl: 'lx-opening-hours-per-day.scss', shadow: true })
export class LxOpeningHoursPerDay {
  /** Title. */
  @Prop() openingTime?: string;
  /** A row for each day, named as in `week`. */
  @Prop() weekTable?: OpeningHoursRow[];
  /** The last row: the weekend. */
  @Prop() weekendTable?: WeekendHoursRow;
  /** Names of the days, from Sunday on. */
  @Prop() week: string[] = ENGLISH_WEEK;
  /** Time zone of the office, which its hours are meant in; that of the device if there is none. */
  @Prop() timeZone?: string;
  /** Days on which the office stays closed, such as public holidays: "YYYY-MM-DD". */
  @Prop() closedDays?: readonly string[];
  /** Text of the badge while the office is open. */
  @Prop() openBadge = 'Open';
  /** Text of the badge while it is closed. */
  @Prop() closedBadge = 'Closed';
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
    this.badgeBgColor = isOpen(this) ? 'green' : 'red';
  }

  render() {
    const { weekTable, weekendTable, week, timeZone, closedDays, badgeBgColor: color } = this;
    const badge = { color, text: color === 'green' ? this.openBadge : this.closedBadge };
    return openingHours(this, { weekTable, weekendTable, week, timeZone, closedDays }, badge);
  }
}
