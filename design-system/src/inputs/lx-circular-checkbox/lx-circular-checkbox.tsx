import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { tappableIcon } from '../../shared/tappable-icon';

/** An amount of money at the right of the row. */
export interface CheckboxAmount {
  value: number;
  /** ISO 4217 code. */
  currency: string;
  /** Language tag for the format of the amount; English by default. */
  locale?: string;
  bold?: boolean;
}

/** A row with a round checkbox, such as one of several filters. */
@Component({ tag: 'lx-circular-checkbox', styleUrl: 'lx-circular-checkbox.scss', shadow: true })
export class LxCircularCheckbox {
  /** Text of the row. */
  @Prop() text?: string;
  /** Smaller text under the row's text. */
  @Prop() subtitle?: string;
  /** Shows the subtitle above the text. */
  @Prop() inverseTextSubtitle = false;
  /** Name of the icon at the left. A tap on the icon sends `onTap` and doesn't switch the checkbox. */
  @Prop() icon?: string;
  /** What a tap on the icon does, for screen readers. Without this text, the icon can't be reached by keyboard. */
  @Prop() iconAction?: string;
  /** Whether the row is selected. */
  @Prop({ mutable: true }) checked?: boolean;
  /** Disables all input. */
  @Prop() disabled = false;
  /** Adds space around the row. */
  @Prop() padding = false;
  /** Gives the row its own background. */
  @Prop() nested = false;
  /** Shows a tooltip in place of the amount. */
  @Prop() tooltip?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** A tap on the tooltip's icon sends `iconClick` instead of opening the tooltip. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Amount at the right. Changes after the first rendering have no effect. */
  @Prop() amount?: CheckboxAmount;

  /** Sent when the row is selected or unselected; the detail is whether the row is selected now. */
  @Event() booleanCheck!: EventEmitter<boolean>;
  /** Sent after `booleanCheck`; the detail is whether the row is selected now. */
  @Event() lxClick!: EventEmitter<boolean>;
  /** Sent when the checkbox loses the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent when the icon is tapped; the detail is the click event. */
  @Event() onTap!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip's icon is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipTap!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip's icon is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  private readonly events = formEvents(this);
  private box!: HTMLInputElement;
  private sum?: string;

  componentWillLoad() {
    if (!this.amount?.currency) return;
    const { value, currency, locale = 'en' } = this.amount;
    this.sum = new Intl.NumberFormat(locale, { style: 'currency', currency }).format(value);
  }

  // The browser ticks the box by itself, but the page may have set `checked` back.
  componentDidRender() {
    this.box.checked = !!this.checked;
  }

  /** Whether the checkbox has been tapped or has lost the focus. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the checkbox has neither been tapped nor lost the focus yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private readonly toggle = () => {
    const isChecked = (this.checked = this.box.checked);
    this.booleanCheck.emit(isChecked);
    this.events.dirty = true;
    this.events.send('click', isChecked);
  };

  private renderEnd() {
    if (this.tooltip) return helpTooltip(this, { onClick: (this.isEmitOnTooltipDifferent ? this.iconClick : this.tooltipTap).emit });
    return this.sum && <span class={{ amount: true, bold: !!this.amount?.bold }}>{this.sum}</span>;
  }

  render() {
    return (
      <div
        class={{
          row: true,
          padded: this.padding,
          nested: this.nested,
          chosen: !!this.checked && !this.disabled,
          inverse: this.inverseTextSubtitle,
          disabled: this.disabled,
        }}
      >
        {this.icon &&
          tappableIcon(<img src={iconUrl(this.icon)} alt="" />, this.iconAction, this.onTap, {
            isDisabled: this.disabled,
            look: 'icon own',
          })}
        <div class="texts">
          <label htmlFor="lx-box">{this.text}</label>
          {this.subtitle && (
            <p id="lx-subtitle" class="subtitle">
              {this.subtitle}
            </p>
          )}
        </div>
        {this.renderEnd()}
        <input
          id="lx-box"
          type="checkbox"
          ref={(box) => (this.box = box!)}
          disabled={this.disabled}
          aria-describedby={this.subtitle ? 'lx-subtitle' : undefined}
          onChange={this.toggle}
          onBlur={() => this.events.send('blur')}
        />
      </div>
    );
  }
}
