import { Component, Element, Event, EventEmitter, Listen, Method, Prop, State, Watch, h } from '@stencil/core';
import type { DateRange, DayCell } from '../../pickers/lx-date/lx-date';
import type { TimeSelection } from '../../pickers/lx-time/lx-time';
import { readDay } from '../../shared/dates';
import { fieldLabel } from '../../shared/field-label';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { showValue } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';
import { Key, stepOf } from './box-keys';
import { BoxLayout } from './box-layout';
import { boxes } from './boxes';
import { BoxKind, writtenOut } from './corrections';

/** A date, "DD/MM/YYYY", or a time, "HH:mm", as it is typed: it may be incomplete, or one that doesn't exist. Or a period of two such dates. */
export type DateValue = string | DateRange;

/** Pixels between the calendar and the edge of the window. */
const EDGE = 8;

/** A date, a period or a time, typed into a box for each of its numbers or chosen from a picker. */
@Component({ tag: 'lx-input-date', styleUrl: 'lx-input-date.scss', shadow: true })
export class LxInputDate {
  /** What the field takes: "date" or "hour". */
  @Prop() calendarType = 'date';
  /** Takes a period in place of one date. */
  @Prop() isRangeDate = false;
  /** The date, "DD/MM/YYYY", the time, "HH:mm", or the start of the period. */
  @Prop({ mutable: true }) inputValue: string | null = '';
  /** The end of the period. */
  @Prop({ mutable: true }) secondDateValue: string | null = '';
  /** The value for a form. */
  @Prop({ mutable: true }) ngModelVar?: DateValue | null;
  /** Label above the field. */
  @Prop() label = '';
  /** Text after the label, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** What stands in each box while it is empty. */
  @Prop() datePlaceholders: Partial<Record<BoxKind, string>> = { day: 'dd', month: 'mm', year: 'yyyy', hour: 'hh', minute: 'mm' };
  /** What the calendar shows for an end of the period that is still to be chosen. */
  @Prop() placeholder = '';
  /** Takes no input. */
  @Prop() disabled = false;
  /** Space around the field. */
  @Prop() padding = false;
  /** The field lies on a coloured ground. */
  @Prop() isBackground = false;
  /** Keyboard of a phone. */
  @Prop() inputMode = 'numeric';
  /** Name of the icon that opens the picker. */
  @Prop() rightIcon = '';
  /** That icon is a glyph. */
  @Prop() rightIconIonic = false;
  /** Name of the icon in its place while there is an error. */
  @Prop() errorIcon = '';
  /** Name of the icon that a filled field without error has when there is no other. */
  @Prop() validateIcon = '';
  /** First day that can be chosen. */
  @Prop() minDate = '';
  /** Last day that can be chosen. */
  @Prop({ mutable: true }) maxDate = '';
  /** Typed dates are brought between both days, too. */
  @Prop() autoCheckMinMaxDate = false;
  /** First year that the calendar offers. */
  @Prop() startYear = 1951;
  /** Last year that the calendar offers. */
  @Prop() endYear = 2050;
  /** Year that the calendar shows when there is no date. */
  @Prop() inputYear?: number;
  /** Days that can't be chosen. */
  @Prop() dateDisable?: string[];
  /** Saturdays and Sundays can't be chosen. */
  @Prop() weekendDisabled?: boolean;
  /** The calendar's weeks begin on Monday. */
  @Prop() isMondayFirst?: boolean;
  /** The days around the calendar's month can be chosen, too. */
  @Prop() areDaysOfOtherMonthsSelectable?: boolean;
  /** The calendar's list of years opens at the chosen one. */
  @Prop() automaticScrollToCurrentYear?: boolean;
  /** Names the start of a period. */
  @Prop() startLabel = 'Start date';
  /** Names its end. */
  @Prop() endLabel = 'End date';
  /** First time of the list of hours. */
  @Prop() minHour = '';
  /** Last time of that list. */
  @Prop() maxHour = '';
  /** Half hours that can't be chosen: "HH:mm DD/MM/YYYY". */
  @Prop() hourDisabled?: string[];
  /** The day that the list of hours shows. */
  @Prop() preselectedDateTimeModal = '';
  /** The list of hours shows no day. */
  @Prop() isDateHidden?: boolean;
  /** Language of the pickers. */
  @Prop() locale = 'en';
  /** Text of the picker's button that confirms. */
  @Prop() confirmButton = 'Confirm';
  /** Text of its button that changes nothing. */
  @Prop() cancelButton = 'Cancel';
  /** The picker has no buttons: it closes with the first tap on a day or time. */
  @Prop() hideCalendarButtons?: boolean;
  /** Adds a tooltip. */
  @Prop() isTooltipPresent?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText = '';
  /** Name of the tooltip's icon while it is open, in spite of the name: pages rely on it. */
  @Prop() iconTooltipClosed?: string;
  /** Name of that icon while the tooltip is closed. */
  @Prop() iconTooltipOpened?: string;
  /** The tooltip opens nothing: a tap on it sends `iconTap`. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Help text under the field. */
  @Prop() instructionText = '';
  /** Shows the error state. */
  @Prop() formHasError = false;
  /** Shows the error state without its messages. */
  @Prop() forceHideMessageError = false;
  /** Messages of the error state. */
  @Prop({ mutable: true }) validatorsErrors: FieldMessages = {};
  /** Holds back the events that carry the form's value until the field has been left and something else is tapped. */
  @Prop() enableBlurFlag = false;

