import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { formEvents, showValue } from '../../shared/form-events';
import { platform } from '../../shared/platform';
import { scrollToCentre } from '../../shared/scroll';
import { fill, words } from '../../shared/words';

/** The code typed so far, and whether it is complete. */
export interface OtpCheck {
  /** "Valid" if the code is complete. */
  error: 'Valid' | 'Error';
  value: string;
  /** Number of digits of a complete code. */
  minLength: number;
}

/** By how many boxes a key can move the focus to the right, or to the left if negative. */
const STEPS: Record<string, number> = { Backspace: -1, Delete: 1, ArrowLeft: -1, ArrowRight: 1 };

const onlyDigits = (text: string) => text.replace(/\D/g, '');

/** A field for a one-time code, with a box for each digit. */
@Component({ tag: 'lx-otp-input', styleUrl: 'lx-otp-input.scss', shadow: true })
export class LxOtpInput {
  /** Number of digits of the code. */
  @Prop() numbers!: number;
  /** Digits to show in the boxes. Setting them sends no event. */
  @Prop({ mutable: true }) prefilledValues?: string;
  /** While the first box is empty, a digit typed into the last one moves the others to the left. */
  @Prop() fillToLeft?: boolean;
  /** Hides the digits. */
  @Prop() isMasked?: boolean;
  /** Text shown in each empty box. */
  @Prop() placeholder = '0';
  /** Position of the boxes: "left", "center" or "right". */
  @Prop() positioning = 'center';
  /** Shows the error state with its message. */
  @Prop() showError?: boolean;
  /** Message of the error state. */
  @Prop() typeError?: string;
  /** Adds space around the boxes. */
  @Prop() padding?: boolean;
  /** Gives the code its own background. */
  @Prop() isBackground?: boolean;
  /** Uses the colours for a light background. */
  @Prop() clearBackground?: boolean;
  /** Shows dark digits. */
  @Prop() isBlackVersion?: boolean;
  /** Moves the focus into the first box and scrolls the boxes into view. */
  @Prop() changeToFocus = false;
  /** On an iPhone, one field over all boxes accepts the code from a text message at once. */
  @Prop() fromMessageIos?: boolean;
  /** Suppresses `lxInput`, `lxFocus` and the key events until a box has lost the focus once. */
  @Prop() enableBlurFlag = false;
  /** The code. Setting it doesn't change the boxes. Digits from `prefilledValues` are added to it only at the next change. */
  @Prop({ mutable: true }) ngModelVar = '';

  /** The code has changed. */
  @Event() checkEvent!: EventEmitter<OtpCheck>;
  /** The code has changed, or a changed box has lost the focus; in the second case, the detail is the text of the box. */
  @Event() lxChange!: EventEmitter<OtpCheck | string>;
  /** A box has lost the focus; the detail is the browser's event. */
  @Event() checkerror!: EventEmitter<FocusEvent>;
  /** A box has lost the focus; the detail is its text. */
  @Event() lxBlur!: EventEmitter<string>;
  /** A box has received the focus; the detail is its text. */
  @Event() lxFocus!: EventEmitter<string>;
  /** Something was typed; the detail is the text of the box as typed. */
  @Event() lxInput!: EventEmitter<string>;
  /** Sent on `keydown`; the detail is the text of the box before the key takes effect. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** Sent on `keyup`; the detail is the text of the box. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** Sent on `keypress`; the detail is the text of the box before the character is added. */
  @Event() lxKeyPress!: EventEmitter<string>;

  @State() blurFlag = false;

  private readonly events = formEvents(this);
  private row!: HTMLElement;
  private message?: HTMLInputElement;
  /** The text of each box. */
  private digits: string[] = [];
  /** The digits at the last check for changes. */
  private known: string[] = [];
  /** Index of the box into which a digit was typed last. The next digit then goes into the following box, even if that one is filled. */
  private typed?: number;

  componentWillLoad() {
    this.prefill();
  }

  componentWillRender() {
    if (this.digits.length !== this.numbers) this.digits = this.spread();
  }

  componentDidRender() {
    this.showDigits();
  }

  componentDidLoad() {
    this.focusFirst();
  }

  @Watch('prefilledValues')
  prefill() {
    this.digits = this.known = this.spread(this.prefilledValues);
  }

  @Watch('changeToFocus')
  focusFirst() {
    if (!this.changeToFocus || !this.row) return;
    this.focusBox(0);
    scrollToCentre(this.row);
  }

  /** Clears all boxes. */
  @Method()
  async clearOtp(): Promise<void> {
    this.prefilledValues = undefined;
    this.digits = this.known = this.spread();
    this.showDigits();
    this.report();
  }

  /** Whether a box has had the focus. */
  @Method()
  async isTouched(): Promise<boolean> {
    return this.events.touched;
  }

  /** Whether a box has lost the focus at least once. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether no box has lost the focus yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  /** Returns the character for each box by its position in the text. Characters other than digits leave their box empty. */
  private spread(text?: string): string[] {
    return Array.from({ length: this.numbers }, (_, at) => onlyDigits(text?.[at] ?? ''));
  }

  private get boxes() {
    return Array.from(this.row.children) as HTMLInputElement[];
  }

  private focusBox(at: number) {
    this.boxes[at]?.focus();
  }

  /** Updates the boxes at once, as the next key may come before the next rendering. */
  private showDigits() {
    this.boxes.forEach((box, at) => showValue(box, this.digits[at]));
    if (this.message) showValue(this.message, this.digits.join(''));
  }

