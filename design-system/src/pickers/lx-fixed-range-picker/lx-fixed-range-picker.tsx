import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { dayFormat, dayOf } from '../../shared/dates';
import { between } from '../../shared/numbers';
import { PickerGrid, arrow, followFocus } from '../../shared/picker';
import { words } from '../../shared/words';

const [MONTHLY, QUARTERLY, ANNUAL] = [0, 1, 2];
const YEARS = [1951, 2050];

/** A picker for a month, a quarter or a year. */
@Component({ tag: 'lx-fixed-range-picker', styleUrl: 'lx-fixed-range-picker.scss', shadow: true })
export class LxFixedRangePicker {
  /** First year in the list of years. */
  @Prop({ mutable: true }) startingYear = YEARS[0];
  /** Last year in the list of years. */
  @Prop({ mutable: true }) endingYear = YEARS[1];
  /** The year shown at first; the current one by default. */
  @Prop() referenceYear?: number;
  /** Language tag for the names of the months. */
  @Prop() locale = 'en';
  /** Name of the tab for months. */
  @Prop() monthlyText = 'Monthly';
  /** Name of the tab for quarters. */
  @Prop() quarterlyText = 'Quarterly';
  /** Name of the tab for years. */
  @Prop() annualText = 'Annual';
  /** The selected month: its short name as shown, in any letter case, and its year. */
  @Prop() preSelectedMonth?: { monthName: string; relatedYear: string };
  /** The selected quarter: the index of any of its months, from 0 to 11. */
  @Prop() preSelectedQuarter?: { index: number };
  /** The selected year. */
  @Prop() preSelectedYear?: string;
  /** The open tab: 0 for months, 1 for quarters, 2 for years. */
  @Prop({ mutable: true }) tabsSelected = MONTHLY;
  /** Hides the tabs. */
  @Prop() hideTopSelection = false;

  /** Sent when a month is chosen; the detail holds its short name and its year. */
  @Event() monthClicked!: EventEmitter<{ type: 'monthly'; month: string; year: string }>;
  /** Sent when a quarter is chosen; the detail holds its first and last month and its year. */
  @Event() quarterClicked!: EventEmitter<{ type: 'quarterly'; startMonth: string; endMonth: string; year: string }>;
  /** Sent when a year is chosen. */
  @Event() yearClicked!: EventEmitter<{ type: 'yearly'; year: string }>;

  @State() private yearViewed = YEARS[0];
  @State() private month?: { name: string; year: string };
  @State() private quarter?: { number: number; year: string };
  @State() private yearSelected = '';
  /** Index of the cell from which the arrow keys move on. */
  @State() private current = 0;

  @Element() private readonly host!: HTMLElement;

  private isTabNew = true;

  componentWillLoad() {
    if (this.endingYear < this.startingYear) [this.startingYear, this.endingYear] = [this.endingYear, this.startingYear];
    const isInRange = (year: number | undefined) => !!year && year >= this.startingYear && year <= this.endingYear;
    this.yearViewed = [this.referenceYear, new Date().getFullYear()].find(isInRange) ?? this.startingYear;
    if (this.startingYear === this.endingYear) [this.startingYear, this.endingYear] = YEARS;
    this.applyPreselection();
    this.reachChosen();
  }

  componentDidRender() {
    followFocus(this.host);
    if (this.isTabNew && this.tabsSelected === ANNUAL) {
      const target = this.host.shadowRoot!.getElementById(this.yearSelected || String(new Date().getFullYear()));
      // Scrolls only the list, not the page around it.
      const list = target?.closest<HTMLElement>('.years');
      if (list) list.scrollTop = target!.offsetTop - (list.clientHeight - target!.offsetHeight) / 2;
    }
    this.isTabNew = false;
  }

