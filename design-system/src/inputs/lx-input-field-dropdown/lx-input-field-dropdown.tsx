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

/** One choice. The page can add further properties, which come back with the event `update`. */
export interface DropdownItem {
  /** Text of the choice. */
  titleUp: string;
  /** The form's value for this choice; `titleUp` by default. */
  key?: string;
  /** CSS colour of the dot shown before the text in the field. */
  dotColor?: string;
}

/** Height in pixels of the page's header, which a list above the field must not cover. */
const HEADER = 71;
/** Longest pause in milliseconds between letters that are typed together to find a choice. */
const TYPING = 800;

const { compare } = new Intl.Collator('fr', { sensitivity: 'base' });

/** A field with a list of choices, or a search field that lists what the page finds for the typed text. */
@Component({ tag: 'lx-input-field-dropdown', styleUrl: 'lx-input-field-dropdown.scss', shadow: true })
export class LxInputFieldDropdown {
  /** Label above the field. */
  @Prop() label?: string;
  /** Text after the label, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** Text shown while the field is empty. */
  @Prop() placeholder?: string;
  /** The choices. */
  @Prop() elementList?: DropdownItem[];
  /** Text in the field: the text of the choice, or the typed text. */
  @Prop({ mutable: true }) value?: string;
  /** The form's value: the key of the choice, or the text in the field. */
  @Prop({ mutable: true }) ngModelVar?: string;
  /** Whether the list is open. */
  @Prop({ mutable: true }) opened?: boolean;
  /** Turns the field into a search field. The page then sets `elementList` for the typed text. */
  @Prop() isSearchDropdown = false;
  /** Text of a link at the end of the search field's list. */
  @Prop() linkText = '';
  /** Shows the link even if the search has found nothing. */
  @Prop() showLinkAlone = false;
  /** Shows a magnifier in place of the arrow, as every search field does. */
  @Prop({ mutable: true }) isLensIcon?: boolean;
  /** Shows the arrow or the magnifier in the field. */
  @Prop() searchIconPresent = true;
  /** Adds space around the field. */
  @Prop() padding?: boolean;
  /** Uses the colours for a coloured background. */
  @Prop() isBackground?: boolean;
  /** Disables all input. */
  @Prop() disabled = false;
  /** Shows the validation messages. */
  @Prop() showErrorState?: boolean;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Shows a tooltip in the field. */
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
  /** Pixels that a list above the field leaves free below the page's header. */
  @Prop({ mutable: true }) safeAreaTop = 0;
  /** Pixels that a list below the field leaves free at the bottom of the window. */
  @Prop({ mutable: true }) safeAreaBottom = 0;
  /**
   * Suppresses `lxClick`, `lxInput`, `lxFocus` and the key events until the search field has lost the focus once. A field without search
   * then never sends `lxClick`.
   */
  @Prop() enableBlurFlag = false;
  /** Focuses the field and scrolls it into view at each rendering. */
  @Prop() changeToFocus?: boolean;

  /** An item was chosen; the detail's `value` is the item. */
  @Event() update!: EventEmitter<{ value: DropdownItem }>;
  /** An item was chosen; the detail is its key, or its text if it has no key. Sent after `update`. */
  @Event() lxClick!: EventEmitter<string>;
  /** The search field has received the focus; the detail is its text. */
  @Event() lxFocus!: EventEmitter<string>;
  /** The search field has lost the focus; the detail is its text. */
  @Event() lxBlur!: EventEmitter<string>;
  /** Sent on `change` of the search field; the detail is its text. */
  @Event() lxChange!: EventEmitter<string>;
  /**
   * Text was typed in the search field; the detail is the text. Also sent when `value` changes, if `updateListByValue` was last called with
   * `isManual`; the detail is then `ngModelVar`.
   */
  @Event() lxInput!: EventEmitter<string>;
  /** Sent on `keydown` in the search field; the detail is the text before the key takes effect. */
  @Event() lxKeyDown!: EventEmitter<string>;
  /** Sent on `keyup` in the search field; the detail is the text. */
  @Event() lxKeyUp!: EventEmitter<string>;
  /** Sent on `keypress` in the search field; the detail is the text before the character is added. */
  @Event() lxKeyPress!: EventEmitter<string>;
  /** The link was tapped or chosen by keyboard; the detail is the browser's event. */
  @Event() linkClicked!: EventEmitter<UIEvent>;
  /** The tooltip was tapped, and `isEmitOnTooltipDifferent` isn't set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  @State() blurFlag = false;
  @State() private dotColor?: string;
  /** Index of the highlighted option, or -1 if there is none. */
  @State() private active = -1;

  @Element() private readonly host!: HTMLElement;

  private readonly events = formEvents(this);
  private field!: HTMLElement;
  private popup?: HTMLElement;
  private stopListening!: () => void;
  private isUpdateManual = false;
  /** A value set by the form that isn't in the list yet. */
  private missing?: unknown;
  /** Whether the customer is searching. The list then opens as soon as the page has found something. */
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
    // Lets the modal around the field make room for the list.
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

  /**
   * Selects the item with this key or text. If there is no such item, empties the field until the list has one. With `isManual`, this
   * change and later ones are reported by `lxInput`.
   */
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

  /** Whether the search field has lost the focus at least once. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the search field has never lost the focus. */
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

  /** Writes the value into the search field. A choice is written at once: otherwise, the next event would bring back the typed text. */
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
    // Closes the phone's keyboard, which would cover the next fields.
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

  /** Handles an event of the search field: takes over its text, opens or closes the list, and sends the element's own event. */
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

  /** Handles a key, while the focus stays in the field. Returns whether the browser and the page must ignore the key. */
  private followKey(event: KeyboardEvent): boolean {
    const { active, isSearchDropdown, items } = this;
    const { key } = event;
    // While letters are typed to find a choice, a space is part of the text.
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

  /**
   * Moves to the first option that begins with the typed letters, ignoring accents and case. Returns whether the key counts as such a
   * letter.
   */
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
      // A tap on the lens must not take the focus from the search field: the field would count as left, and show an error.
      <span class="icon" onMouseDown={(event) => this.isSearchDropdown && event.preventDefault()}>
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
      // `onMouseDown` keeps the focus in the field, so that a tap on an option isn't reported as `lxBlur`.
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
        {fieldLabel('field', this.label, this.leftSecondaryText, () => this.disabled || this.field.focus())}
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
