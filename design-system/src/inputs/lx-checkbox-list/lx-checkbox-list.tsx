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
  /** Line under the description of an enabled choice. A dropdown doesn't show it. */
  additionalInfo?: string;
  /** Line under the description that tells why the choice is disabled. A dropdown doesn't show it. */
  optionalDisableText?: string;
}

/** Default of `dropdownMinimumItemNumber`, also used in place of 0 and negative numbers. */
const LONG = 5;

/** Returns the first texts, each with a semicolon, and the number of the others, such as "Vol; Feu; +2". */
const sumUp = (texts: string[], others: number) =>
  [...texts.slice(0, texts.length - others).map((text) => `${text};`), others > 0 && `+${others}`].filter(Boolean).join(' ');

/** A question that allows several answers. A long list is a dropdown, whose field names the chosen answers. */
@Component({ tag: 'lx-checkbox-list', styleUrl: 'lx-checkbox-list.scss', shadow: true })
export class LxCheckboxList {
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** "two-columns" shows a short list in two columns on large screens. */
  @Prop() checkboxListVersion?: string;
  /** Number of choices from which the list becomes a dropdown. */
  @Prop() dropdownMinimumItemNumber = LONG;
  /** The question. */
  @Prop() topText?: string;
  /** Text after the question, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** Text of the dropdown's field while nothing is chosen. */
  @Prop() selectionPlaceholderText = 'Select the elements';
  /** Name of the icon, from the icon font, in the dropdown's field while the list is closed. */
  @Prop() dropdownOpenIconName = 'ios-arrow-down';
  /** Name of the icon, from the icon font, in the dropdown's field while the list is open. */
  @Prop() dropdownCloseIconName = 'ios-arrow-up';
  /** The choices. Each change by the customer replaces the array. */
  @Prop({ mutable: true }) checkboxElementList: CheckboxElement[] = [];
  /** Text after the number of chosen elements. */
  @Prop() itemSelectedText = 'item selected';
  /** Text of the button that selects all elements. */
  @Prop() selectAllItemsText = 'Select all';
  /** Text of the button that clears the selection. */
  @Prop() unselectAllItemsText = 'Reset';
  /** Disables all input. */
  @Prop() disabled = false;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Shows a tooltip beside the question. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** A tap on the tooltip's icon sends `iconClick` instead of opening the tooltip. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Help text under the list. */
  @Prop() instructionText = '';
  /** "top" opens the dropdown upwards; "auto" does so only if there is no room below, but enough above. By default, it opens downwards. */
  @Prop() dropdownOpeningPosition?: string;

  /** Sent when the selection changes; the detail holds the ids of all chosen elements. */
  @Event() lxClick!: EventEmitter<unknown[]>;
  /** Sent after `lxClick` when a single element is selected or unselected. */
  @Event() checkboxElementChange!: EventEmitter<{
    /** Position in the list, counted from 0; not the element's `id`. */
    selectedElementId: number;
    previousValue: CheckboxElement;
    currentValue: CheckboxElement;
    changeType: 'selection' | 'unselection';
  }>;
  /** Sent after `lxClick` when all elements are selected or unselected at once. */
  @Event() checkboxListMultipleChanges!: EventEmitter<{
    previousListValue: Record<number, CheckboxElement>;
    currentListValue: CheckboxElement[];
    changeType: 'select-all' | 'unselect-all';
  }>;
  /** Sent when the dropdown is opened or closed. */
  @Event() dropdownStatusChange!: EventEmitter<{ isDropdownOpen: boolean }>;
  /** Sent when the dropdown is closed, or when the customer leaves a short list after a change. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  @State() private isDropdownOpen = false;
  /** Number of chosen elements that the field has no room to name. */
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

  /** Whether a choice has changed, or the focus has moved from the open dropdown to another element of the page. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the list is still untouched; the opposite of `isDirty`. */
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

  /**
   * Counts the chosen elements that the field has no room to name. If there isn't room for a single name, the count is 0: the field then
   * names all elements and cuts the text.
   */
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

  /** Called when the customer has left the list. Closes an open dropdown; for a short list, sends `lxBlur` if a choice has changed. */
  private leave() {
    if (this.isDropdownOpen) this.turn();
    else if (this.hasChanged && !this.isLong) this.lxBlur.emit();
    this.hasChanged = false;
  }

  private readonly tap = ({ target }: MouseEvent) => {
    if (!(target as HTMLElement).closest('.rows, .menu, .box')) this.leave();
  };

  /** If the focus leaves the list, does the same as after a tap elsewhere. `outsideClick` only reports taps. */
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
          // Each rendering sets the box to the value in the list: the browser has switched the box on a tap, but the page may have set
          // another list since.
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
