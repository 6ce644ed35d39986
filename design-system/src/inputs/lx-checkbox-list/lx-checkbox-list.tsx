import { Component, Element, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { platform } from '../../shared/platform';
import { outsideClick, placePopup } from '../../shared/popup';
import { question } from '../../shared/question';
import { toggled } from '../../shared/toggled';

/** One choice. */
export interface CheckboxElement {
  id: unknown;
  description: string;
  checked?: boolean;
  disabled?: boolean;
  /** Further line under the text. */
  additionalInfo?: string;
  /** Line that tells why the choice takes no taps. */
  optionalDisableText?: string;
}

/** Choices that a long list holds at least, unless the page says otherwise. */
const LONG = 5;

/** The first texts of a list, each with a semicolon, and the number of the others. */
const sumUp = (texts: string[], others: number) =>
  [...texts.slice(0, texts.length - others).map((text) => `${text};`), others > 0 && `+${others}`].filter(Boolean).join(' ');

/** A question with several answers. A long list opens from a field that sums up what is chosen. */
@Component({ tag: 'lx-checkbox-list', styleUrl: 'lx-checkbox-list.scss', shadow: true })
export class LxCheckboxList {
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** "two-columns" puts two choices beside each other on large screens. */
  @Prop() checkboxListVersion?: string;
  /** A list with at least as many choices opens from a field. */
  @Prop() dropdownMinimumItemNumber = LONG;
  /** The question. */
  @Prop() topText?: string;
  /** Text after the question, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** Text of the field while nothing is chosen. */
  @Prop() selectionPlaceholderText = 'Select the elements';
  /** Glyph of the field while the list is closed. */
  @Prop() dropdownOpenIconName = 'ios-arrow-down';
  /** Glyph of the field while the list is open. */
  @Prop() dropdownCloseIconName = 'ios-arrow-up';
  /** The choices; each tap replaces the list. */
  @Prop({ mutable: true }) checkboxElementList: CheckboxElement[] = [];
  /** Stands after the number of chosen elements. */
  @Prop() itemSelectedText = 'item selected';
  /** Text of the link that chooses all. */
  @Prop() selectAllItemsText = 'Select all';
  /** Text of the link that chooses none. */
  @Prop() unselectAllItemsText = 'Reset';
  /** Takes no input. */
  @Prop() disabled = false;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Shows a tooltip beside the question. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while it is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while it is closed. */
  @Prop() iconTwo?: string;
  /** The tooltip opens nothing: a tap on it sends `iconClick`. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Help text under the list. */
  @Prop() instructionText = '';
  /** The list opens "top", or where there is room with "auto"; downwards otherwise. */
  @Prop() dropdownOpeningPosition?: string;

  /** The ids of all chosen elements, after each change. */
  @Event() lxClick!: EventEmitter<unknown[]>;
  /** An element was chosen or not any more, after `lxClick`. */
  @Event() checkboxElementChange!: EventEmitter<{
    /** Position in the list. */
    selectedElementId: number;
    previousValue: CheckboxElement;
    currentValue: CheckboxElement;
    changeType: 'selection' | 'unselection';
  }>;
  /** All elements were chosen, or none, after `lxClick`. */
  @Event() checkboxListMultipleChanges!: EventEmitter<{
    previousListValue: Record<number, CheckboxElement>;
    currentListValue: CheckboxElement[];
    changeType: 'select-all' | 'unselect-all';
  }>;
  /** The list was opened or closed. */
  @Event() dropdownStatusChange!: EventEmitter<{ isDropdownOpen: boolean }>;
  /** The list was closed, or left after a change. */
  @Event() lxBlur!: EventEmitter<void>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  @State() private isDropdownOpen = false;
  /** How many chosen elements the field has no room for. */
  @State() private remainingSelectedElements = 0;

  @Element() private readonly host!: HTMLElement;

  private readonly events = formEvents(this);
  private field?: HTMLElement;
  private summary?: HTMLElement;
  private menu?: HTMLElement;
  private hasChanged = false;
  private readonly sizes = new ResizeObserver(() => this.countRemaining());
  private stopListening!: () => void;

  connectedCallback() {
    this.stopListening = outsideClick(this.host, () => this.leave());
    this.sizes.observe(this.host);
  }

  disconnectedCallback() {
    this.stopListening();
    this.sizes.disconnect();
  }

  componentWillRender() {
    this.countRemaining();
  }

  componentDidRender() {
    if (this.dropdownOpeningPosition === 'auto') placePopup(this.menu);
  }

  /** Whether a choice has changed, or the open list was left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether no choice has changed yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private get list(): CheckboxElement[] {
    return this.checkboxElementList ?? [];
  }

  private get chosen(): CheckboxElement[] {
    return this.list.filter(({ checked }) => checked);
  }

  private get isLong(): boolean {
    const least = this.dropdownMinimumItemNumber;
    return this.list.length >= (least > 0 ? least : LONG);
  }

  /** Finds how many chosen elements the field can name beside the number of the others. */
  private countRemaining() {
    const { summary: place } = this;
    const texts = this.chosen.map(({ description }) => description);
    let count = 0;
    if (place?.isConnected && this.isLong && texts.length > 1) {
      const sample = document.createElement('span');
      sample.className = 'sample';
      place.append(sample);
      const isTooWide = (named: number) => {
        sample.textContent = sumUp(texts, texts.length - named);
        return sample.getBoundingClientRect().width > place.getBoundingClientRect().width - 1;
      };
      const named = texts.findIndex((_, at) => isTooWide(at + 1));
      if (named > 0) count = texts.length - named;
      sample.remove();
    }
    if (count !== this.remainingSelectedElements) this.remainingSelectedElements = count;
  }

  private toggle(at: number) {
    const previousValue = { ...this.list[at] };
    this.checkboxElementList = toggled(this.list, at, 'checked');
    this.hasChanged = true;
    this.tellValue();
    const currentValue = { ...this.list[at] };
    const changeType = currentValue.checked ? 'selection' : 'unselection';
    this.checkboxElementChange.emit({ selectedElementId: at, previousValue, currentValue, changeType });
  }

  private readonly toggleAll = () => {
    const checked = !this.chosen.length;
    const previousListValue = { ...this.list };
    this.checkboxElementList = this.list.map((element) => ({ ...element, checked }));
    this.tellValue();
    const changeType = checked ? 'select-all' : 'unselect-all';
    this.checkboxListMultipleChanges.emit({ previousListValue, currentListValue: this.list, changeType });
  };

  private tellValue() {
    this.events.dirty = true;
    this.events.send(
      'click',
      this.chosen.map(({ id }) => id),
    );
  }

  private readonly turn = () => {
    if (this.isDropdownOpen) this.lxBlur.emit();
    this.isDropdownOpen = !this.isDropdownOpen;
    this.dropdownStatusChange.emit({ isDropdownOpen: this.isDropdownOpen });
  };

  /** The customer has turned to something else: closes an open list, and tells of a change once. */
  private leave() {
    if (this.isDropdownOpen) this.turn();
    else if (this.hasChanged && !this.isLong) this.lxBlur.emit();
    this.hasChanged = false;
  }

  private readonly tap = ({ target }: MouseEvent) => {
    if (!(target as HTMLElement).closest('.rows, .menu, .box')) this.leave();
  };

  /** A tap elsewhere tells by itself; this is for the keyboard. */
  private readonly followFocus = ({ relatedTarget }: FocusEvent) => {
    if (!relatedTarget || this.host.shadowRoot!.contains(relatedTarget as Node)) return;
    this.events.dirty ||= this.isDropdownOpen;
    this.leave();
  };

  private readonly closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !this.isDropdownOpen) return;
    event.stopPropagation();
    this.field!.focus();
    this.turn();
  };

  private renderElement({ checked, description, disabled, additionalInfo, optionalDisableText }: CheckboxElement, at: number) {
    const isDisabled = this.disabled || !!disabled;
    const line = this.isLong ? undefined : isDisabled ? optionalDisableText : additionalInfo;
    const id = `lx-choice-${at}`;
    return (
      <div class={{ row: true, chosen: !!checked, off: !!disabled }}>
        <input
          id={id}
          type="checkbox"
          disabled={isDisabled}
          aria-describedby={line && `${id}-line`}
          // The browser shows a tap at once, and the page may answer it with another list.
          ref={(box) => box && (box.checked = !!checked)}
          onChange={() => this.toggle(at)}
        />
        <div class="texts">
          <label htmlFor={id}>{description}</label>
          {line && (
            <p id={`${id}-line`} class="own">
              {line}
            </p>
          )}
        </div>
      </div>
    );
  }

  private renderField() {
    const { chosen, isDropdownOpen, selectionPlaceholderText } = this;
    const texts = chosen.map(({ description }) => description);
    return (
      <button
        type="button"
        class="box"
        ref={(field) => (this.field = field)}
        disabled={this.disabled}
        aria-expanded={String(isDropdownOpen)}
        aria-labelledby="lx-title lx-summary"
        aria-describedby="lx-notes"
        onClick={this.turn}
      >
        <span id="lx-summary" class={{ summary: true, placeholder: !texts.length }} ref={(summary) => (this.summary = summary)}>
          {texts.length ? sumUp(texts, this.remainingSelectedElements) : selectionPlaceholderText}
        </span>
        <lx-ionicon name={isDropdownOpen ? this.dropdownCloseIconName : this.dropdownOpenIconName} size="2.4rem" />
      </button>
    );
  }

  private renderMenu() {
    const count = this.chosen.length;
    return (
      <div class={{ menu: true, above: this.dropdownOpeningPosition === 'top' }} ref={(menu) => (this.menu = menu)}>
        <div class="head">
          <span aria-live="polite">
            {count} {this.itemSelectedText}
          </span>
          {!this.disabled && (
            <button type="button" onClick={this.toggleAll}>
              {count ? this.unselectAllItemsText : this.selectAllItemsText}
            </button>
          )}
        </div>
        <ul class={{ rows: true, hoverable: !platform.mobile() }}>
          {this.list.map((element, at) => (
            <li>
              {at > 0 && <lx-divider hrShow fullWidth />}
              {this.renderElement(element, at)}
            </li>
          ))}
        </ul>
      </div>
    );
  }

  private renderLongList() {
    return (
      <div class="place">
        {this.renderField()}
        {this.isDropdownOpen && this.renderMenu()}
      </div>
    );
  }

  private renderShortList() {
    return (
      <ul class={{ rows: true, columns: this.checkboxListVersion === 'two-columns' }}>
        {this.list.map((element, at) => (
          <li>{this.renderElement(element, at)}</li>
        ))}
      </ul>
    );
  }

  render() {
    const hasMessages = Object.keys(this.validatorsErrors ?? {}).length > 0;
    return (
      <div
        class={{
          list: true,
          field: true,
          padded: !!this.padding,
          long: this.isLong,
          error: hasMessages && !this.disabled,
          disabled: this.disabled,
        }}
        role="group"
        aria-disabled={String(this.disabled)}
        aria-labelledby="lx-title"
        aria-describedby="lx-notes"
        onClick={this.tap}
        onKeyDown={this.closeOnEscape}
        onFocusout={this.followFocus}
      >
        {(this.topText || this.leftSecondaryText || this.tooltipActive) &&
          question(this.topText, { secondaryText: this.leftSecondaryText, tooltip: this.tooltipActive && helpTooltip(this) })}
        {this.isLong ? this.renderLongList() : this.renderShortList()}
        {fieldMessages('lx-notes', hasMessages && this.validatorsErrors, this.instructionText)}
      </div>
    );
  }
}
