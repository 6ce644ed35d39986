import { Component, Element, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { fieldLabel } from '../../shared/field-label';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents, showValue } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { optionAfter } from '../../shared/options';
import { platform } from '../../shared/platform';
import { outsideClick, placePopup } from '../../shared/popup';
import { scrollToCentre } from '../../shared/scroll';
import { shownMessages } from '../../shared/shown-messages';

/** One choice; further fields of the caller come back with the event. */
export interface DropdownItem {
  /** Its text. */
  titleUp: string;
  /** What the form holds when it is chosen; its text when empty. */
  key?: string;
  /** CSS colour of the dot before the field. */
  dotColor?: string;
}

/** Height of the page's header, which a list above its field must not cover. */
const HEADER = 71;
/** Letters typed within this time, in milliseconds, lead to one choice together. */
const TYPING = 800;

const { compare } = new Intl.Collator('fr', { sensitivity: 'base' });

/** A field that opens a list to choose from, or one that lists what the page finds for the typed text. */
@Component({ tag: 'lx-input-field-dropdown', styleUrl: 'lx-input-field-dropdown.scss', shadow: true })
export class LxInputFieldDropdown {
  /** Label above the field. */
  @Prop() label?: string;
  /** Text after the label, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** Shown while the field is empty. */
  @Prop() placeholder?: string;
  /** The choices. */
  @Prop() elementList?: DropdownItem[];
  /** Text in the field: that of the choice, or what was typed. */
  @Prop({ mutable: true }) value?: string;
  /** What the form holds: the key of the choice, or the text in the field. */
  @Prop({ mutable: true }) ngModelVar?: string;
  /** The list is open. */
  @Prop({ mutable: true }) opened?: boolean;
  /** The field takes text, for which the page gives the choices. */
  @Prop() isSearchDropdown = false;
  /** Text of a link that ends the list of a search. */
  @Prop() linkText = '';
  /** The link also shows where the search has found nothing. */
  @Prop() showLinkAlone = false;
  /** A lens in place of the arrow; always so in a search. */
  @Prop({ mutable: true }) isLensIcon?: boolean;
  /** Shows the icon. */
  @Prop() searchIconPresent = true;
  /** Space around the field. */
  @Prop() padding?: boolean;
  /** The field lies on a coloured ground. */
  @Prop() isBackground?: boolean;
  /** Takes no input. */
  @Prop() disabled = false;
  /** Shows the messages. */
  @Prop() showErrorState?: boolean;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Shows a tooltip in the field. */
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
  /** Pixels that a list above the field leaves free at the top of the window, beside those of the header. */
  @Prop({ mutable: true }) safeAreaTop = 0;
  /** Pixels that a list below the field leaves free at the foot of the window. */
  @Prop({ mutable: true }) safeAreaBottom = 0;
  /** Holds back the events of keys, typing and choices until the field has been left once. */
  @Prop() enableBlurFlag = false;
  /** Keeps the focus in the field, and the field in view. */
  @Prop() changeToFocus?: boolean;

  /** An item was chosen; the detail's `value` is the item. */
  @Event() update!: EventEmitter<{ value: DropdownItem }>;
  /** Its key, or its text when it has none; after `update`. */
  @Event() lxClick!: EventEmitter<string>;
  /** The search field has the focus; the detail is its text, as in the next six. */
  @Event() lxFocus!: EventEmitter<string>;
  /** The search field was left. */
  @Event() lxBlur!: EventEmitter<string>;
  /** A changed search field was left. */
  @Event() lxChange!: EventEmitter<string>;
  /** Text was typed; or `updateListByValue` changed the field and was asked to tell, then the detail is the form's value. */
  @Event() lxInput!: EventEmitter<string>;
  /** A key goes down. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** A key has come up. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** A key writes a character. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** The link was tapped; the detail is the click. */
  @Event() linkClicked!: EventEmitter<UIEvent>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  @State() blurFlag = false;
  @State() private dotColor?: string;
  /** Position of the option that the arrow keys have reached. */
  @State() private active = -1;

  @Element() private readonly host!: HTMLElement;

  private readonly events = formEvents(this);
  private field!: HTMLElement;
  private popup?: HTMLElement;
  private stopListening!: () => void;
  private isUpdateManual = false;
  /** A value that the form holds and no item has yet. */
  private missing?: unknown;
  /** The customer searches: what the page finds shows as it comes. */
  private isSearching = false;
  private typed = { text: '', at: -Infinity };

  connectedCallback() {
    this.stopListening = outsideClick(this.host, this.close);
  }

  disconnectedCallback() {
    this.stopListening();
  }

