import { Component, Element, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import type { InputMask } from 'imask';
import { asTyped } from '../../shared/as-typed';
import { fieldLabel } from '../../shared/field-label';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents, showValue } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import type { SuggestionCategory } from '../../shared/suggestions';
import type { FieldPopups } from './field-popups';

const PHONE = /^\[00\](\[ 00\]){4}$/;

/**
 * Converts a phone number with the prefix of France or an overseas department to its national form, whether it is inserted at once or
 * typed.
 */
function withoutPrefix(text: string, masked: InputMask['masked'], flags: { tail?: boolean }): string {
  const digits = masked.value.replace(/\D/g, '');
  // After a deletion at the start, the remaining digits, such as "33 44 55 66", may seem to begin with the prefix.
  if (flags.tail || !/^(00)?(3{0,2}|26?2?|59?[046]?)0?$/.test(digits)) return text;
  const typed = `${digits}${text}`.replace(/\D/g, '');
  const number = typed.replace(/^(00)?(33|262|59[046])0?(?=[1-9])/, '0');
  if (number === typed) return text;
  masked.reset();
  return number;
}

/**
 * Returns the mask's options for a pattern. In a pattern of digits, a letter or a space would make the mask skip optional digits, so it is
 * ignored.
 */
const patternOptions = (mask: string): Record<string, unknown> =>
  /[a*]/.test(mask)
    ? { mask }
    : { mask, prepareChar: (char: string) => char.replace(/\D/, ''), ...(PHONE.test(mask) && { prepare: withoutPrefix }) };

/** Stops Enter on an icon: a page that listens to the field's keys would take it for Enter in the field. */
const keepEnter = (event: KeyboardEvent) => event.key === 'Enter' && event.stopPropagation();

let count = 0;

