import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { readMoment } from '../../shared/date-patterns';
import {
  addDays,
  addMonths,
  dayFormat,
  dayOf,
  dayText,
  isSameDay,
  isSameMonth,
  readDay,
  sixWeeks,
  today,
  weekDays,
  weekOf,
} from '../../shared/dates';
import { iconUrl } from '../../shared/icons';
import { followPan } from '../../shared/pan';
import { PickerGrid, followFocus } from '../../shared/picker';

import { words } from '../../shared/words';

const VIEWS = ['daily', 'weekly', 'monthly'];
const [DAILY, WEEKLY, MONTHLY] = [1, 2, 3];

/** Minimum length of a sideways swipe in pixels. For a swipe on the handle, a third of it is enough. */
const SWIPE = 30;

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** A calendar for choosing a day, a week or a month. It shows one week until it is pulled open. */
@Component({ tag: 'lx-date-picker', styleUrl: 'lx-date-picker.scss', shadow: true })
export class LxDatePicker {
  /** Lets the icon open a list of all three views. If not set, the icon switches between days and weeks. */
  @Prop() moreOptionCalendar = false;
  /** Language tag for the names of days and months. */
  @Prop() locale = 'en';
  /** Starts the weeks on Monday. */
  @Prop() isMondayFirst = false;
  /** Name of the view for choosing days. */
  @Prop() dailyText = 'Daily';
  /** Name of the view for choosing weeks. */
  @Prop() weeklyText = 'Weekly';
  /** Name of the view for choosing months. */
  @Prop() monthlyText = 'Monthly';
  /** A day to select, "DD/MM/YYYY". */
  @Prop() preSelectedDate: string | null = null;
  /** The view at the start: 1 for days, 2 for weeks, 3 for months. */
  @Prop() preSelectedViewType = DAILY;
  /** Lets the open month cover the next content, so that the element keeps its height. */
  @Prop() isFixedHeight = true;
  /** Date that replaces today, "YYYY-MM-DD". The open month still marks the real current day. */
  @Prop() setCustomTodayDate: string | null = null;

  /** Sent when a day, a week or a month is chosen; the detail holds its first and last day. For a day, `endDate` is empty. */
  @Event() selectedDateEvent!: EventEmitter<{ startDate: string; endDate: string }>;

  @State() private viewType = DAILY;
  /** Whether the whole month is shown. */
  @State() private multipleLines = false;
  /** The day that swipes and keys have reached. The calendar shows its week or its month. */
  @State() private current!: Date;
  @State() private selectedDay?: Date;
  @State() private isViewListOpen = false;

  @Element() private readonly host!: HTMLElement;

  private now!: Date;
  private handleStart = 0;
  private icon?: HTMLElement;

  connectedCallback() {
    addEventListener('click', this.closeViews, { capture: true });
  }

  componentWillLoad() {
    this.now = addDays(readMoment(this.setCustomTodayDate) ?? today(), 0);
    this.viewType = this.preSelectedViewType;
    this.current = this.now;
    this.preselect();
  }

  componentDidRender() {
    followFocus(this.host);
  }

  disconnectedCallback() {
    removeEventListener('click', this.closeViews, { capture: true });
  }

  @Watch('preSelectedDate')
  preselect() {
    const day = readDay(this.preSelectedDate);
    if (day) this.current = this.selectedDay = day;
  }

  /** First and last day of the selection. */
  private get period(): [Date, Date] | undefined {
    const { selectedDay: day, viewType } = this;
    if (!day) return undefined;
    if (viewType === MONTHLY) return [dayOf(day.getFullYear(), day.getMonth() + 1, 1), dayOf(day.getFullYear(), day.getMonth() + 2, 0)];
    const week = weekOf(day, this.isMondayFirst);
    return viewType === WEEKLY ? [week[0], week[6]] : [day, day];
  }

  private tell() {
    const [start, end] = this.period!;
    this.selectedDateEvent.emit({ startDate: dayText(start), endDate: this.viewType === DAILY ? '' : dayText(end) });
  }

  /**
   * Selects the day or, depending on the view, its whole week or month, and reports the selection. In the monthly view, the calendar stays
   * at the month that it shows.
   */
  private pick(day: Date) {
    this.selectedDay = day;
    if (this.viewType !== MONTHLY) this.current = day;
    this.tell();
  }

  private setView(viewType: number) {
    if (viewType === this.viewType) return;
    this.viewType = viewType;
    if (this.selectedDay) this.pick(this.selectedDay);
  }

  private readonly closeViews = (event: MouseEvent) => {
    if (!event.composedPath().includes(this.icon!)) this.isViewListOpen = false;
  };

