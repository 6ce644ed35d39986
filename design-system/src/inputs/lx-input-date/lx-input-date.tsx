import { Component, Element, Event, EventEmitter, Listen, Method, Prop, State, Watch, h } from '@stencil/core';
import type { DateRange, DayCell } from '../../pickers/lx-date/lx-date';
import type { TimeSelection } from '../../pickers/lx-time/lx-time';
import { readDay } from '../../shared/dates';
import { fieldLabel } from '../../shared/field-label';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { showValue } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { platform } from '../../shared/platform';
import { words } from '../../shared/words';
import { Key, stepOf } from './box-keys';
import { BoxLayout } from './box-layout';
import { boxes } from './boxes';
import { BoxKind, writtenOut } from './corrections';

/** A date ("DD/MM/YYYY"), a time ("HH:mm") or a period of two dates, as typed: perhaps incomplete, or impossible, such as "31/02/2025". */
export type DateValue = string | DateRange;

/** Minimum distance in pixels between the picker and the left edge of the window. */
const EDGE = 8;

/** A field for a date, a period or a time, with one box for each number and a picker. */
@Component({ tag: 'lx-input-date', styleUrl: 'lx-input-date.scss', shadow: true })
export class LxInputDate {
  /** What the customer enters: "date" or "hour". */
  @Prop() calendarType = 'date';
  /** Asks for a period instead of a single date. */
  @Prop() isRangeDate = false;
  /** The date ("DD/MM/YYYY"), the time ("HH:mm") or the start of the period. */
  @Prop({ mutable: true }) inputValue: string | null = '';
  /** The end of the period, "DD/MM/YYYY". */
  @Prop({ mutable: true }) secondDateValue: string | null = '';
  /** The value for a form: a text, or `start` and `end` of a period. */
  @Prop({ mutable: true }) ngModelVar?: DateValue | null;
  /** Label above the field. */
  @Prop() label = '';
  /** Text after the label, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** Texts shown in the boxes while they are empty. */
  @Prop() datePlaceholders: Partial<Record<BoxKind, string>> = { day: 'dd', month: 'mm', year: 'yyyy', hour: 'hh', minute: 'mm' };
  /** Text that the calendar shows for a start or end that isn't chosen yet. */
  @Prop() placeholder = '';
  /** Disables all input. */
  @Prop() disabled = false;
  /** Adds space around the field. */
  @Prop() padding = false;
  /** Uses the colours for a coloured background. */
  @Prop() isBackground = false;
  /** Type of the phone's keyboard, as in the HTML attribute `inputmode`. */
  @Prop() inputMode = 'numeric';
  /** Name of the icon that opens the picker. */
  @Prop() rightIcon = '';
  /** Whether the right icon comes from the icon font. */
  @Prop() rightIconIonic = false;
  /** Name of the icon shown while there is an error, if `rightIcon` isn't set. */
  @Prop() errorIcon = '';
  /** Name of the icon shown in a filled field without error, if `rightIcon` isn't set. */
  @Prop() validateIcon = '';
  /** First day that can be chosen, "DD/MM/YYYY". */
  @Prop() minDate = '';
  /** Last day that can be chosen, "DD/MM/YYYY". */
  @Prop({ mutable: true }) maxDate = '';
  /** Moves a typed date into the range from `minDate` to `maxDate`. */
  @Prop() autoCheckMinMaxDate = false;
  /** First year that the calendar offers. */
  @Prop() startYear = 1951;
  /** Last year that the calendar offers. */
  @Prop() endYear = 2050;
  /** Year that the calendar shows at first if there is no date. */
  @Prop() inputYear?: number;
  /** Days that can't be chosen, "DD/MM/YYYY". */
  @Prop() dateDisable?: string[];
  /** Disables Saturdays and Sundays. */
  @Prop() weekendDisabled?: boolean;
  /** Starts the calendar's weeks on Monday. */
  @Prop() isMondayFirst?: boolean;
  /** Lets the customer also choose the days before and after the calendar's month. */
  @Prop() areDaysOfOtherMonthsSelectable?: boolean;
  /** Scrolls the calendar's list of years to the chosen year. */
  @Prop() automaticScrollToCurrentYear?: boolean;
  /** Label of the start of a period. */
  @Prop() startLabel = 'Start date';
  /** Label of the end of a period. */
  @Prop() endLabel = 'End date';
  /** First time in the list of hours, "HH:mm". */
  @Prop() minHour = '';
  /** Last time in the list of hours, "HH:mm". */
  @Prop() maxHour = '';
  /** Half hours that can't be chosen, "HH:mm DD/MM/YYYY". */
  @Prop() hourDisabled?: string[];
  /** The day that the list of hours shows first, "DD/MM/YYYY". Today by default. */
  @Prop() preselectedDateTimeModal = '';
  /** Hides the day in the list of hours. */
  @Prop() isDateHidden?: boolean;
  /** Language tag for the pickers and the names of the boxes. */
  @Prop() locale = 'en';
  /** Text of the picker's confirm button. */
  @Prop() confirmButton = 'Confirm';
  /** Text of the picker's cancel button. */
  @Prop() cancelButton = 'Cancel';
  /** Hides the picker's buttons, so that the first tap on a day or time closes the picker. */
  @Prop() hideCalendarButtons?: boolean;
  /** Shows a tooltip in the field. */
  @Prop() isTooltipPresent?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText = '';
  /** Name of the tooltip's icon while the tooltip is open, despite the property's name: pages rely on it. */
  @Prop() iconTooltipClosed?: string;
  /** Name of the tooltip's icon while the tooltip is closed, despite the property's name: pages rely on it. */
  @Prop() iconTooltipOpened?: string;
  /** A tap on the tooltip's icon sends `iconTap` instead of opening the tooltip. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Help text under the field. */
  @Prop() instructionText = '';
  /** Shows the error state. */
  @Prop() formHasError = false;
  /** Hides the messages of the error state. */
  @Prop() forceHideMessageError = false;
  /** Validation messages shown in the error state. */
  @Prop({ mutable: true }) validatorsErrors: FieldMessages = {};
  /** Suppresses `lxChange`, `lxBlur` and the key events until the customer has left the field and tapped elsewhere. */
  @Prop() enableBlurFlag = false;

