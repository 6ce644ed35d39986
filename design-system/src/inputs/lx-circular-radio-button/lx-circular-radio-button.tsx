import { Component, Event, EventEmitter, Method, Prop, Watch, h } from '@stencil/core';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { tappableIcon } from '../../shared/tappable-icon';

/**
 * A radio button for one of several answers. It doesn't know the others: the page sets `initialValue` on the chosen one and removes it from
 * the rest.
 */
@Component({ tag: 'lx-circular-radio-button', styleUrl: 'lx-circular-radio-button.scss', shadow: true })
export class LxCircularRadioButton {
  /** The answer. */
  @Prop() text?: string;
  /** First line under the answer. A tap on this line doesn't select the answer. */
  @Prop() subtitle?: string;
  /** Second line under the answer. A tap on this line doesn't select the answer. */
  @Prop() subtitle2?: string;
  /** Short text at the right. */
  @Prop() text2?: string;
  /** Second short text at the right, under `text2`. */
  @Prop() text3?: string;
  /** Shows the answer in a stronger font. */
  @Prop() textFontStronger?: boolean;
  /** Whether the answer is selected. The element never changes this property. */
  @Prop() initialValue?: boolean;
  /** Name of the icon at the right. A tap on the icon sends `iconClicked` and doesn't select the answer. */
  @Prop() icon?: string;
  /** What a tap on the icon does, for screen readers. Without this text, the icon can't be reached by keyboard. */
  @Prop() iconAction?: string;
  /** Shows a tooltip beside the answer. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** A tap on the tooltip's icon sends `iconClick` instead of opening the tooltip. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Adds space around the answer, and a background. */
  @Prop() padding = false;
  /** Disables all input. */
  @Prop() disabled = false;

  /** Sent when the customer selects the answer; the detail is always true. */
  @Event() radioSelected!: EventEmitter<true>;
  /** Sent after `radioSelected`; the detail is always true. */
  @Event() lxClick!: EventEmitter<true>;
  /** Sent when the radio button loses the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent when the icon is tapped; the detail is the click event. */
  @Event() iconClicked!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip's icon is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip's icon is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  private readonly events = formEvents(this);
  private button!: HTMLInputElement;

  componentDidLoad() {
    this.takeValue(this.initialValue);
  }

  @Watch('initialValue')
  takeValue(isChosen: boolean | undefined) {
    if (this.button) this.button.checked = !!isChosen;
  }

  /** Whether the radio button has lost the focus at least once. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the radio button has never lost the focus. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private readonly choose = () => {
    this.radioSelected.emit(true);
    this.events.send('click', true);
  };

  render() {
    const lines = [this.subtitle, this.subtitle2].filter(Boolean);
    return (
      <div class={{ row: true, padded: this.padding, strong: !!this.textFontStronger, disabled: this.disabled }}>
        <input
          id="lx-button"
          type="radio"
          ref={(button) => (this.button = button!)}
          disabled={this.disabled}
          aria-describedby="lx-lines"
          onChange={this.choose}
          onBlur={() => this.events.send('blur')}
        />
        <div class="texts">
          <label class={{ single: !lines.length }} htmlFor="lx-button">
            {this.text}
          </label>
          <div id="lx-lines">
            {lines.map((line) => (
              <p class="own">{line}</p>
            ))}
          </div>
        </div>
        <div class="side">
          <label htmlFor="lx-button">{this.text2}</label>
          <label htmlFor="lx-button">{this.text3}</label>
        </div>
        {this.icon &&
          tappableIcon(<img src={iconUrl(this.icon)} alt="" />, this.iconAction, this.iconClicked, {
            isDisabled: this.disabled,
            look: 'icon own',
          })}
        {this.tooltipActive && helpTooltip(this)}
      </div>
    );
  }
}
