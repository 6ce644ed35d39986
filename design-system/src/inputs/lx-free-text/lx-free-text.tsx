import { Component, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { formEvents } from '../../shared/form-events';
import { iconUrl } from '../../shared/icons';
import { fill, words } from '../../shared/words';

/** A saved text that is edited in place. */
@Component({ tag: 'lx-free-text', styleUrl: 'lx-free-text.scss', shadow: true })
export class LxFreeText {
  /** Title above the text. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title` when set. */
  @Prop() componentText?: string;
  /** The text. The element updates this property when the customer saves. */
  @Prop({ mutable: true }) text = '';
  /** Maximum number of characters. */
  @Prop() maxLength?: number;
  /** Text shown while the field is empty. */
  @Prop() placeholder?: string;
  /** Text of the button that ends the editing without saving. */
  @Prop() actionTitle1 = 'Cancel';
  /** CSS colour of `actionTitle1`. */
  @Prop() actionColor1?: string;
  /** Text of the button that saves. */
  @Prop() actionTitle2 = 'Save';
  /** CSS colour of `actionTitle2`. */
  @Prop() actionColor2?: string;
  /** File name, with extension, of the icon that starts the editing. */
  @Prop() icon?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Suppresses all events except `lxBlur` and `updatedText` until the field has lost the focus once. */
  @Prop() enableBlurFlag?: boolean;

  /** Sent when the text is saved; the detail is the text as typed. */
  @Event() updatedText!: EventEmitter<string>;
  /** Sent when the text is saved, before `updatedText`; the detail is the text as typed. */
  @Event() lxClick!: EventEmitter<string>;
  /** Sent when the field receives the focus; the detail is its text. */
  @Event() lxFocus!: EventEmitter<string>;
  /** Sent when the field loses the focus; the detail is the browser's event. */
  @Event() lxBlur!: EventEmitter<FocusEvent>;
  /** Sent on `keydown`; the detail is the text before the key takes effect. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** Sent on `keyup`; the detail is the text. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** Sent on `keypress`; the detail is the text before the character is added. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** Sent when the text in the field changes; the detail is the new text. */
  @Event() lxInput!: EventEmitter<string>;

  @State() blurFlag = false;
  @State() private savedText = '';
  /** The typed text from which the number of remaining characters is calculated. */
  @State() private currentValue = '';
  @State() private isEditable = false;

  private readonly events = formEvents(this);
  private field?: HTMLTextAreaElement;
  private pen?: HTMLButtonElement;
  private hasTurned = false;

  componentWillLoad() {
    this.savedText = this.currentValue = this.cut(this.text ?? '').trim();
  }

  // The button that was pressed has been removed, so the focus moves into the field, or back to the edit button.
  componentDidRender() {
    if (!this.hasTurned) return;
    this.hasTurned = false;
    (this.isEditable ? this.field : this.pen)?.focus();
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

  private cut(text: string): string {
    return text.slice(0, this.maxLength ?? undefined);
  }

  private turn(isEditable: boolean) {
    this.isEditable = isEditable;
    this.hasTurned = true;
  }

  private readonly edit = () => {
    this.currentValue = this.savedText;
    this.turn(true);
  };

  private readonly cancel = () => {
    this.currentValue = this.savedText;
    this.turn(false);
  };

  private readonly save = () => {
    const typed = this.field!.value;
    this.savedText = this.text = this.cut(typed.trim()).trim();
    this.turn(false);
    this.events.send('click', typed);
    this.updatedText.emit(typed);
  };

  private readonly takeText = (event: Event) => {
    this.currentValue = this.cut(this.field!.value).replace(/ {2,}/g, ' ');
    this.events.sendText(event);
  };

  private renderActions(title: string | undefined) {
    return this.isEditable ? (
      [
        <button type="button" onClick={this.cancel}>
          <span class="action" style={{ color: this.actionColor1 }}>
            {this.actionTitle1}
          </span>
        </button>,
        <button type="button" onClick={this.save}>
          <span class="action" style={{ color: this.actionColor2 }}>
            {this.actionTitle2}
          </span>
        </button>,
      ]
    ) : (
      <button type="button" ref={(pen) => (this.pen = pen)} aria-label={fill(words.edit, { title })} onClick={this.edit}>
        {this.icon ? <img src={iconUrl(this.icon, '')} alt="" /> : <lx-ionicon name="ios-create" size="2.4rem" />}
      </button>
    );
  }

  private renderField(title: string | undefined) {
    const count = (this.maxLength ?? 0) - this.currentValue.length;
    return (
      <div class="field">
        <div class="box">
          <textarea
            class="input"
            rows={5}
            ref={(field) => (this.field = field)}
            value={this.text}
            placeholder={this.placeholder}
            maxlength={this.maxLength}
            aria-label={title || this.placeholder}
            onFocus={this.events.sendText}
            onBlur={(event) => this.events.send('blur', event)}
            onKeyDown={this.events.sendText}
            onKeyPress={this.events.sendText}
            onKeyUp={this.events.sendText}
            onInput={this.takeText}
          />
        </div>
        {!!this.maxLength && (
          <p class="count" role="img" aria-label={fill(words.charactersLeft, { count })}>
            {count}
          </p>
        )}
      </div>
    );
  }

  render() {
    const title = this.componentText || this.componentTitle;
    return (
      <div class={{ padded: !!this.padding }} title=" ">
        <div class={{ head: true, filled: this.isEditable || !!this.currentValue }}>
          <span class="title">{title}</span>
          {this.renderActions(title)}
        </div>
        {this.isEditable ? this.renderField(title) : <p class="saved">{this.savedText}</p>}
      </div>
    );
  }
}