  /**
   * Sent when something is typed, and when the field itself completes the value or swaps the dates of a period; the detail is the value so
   * far.
   */
  @Event() update!: EventEmitter<DateValue>;
  /** Sent after `update` when the typed value is complete; the detail is the value. */
  @Event() lxManualInput!: EventEmitter<DateValue>;
  /**
   * Sent when a changed box loses the focus or receives Enter, when a choice or a button closes the picker, or when a tap on the icon
   * clears an incomplete value.
   */
  @Event() lxChange!: EventEmitter<DateValue>;
  /** Sent when a box loses the focus, or when the picker is closed by its icon, by Escape or by a tap beside it in the field. */
  @Event() lxBlur!: EventEmitter<DateValue>;
  /** Sent on `keydown`; the detail is the value before the key takes effect. */
  @Event() lxKeyDown!: EventEmitter<DateValue>;
  /**
   * Sent on `keyup`; the detail is the value. With `enableBlurFlag`, also sent at the first click after the boxes have lost the focus.
   */
  @Event() lxKeyUp!: EventEmitter<DateValue>;
  /** Sent on `keypress`; the detail is the value before the character is added. */
  @Event() lxKeyPress!: EventEmitter<DateValue>;
  /** Sent when the date or period chosen in the calendar is accepted. */
  @Event() emitDate!: EventEmitter<DateValue>;
  /** Sent when the time chosen in the list of hours is accepted. */
  @Event() emitHour!: EventEmitter<TimeSelection>;
  /** Sent when a day or time is tapped in the picker, even if it still has to be confirmed. */
  @Event() emitDateSelected!: EventEmitter<DateValue | TimeSelection>;
  /** Sent when a disabled day is tapped, or a day of another month that can't be chosen; the detail is the calendar's event. */
  @Event() selectedDisabledDate!: EventEmitter<CustomEvent<DayCell>>;
  /** Sent when the icon is tapped; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  /** The text of each box. */
  @State() texts: string[] = [];
  /** Whether the picker is open. */
  @State() calendar = false;
  @State() blurFlag = false;
  /** Whether the focus has left all boxes at least once. */
  @State() private wasLeft = false;