  private report() {
    this.ngModelVar = this.digits.join('');
    this.tell(this.ngModelVar);
  }

  private tell(value: string) {
    const check: OtpCheck = { error: value.length === this.numbers ? 'Valid' : 'Error', value, minLength: this.numbers };
    this.checkEvent.emit(check);
    this.events.send('change', check);
  }

  private change(digits: string[]) {
    this.digits = digits;
    this.showDigits();
    if (String(digits) !== String(this.known)) this.report();
    this.known = digits;
  }

  /**
   * Fills all boxes if the keyboard enters a whole code at once, such as one from a text message. It doesn't matter which box has the
   * focus.
   */
  private readonly takeWhole = (event: InputEvent) => {
    const text = onlyDigits(event.data ?? '');
    if (text.length !== this.numbers || !event.cancelable) return;
    event.preventDefault();
    this.focusBox(this.numbers - 1);
    this.change(this.spread(text));
  };

  private takeText(event: InputEvent | CompositionEvent, at: number) {
    this.events.sendText(event);
    const text = onlyDigits((event.target as HTMLInputElement).value);
    // Some keyboards keep a text open while the customer is typing. If the focus moved on meanwhile, they would write the text again in the
    // next box. So the digits are distributed at the end.
    if ((event as InputEvent).isComposing) {
      if (text.length === this.numbers) this.tell(text);
      return;
    }
    // A phone's keyboard enters the code from a text message into the first box at once.
    if (text.length > 2) {
      this.focusBox(Math.min(text.length, this.numbers) - 1);
      return this.change(this.spread(text));
    }
    const digits = [...this.digits];
    const last = digits.length - 1;
    const isNew = text && text !== digits[at];
    if (isNew && at === last && this.fillToLeft && !digits[0]) digits.shift();
    let place = at;
    if (text.length < 2) {
      digits[at] = text;
    } else if (at < last && !digits[at + 1]) {
      place = at + 1;
      // The new digit comes first if the caret was put before the existing one.
      [digits[at], digits[place]] = text[1] === digits[at] ? [text[1], text[0]] : text;
    } else {
      if (at < last && this.typed === at) place = at + 1;
      digits[place] = text.replace(this.known[at], '').slice(-1);
    }
    this.focusBox(place);
    this.typed = place;
    this.change(digits);
  }

  private takeKey(event: KeyboardEvent, at: number) {
    this.events.sendText(event);
    const digits = [...this.digits];
    const next = at + (STEPS[event.key] ?? 0);
    const isDeletion = event.key === 'Backspace' || event.key === 'Delete';
    const target = (isDeletion && digits[at]) || !(next in digits) ? at : next;
    if (isDeletion) digits[target] = '';
    this.focusBox(target);
    this.change(digits);
  }

  private readonly paste = (event: ClipboardEvent) => {
    event.preventDefault();
    event.stopPropagation();
    this.digits = this.known = this.spread(onlyDigits(event.clipboardData!.getData('text')));
    this.showDigits();
    this.report();
  };

  private readonly leave = (event: FocusEvent) => {
    this.typed = undefined;
    this.events.sendText(event);
    this.checkerror.emit(event);
  };

  private readonly takeMessage = () => {
    const typed = this.message!.value;
    this.prefilledValues = onlyDigits(typed);
    this.showDigits();
    this.report();
    this.events.send('input', typed);
  };

  private renderBox(at: number) {
    return (
      <input
        id={`digit-${at}`}
        name={`digit-${at}`}
        type={this.isMasked && platform.browser() ? 'password' : 'text'}
        inputmode="numeric"
        autocomplete={at ? 'off' : 'one-time-code'}
        maxlength={at ? 2 : this.numbers}
        placeholder={this.placeholder}
        aria-label={fill(words.digit, { index: at + 1, count: this.numbers })}
        // JSX has no type for this event.
        {...{ onBeforeinput: this.takeWhole }}
        onInput={(event) => this.takeText(event, at)}
        onCompositionend={(event) => this.takeText(event, at)}
        onKeyDown={(event) => this.takeKey(event, at)}
        onKeyUp={this.events.sendText}
        onKeyPress={this.events.sendText}
        onChange={this.events.sendText}
        onFocus={this.events.sendText}
        onBlur={this.leave}
        onPaste={this.paste}
      />
    );
  }

  private renderMessageField() {
    return (
      <input
        class="message"
        ref={(field) => (this.message = field)}
        inputmode="numeric"
        autocomplete="one-time-code"
        maxlength={this.numbers}
        aria-label={words.codeFromMessage}
        onInput={this.takeMessage}
      />
    );
  }

  render() {
    const hasMessageField = this.fromMessageIos && platform.ios();
    return (
      <div
        class={{
          field: true,
          light: !this.clearBackground && !this.isBlackVersion,
          error: !!this.showError,
          padded: !!this.padding,
          grounded: !!this.isBackground,
          masked: !!this.isMasked,
          [this.positioning]: true,
        }}
      >
        <div class="code">
          {hasMessageField && this.renderMessageField()}
          <div
            class="boxes"
            role="group"
            aria-label={words.code}
            aria-describedby="error"
            inert={hasMessageField}
            ref={(row) => (this.row = row!)}
          >
            {Array.from({ length: this.numbers }, (_, at) => this.renderBox(at))}
          </div>
        </div>
        <div id="error" aria-live="polite">
          {this.showError && <p>{this.typeError}</p>}
        </div>
      </div>
    );
  }
}
