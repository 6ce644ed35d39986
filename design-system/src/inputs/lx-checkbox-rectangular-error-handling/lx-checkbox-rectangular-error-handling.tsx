import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { TextRun, textRuns } from '../../shared/text-runs';

/** A box to agree with a text, of which some pieces may be links. */
@Component({
  tag: 'lx-checkbox-rectangular-error-handling',
  styleUrl: 'lx-checkbox-rectangular-error-handling.scss',
  shadow: true,
})
export class LxCheckboxRectangularErrorHandling {
  /** The text in pieces. */
  @Prop() arrayText?: TextRun[];
  /** The box is ticked. */
  @Prop({ mutable: true }) checked?: boolean;
  /** The box stands before the text. */
  @Prop() left = true;
  /** Black text. */
  @Prop() black = false;
  /** The text lies on a dark ground. */
  @Prop() isBackground = false;
  /** White box on the dark ground. */
  @Prop() isCheckboxWhite = false;
  /** Space around the content. */
  @Prop() padding = false;
  /** Takes no taps at all. */
  @Prop() disabled = false;
  /** The box takes no taps, but the links of the text do. */
  @Prop() disableCheckbox = false;
  /** When set, a box without tick has the colours of an error. */
  @Prop() error?: string;
  /** Message under the text while the box has no tick. */
  @Prop() textError?: string;
  /** Shows the tooltip. */
  @Prop() tooltip?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while it is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while it is closed. */
  @Prop() iconTwo?: string;
  /** The tooltip opens nothing: a tap on it sends `iconClick`. */
  @Prop() isEmitOnTooltipDifferent = false;

  /** The box was ticked or its tick taken away. */
  @Event() onChange!: EventEmitter<boolean>;
  /** The same, after `onChange`. */
  @Event() booleanCheck!: EventEmitter<boolean>;
  /** The same, after `booleanCheck`. */
  @Event() lxClick!: EventEmitter<boolean>;
  /** The box was left. */
  @Event() lxBlur!: EventEmitter<void>;
  /** A link of the text was tapped; `alt` is its text. */
  @Event() hyperlinkClicked!: EventEmitter<{ event: MouseEvent; item: TextRun; alt: string }>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  private readonly events = formEvents(this);
  private box!: HTMLInputElement;

  // The page may have taken back a tick that the browser shows already.
  componentDidRender() {
    this.box.checked = !!this.checked;
  }

  /** Whether the box has been tapped or left. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the box has been neither tapped nor left yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private readonly toggle = () => {
    const isChecked = (this.checked = this.box.checked);
    this.onChange.emit(isChecked);
    this.booleanCheck.emit(isChecked);
    this.events.dirty = true;
    this.events.send('click', isChecked);
  };

  /** A link agrees too, as the rest of the text does. */
  private readonly tapLink = (event: MouseEvent, item: TextRun) => {
    this.hyperlinkClicked.emit({ event, item, alt: item.text });
    // Browsers differ in whether the label itself passes on a tap on a link that opens nothing.
    if (!item.url) event.preventDefault();
    this.box.click();
  };

  private readonly stopWhenDisabled = (event: MouseEvent) => {
    if (!this.disabled) return;
    event.preventDefault();
    event.stopPropagation();
  };

  private renderBox() {
    const hasError = !this.checked && !!(this.error || this.textError);
    return (
      <input
        id="box"
        type="checkbox"
        ref={(box) => (this.box = box!)}
        class={{ wrong: !!this.error }}
        disabled={this.disabled || this.disableCheckbox}
        aria-invalid={String(hasError)}
        aria-describedby="error"
        onClick={this.toggle}
        onBlur={() => this.events.send('blur')}
      />
    );
  }

  render() {
    return (
      <div
        class={{
          consent: true,
          padded: this.padding,
          black: this.black,
          light: this.isBackground,
          filled: this.isCheckboxWhite,
          disabled: this.disabled,
        }}
        onClickCapture={this.stopWhenDisabled}
      >
        {this.left && this.renderBox()}
        <div class="texts">
          <label htmlFor="box">{textRuns(this.arrayText ?? [], this.tapLink)}</label>
          <div id="error" aria-live="polite">
            {this.textError && !this.checked && <p>{this.textError}</p>}
          </div>
        </div>
        {this.tooltip && helpTooltip(this)}
        {!this.left && this.renderBox()}
      </div>
    );
  }
}
