import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { fieldLabel } from '../../shared/field-label';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents, showValue } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { shownMessages } from '../../shared/shown-messages';
import { titleOf } from '../../shared/text';
import { fill, words } from '../../shared/words';

/** A text of several lines, with a count of the characters left. */
@Component({ tag: 'lx-textarea', styleUrl: 'lx-textarea.scss', shadow: true })
export class LxTextarea {
  /** Title above the field. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Text after the title, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** A text to begin with; the form hears of it when the customer types. */
  @Prop() text = '';
  /** Shown while the field is empty. */
  @Prop() placeholder?: string;
  /** Most characters that the field takes; shows how many are left. */
  @Prop() maxLength?: number;
  /** Space around the field. */
  @Prop() padding?: boolean;
  /** Takes no input. */
  @Prop() disabled = false;
  /** Shows the messages. */
  @Prop() showErrorState?: boolean;
  /** Address of the icon beside the title while there are messages. */
  @Prop() errorIconSrc?: string;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Shows a tooltip beside the title. */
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
  /** What the form holds. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Holds back the events of focus, keys and typing until the field has been left once. */
  @Prop() enableBlurFlag = false;

  /** The text, before and after each key acts. */
  @Event() update!: EventEmitter<string>;
  /** The field was left; the detail is the browser's event. */
  @Event() onBlur!: EventEmitter<FocusEvent>;
  /** The field has the focus; the detail is its text. */
  @Event() lxFocus!: EventEmitter<string>;
  /** The field was left. */
  @Event() lxBlur!: EventEmitter<void>;
  /** A key goes down; the detail is the text before it acts. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** A key writes a character; the detail is the text before it. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** A key has come up. */
  @Event() lxKeyUp!: EventEmitter<void>;
  /** The form's value has changed, from either side. */
  @Event() lxInput!: EventEmitter<string>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  @State() blurFlag = false;
  @State() private value = '';

  private readonly events = formEvents(this);
  private field!: HTMLTextAreaElement;
  private isKeyDown = false;

  componentWillLoad() {
    this.value = this.ngModelVar ?? '';
    this.takePreset();
  }

  componentDidLoad() {
    this.showText();
  }

  // Only where the text changes: between the two ends of a key press, the field is ahead of it.
  @Watch('value')
  showText() {
    if (this.field) showValue(this.field, this.value);
  }

  @Watch('ngModelVar')
  takeFormValue(value: string) {
    this.value = value ?? '';
    this.events.send('input', value);
  }

  @Watch('text')
  takePreset() {
    if (this.text) this.value = this.maxLength ? this.text.slice(0, this.maxLength).trim() : this.text;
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

  private takeText(isComposing = false) {
    const { field, maxLength } = this;
    if (maxLength && field.value.length > maxLength) {
      // The browser itself takes back what is too much of a word, once the keyboard has composed it.
      if (isComposing) return;
      showValue(field, field.value.slice(0, maxLength));
    }
    this.value = this.ngModelVar = field.value;
    this.update.emit(this.value);
  }

  private readonly pressKey = (event: KeyboardEvent) => {
    this.isKeyDown = true;
    this.events.sendText(event);
    this.takeText(event.isComposing);
  };

  private readonly releaseKey = ({ isComposing }: KeyboardEvent) => {
    this.isKeyDown = false;
    this.events.send('keyUp');
    this.takeText(isComposing);
  };

  /** Text also comes without a key: pasted from a menu, or spoken. */
  private readonly takeTextWithoutKey = ({ isComposing }: InputEvent) => {
    if (!this.isKeyDown) this.takeText(isComposing);
  };

  private readonly leave = (event: FocusEvent) => {
    this.isKeyDown = false;
    if (this.field.value !== this.value) this.takeText();
    this.onBlur.emit(event);
    this.events.send('blur');
  };

  private renderTitle(hasError: boolean) {
    const title = titleOf(this.componentText, this.componentTitle);
    return (
      title && (
        <div class="title">
          {fieldLabel('field', title, this.leftSecondaryText)}
          {this.isTooltipPresent ? helpTooltip(this) : hasError && this.errorIconSrc && <img src={this.errorIconSrc} alt="" />}
        </div>
      )
    );
  }

  private renderCount() {
    if (this.maxLength === undefined || this.maxLength === null) return;
    const count = this.maxLength - this.value.length;
    return (
      <p class="count" aria-disabled={String(this.disabled)}>
        <span id="count" role="img" aria-label={fill(words.charactersLeft, { count })}>
          {count}
        </span>
      </p>
    );
  }

  render() {
    const messages = shownMessages(this);
    return (
      <div class={{ field: true, padded: !!this.padding, error: !!messages, disabled: this.disabled }} title=" ">
        {this.renderTitle(!!messages)}
        <div class="box">
          <textarea
            id="field"
            class="input"
            rows={5}
            ref={(field) => (this.field = field!)}
            placeholder={this.placeholder}
            maxlength={this.maxLength}
            disabled={this.disabled}
            aria-invalid={String(!!messages)}
            aria-describedby="notes count"
            aria-label={titleOf(this.componentText, this.componentTitle) ? undefined : this.placeholder}
            onFocus={this.events.sendText}
            onBlur={this.leave}
            onKeyDown={this.pressKey}
            onKeyPress={this.events.sendText}
            onKeyUp={this.releaseKey}
            onInput={this.takeTextWithoutKey}
            onCompositionend={() => this.takeText()}
          />
        </div>
        {this.renderCount()}
        {fieldMessages('notes', messages, this.instructionText)}
      </div>
    );
  }
}