  @Element() private readonly host!: HTMLElement;

  private row!: HTMLElement;
  private icon?: HTMLElement;
  private popup?: HTMLElement;
  private picker?: HTMLLxDateElement;
  private touched = false;
  private dirty = false;
  /** Whether a box has lost the focus and none has received it since. */
  private isLeft = false;
  /** Whether the focus is moving from one box to another. */
  private isMoving = false;
  /** Whether the text of the box that is losing the focus has changed. */
  private hasChanged = false;
  /** Whether the value was complete when the customer began to correct it. */
  private wasComplete = false;

  componentWillLoad() {
    this.compose();
    this.set(0, this.inputValue);
    this.set(1, this.secondDateValue);
    if (this.ngModelVar) this.takeValue(this.ngModelVar);
  }

  componentDidRender() {
    // Lets the modal around the field make room for the picker.
    this.host.classList.toggle('has-popup', this.calendar);
    this.showTexts();
    this.keepWithinWindow();
  }

  @Watch('calendarType')
  @Watch('isRangeDate')
  compose() {
    this.texts = this.layout.kinds.map(() => '');
  }

  @Watch('inputValue')
  takeFirst(text: string | null) {
    if (!this.isEcho(text)) this.set(0, text);
  }

  @Watch('secondDateValue')
  takeSecond(text: string | null) {
    if (!this.isEcho(text)) this.set(1, text);
  }

  /** Takes over complete values and empty ones. A partial text is ignored, as the customer is still typing it. */
  @Watch('ngModelVar')
  takeValue(value: DateValue | null | undefined) {
    const { start, end } = typeof value === 'object' ? (value ?? {}) : { start: value, end: '' };
    const isTaken = (text: string | null | undefined) => !text || (text.length === this.layout.length && !this.isEcho(text));
    if (isTaken(start)) this.set(0, start);
    if (isTaken(end)) this.set(1, end);
  }

  /** Whether a box has had the focus. */
  @Method()
  async isTouched(): Promise<boolean> {
    return this.touched;
  }

  /** Whether a box has lost the focus at least once. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.dirty;
  }

  /** Whether no box has lost the focus yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.dirty;
  }

  /** Changes the last day that can be chosen, even while the calendar is open. */
  @Method()
  async setDinamivallyMaxDate(maxDate: string): Promise<void> {
    this.maxDate = maxDate;
    await this.picker?.newMax(maxDate);
  }

  @Listen('click', { target: 'window', capture: true })
  watchClick(event: MouseEvent) {
    if (!event.composedPath().includes(this.host)) this.calendar = false;
    if (!this.enableBlurFlag || this.blurFlag || !this.isLeft) return;
    this.blurFlag = true;
    this.report(this.lxBlur);
    this.report(this.lxKeyUp);
  }

  @Listen('focusout')
  watchFocus({ relatedTarget }: FocusEvent) {
    // Some browsers don't focus a pressed button, but a focusable element around it, such as a modal. The customer is still in the field
    // then.
    if (relatedTarget && !(relatedTarget as Node).contains(this.host)) this.calendar = false;
  }

  private get isHour(): boolean {
    return this.calendarType === 'hour';
  }

  private get isRange(): boolean {
    return this.isRangeDate && !this.isHour;
  }