  componentWillLoad() {
    if (this.isSearchDropdown) this.isLensIcon = true;
    this.dotColor = this.items[0]?.dotColor;
  }

  componentWillRender() {
    this.safeAreaTop = Math.max(0, this.safeAreaTop);
    this.safeAreaBottom = Math.max(0, this.safeAreaBottom);
  }

  componentDidRender() {
    const { field, popup } = this;
    // Windows around the field make room for the list.
    this.host.classList.toggle('has-popup', !!popup);
    this.showValue();
    if (this.changeToFocus) {
      field.focus({ preventScroll: true });
      scrollToCentre(field);
    }
    placePopup(popup, { top: HEADER + this.safeAreaTop, bottom: this.safeAreaBottom });
    popup?.querySelector('.active')?.scrollIntoView({ block: 'nearest' });
  }

  @Watch('value')
  takeValue(value: string | null | undefined) {
    const item = this.items.find(({ titleUp }) => titleUp === value);
    if (item?.dotColor) this.dotColor = item.dotColor;
    this.ngModelVar = item?.key || (value ?? '');
    if (this.isUpdateManual) this.events.send('input', this.ngModelVar);
  }

  @Watch('elementList')
  @Watch('linkText')
  takeList() {
    this.active = -1;
    if (this.missing !== undefined) this.show(this.missing);
    if (this.isSearching) this.opened = this.hasRows;
  }

  /** Shows the item with this key or text, or none; with `isManual`, `lxInput` tells of the change. */
  @Method()
  async updateListByValue(value: unknown, isManual?: boolean): Promise<void> {
    this.isUpdateManual = !!isManual;
    this.show(value);
  }

  /** Whether the search field has had the focus. */
  @Method()
  async isTouched(): Promise<boolean> {
    return this.events.touched;
  }

  /** Whether the search field has been left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the search field has not been left yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private get items(): DropdownItem[] {
    return this.elementList ?? [];
  }

  private get hasLink(): boolean {
    return this.isSearchDropdown && !!this.linkText;
  }

  private get hasRows(): boolean {
    return this.items.length > 0 || (this.showLinkAlone && this.hasLink);
  }

  private show(value: unknown) {
    const item = this.items.find(({ key, titleUp }) => (key && key === value) || titleUp === value);
    this.missing = item ? undefined : value || undefined;
    this.value = item?.titleUp ?? '';
  }

  /** The next key reports what the search field shows. */
  private showValue() {
    if (this.field instanceof HTMLInputElement) showValue(this.field, this.value);
  }

  private choose(item: DropdownItem) {
    this.missing = undefined;
    this.update.emit({ value: item });
    this.value = item.titleUp;
    this.showValue();
    this.events.send('click', item.key || item.titleUp);
    this.close();
    // A phone's keyboard would cover what follows.
    if (this.isSearchDropdown && platform.mobile()) this.field.blur();
  }

  private readonly open = () => {
    this.opened = true;
    this.active = this.isSearchDropdown ? -1 : this.items.findIndex(({ titleUp }) => titleUp === this.value);
  };

  private readonly close = () => {
    this.opened = false;
    this.isSearching = false;
  };

  private readonly toggle = (event: MouseEvent) => {
    if (this.isSearchDropdown || (event.target as HTMLElement).closest('lx-tooltip')) return;
    if (this.opened) this.close();
    else this.open();
  };

  private readonly tapLink = (event: UIEvent) => {
    this.linkClicked.emit(event);
    this.close();
  };

  /** The search field reports what happens to it. */
  private readonly report = (event: Event) => {
    const { type } = event;
    const isTyping = type === 'input';
    if (isTyping) this.missing = undefined;
    if (isTyping || type === 'focus') this.open();
    if (isTyping) this.isSearching = true;
    if (!this.hasRows) this.opened = false;
    if (type === 'blur') this.isSearching = false;
    this.value = (event.target as HTMLInputElement).value;
    this.events.sendText(event);
  };

  private readonly useKey = (event: KeyboardEvent) => {
    if (this.isSearchDropdown) this.report(event);
    if (this.followKey(event)) {
      event.preventDefault();
      event.stopPropagation();
    }
  };

  /** What keys do: the focus stays in the field and never goes to the options. Answers whether this key does anything. */
  private followKey(event: KeyboardEvent): boolean {
    const { active, isSearchDropdown, items } = this;
    const { key } = event;
    // A blank between typed words belongs to them.
    const isConfirming = key === 'Enter' || (key === ' ' && !isSearchDropdown && !this.isTyping(event));
    const next = optionAfter(key, active, items.length + Number(this.hasLink), this.opened && !isSearchDropdown);
    if (key === 'Tab') this.close();
    if (!this.opened) {
      if (next === undefined && (isSearchDropdown || !isConfirming)) return this.findByLetters(event);
      this.open();
    } else if (next !== undefined) this.active = next;
    else if (isConfirming && active === items.length) this.tapLink(event);
    else if (isConfirming && active >= 0) this.choose(items[active]);
    else if (key === 'Escape' || (isConfirming && !isSearchDropdown)) this.close();
    else return this.findByLetters(event);
    return true;
  }

