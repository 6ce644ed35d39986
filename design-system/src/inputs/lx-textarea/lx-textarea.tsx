import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { fieldLabel } from '../../shared/field-label';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents, showValue } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { shownMessages } from '../../shared/shown-messages';
import { fill, words } from '../../shared/words';

/** A field for a text of several lines. If the length is limited, the field shows the number of characters left. */
@Component({ tag: 'lx-textarea', styleUrl: 'lx-textarea.scss', shadow: true })
export class LxTextarea {
  /** Title above the field. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title` when set. */
  @Prop() componentText?: string;
  /** Text after the title, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** Text to start with. It becomes the form's value only when the customer types. */
  @Prop() text = '';
  /** Text shown while the field is empty. */
  @Prop() placeholder?: string;
  /** Maximum number of characters. The field shows how many are left. */
  @Prop() maxLength?: number;
  /** Adds space around the field. */
  @Prop() padding?: boolean;
  /** Disables all input. */
  @Prop() disabled = false;
  /** Shows the validation messages. */
  @Prop() showErrorState?: boolean;
  /** URL of the icon beside the title while there are messages, if there is no tooltip. */
  @Prop() errorIconSrc?: string;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Shows a tooltip beside the title. */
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
  /** The form's value. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Suppresses `lxFocus`, `lxInput` and the key events until the field has lost the focus once. */
  @Prop() enableBlurFlag = false;

  /** Sent before and after each key takes effect, and after any other input; the detail is the text. */
  @Event() update!: EventEmitter<string>;
  /** The field has lost the focus; the detail is the browser's event. */
  @Event() onBlur!: EventEmitter<FocusEvent>;
  /** The field has received the focus; the detail is its text. */
  @Event() lxFocus!: EventEmitter<string>;
  /** The field has lost the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent on `keydown`; the detail is the text before the key takes effect. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** Sent on `keypress`; the detail is the text before the character is added. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** Sent on `keyup`. */
  @Event() lxKeyUp!: EventEmitter<void>;
  /** The form's value was changed by the customer or by the page; the detail is the new value. */
  @Event() lxInput!: EventEmitter<string>;
  /** The tooltip was tapped, and `isEmitOnTooltipDifferent` isn't set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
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

  // Updates the field only when the value changes: between `keydown` and `keyup`, the text in the field can be newer than the value.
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

  private takeText(isComposing = false) {
    const { field, maxLength } = this;
    if (maxLength && field.value.length > maxLength) {
      // While the keyboard is composing a word, the text isn't cut yet. `compositionend` calls this function again.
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

  /** Handles text that is inserted without a key: pasted from a menu, or dictated. */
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
    const title = this.componentText || this.componentTitle;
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
        <span role="img" aria-label={fill(words.charactersLeft, { count })}>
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
            aria-describedby="notes"
            aria-label={this.componentText || this.componentTitle ? undefined : this.placeholder}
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