  private get layout(): BoxLayout {
    return new BoxLayout(this.isHour, this.isRange);
  }

  private get value(): DateValue {
    return this.layout.valueOf(this.texts);
  }

  private get isComplete(): boolean {
    return this.layout.isComplete(this.texts);
  }

  /** Whether a box has the focus, or the focus is moving between boxes. */
  private get isInside(): boolean {
    return this.isMoving || !!this.host.shadowRoot!.activeElement?.matches('input');
  }

  /** Whether the page only returns an unfinished text while the customer is typing. This text may already be outdated. */
  private isEcho(text: string | null | undefined): boolean {
    return !!text && !this.layout.isWhole(text) && this.isInside;
  }

  private set(part: 0 | 1, text: string | null | undefined) {
    if (part && !this.isRange) return;
    this.texts = this.layout.with(this.texts, part, text);
    this.showTexts();
    if (part) this.secondDateValue = this.layout.textOf(this.texts, 1);
    else this.inputValue = this.layout.textOf(this.texts, 0);
  }

  private get boxes(): HTMLInputElement[] {
    return Array.from(this.row?.querySelectorAll('input') ?? []);
  }

  private isBox(target: EventTarget | null): boolean {
    return this.boxes.includes(target as HTMLInputElement);
  }

  /** Updates the boxes at once, as the next key may come before the next rendering. */
  private showTexts() {
    this.boxes.forEach((box, at) => showValue(box, this.texts[at]));
  }

  /** Moves the picker to the right if it is wider than the field and would stick out of the window at the left. */
  private keepWithinWindow() {
    const { left = EDGE } = this.popup?.getBoundingClientRect() ?? {};
    if (left < EDGE) this.popup!.style.right = `${left - EDGE}px`;
  }

  /**
   * Corrects the typed texts, and swaps start and end of a period if the end is earlier. While the customer is changing a complete period,
   * both keep their places.
   */
  private correct(typed: string[], at?: number, isLeft = false) {
    const texts = this.layout.correct(typed, isLeft ? at : undefined);
    this.texts = this.isInside && this.wasComplete ? texts : this.layout.order(texts);
    this.showTexts();
  }

  private readonly keepWithinLimits = () => {
    const [first, last] = [readDay(this.minDate), readDay(this.maxDate)];
    for (const part of [0, 1] as const) {
      const day = this.layout.isPartial(this.texts, part) ? undefined : readDay(this.layout.textOf(this.texts, part));
      if (first && day && day < first) this.set(part, this.minDate);
      else if (last && day && day > last) this.set(part, this.maxDate);
    }
  };

  /** Updates the form's value and returns whether it has changed. An unchanged period stays the same object. */
  private store(): boolean {
    const { value } = this;
    const hasChanged = JSON.stringify(value) !== JSON.stringify(this.ngModelVar);
    if (hasChanged) this.ngModelVar = value;
    return hasChanged;
  }

  private report(event: EventEmitter<DateValue>) {
    if (this.autoCheckMinMaxDate && !this.isHour) this.keepWithinLimits();
    this.store();
    if (!this.enableBlurFlag || this.blurFlag) event.emit(this.ngModelVar!);
  }

  private take(typed: string[], at?: number, isUnfinished = false) {
    // The texts aren't corrected after a deletion or while the keyboard is composing, as another digit may follow.
    if (isUnfinished) this.texts = typed;
    else this.correct(typed, at);
    this.store();
    this.update.emit(this.value);
    if (this.isComplete) this.lxManualInput.emit(this.value);
  }

  /**
   * Corrects the texts when a box loses the focus or receives Enter, and returns whether they have changed. A value completed this way is
   * reported like a typed one.
   */
  private finish(at: number): boolean {
    const typed = this.texts;
    this.correct(typed, at, true);
    const hasChanged = this.texts.some((text, place) => text !== typed[place]);
    if (hasChanged && this.isComplete) this.take(this.texts);
    return hasChanged;
  }

