import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { question } from '../../shared/question';
import { shownMessages } from '../../shared/shown-messages';
import { titleOf } from '../../shared/text';

/** One choice; further fields of the caller come back with the event. */
export interface RadioItem {
  id: number | string;
  /** What the form holds when the item is chosen; its `id` when empty. */
  value?: unknown;
  text?: string;
  subtext?: string;
  subtext2?: string;
  subtext3?: string;
  /** The item is chosen; the list writes it. */
  checked?: boolean;
  /** Name of the icon at the left. */
  leftIcon?: string;
  /** The item has a tooltip. */
  tooltipActive?: boolean;
  /** That tooltip opens nothing. */
  deactivateDefaultTooltip?: boolean;
}

/** A question with one answer of several. */
@Component({ tag: 'lx-radio-buttons-list', styleUrl: 'lx-radio-buttons-list.scss', shadow: true })
export class LxRadioButtonsList {
  /** The question. */
  @Prop({ attribute: 'title' }) inputTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Name of the group where a heading of the page asks the question. */
  @Prop() label?: string;
  /** Text under the title. */
  @Prop() subtitle?: string;
  /** Text after the title, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** The choices. */
  @Prop() radioButtonList: RadioItem[] = [];
  /** Side of the buttons: "left" or "right"; with any other word there are none. */
  @Prop() radioPosition = 'left';
  /** No lines between the rows. */
  @Prop() noDivider = false;
  /** The lines are as wide as the list; always so without `padding`. */
  @Prop({ mutable: true }) dividerFullWidth?: boolean;
  /** Rows of a filter: no ground of their own, and a line after the last one too. */
  @Prop() filterOn?: boolean;
  /** Leaves the texts more lines before it cuts them. */
  @Prop() noEllipsis = false;
  /** Two rows beside each other where there is room for them. */
  @Prop() showDesktopCol = false;
  /** Rows follow each other closely. */
  @Prop() noSpaceBetweenElements?: boolean;
  /** Space around each row. */
  @Prop() padding?: boolean;
  /** Space around the title, the tooltip beside it and the help text. */
  @Prop() hasMargin = true;
  /** Takes no input. */
  @Prop() disabled = false;
  /** Text of the tooltip beside the title. */
  @Prop() globalTooltipText = '';
  /** Shows the tooltips of the items that have one. */
  @Prop() tooltipActive?: boolean;
  /** Text of those tooltips. */
  @Prop() tooltipText?: string;
  /** Name of the tooltips' icon while they are open. */
  @Prop() iconOne?: string;
  /** Name of the tooltips' icon while they are closed. */
  @Prop() iconTwo?: string;
  /** The tooltip beside the title opens nothing, and a tap on any of them sends `iconClick`. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Shows the messages. */
  @Prop() showErrorState?: boolean;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Help text under the list. */
  @Prop() instructionText = '';
  /** A new list doesn't tell of the choice that it holds. */
  @Prop() disableWatchList = false;

  /** An item was chosen; the detail is the item. */
  @Event() radioCheck!: EventEmitter<RadioItem>;
  /** Its value, after `radioCheck`; null when nothing is chosen any more. */
  @Event() lxClick!: EventEmitter<unknown>;
  /** A button was left. */
  @Event() lxBlur!: EventEmitter<void>;
  /** A tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The same while `isEmitOnTooltipDifferent`. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  /** The items of a store can't be written to, so the list doesn't read its choice from them. */
  @State() private chosen?: RadioItem;

  private readonly events = formEvents(this);
  /** The next choice that comes from the page is told of. */
  private doEmit = true;
  /** A value that was written before there were items. */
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

  /** Chooses the item with this value, or none. */
  @Method()
  async updateListByValue(value: unknown): Promise<void> {
    this.chooseValue(value);
  }

  /** Whether a button has been left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether no button has been left yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private get items(): RadioItem[] {
    return this.radioButtonList ?? [];
  }

  private findChecked() {
    const { chosen, items } = this;
    // The items of a store go on saying what was chosen at first.
    if (chosen && Object.isFrozen(chosen) && items.includes(chosen)) return chosen;
    return items.find(({ checked }) => checked);
  }

  private chooseValue(value: unknown) {
    // The form would lose its value if a list that is still to come had none for it.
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
        // The browser shows a tap at once, and the page may answer it with another choice.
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
    const title = titleOf(this.componentText, this.inputTitle);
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