/** A text field of one line. It has no shadow root, so that the browser's password manager finds it. */
@Component({ tag: 'lx-input', styleUrl: 'lx-input.scss', scoped: true })
export class LxInput {
  /** Text in the field. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Type of the native field: "text", "email", "number" or "password". */
  @Prop() type = 'text';
  /** Label above the field. */
  @Prop() label = '';
  /** Text after the label, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** Text shown while the field is empty. */
  @Prop() placeholder = '';
  /** What the browser may fill in, as in the HTML attribute `autocomplete`. */
  @Prop() autocomplete = 'off';
  /** Type of the phone's keyboard, such as "numeric". */
  @Prop() inputMode?: string;
  /** Maximum number of characters. */
  @Prop() maxlength?: number;
  /** Disables all input. */
  @Prop() disabled = false;
  /** Adds space around the field. */
  @Prop() padding = false;
  /** Uses the colours for a coloured background. */
  @Prop() isBackground = false;
  /** Format of the text: a pattern, or an object with further options. Needs `maskActive`. */
  @Prop() mask: string | Record<string, unknown> = '';
  /** Formats the text by `mask` while it is typed. */
  @Prop() maskActive?: boolean;
  /** Name of the icon before the text. */
  @Prop() leftIcon = '';
  /** Whether the left icon comes from the icon font. */
  @Prop() ionIcon = false;
  /** What a tap on the left icon does, for screen readers. Without this text, the icon can't be reached by keyboard. */
  @Prop() leftIconAction?: string;
  /** Text at the start of the field, if there is no left icon. */
  @Prop() leftText?: string;
  /** Text at the end of the field, such as a unit. */
  @Prop() rightText?: string;
  /** Name of the icon at the end. */
  @Prop() rightIcon = '';
  /** Whether the right icon comes from the icon font. */
  @Prop() rightIconIonic = false;
  /**
   * What a tap on the icon at the end does, for screen readers, whichever icon is shown. Without this text, only the icon of a picker can
   * be reached by keyboard.
   */
  @Prop() rightIconAction?: string;
  /** Name of the icon at the end while there is an error. */
  @Prop() errorIcon = '';
  /** Name of the icon at the end of a filled field without error, if `rightIcon` isn't set. */
  @Prop() validateIcon = '';
  /** Shows the error state. */
  @Prop() formHasError = false;
  /** Validation messages shown in the error state. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Hides the messages of the error state. */
  @Prop() forceHideMessageError = false;
  /** Hides the help text. */
  @Prop() error = false;
  /** Help text under the field. */
  @Prop() instructionText = '';
  /** Shows a tooltip at the end, in place of any icon except that of a picker. */
  @Prop() isTooltipPresent?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText = '';
  /** Name of the tooltip's icon while the tooltip is open, despite the property's name: pages rely on it. */
  @Prop() iconTooltipClosed?: string;
  /** Name of the tooltip's icon while the tooltip is closed, despite the property's name: pages rely on it. */
  @Prop() iconTooltipOpened?: string;
  /** A tap on the tooltip's icon sends `iconTap` instead of opening the tooltip. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Suppresses `lxInput` and the key events until the field has lost the focus once. */
  @Prop() enableBlurFlag = false;
  /** Sends an additional `update` at each rendering with a value, and ends the effect of `enableBlurFlag` then. */
  @Prop() enableAutoUpdate = false;
  /** Suggestions shown while the customer types. */
  @Prop() sugestions: string[] = [];
  /** Suggestions under headings. Need `areResultscategorized`. */
  @Prop() sugestionsCatergories: SuggestionCategory[] = [];
  /** Shows the suggestions of `sugestionsCatergories` in place of those of `sugestions`. */
  @Prop() areResultscategorized = false;
  /** Lets the icon at the end open a calendar. The chosen day becomes the value, as "DD/MM/YYYY". */
  @Prop() calendarActive = false;
  /** Lets the icon at the end open a list of the half hours of a day. */
  @Prop() calendarHourActive = false;
  /** Opens the picker and scrolls it into view. The field updates this property. */
  @Prop({ mutable: true }) changeToFocus = false;
  /** First day that can be chosen, "DD/MM/YYYY". */
  @Prop() minDate = '';
  /** Last day that can be chosen, "DD/MM/YYYY". */
  @Prop() maxDate = '';
  /** Days that can't be chosen, "DD/MM/YYYY". */
  @Prop() dateDisable?: string[];
  /** First half hour that can be chosen: "HH:mm" on every day, "HH:mm DD/MM/YYYY" on one. */
  @Prop() minHour = '';
  /** Last half hour that can be chosen: "HH:mm" on every day, "HH:mm DD/MM/YYYY" on one. */
  @Prop() maxHour = '';
  /** Half hours that can't be chosen: "HH:mm" on every day, "HH:mm DD/MM/YYYY" on one. */
  @Prop() hourDisabled?: string[];
  /** The day whose half hours are shown, "DD/MM/YYYY". The field updates this property. */
  @Prop({ mutable: true }) setHour = '';
  /** Hides the day above the half hours. */
  @Prop() isDateHidden?: boolean;
  /** Names of the months; English by default. */
  @Prop({ mutable: true }) monthNames?: string[];
  /** Headings of the days of the week; English by default. */
  @Prop({ mutable: true }) daysNames?: string[];
  /** Starts the calendar's weeks on Monday. */
  @Prop() isMondayFirst?: boolean;
  /** Pixels that a picker leaves free at the top of the window. */
  @Prop({ mutable: true }) safeAreaTop = 0;
  /** Pixels that a picker leaves free at the bottom of the window. */
  @Prop({ mutable: true }) safeAreaBottom = 0;
  /** Has no effect. */
  @Prop() validationErrorMessage = '';
  /** Has no effect. */
  @Prop() leftDotColor?: string;

  /** Sent on each input, and at each rendering with a value; the detail is the value. */
  @Event() lxInput!: EventEmitter<string>;
  /** Sent when a changed field loses the focus or receives Enter; the detail is its text. */
  @Event() lxChange!: EventEmitter<string>;
  /** Sent when the field receives the focus. */
  @Event() lxFocus!: EventEmitter<void>;
  /** Sent when the field loses the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent on `keydown`; the detail is the text before the key takes effect. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** Sent on `keyup`; the detail is the text. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** Sent on `keypress`; the detail is the text before the character is added. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** Sent with each `lxInput` and `lxChange`, even if `enableBlurFlag` suppresses `lxInput`; the detail is the value. */
  @Event() update!: EventEmitter<string>;
  /** Sent when the field receives the focus, before `lxFocus`. */
  @Event() focusMe!: EventEmitter<void>;
  /** Sent when an icon is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;
  /** Sent when a day is chosen, or when the icon of a picker is tapped in a filled field; the detail is the value. */
  @Event() emitDate!: EventEmitter<string>;
  /** Sent when a half hour is chosen. */
  @Event() emitHour!: EventEmitter<{ hour: string; date: object[] }>;
  /** Sent when a disabled day is tapped; the detail is the day, "DD/MM/YYYY". */
  @Event() selectedDisabledDate!: EventEmitter<string>;