  private replace(at: number, ...texts: string[]): string[] {
    return this.texts.map((old, place) => texts[place - at] ?? old);
  }

  private readonly takeText = ({ target, inputType = '', isComposing }: Partial<InputEvent>, at: number) =>
    this.take(this.replace(at, (target as HTMLInputElement).value), at, isComposing || inputType.startsWith('delete'));

  /**
   * Fills all boxes of a date or time if the pasted text is a complete one. Any other text is left to the browser, or ignored if it has
   * more digits than the box can hold.
   */
  private paste(event: ClipboardEvent, at: number) {
    const text = writtenOut(event.clipboardData!.getData('text'));
    const boxes = this.layout.read(text);
    const isWhole = !!boxes[0] && text.match(/\d+/g)!.length >= boxes.length;
    if (!isWhole && text.replace(/\D/g, '').length <= (this.layout.kinds[at] === 'year' ? 4 : 2)) return;
    event.preventDefault();
    if (isWhole) this.take(this.replace(at < 3 ? 0 : 3, ...boxes));
  }

  private focusBox(at: number, caret: 'start' | 'end' | 'all') {
    const box = this.boxes[at];
    box.focus();
    box.setSelectionRange(caret === 'end' ? box.value.length : 0, caret === 'start' ? 0 : box.value.length);
  }

  /**
   * Returns the box to which a tap leads. The boxes are narrow, so a tap on an empty one, on a sign or beside the boxes leads to the first
   * empty box, or to the first of all if none is empty. In a period, a tap on one of the dates stays in that date.
   */
  private boxFor(target: EventTarget | null): HTMLInputElement {
    const tapped = target as HTMLInputElement;
    const boxes = Array.from(tapped.closest('.date, .dates')!.querySelectorAll('input'));
    return tapped.value ? tapped : (boxes.find(({ value }) => !value) ?? boxes[0]);
  }

  /** Called on `mousedown`: if the tapped box got the focus first, it would lose it at once, and the form would show an error. */
  private readonly focusEmpty = (event: MouseEvent) => {
    const box = this.boxFor(event.target);
    if (event.button || box === event.target) return;
    event.preventDefault();
    // A phone has to scroll the field above its keyboard. On a computer, the page would only jump.
    box.focus({ preventScroll: platform.browser() });
    box.select();
  };

  /** Moves the focus if the key leads to another box. Returns what `stepOf` has found for the key. */
  private follow(event: Event, key: Key, at: number) {
    const hasNext = at < this.texts.length - 1 && this.layout.kinds[at] !== 'year';
    const step = stepOf(key, event.target as HTMLInputElement, { hasNext, hasPrevious: at > 0 });
    if (step?.isTaken) event.preventDefault();
    if (step?.by) this.focusBox(at + step.by, step.caret);
    return step;
  }

  private takeKey(event: KeyboardEvent, at: number) {
    this.follow(event, event, at);
    this.report(this.lxKeyDown);
  }

  /** Handles the typed character, as the key events of phones may not name the key. */
  private takeCharacter(event: InputEvent, at: number) {
    // Pasted or dropped text stays in its own box.
    if (event.inputType.startsWith('insertFrom')) return;
    const step = event.data && this.follow(event, { key: event.data }, at);
    if (!step || step.isTaken) return;
    const next = at + step.by;
    // Text that the keyboard is still composing can't be cancelled. It goes into the box that now has the focus, so that box is emptied.
    if (!event.cancelable) {
      this.texts = this.replace(next, '');
      return;
    }
    event.preventDefault();
    this.take(this.replace(next, event.data), next);
    this.focusBox(next, 'end');
  }

  private readonly enter = ({ relatedTarget }: FocusEvent) => {
    this.touched = true;
    this.isLeft = false;
    if (this.isComplete || !this.isBox(relatedTarget)) this.wasComplete = this.isComplete;
  };

