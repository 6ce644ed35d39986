import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { question } from '../../shared/question';
import { shownMessages } from '../../shared/shown-messages';

/** One choice. Further properties set by the page are returned with the event. */
export interface RadioItem {
  id: number | string;
  /** Value that the form gets when the item is chosen; `id` by default. */
  value?: unknown;
  text?: string;
  subtext?: string;
  subtext2?: string;
  subtext3?: string;
  /** Whether the item is selected. The list updates this property, unless the item is frozen. */
  checked?: boolean;
  /** Name of the icon at the left. */
  leftIcon?: string;
  /** Shows a tooltip beside the item if the list's `tooltipActive` is set. */
  tooltipActive?: boolean;
  /** Prevents the item's tooltip from opening. */
  deactivateDefaultTooltip?: boolean;
}

/** A question with several answers, of which one can be chosen. */
@Component({ tag: 'lx-radio-buttons-list', styleUrl: 'lx-radio-buttons-list.scss', shadow: true })
export class LxRadioButtonsList {
  /** The question. */
  @Prop({ attribute: 'title' }) inputTitle?: string;
  /** Question that replaces `title` when set. */
  @Prop() componentText?: string;
  /** Label for screen readers, if the question is in a heading of the page. */
  @Prop() label?: string;
  /** Text under the title. */
  @Prop() subtitle?: string;
  /** Text after the title, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** The choices. */
  @Prop() radioButtonList: RadioItem[] = [];
  /** Position of the radio buttons: "left" or "right". Any other value hides them. */
  @Prop() radioPosition = 'left';
  /** Hides the lines between the rows. */
  @Prop() noDivider = false;
  /** Makes the lines as wide as the list, as they always are without `padding`. */
  @Prop({ mutable: true }) dividerFullWidth?: boolean;
  /** Shows the rows as a filter: without their own background, and with a line after the last one. */
  @Prop() filterOn?: boolean;
  /** Allows the `text` of each item more lines before it is cut. */
  @Prop() noEllipsis = false;
  /** Shows the rows in two columns where there is enough room. */
  @Prop() showDesktopCol = false;
  /** Reduces the space between the rows. */
  @Prop() noSpaceBetweenElements?: boolean;
  /** Adds space at the left and right of the content, and highlights the chosen row. */
  @Prop() padding?: boolean;
  /** Adds space above and below the title and the help text. */
  @Prop() hasMargin = true;
  /** Disables all input. */
  @Prop() disabled = false;
  /** Text of the tooltip beside the title. */
  @Prop() globalTooltipText = '';
  /** Shows the tooltips of the items that have one. */
  @Prop() tooltipActive?: boolean;
  /** Text of the items' tooltips. */
  @Prop() tooltipText?: string;
  /** Name of the icon of an open tooltip. */
  @Prop() iconOne?: string;
  /** Name of the icon of a closed tooltip. */
  @Prop() iconTwo?: string;
  /** A tap on any tooltip sends `iconClick` instead of `tooltipClick`, and the tooltip beside the title doesn't open. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Shows the validation messages. */
  @Prop() showErrorState?: boolean;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Help text under the list. */
  @Prop() instructionText = '';
  /** When the page replaces `radioButtonList`, sends `lxClick` with null instead of reporting the selected item. */
  @Prop() disableWatchList = false;

  /** An item was chosen; the detail is the item. */
  @Event() radioCheck!: EventEmitter<RadioItem>;
  /**
   * Sent after `radioCheck` with the item's value, or its `id` if it has no value. Also sent with null when the page sets a value or a list
   * that selects no item.
   */
  @Event() lxClick!: EventEmitter<unknown>;
  /** A radio button has lost the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** A tooltip was tapped, and `isEmitOnTooltipDifferent` isn't set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** A tooltip was tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  /** The selected item. Not read from `checked`, as the items of a store are frozen and can't be updated. */
  @State() private chosen?: RadioItem;

  private readonly events = formEvents(this);
  /** Whether the next choice made by the page is reported. */
  private doEmit = true;
  /** A value that was set before there were items. */
  private early?: { value: unknown };

  componentWillLoad() {
    this.widenDividers(this.padding);
    const item = this.findChecked();
    if (item) this.choose(item);
  }

  @Watch('padding')
  widenDividers(padding: boolean | undefined) {
    if (!padding) this.dividerFullWidth = true;
  }

