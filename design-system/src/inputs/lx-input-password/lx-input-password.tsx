import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { asTyped } from '../../shared/as-typed';
import { fieldLabel } from '../../shared/field-label';
import { formEvents, showValue } from '../../shared/form-events';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/** How strong the password is: the wording, and 1 for weak, 2 for good, 3 for strong. */
export interface PasswordStrength {
  text: string;
  strenght: number;
}

/** A rule of a checklist. */
export interface ValidatorItem {
  message: string;
  /** The rule is not met. */
  status: boolean;
}

const LEVELS = ['', 'weak', 'good', 'strong'];

/** A password field, with its rules where a new password is chosen. */
@Component({ tag: 'lx-input-password', styleUrl: 'lx-input-password.scss', shadow: true })
export class LxInputPassword {
  /** Label above the field. */
  @Prop() label?: string;
  /** Example shown while the field is empty. */
  @Prop() placeholder?: string;
  /** Takes no input. */
  @Prop() disabled = false;
  /** The password. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Space around the field. */
  @Prop() padding = false;
  /** The level that the strength line shows. */
  @Prop() passwordStrenght: PasswordStrength = { text: 'Strong', strenght: 3 };
  /** Text before the level. */
  @Prop() strengthLabel = 'Password Strength: ';
  /** The rules for a new password. */
  @Prop() validatorItemList: ValidatorItem[] = [];
  /** Shows the rules. */
  @Prop() isValidatorBlockPresent = true;
  /** Shows the strength line where there are rules. */
  @Prop() isPasswordStrengthBlockPresent = true;
  /** File of the icon that hides the password. */
  @Prop() hideTextIconPath = 'eye-red-barred.svg';
  /** File of the icon that shows it. */
  @Prop() showTextIconPath = 'eye-red.svg';
  /** Holds back the events of keys and typing, except `update`, until the field has been left once. */
  @Prop() enableBlurFlag = false;

  /** The password, at each change. */
  @Event() update!: EventEmitter<string>;
  /** The password, after `update`. */
  @Event() lxInput!: EventEmitter<string>;
  /** A changed field was left; the detail is its text. */
  @Event() lxChange!: EventEmitter<string>;
  /** The field was left. */
  @Event() lxBlur!: EventEmitter<void>;
  /** A key goes down; the detail is the text before it acts. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** A key has come up; the detail is the text. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** A key writes a character; the detail is the text before it. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** The password was shown or hidden; the detail is the click. */
  @Event() showEvent!: EventEmitter<MouseEvent>;
  /** There are new rules. */
  @Event() validatorUpdate!: EventEmitter<{ text: string; validatorErrors: ValidatorItem[] }>;

  @State() blurFlag = false;
  @State() private isShown = false;
  /** The text as the customer last saw it change; a value set from outside counts from the next focus on. */
  @State() private knownText = '';

  private readonly events = formEvents(this);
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
    return (
      <div class={{ field: true, padded: this.padding, disabled: this.disabled }}>
        {fieldLabel('field', this.label)}
        <div class="box">
          <input
            id="field"
            class="input"
            ref={(field) => (this.field = field!)}
            type={this.isShown ? 'text' : 'password'}
            autocomplete={isNew ? 'new-password' : 'current-password'}
            {...asTyped}
            placeholder={this.placeholder}
            disabled={this.disabled}
            aria-label={this.label ? undefined : this.placeholder}
            aria-describedby="rules"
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
        <div id="rules">
          {this.isPasswordStrengthBlockPresent && isNew && this.renderStrength()}
          {this.isValidatorBlockPresent && isNew && this.renderRules()}
        </div>
      </div>
    );
  }
}