  private readonly leave = ({ relatedTarget }: FocusEvent, at: number) => {
    this.dirty = true;
    this.isLeft = true;
    this.isMoving = this.isBox(relatedTarget);
    this.wasLeft ||= !this.isMoving;
    if (this.finish(at) || this.hasChanged) this.report(this.lxChange);
    this.report(this.lxBlur);
    this.isMoving = this.hasChanged = false;
  };

  /** Reports a change after Enter. If the box is losing the focus, `leave` is called next and reports the change. */
  private readonly change = (at: number) => {
    this.hasChanged = !this.isInside;
    if (this.hasChanged) return;
    this.finish(at);
    this.report(this.lxChange);
  };

  /** Clears an incomplete date or time, as the picker can only show a complete one. */
  private dropPartial() {
    const [isFirst, isSecond] = [0, 1].map((part) => this.layout.isPartial(this.texts, part));
    if (isFirst) this.inputValue = '';
    if (isSecond) this.secondDateValue = '';
    if ((isFirst || isSecond) && this.store()) this.report(this.lxChange);
  }

  private readonly toggle = (event: MouseEvent) => {
    this.dropPartial();
    this.calendar = !this.calendar;
    this.iconClick.emit(event);
    if (!this.calendar) this.report(this.lxBlur);
  };

  private close() {
    this.calendar = false;
    this.icon?.focus();
  }

  private readonly closeByTap = (event: MouseEvent) => {
    const path = event.composedPath();
    if (!this.calendar || path.includes(this.popup!) || path.includes(this.icon!)) return;
    this.calendar = false;
    this.report(this.lxBlur);
  };

  private readonly closeByKey = (event: KeyboardEvent) => {
    if (!this.calendar || event.key !== 'Escape') return;
    event.stopPropagation();
    this.close();
    this.report(this.lxBlur);
  };

  private readonly pick = ({ detail }: CustomEvent<DateValue | TimeSelection>) => {
    this.emitDateSelected.emit(detail);
    if (this.hideCalendarButtons) this.answer(detail);
  };

  private answer(answer: DateValue | TimeSelection | null) {
    if (answer !== 'cancel') {
      if (this.isHour) this.takeHour(answer as TimeSelection);
      else this.takeDate(answer as DateValue | null);
    }
    this.close();
    this.report(this.lxChange);
  }

  private takeHour(selection: TimeSelection) {
    this.set(0, selection.time);
    this.store();
    this.emitHour.emit(selection);
  }

  private takeDate(date: DateValue | null) {
    this.takeValue(date);
    this.store();
    this.emitDate.emit(date ?? '');
  }

  private renderBoxes(part: number, name?: string) {
    const listeners = (at: number) => ({
      onBeforeinput: (event: InputEvent) => this.takeCharacter(event, at),
      onInput: (event: InputEvent) => this.takeText(event, at),
      onCompositionend: (event: CompositionEvent) => this.takeText(event, at),
      onPaste: (event: ClipboardEvent) => this.paste(event, at),
      onKeyDown: (event: KeyboardEvent) => this.takeKey(event, at),
      onKeyPress: () => this.report(this.lxKeyPress),
      onKeyUp: () => this.report(this.lxKeyUp),
      onFocus: this.enter,
      onClick: ({ target }: MouseEvent) => this.boxFor(target).select(),
      onChange: () => this.change(at),
      onBlur: (event: FocusEvent) => this.leave(event, at),
    });
    return boxes({ field: this, layout: this.layout, texts: this.texts, part, name, listeners });
  }

