import { Component, Event, EventEmitter, Method, Prop, Watch, h } from '@stencil/core';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { tappableIcon } from '../../shared/tappable-icon';

/** One answer of several. The page keeps them apart: it sets `initialValue` on the chosen one and takes it from the others. */
@Component({ tag: 'lx-circular-radio-button', styleUrl: 'lx-circular-radio-button.scss', shadow: true })
export class LxCircularRadioButton {
  /** The answer. */
  @Prop() text?: string;
  /** Line under it, which takes no taps, as the next. */
  @Prop() subtitle?: string;
  /** Second line under it. */
  @Prop() subtitle2?: string;
  /** Short text at the right. */
  @Prop() text2?: string;
  /** Short text under that. */
  @Prop() text3?: string;
  /** Stronger letters for the answer. */
  @Prop() textFontStronger?: boolean;
  /** The answer is chosen; the element never writes it. */
  @Prop() initialValue?: boolean;
  /** Name of the icon at the right, which has a use of its own: a tap on it sends `iconClicked`. */
  @Prop() icon?: string;
  /** What that does, in words: they make the icon a button. */
  @Prop() iconAction?: string;
  /** Shows the tooltip. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while it is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while it is closed. */
  @Prop() iconTwo?: string;
  /** The tooltip opens nothing: a tap on it sends `iconClick`. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Space around the answer, on a ground of its own. */
  @Prop() padding = false;
  /** Takes no input. */
  @Prop() disabled = false;

  /** The customer has chosen the answer. */
  @Event() radioSelected!: EventEmitter<true>;
  /** The same, after `radioSelected`. */
  @Event() lxClick!: EventEmitter<true>;
  /** The button was left. */
  @Event() lxBlur!: EventEmitter<void>;
  /** The icon was tapped; the detail is the click. */
  @Event() iconClicked!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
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

  /** Whether the button has been left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the button has not been left yet. */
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