  @Watch('radioButtonList')
  takeList() {
    const item = this.findChecked();
    if (this.early && this.items.length) this.chooseValue(this.early.value);
    else if (item && !this.disableWatchList) this.choose(item);
    else {
      this.chosen = item;
      this.events.send('click', null);
    }
  }

  /** Selects the item with this value, or none. */
  @Method()
  async updateListByValue(value: unknown): Promise<void> {
    this.chooseValue(value);
  }

  /** Whether a radio button has lost the focus at least once. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether no radio button has lost the focus yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private get items(): RadioItem[] {
    return this.radioButtonList ?? [];
  }

  private findChecked() {
    const { chosen, items } = this;
    // The `checked` of frozen items can't be updated, so it may still mark an earlier choice.
    if (chosen && Object.isFrozen(chosen) && items.includes(chosen)) return chosen;
    return items.find(({ checked }) => checked);
  }

  private chooseValue(value: unknown) {
    // Waits for the items. Otherwise, the list would report that nothing is selected, and the form would lose its value.
    this.early = this.items.length ? undefined : { value };
    if (this.early) return;
    const item = this.items.find((each) => each.value === value);
    if (item) this.choose(item);
    else {
      this.mark(undefined);
      this.events.send('click', null);
    }
    this.doEmit = false;
  }

  private choose(item: RadioItem, isByCustomer = false) {
    this.mark(item);
    if (!isByCustomer && !this.doEmit) return;
    this.radioCheck.emit(item);
    this.events.send('click', item.value || item.id);
    this.doEmit = true;
  }

  private mark(chosen: RadioItem | undefined) {
    this.chosen = chosen;
    for (const item of this.items) if (!Object.isFrozen(item)) item.checked = item === chosen;
  }

  private renderRow(item: RadioItem, at: number) {
    const { chosen, radioPosition } = this;
    const id = String(item.id ?? at);
    const lines = [item.subtext, item.subtext2, item.subtext3].filter(Boolean);
    const button = (
      <input
        id={id}
        type="radio"
        name="radio-button-list"
        value={String(item.value ?? '')}
        disabled={this.disabled}
        aria-describedby={lines.length ? `lx-lines-${id}` : undefined}
        // Always shows the chosen item, even if the page sets another one right after a tap.
        ref={(input) => input && (input.checked = item === chosen)}
        onChange={() => this.choose(item, true)}
        onBlur={() => this.events.send('blur')}
      />
    );
    return (
      <div class={{ row: true, chosen: item === chosen }}>
        {item.leftIcon && <img src={iconUrl(item.leftIcon)} alt="" />}
        {radioPosition === 'left' && button}
        <div class="texts">
          <label class={{ detailed: !!item.subtext }} htmlFor={id}>
            {item.text}
          </label>
          {lines.length > 0 && (
            <div id={`lx-lines-${id}`}>
              {lines.map((line) => (
                <p class="own">{line}</p>
              ))}
            </div>
          )}
        </div>
        {this.tooltipActive && item.tooltipActive && helpTooltip(this, { differentEmitOnTooltip: item.deactivateDefaultTooltip })}
        {radioPosition === 'right' && button}
      </div>
    );
  }

  private renderRows() {
    const { items, filterOn } = this;
    const hasDividers = !this.noDivider && !this.showDesktopCol;
    return items.map((item, at) => [
      this.renderRow(item, at),
      hasDividers && (filterOn || at < items.length - 1) && <lx-divider class={{ inset: !this.dividerFullWidth }} hrShow fullWidth />,
    ]);
  }

  render() {
    const messages = shownMessages(this);
    const title = this.componentText || this.inputTitle;
    return (
      <div
        class={{
          list: true,
          padded: !!this.padding,
          close: !!this.noSpaceBetweenElements,
          bare: !!this.filterOn,
          columns: this.showDesktopCol,
          tight: !this.hasMargin,
          long: this.noEllipsis,
          error: !!messages,
          disabled: this.disabled,
        }}
        title=" "
        role="radiogroup"
        aria-disabled={String(this.disabled)}
        aria-label={this.label}
        aria-labelledby={title && 'lx-title'}
        aria-describedby="lx-notes"
        aria-invalid={String(!!messages)}
      >
        {title &&
          question(title, {
            secondaryText: this.leftSecondaryText,
            tooltip: this.globalTooltipText && helpTooltip(this, { tooltipText: this.globalTooltipText }),
            subtitle: this.subtitle,
          })}
        <div class="rows">{this.renderRows()}</div>
        {fieldMessages('lx-notes', messages, this.instructionText)}
      </div>
    );
  }
}
