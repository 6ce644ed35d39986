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

/** A phone number with the prefix of France takes the form that it has at home, whether it comes whole or key by key. */
function withoutPrefix(text: string, masked: InputMask['masked'], flags: { tail?: boolean }): string {
  const digits = masked.value.replace(/\D/g, '');
  // What has lost its first digits, as in "33 44 55 66", begins with a pair of its own.
  if (flags.tail || !/^0*3{0,2}0?$/.test(digits)) return text;
  const typed = `${digits}${text}`.replace(/\D/g, '');
  const number = typed.replace(/^(00)?330?(?=[1-9])/, '0');
  if (number === typed) return text;
  masked.reset();
  return number;
}

/** A pattern with places for digits only takes nothing else: another character would skip the places that may stay empty. */
const patternOptions = (mask: string): Record<string, unknown> =>
  /[a*]/.test(mask)
    ? { mask }
    : { mask, prepareChar: (char: string) => char.replace(/\D/, ''), ...(PHONE.test(mask) && { prepare: withoutPrefix }) };

/** Enter on an icon belongs to the icon: a page that listens to the field's keys must not take it. */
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
  /** Example shown while the field is empty. */
  @Prop() placeholder = '';
  /** What the browser may fill in. */
  @Prop() autocomplete = 'off';
  /** Keyboard of a phone, such as "numeric". */
  @Prop() inputMode?: string;
  /** Most characters that the field takes. */
  @Prop() maxlength?: number;
  /** Takes no input. */
  @Prop() disabled = false;
  /** Space around the field. */
  @Prop() padding = false;
  /** The field lies on a coloured ground. */
  @Prop() isBackground = false;
  /** Form of the text, as a pattern or with further options. */
  @Prop() mask: string | Record<string, unknown> = '';
  /** Brings the text into the form of `mask` as it is typed. */
  @Prop() maskActive?: boolean;
  /** Name of the icon before the text. */
  @Prop() leftIcon = '';
  /** That icon is a glyph. */
  @Prop() ionIcon = false;
  /** What a tap on that icon does, in words: it makes the icon a button. Without them it only shows something. */
  @Prop() leftIconAction?: string;
  /** Text in its place. */
  @Prop() leftText?: string;
  /** Text after the field, such as a unit. */
  @Prop() rightText?: string;
  /** Name of the icon at the end. */
  @Prop() rightIcon = '';
  /** That icon is a glyph. */
  @Prop() rightIconIonic = false;
  /** What a tap on it does, as `leftIconAction`; also where another icon is in its place. */
  @Prop() rightIconAction?: string;
  /** Name of the icon in its place while there is an error. */
  @Prop() errorIcon = '';
  /** Name of the icon that a filled field without error has when there is no other. */
  @Prop() validateIcon = '';
  /** Shows the error state. */
  @Prop() formHasError = false;
  /** Messages of the error state. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Shows the error state without its messages. */
  @Prop() forceHideMessageError = false;
  /** Hides the help text. */
  @Prop() error = false;
  /** Help text under the field. */
  @Prop() instructionText = '';
  /** Puts a tooltip in place of the icon at the end. */
  @Prop() isTooltipPresent?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText = '';
  /** Name of the tooltip's icon while it is open, in spite of the name: pages rely on it. */
  @Prop() iconTooltipClosed?: string;
  /** Name of that icon while the tooltip is closed. */
  @Prop() iconTooltipOpened?: string;
  /** The tooltip opens nothing: a tap on it sends `iconTap`. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Holds back the events of keys and typing until the field has been left once. */
  @Prop() enableBlurFlag = false;
  /** Also tells of values set from outside with `update`, and holds nothing back from then on. */
  @Prop() enableAutoUpdate = false;
  /** Texts to choose from while typing. */
  @Prop() sugestions: string[] = [];
  /** The same under headings. */
  @Prop() sugestionsCatergories: SuggestionCategory[] = [];
  /** Shows the suggestions under headings. */
  @Prop() areResultscategorized = false;
  /** The icon at the end opens a calendar. Days are texts: "DD/MM/YYYY". */
  @Prop() calendarActive = false;
  /** The icon at the end opens the half hours of a day. */
  @Prop() calendarHourActive = false;
  /** Opens them and keeps them in view; the field writes it. */
  @Prop({ mutable: true }) changeToFocus = false;
  /** First day that can be chosen. */
  @Prop() minDate = '';
  /** Last day that can be chosen. */
  @Prop() maxDate = '';
  /** Days that can't be chosen. */
  @Prop() dateDisable?: string[];
  /** First half hour that can be chosen: "HH:mm" on every day, "HH:mm DD/MM/YYYY" on one. */
  @Prop() minHour = '';
  /** Last half hour that can be chosen. */
  @Prop() maxHour = '';
  /** Half hours that can't be chosen. */
  @Prop() hourDisabled?: string[];
  /** The day of the half hour; the field writes it. */
  @Prop({ mutable: true }) setHour = '';
  /** The half hours show without their day. */
  @Prop() isDateHidden?: boolean;
  /** Names of the months; English ones when not set. */
  @Prop({ mutable: true }) monthNames?: string[];
  /** Headings of the days of the week. */
  @Prop({ mutable: true }) daysNames?: string[];
  /** Weeks begin on Monday. */
  @Prop() isMondayFirst?: boolean;
  /** Pixels to leave free at the top of the window. */
  @Prop({ mutable: true }) safeAreaTop = 0;
  /** Pixels to leave free at its foot. */
  @Prop({ mutable: true }) safeAreaBottom = 0;
  /** Has no effect. */
  @Prop() validationErrorMessage = '';
  /** Has no effect. */
  @Prop() leftDotColor?: string;

  /** The value, as typed or as set. */
  @Event() lxInput!: EventEmitter<string>;
  /** A changed field was left; the detail is its text. */
  @Event() lxChange!: EventEmitter<string>;
  /** The field has the focus. */
  @Event() lxFocus!: EventEmitter<void>;
  /** The field was left. */
  @Event() lxBlur!: EventEmitter<void>;
  /** A key goes down; the detail is the text before it acts. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** A key has come up; the detail is the text. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** A key writes a character; the detail is the text before it. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** The value, beside every `lxInput` and `lxChange`. */
  @Event() update!: EventEmitter<string>;
  /** The field has the focus; sent before `lxFocus`. */
  @Event() focusMe!: EventEmitter<void>;
  /** An icon was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconTap!: EventEmitter<MouseEvent>;
  /** A day was chosen, or the icon that opens the calendar was tapped; the detail is the value. */
  @Event() emitDate!: EventEmitter<string>;
  /** A half hour was chosen. */
  @Event() emitHour!: EventEmitter<{ hour: string; date: object[] }>;
  /** A day was tapped that can't be chosen. */
  @Event() selectedDisabledDate!: EventEmitter<string>;

  @State() blurFlag = false;
  @State() private popups?: FieldPopups;
  /** Turned over when the pop-ups have changed. */
  @State() private drawn = false;

  @Element() private readonly host!: HTMLElement;

  private readonly events = formEvents(this);
  private readonly fieldId = `lx-input-${++count}`;
  private field!: HTMLInputElement;
  private maskIstance?: InputMask;
  /** The options of that mask, to tell another one. */
  private maskOptions = '';

  disconnectedCallback() {
    this.popups?.closePicker();
  }

  componentWillLoad() {
    void this.loadPopups();
    this.tellValue();
  }

  // What a listener writes in answer is part of this rendering; after it, each answer would start another one.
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
    // Pages may write the same mask with each key: a new one would lose a comma that waits for its digits.
    if (library && this.maskActive && this.maskIstance && written === this.maskOptions) return;
    this.maskOptions = written;
    this.maskIstance?.destroy();
    this.maskIstance = undefined;
    if (!library || !this.maskActive || !this.mask || !this.field) return;
    this.maskIstance = library.default(this.field, options);
    // No typing tells of an undone change, or of an amount that is completed when the field is left.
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

  /** Whether the field has been left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the field has not been left yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  /** Puts the focus into the field. */
  @Method()
  async focusInput(): Promise<void> {
    this.field.focus();
  }

  /** Tells of the value that is there, whoever has set it. */
  private tellValue() {
    if (!this.ngModelVar) return;
    if (this.enableAutoUpdate) {
      this.update.emit(this.ngModelVar);
      this.blurFlag = true;
    }
    this.popups?.suggest();
    this.sendValue('input', this.ngModelVar);
  }

  /** A mask forms the text in the field and leaves the value as it was set. */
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

  /** A value a little too long for its field, such as an IBAN on a phone, is shown whole in smaller letters while nobody types. */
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
      // The field would refuse "125." and lose all; the browser can take the last character back, which leads here again.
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
    // A page may send the form at once: the mask completes its text as if the field were left.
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
        {/* The mask listens to the field itself and has formed the text when the event arrives here. */}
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
        )}
        {this.popups?.renderPicker()}
      </div>
    );
  }
}