  /** Something was typed; the detail is the value so far. */
  @Event() update!: EventEmitter<DateValue>;
  /** The same, once the value is complete. */
  @Event() lxManualInput!: EventEmitter<DateValue>;
  /** A changed box was left, or the picker has answered. */
  @Event() lxChange!: EventEmitter<DateValue>;
  /** A box was left, or the picker was closed. */
  @Event() lxBlur!: EventEmitter<DateValue>;
  /** A key goes down; the detail is the value before it acts. */
  @Event() lxKeyDown!: EventEmitter<DateValue>;
  /** A key has come up. */
  @Event() lxKeyUp!: EventEmitter<DateValue>;
  /** A key writes a character; the detail is the value before it. */
  @Event() lxKeyPress!: EventEmitter<DateValue>;
  /** The calendar's answer was taken. */
  @Event() emitDate!: EventEmitter<DateValue>;
  /** The answer of the list of hours was taken. */
  @Event() emitHour!: EventEmitter<TimeSelection>;
  /** A day or time was tapped in the picker. */
  @Event() emitDateSelected!: EventEmitter<DateValue | TimeSelection>;
  /** A day was tapped that can't be chosen; the detail is the calendar's event. */
  @Event() selectedDisabledDate!: EventEmitter<CustomEvent<DayCell>>;
  /** The icon was tapped; the detail is the click. */
  @Event() iconClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  /** The text of each box. */
  @State() texts: string[] = [];
  /** The picker is open. */
  @State() calendar = false;
  @State() blurFlag = false;

  @Element() private readonly host!: HTMLElement;

  private row!: HTMLElement;
  private icon?: HTMLElement;
  private popup?: HTMLElement;
  private picker?: HTMLLxDateElement;
  private touched = false;
  private dirty = false;
  /** The focus has gone from a box to something else. */
  private isLeft = false;
  /** The focus goes from one box to another. */
  private isMoving = false;
  /** The text of the box that is being left has changed. */
  private hasChanged = false;
  /** The value was complete when the customer came to correct it. */
  private wasComplete = false;

  componentWillLoad() {
    this.compose();
    this.set(0, this.inputValue);
    this.set(1, this.secondDateValue);
    if (this.ngModelVar) this.takeValue(this.ngModelVar);
  }

  componentDidRender() {
    // Windows around the field make room for the picker.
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

  /** Takes complete dates and times, and empty ones; a partial text is one that is being typed. */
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

  /** Whether a box has been left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.dirty;
  }

  /** Whether no box has been left yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.dirty;
  }

  /** Changes the last day that can be chosen. */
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
    // Where a pressed button takes no focus, the window around the field does: nobody has gone anywhere.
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

  /** One box may be ahead of the others, which are still to follow. */
  private get isInside(): boolean {
    return this.isMoving || !!this.host.shadowRoot!.activeElement?.matches('input');
  }

  /** Pages hand back what is being typed, sometimes after the next key. */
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

  /** At once, as the next key may come before the next rendering. */
  private showTexts() {
    this.boxes.forEach((box, at) => showValue(box, this.texts[at]));
  }

  /** A calendar is wider than some fields. */
  private keepWithinWindow() {
    const { left = EDGE } = this.popup?.getBoundingClientRect() ?? {};
    if (left < EDGE) this.popup!.style.right = `${left - EDGE}px`;
  }

  /** Writes out what was typed, and puts both ends of a period in their order. While a period is corrected, each end waits for the other. */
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

  /** Keeps the form's value up to date; the same period stays the same record. */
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
    // A digit that is left of a number waits for the one to come, and one that is being composed for the keyboard.
    if (isUnfinished) this.texts = typed;
    else this.correct(typed, at);
    this.store();
    this.update.emit(this.value);
    if (this.isComplete) this.lxManualInput.emit(this.value);
  }

  /** A value that is completed or put in order as the box is left was typed as well. */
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

  /** A whole date or time fills its boxes; another text with more digits than the box holds is no number for it. */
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

  /** The boxes are narrow: a tap beside them leads to the first one that is still to be filled. */
  private readonly focusEmpty = ({ target, currentTarget }: MouseEvent) => {
    if (target === currentTarget) this.focusBox(Math.max(0, this.texts.indexOf('')), 'end');
  };

  /** Goes where the key leads. */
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

  /** Phones may not tell which key it is, only what it writes. */
  private takeCharacter(event: InputEvent, at: number) {
    // What is pasted or dropped stays in its box.
    if (event.inputType.startsWith('insertFrom')) return;
    const step = event.data && this.follow(event, { key: event.data }, at);
    if (!step || step.isTaken) return;
    const next = at + step.by;
    // What a keyboard still composes can't be stopped, and goes into the box that has the focus now.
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
    if (this.finish(at) || this.hasChanged) this.report(this.lxChange);
    this.report(this.lxBlur);
    this.isMoving = this.hasChanged = false;
  };

  /** Browsers tell of a change before they tell where the focus goes; Enter leaves it where it is. */
  private readonly change = (at: number) => {
    this.hasChanged = !this.isInside;
    if (this.hasChanged) return;
    this.finish(at);
    this.report(this.lxChange);
  };

  /** The calendar opens on a complete date or none; what is left of one goes. */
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
      onClick: ({ target }: MouseEvent) => (target as HTMLInputElement).select(),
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
          <div class="box" role="group" aria-label={this.label || undefined} aria-describedby="notes">
            <div class="dates" ref={(row) => (this.row = row!)} onClick={this.focusEmpty}>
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
        {fieldMessages('notes', formHasError && !this.forceHideMessageError && this.validatorsErrors, this.instructionText)}
      </div>
    );
  }
}
