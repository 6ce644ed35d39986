import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { tappableIcon } from '../../shared/tappable-icon';

/** A sum of money beside a choice. */
export interface CheckboxAmount {
  value: number;
  /** ISO 4217 code. */
  currency: string;
  /** Language of its form; English when not set. */
  locale?: string;
  bold?: boolean;
}

/** A row that is chosen or not, such as one of several filters. */
@Component({ tag: 'lx-circular-checkbox', styleUrl: 'lx-circular-checkbox.scss', shadow: true })
export class LxCircularCheckbox {
  /** Text of the row. */
  @Prop() text?: string;
  /** Smaller text under it. */
  @Prop() subtitle?: string;
  /** The smaller text stands first. */
  @Prop() inverseTextSubtitle = false;
  /** Name of the icon at the left, which has a use of its own: a tap on it sends `onTap`. */
  @Prop() icon?: string;
  /** What that does, in words: they make the icon a button. */
  @Prop() iconAction?: string;
  /** The row is chosen. */
  @Prop({ mutable: true }) checked?: boolean;
  /** Takes no input. */
  @Prop() disabled = false;
  /** Space around the row. */
  @Prop() padding = false;
  /** The row has a ground of its own. */
  @Prop() nested = false;
  /** Shows the tooltip, in place of the amount. */
  @Prop() tooltip?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while it is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while it is closed. */
  @Prop() iconTwo?: string;
  /** The tooltip opens nothing: a tap on it sends `iconClick`. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Sum at the right; later changes don't show. */
  @Prop() amount?: CheckboxAmount;

  /** The row was chosen or not any more. */
  @Event() booleanCheck!: EventEmitter<boolean>;
  /** The same, after `booleanCheck`. */
  @Event() lxClick!: EventEmitter<boolean>;
  /** The box was left. */
  @Event() lxBlur!: EventEmitter<void>;
  /** The icon was tapped; the detail is the click. */
  @Event() onTap!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipTap!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  private readonly events = formEvents(this);
  private box!: HTMLInputElement;
  private sum?: string;

  componentWillLoad() {
    if (!this.amount?.currency) return;
    const { value, currency, locale = 'en' } = this.amount;
    this.sum = new Intl.NumberFormat(locale, { style: 'currency', currency }).format(value);
  }

  // The page may have taken back a tick that the browser shows already.
  componentDidRender() {
    this.box.checked = !!this.checked;
  }

  /** Whether the row has been tapped or left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the row has been neither tapped nor left yet. */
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
          aria-describedby="lx-subtitle"
          onChange={this.toggle}
          onBlur={() => this.events.send('blur')}
        />
      </div>
    );
  }
}