  private readonly tapView = () => {
    if (this.moreOptionCalendar) this.isViewListOpen = !this.isViewListOpen;
    else this.setView(this.viewType === DAILY ? WEEKLY : DAILY);
  };

  /** Shows the next or previous month. If only one week is shown, moves to the nearest day of the next or previous week. */
  private turn(direction: number) {
    const { current } = this;
    const week = weekOf(current, this.isMondayFirst);
    if (this.multipleLines) this.current = dayOf(current.getFullYear(), current.getMonth() + 1 + direction, 1);
    else this.current = addDays(direction > 0 ? week[6] : week[0], direction);
  }

  private readonly startSwipe = (event: PointerEvent) =>
    followPan(event, {
      move: () => undefined,
      end: (distance) => Math.abs(distance) > SWIPE && this.turn(distance < 0 ? 1 : -1),
    });

  private readonly grabHandle = (event: PointerEvent) => {
    this.handleStart = event.clientY;
    (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
  };

  /** Opens the month after a swipe down, and closes it after a swipe up. A tap opens or closes it. */
  private readonly letGoHandle = ({ clientY }: PointerEvent) => {
    const distance = clientY - this.handleStart;
    this.multipleLines = Math.abs(distance) < SWIPE / 3 ? !this.multipleLines : distance > 0;
  };

  private lookOf(day: Date): string {
    const [start, end] = this.period ?? [];
    if (!start || !end || day < start || day > end || isSameDay(start, end)) return '';
    return isSameDay(day, start) ? 'between start' : isSameDay(day, end) ? 'between end' : 'between';
  }

  private renderDays() {
    const { current, locale, isMondayFirst, multipleLines } = this;
    const days = multipleLines ? sixWeeks(current, isMondayFirst) : weekOf(current, isMondayFirst);
    const now = multipleLines ? today() : this.now;
    const nameOf = dayFormat(locale, { dateStyle: 'full' });
    return (
      <PickerGrid
        columns={7}
        headings={weekDays(locale, isMondayFirst).map((name) => capitalised(name.slice(0, 3)))}
        cells={days.map((day) => {
          const isOutside = !isSameMonth(day, current);
          return {
            text: day.getDate(),
            label: nameOf(day),
            isSelected: !!this.period?.some((end) => isSameDay(day, end)),
            isNow: isSameDay(day, now) && !(multipleLines && isOutside),
            isOutside,
            look: this.lookOf(day),
          };
        })}
        current={days.findIndex((day) => isSameDay(day, current))}
        onPick={(at) => this.pick(days[at])}
        onEnter={() => this.pick(this.current)}
        onMove={(steps) => (this.current = addDays(this.current, steps))}
        onTurn={(months) => (this.current = addMonths(this.current, months))}
      />
    );
  }

  private renderViews() {
    const texts = [this.dailyText, this.weeklyText, this.monthlyText];
    return (
      <lx-radio-buttons-list
        class="views"
        dividerFullWidth
        padding
        radioPosition="right"
        radioButtonList={texts.map((text, at) => ({
          id: at + 1,
          text,
          value: VIEWS[at],
          checked: at + 1 === this.viewType,
          leftIcon: VIEWS[at],
        }))}
        onRadioCheck={({ detail }) => detail && this.setView(Number(detail.id))}
      />
    );
  }

  render() {
    const { current, multipleLines, isViewListOpen } = this;
    const month = dayFormat(this.locale, { month: 'long' })(current).toUpperCase();
    return (
      <div class={{ calendar: true, fixed: this.isFixedHeight, open: multipleLines }}>
        <div class="header">
          <span id="title" aria-live="polite">
            {month}, {current.getFullYear()}
          </span>
          <button
            type="button"
            ref={(icon) => (this.icon = icon)}
            aria-label={words.view}
            aria-expanded={this.moreOptionCalendar ? String(isViewListOpen) : undefined}
            onClick={this.tapView}
          >
            <img src={iconUrl(VIEWS[this.viewType - 1])} alt="" />
          </button>
        </div>
        {isViewListOpen && this.renderViews()}
        <div class="sheet">
          <div class="days" onPointerDown={this.startSwipe}>
            {this.renderDays()}
          </div>
          <button
            type="button"
            class="handle"
            aria-label={words.calendar}
            aria-expanded={String(multipleLines)}
            onPointerDown={this.grabHandle}
            onPointerUp={this.letGoHandle}
            onClick={({ detail }) => detail || (this.multipleLines = !multipleLines)}
          />
        </div>
      </div>
    );
  }
}