  @State() blurFlag = false;
  @State() private popups?: FieldPopups;
  /** Switched to start a rendering when the pop-ups have changed. */
  @State() private drawn = false;

  @Element() private readonly host!: HTMLElement;

  private readonly events = formEvents(this);
  private readonly fieldId = `lx-input-${++count}`;
  private field!: HTMLInputElement;
  private maskIstance?: InputMask;
  /** The options of the current mask as text, to notice a different mask. */
  private maskOptions = '';

  disconnectedCallback() {
    this.popups?.closePicker();
  }

  componentWillLoad() {
    void this.loadPopups();
    this.tellValue();
  }

  // Reports the value before the rendering: if a listener then changes a property, one rendering is enough.
  componentWillRender() {
    this.tellValue();
  }

  componentDidLoad() {
    this.updateMask();
  }

  componentDidRender() {
    this.showValue();
    this.fit();
    this.popups?.place();
  }

  @Watch('sugestions')
  @Watch('sugestionsCatergories')
  @Watch('calendarActive')
  @Watch('calendarHourActive')
  async loadPopups() {
    if (this.popups || !(this.calendarActive || this.calendarHourActive || this.sugestions?.length || this.sugestionsCatergories?.length))
      return;
    const { FieldPopups } = await import('./field-popups');
    this.popups ??= new FieldPopups(this, this.host, () => (this.drawn = !this.drawn));
  }

  @Watch('mask')
  @Watch('maskActive')
  async updateMask() {
    const library = this.maskActive && this.mask && (await import('imask'));
    const options = typeof this.mask === 'string' ? patternOptions(this.mask) : this.mask;
    const written = JSON.stringify(options, (_, option: unknown) =>
      typeof option === 'function' || option instanceof RegExp ? String(option) : option,
    );
    // Pages may set the same mask again after each key. A new instance would remove a comma whose decimals aren't typed yet.
    if (library && this.maskActive && this.maskIstance && written === this.maskOptions) return;
    this.maskOptions = written;
    this.maskIstance?.destroy();
    this.maskIstance = undefined;
    if (!library || !this.maskActive || !this.mask || !this.field) return;
    this.maskIstance = library.default(this.field, options);
    // The mask changes the text without an `input` event when the customer undoes a change, or when an amount is completed as the field
    // loses the focus.
    this.maskIstance.on('accept', (typing?: InputEvent) => typing || this.takeText());
    if (this.events.touched && this.field.value !== this.ngModelVar) this.takeText();
  }

  @Watch('maxlength')
  cutValue(limit: number | undefined) {
    const value = this.ngModelVar?.slice(0, limit ?? undefined);
    if (value === this.ngModelVar) return;
    this.ngModelVar = value;
    this.update.emit(value);
  }

  /** Whether the field has had the focus. */
  @Method()
  async isTouched(): Promise<boolean> {
    return this.events.touched;
  }

  /** Whether the field has lost the focus at least once. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the field has never lost the focus. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  /** Moves the focus into the field. */
  @Method()
  async focusInput(): Promise<void> {
    this.field.focus();
  }

  /** Reports the current value, also one that the page has set. An empty field reports nothing. */
  private tellValue() {
    if (!this.ngModelVar) return;
    if (this.enableAutoUpdate) {
      this.update.emit(this.ngModelVar);
      this.blurFlag = true;
    }
    this.popups?.suggest();
    this.sendValue('input', this.ngModelVar);
  }

  /** Shows the value in the field. If the page has set the value, a mask formats only the text in the field, not `ngModelVar`. */
  private showValue() {
    const { field, maskIstance, ngModelVar } = this;
    if (field.value === ngModelVar) return;
    const form = (masked: InputMask['masked']) => {
      masked.value = ngModelVar ?? '';
      return masked.displayValue;
    };
    showValue(field, maskIstance ? maskIstance.masked.runIsolated(form) : ngModelVar);
    maskIstance?.updateValue();
  }

  /**
   * Shrinks the text by up to a quarter if the value is too long for the field, such as an IBAN on a phone. While the field has the focus,
   * the text keeps its usual size.
   */
  private fit() {
    const { field } = this;
    field.style.fontSize = '';
    if (field.matches(':focus') || field.scrollWidth <= field.clientWidth) return;
    const { fontSize, paddingLeft, paddingRight } = getComputedStyle(field);
    const padding = parseFloat(paddingLeft) + parseFloat(paddingRight);
    const share = (field.clientWidth - padding) / (field.scrollWidth - padding + 1);
    field.style.fontSize = `${parseFloat(fontSize) * Math.max(0.75, share)}px`;
  }