  /** Applies the selection made by the page, also whenever another year or tab is shown. */
  @Watch('preSelectedMonth')
  @Watch('preSelectedQuarter')
  @Watch('preSelectedYear')
  @Watch('yearViewed')
  applyPreselection() {
    const { preSelectedMonth, preSelectedQuarter, preSelectedYear } = this;
    if (preSelectedMonth?.monthName) this.month = { name: preSelectedMonth.monthName, year: preSelectedMonth.relatedYear };
    if (preSelectedYear) this.yearSelected = preSelectedYear;
    if (preSelectedQuarter?.index !== undefined && this.tabsSelected === QUARTERLY) {
      this.quarter = { number: Math.floor(preSelectedQuarter.index / 3), year: String(this.yearViewed) };
    }
  }

  @Watch('tabsSelected')
  openTab() {
    this.isTabNew = true;
    this.applyPreselection();
    this.reachChosen();
  }

  private get months(): string[] {
    const nameOf = dayFormat(this.locale, { month: 'short' });
    return Array.from({ length: 12 }, (_, at) => nameOf(dayOf(2000, at + 1, 1))).map(
      (name) => name.charAt(0).toUpperCase() + name.slice(1),
    );
  }

  private get years(): string[] {
    return Array.from({ length: this.endingYear - this.startingYear + 1 }, (_, at) => String(this.startingYear + at));
  }

  private isChosen(month: string): boolean {
    return this.month?.name.toLowerCase() === month.toLowerCase() && this.month.year === String(this.yearViewed);
  }

  private reachChosen() {
    const chosen =
      this.tabsSelected === ANNUAL
        ? this.years.indexOf(this.yearSelected || String(new Date().getFullYear()))
        : this.months.findIndex((month) => this.isChosen(month));
    this.current = Math.max(0, chosen);
  }

  private pick(at: number) {
    const { months, tabsSelected } = this;
    const year = String(this.yearViewed);
    this.current = at;
    if (tabsSelected === ANNUAL) {
      this.yearSelected = this.years[at];
      this.yearClicked.emit({ type: 'yearly', year: this.yearSelected });
    } else if (tabsSelected === QUARTERLY) {
      const number = Math.floor(at / 3);
      this.quarter = { number, year };
      this.quarterClicked.emit({ type: 'quarterly', startMonth: months[3 * number], endMonth: months[3 * number + 2], year });
    } else {
      this.month = { name: months[at], year };
      this.monthClicked.emit({ type: 'monthly', month: months[at], year });
    }
  }

  private renderCells() {
    const { tabsSelected, quarter } = this;
    const isYears = tabsSelected === ANNUAL;
    const texts = isYears ? this.years : this.months;
    const isInQuarter = (at: number) =>
      tabsSelected === QUARTERLY && quarter?.year === String(this.yearViewed) && quarter.number === Math.floor(at / 3);
    const ends = ['between start', 'between', 'between end'];
    return (
      <PickerGrid
        columns={3}
        cells={texts.map((text, at) => ({
          id: text,
          text,
          isSelected: isYears ? text === this.yearSelected : isInQuarter(at) || (tabsSelected === MONTHLY && this.isChosen(text)),
          look: isInQuarter(at) ? ends[at % 3] : '',
        }))}
        current={this.current}
        onPick={(at) => this.pick(at)}
        onEnter={() => this.pick(this.current)}
        onMove={(steps) => (this.current = between(0, this.current + steps, texts.length - 1))}
      />
    );
  }

  render() {
    const { tabsSelected, yearViewed } = this;
    const isYears = tabsSelected === ANNUAL;
    const tabs = [this.monthlyText, this.quarterlyText, this.annualText];
    return [
      !this.hideTopSelection && (
        <div class="tabs">
          {tabs.map((text, at) => (
            <button type="button" aria-pressed={String(at === tabsSelected)} onClick={() => (this.tabsSelected = at)}>
              {text}
            </button>
          ))}
        </div>
      ),
      <div class="header" hidden={isYears}>
        {arrow('ios-arrow-back', words.previousYear, () => this.yearViewed--)}
        <span id="title" aria-live="polite">
          {isYears ? this.annualText : yearViewed}
        </span>
        {arrow('ios-arrow-forward', words.nextYear, () => this.yearViewed++)}
      </div>,
      <div class={{ years: isYears }}>{this.renderCells()}</div>,
    ];
  }
}
