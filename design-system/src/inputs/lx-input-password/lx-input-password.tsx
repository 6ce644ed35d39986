import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { asTyped } from '../../shared/as-typed';
import { fieldLabel } from '../../shared/field-label';
import { formEvents, showValue } from '../../shared/form-events';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/** The strength of a password: `text` is its wording, and `strenght` is 1 for weak, 2 for good or 3 for strong. */
export interface PasswordStrength {
  text: string;
  strenght: number;
}

/** A rule that a new password has to meet. */
export interface ValidatorItem {
  message: string;
  /** Whether the rule is broken. */
  status: boolean;
}

const LEVELS = ['', 'weak', 'good', 'strong'];

let count = 0;

/**
 * A password field. For a new password, the field also shows the rules and the strength. It has no shadow root, so that the browser's
 * password manager finds it.
 */
@Component({ tag: 'lx-input-password', styleUrl: 'lx-input-password.scss', scoped: true })
export class LxInputPassword {
  /** Label above the field. */
  @Prop() label?: string;
  /** Text shown while the field is empty. */
  @Prop() placeholder?: string;
  /** Disables all input. */
  @Prop() disabled = false;
  /** The password. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Adds space around the field. */
  @Prop() padding = false;
  /** The strength that is shown below the field. */
  @Prop() passwordStrenght: PasswordStrength = { text: 'Strong', strenght: 3 };
  /** Text before the strength. */
  @Prop() strengthLabel = 'Password Strength: ';
  /** The rules for a new password. */
  @Prop() validatorItemList: ValidatorItem[] = [];
  /** Shows the rules for a new password. */
  @Prop() isValidatorBlockPresent = true;
  /** Shows the strength of the password if there are rules. */
  @Prop() isPasswordStrengthBlockPresent = true;
  /** File name, with extension, of the icon that hides the password. */
  @Prop() hideTextIconPath = 'eye-red-barred.svg';
  /** File name, with extension, of the icon that shows the password. */
  @Prop() showTextIconPath = 'eye-red.svg';
  /** Suppresses `lxInput` and the key events until the field has lost the focus once. */
  @Prop() enableBlurFlag = false;

  /** The password was edited; the detail is the new password. */
  @Event() update!: EventEmitter<string>;
  /** Sent after `update`; the detail is the new password. */
  @Event() lxInput!: EventEmitter<string>;
  /** A changed field has lost the focus; the detail is its text. */
  @Event() lxChange!: EventEmitter<string>;
  /** The field has lost the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent on `keydown`; the detail is the text before the key takes effect. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** Sent on `keyup`; the detail is the text. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** Sent on `keypress`; the detail is the text before the character is added. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** The password was shown or hidden; the detail is the click event. */
  @Event() showEvent!: EventEmitter<MouseEvent>;
  /** The page has set new rules; the detail holds the password and the rules. */
  @Event() validatorUpdate!: EventEmitter<{ text: string; validatorErrors: ValidatorItem[] }>;

  @State() blurFlag = false;
  @State() private isShown = false;
  /** Text in the field at the last input or focus. A text set by the page is noticed only when the field receives the focus. */
  @State() private knownText = '';

  private readonly events = formEvents(this);
  private readonly fieldId = `lx-input-password-${++count}`;
  private field!: HTMLInputElement;

  componentDidRender() {
    showValue(this.field, this.ngModelVar);
  }

  @Watch('validatorItemList')
  tellRules(validatorErrors: ValidatorItem[]) {
    this.validatorUpdate.emit({ text: this.ngModelVar, validatorErrors });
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

  private readonly takeText = () => {
    this.ngModelVar = this.knownText = this.field.value;
    this.update.emit(this.ngModelVar);
    this.events.send('input', this.ngModelVar);
  };

  private readonly enter = () => {
    this.knownText = this.field.value;
    this.events.send('focus');
  };

  private readonly leave = () => {
    if (!this.knownText) this.isShown = false;
    this.events.send('blur');
  };

  private readonly showOrHide = (event: MouseEvent) => {
    if (!this.events.touched) return;
    this.isShown = !this.isShown;
    this.showEvent.emit(event);
  };

  private renderEye() {
    return (
      <button
        type="button"
        class={{ eye: true, pale: !this.knownText }}
        aria-label={this.isShown ? words.hidePassword : words.showPassword}
        disabled={this.disabled}
        onClick={this.showOrHide}
      >
        <img src={iconUrl(this.isShown ? this.hideTextIconPath : this.showTextIconPath, '')} alt="" />
      </button>
    );
  }

  private renderStrength() {
    return (
      <p class="strength" aria-live="polite">
        {this.strengthLabel}
        <span class={(this.knownText && LEVELS[this.passwordStrenght?.strenght]) || ''}>{this.passwordStrenght?.text}</span>
      </p>
    );
  }

  private renderRules() {
    return (
      <ul>
        {this.validatorItemList.map(({ message, status }) => (
          <li class={{ validated: !status }}>
            <img src={iconUrl(status ? 'check_unread' : 'check_read')} alt={status ? words.ruleBroken : words.ruleKept} />
            {message}
          </li>
        ))}
      </ul>
    );
  }

  render() {
    const isNew = !!this.validatorItemList?.length;
    const rulesId = `${this.fieldId}-rules`;
    return (
      <div class={{ field: true, padded: this.padding, disabled: this.disabled }}>
        {fieldLabel(this.fieldId, this.label)}
        <div class="box">
          <input
            id={this.fieldId}
            class="input"
            ref={(field) => (this.field = field!)}
            type={this.isShown ? 'text' : 'password'}
            autocomplete={isNew ? 'new-password' : 'current-password'}
            {...asTyped}
            placeholder={this.placeholder}
            disabled={this.disabled}
            aria-label={this.label ? undefined : this.placeholder}
            aria-describedby={rulesId}
            onInput={this.takeText}
            onFocus={this.enter}
            onBlur={this.leave}
            onChange={this.events.sendText}
            onKeyDown={this.events.sendText}
            onKeyUp={this.events.sendText}
            onKeyPress={this.events.sendText}
          />
          {this.renderEye()}
        </div>
        <div id={rulesId}>
          {this.isPasswordStrengthBlockPresent && isNew && this.renderStrength()}
          {this.isValidatorBlockPresent && isNew && this.renderRules()}
        </div>
      </div>
    );
  }
}