  private renderIcon() {
    const { rightIcon, rightIconIonic, errorIcon, validateIcon, formHasError } = this;
    if (!rightIcon && !rightIconIonic && !errorIcon && !validateIcon) return undefined;
    return (
      <button
        type="button"
        class="icon"
        disabled={this.disabled}
        aria-label={this.isHour ? words.pickHour : words.pickDate}
        aria-expanded={String(this.calendar)}
        ref={(icon) => (this.icon = icon)}
        onClick={this.toggle}
      >
        {!rightIcon && formHasError && errorIcon && <img src={iconUrl(errorIcon)} alt="error-icon" />}
        {!rightIcon && !formHasError && validateIcon && this.inputValue && (
          <img class="round" src={iconUrl(validateIcon)} alt="valid-icon" />
        )}
        {rightIconIonic ? <lx-ionicon name={rightIcon} size="28px" /> : rightIcon && <img src={iconUrl(rightIcon)} alt="picker-icon" />}
      </button>
    );
  }

  private renderPicker() {
    const { layout, texts } = this;
    const [first, second] = [0, 1].map((part) => (layout.isPartial(texts, part) ? null : layout.textOf(texts, part) || null));
    const { locale, confirmButton, cancelButton, hideCalendarButtons } = this;
    const shared = { class: 'calendar-style', autofocus: true, locale, confirmButton, cancelButton, hideCalendarButtons };
    if (this.isHour) {
      return (
        <lx-time
          {...shared}
          hourDisabled={this.hourDisabled}
          minHour={this.minHour}
          maxHour={this.maxHour}
          isDateHidden={this.isDateHidden}
          setTimeSelected={first ?? ''}
          setDateSelected={this.preselectedDateTimeModal?.length === 10 ? this.preselectedDateTimeModal : ''}
          onSelectedHour={this.pick}
          onHourOutput={({ detail }) => this.answer(detail)}
        />
      );
    }
    return (
      <lx-date
        {...shared}
        ref={(picker) => (this.picker = picker)}
        twoDate={this.isRangeDate}
        setDateSelected={first}
        startDate={first}
        endDate={second}
        placeholderFormat={this.placeholder}
        inputYear={this.inputYear}
        isMondayFirst={this.isMondayFirst}
        minDate={this.minDate}
        maxDate={this.maxDate}
        startYear={this.startYear}
        endYear={this.endYear}
        dateDisable={this.dateDisable}
        startLabel={this.startLabel}
        endLabel={this.endLabel}
        weekendDisabled={this.weekendDisabled}
        areDaysOfOtherMonthsSelectable={this.areDaysOfOtherMonthsSelectable}
        automaticScrollToCurrentYear={this.automaticScrollToCurrentYear}
        onSelectedDate={this.pick}
        onDateOutPut={({ detail }) => this.answer(detail)}
        onSelectedDisabledDate={(event) => {
          event.stopPropagation();
          this.selectedDisabledDate.emit(event);
        }}
      />
    );
  }

  render() {
    const { isRange, formHasError } = this;
    return (
      <div
        class={{
          field: true,
          padded: this.padding,
          light: this.isBackground,
          error: formHasError,
          disabled: this.disabled,
          range: isRange,
        }}
        onClick={this.closeByTap}
        onKeyDown={this.closeByKey}
      >
        {fieldLabel('slot-0', this.label, this.leftSecondaryText)}
        <div class="anchor">
          <div class="box" role="group" aria-labelledby="slot-0-label" aria-describedby="notes">
            <div class="dates" ref={(row) => (this.row = row!)} onMouseDown={this.focusEmpty}>
              {this.renderBoxes(0, isRange ? this.startLabel : undefined)}
              {isRange && this.renderBoxes(1, this.endLabel)}
            </div>
            {this.isTooltipPresent && helpTooltip(this)}
            {this.renderIcon()}
          </div>
          {this.calendar && (
            <div
              class="popup"
              role="dialog"
              aria-label={this.isHour ? words.pickHour : words.pickDate}
              ref={(popup) => (this.popup = popup)}
            >
              {this.renderPicker()}
            </div>
          )}
        </div>
        {fieldMessages('notes', formHasError && !this.forceHideMessageError && this.validatorsErrors, this.instructionText, this.wasLeft)}
      </div>
    );
  }
}