  private isTyping({ timeStamp }: KeyboardEvent): boolean {
    return timeStamp - this.typed.at < TYPING;
  }

  /** Letters lead to the first option that begins with them, with or without accents. */
  private findByLetters(event: KeyboardEvent): boolean {
    const { key, timeStamp, ctrlKey, metaKey, altKey } = event;
    if (this.isSearchDropdown || key.length !== 1 || ctrlKey || metaKey || altKey) return false;
    const text = (this.isTyping(event) ? this.typed.text : '') + key;
    this.typed = { text, at: timeStamp };
    const at = this.items.findIndex(({ titleUp }) => !compare(titleUp.slice(0, text.length), text));
    if (!this.opened) this.open();
    if (at >= 0) this.active = at;
    return true;
  }

  private renderField(hasError: boolean) {
    const { active, label, opened } = this;
    const field = {
      id: 'field',
      ref: (element?: HTMLElement) => (this.field = element!),
      role: 'combobox',
      'aria-expanded': String(!!opened && this.hasRows),
      'aria-haspopup': 'listbox',
      'aria-controls': 'list',
      'aria-activedescendant': opened && active >= 0 ? `option-${active}` : undefined,
      'aria-describedby': 'notes',
      'aria-invalid': String(hasError),
      'aria-label': label ? undefined : this.placeholder,
      onKeyDown: this.useKey,
    };
    if (!this.isSearchDropdown) {
      return (
        <div
          {...field}
          class="input choice"
          tabindex={this.disabled ? -1 : 0}
          aria-disabled={String(this.disabled)}
          aria-labelledby="field-label"
        >
          {this.value || <span class="placeholder">{this.placeholder}</span>}
        </div>
      );
    }
    return (
      <input
        {...field}
        class="input"
        autocomplete="off"
        aria-autocomplete="list"
        placeholder={this.placeholder}
        disabled={this.disabled}
        onFocus={this.report}
        onBlur={this.report}
        onInput={this.report}
        onChange={this.report}
        onKeyPress={this.report}
        onKeyUp={this.report}
      />
    );
  }

  private renderIcon() {
    const arrow = this.opened ? 'ios-arrow-up' : 'ios-arrow-down';
    return (
      <span class="icon">
        <lx-ionicon
          name={this.isLensIcon ? 'search' : arrow}
          size="2.4rem"
          color={this.isBackground ? 'var(--white-1)' : 'var(--grey-13)'}
        />
      </span>
    );
  }

  private renderOption(at: number, content: unknown, onClick: (event: MouseEvent) => void, isChosen = false) {
    return (
      <li
        id={`option-${at}`}
        class={{ option: true, active: at === this.active, link: at === this.items.length }}
        role="option"
        aria-selected={String(isChosen)}
        onClick={onClick}
      >
        {at > 0 && <lx-divider hrShow fullWidth />}
        <span>{content}</span>
      </li>
    );
  }

  private renderList() {
    const { items } = this;
    return (
      // The focus stays in the field, so that nobody takes a tap on an option for its end.
      <ul
        id="list"
        class="popup"
        role="listbox"
        aria-labelledby="field-label"
        ref={(popup) => (this.popup = popup)}
        onMouseDown={(event) => event.preventDefault()}
      >
        {items.map((item, at) => this.renderOption(at, item.titleUp, () => this.choose(item), item.titleUp === this.value))}
        {this.hasLink && this.renderOption(items.length, this.linkText, this.tapLink)}
      </ul>
    );
  }

  render() {
    const messages = shownMessages(this);
    return (
      <div
        class={{
          field: true,
          padded: !!this.padding,
          light: !!this.isBackground,
          error: !!messages,
          disabled: this.disabled,
        }}
      >
        {fieldLabel('field', this.label, this.leftSecondaryText)}
        <div class="place">
          <div class="box" onClick={this.toggle}>
            {this.dotColor && <span class="dot" style={{ background: this.dotColor }} />}
            {this.renderField(!!messages)}
            {this.isTooltipPresent && helpTooltip(this)}
            {this.searchIconPresent && this.renderIcon()}
          </div>
          {this.opened && this.hasRows && this.renderList()}
        </div>
        {fieldMessages('notes', messages, this.instructionText)}
      </div>
    );
  }
}