  private sendValue(kind: 'input' | 'change', value: string) {
    this.events.send(kind, value);
    this.update.emit(value);
  }

  private readonly takeText = () => {
    const { field, type, maxlength = Infinity } = this;
    if (type === 'number' && field.value.length > maxlength) {
      const text = field.value.slice(0, maxlength);
      // A number field that is set to "125." becomes empty. So the browser deletes the last character instead, and this function is called
      // again.
      if (!/\d$/.test(text)) return void document.execCommand('delete');
      field.value = text;
      if (text === this.ngModelVar) return;
    }
    this.ngModelVar = field.value;
    this.events.send('update', this.ngModelVar);
    this.popups?.suggest(true);
    this.sendValue('input', this.ngModelVar);
  };

  private readonly enter = () => {
    this.fit();
    this.focusMe.emit();
    this.lxFocus.emit();
    this.events.touched = true;
  };

  private readonly leave = () => {
    this.fit();
    this.popups?.closeList();
    this.events.send('blur');
  };

  private readonly pressKey = (event: KeyboardEvent) => {
    // A page may submit the form on Enter, so the mask completes the text as if the field had lost the focus.
    if (event.key === 'Enter' && this.maskIstance) {
      this.maskIstance.masked.doCommit();
      this.maskIstance.updateControl();
    }
    this.events.sendText(event);
    this.popups?.useKey(event);
  };

  private renderIcon(name: string, action: string | undefined, { isGlyph = false, look = '' } = {}) {
    const icon = isGlyph ? <lx-ionicon name={name} size="28px" /> : <img src={iconUrl(name)} alt="" />;
    return action ? (
      <button type="button" class="icon" aria-label={action} onClick={this.checkEvent.emit}>
        {icon}
      </button>
    ) : (
      <span class={`icon ${look}`} onClick={this.checkEvent.emit}>
        {icon}
      </span>
    );
  }

  private renderEnd() {
    if (this.popups?.hasPicker) return [this.isTooltipPresent && helpTooltip(this), this.popups.renderIcon()];
    if (this.isTooltipPresent) return helpTooltip(this);
    const action = this.rightIconAction;
    if (this.formHasError) return this.errorIcon && this.renderIcon(this.errorIcon, action);
    if (this.rightIcon) return this.renderIcon(this.rightIcon, action, { isGlyph: this.rightIconIonic });
    return this.validateIcon && this.ngModelVar && this.renderIcon(this.validateIcon, action, { look: 'round' });
  }

  render() {
    const messagesId = `${this.fieldId}-messages`;
    return (
      <div
        class={{
          field: true,
          padded: this.padding,
          light: this.isBackground,
          error: this.formHasError,
          disabled: this.disabled,
        }}
      >
        {fieldLabel(this.fieldId, this.label, this.leftSecondaryText)}
        {/* Reads the text here, after the mask has formatted it: the mask listens on the field itself. */}
        <div class="box" onInput={this.takeText} onCompositionend={this.takeText}>
          {this.leftIcon
            ? this.renderIcon(this.leftIcon, this.leftIconAction, { isGlyph: this.ionIcon })
            : this.leftText && <span class="side">{this.leftText}</span>}
          <input
            id={this.fieldId}
            class="input"
            ref={(field) => (this.field = field!)}
            type={this.type}
            autocomplete={this.autocomplete}
            {...(/username|password|email/.test(this.autocomplete) && asTyped)}
            inputmode={this.inputMode}
            placeholder={this.placeholder}
            maxlength={this.maxlength}
            disabled={this.disabled}
            aria-invalid={String(this.formHasError)}
            aria-describedby={messagesId}
            onFocus={this.enter}
            onBlur={this.leave}
            onChange={() => this.sendValue('change', this.field.value)}
            onKeyDown={this.pressKey}
            {...this.popups?.fieldAttributes(this.fieldId)}
            onKeyUp={this.events.sendText}
            onKeyPress={this.events.sendText}
          />
          {this.rightText && <span class="side">{this.rightText}</span>}
          <span class="end" inert={this.disabled} onKeyDown={keepEnter}>
            {this.renderEnd()}
          </span>
          {this.popups?.renderList(this.fieldId)}
        </div>
        {fieldMessages(
          messagesId,
          this.formHasError && !this.forceHideMessageError && this.validatorsErrors,
          !this.error && this.instructionText,
          this.blurFlag,
        )}
        {this.popups?.renderPicker()}
      </div>
    );
  }
}
