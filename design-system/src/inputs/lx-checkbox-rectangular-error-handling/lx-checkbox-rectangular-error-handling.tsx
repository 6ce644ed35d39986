import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { TextRun, textRuns } from '../../shared/text-runs';

/** A checkbox for agreeing to a text, which may contain links. */
@Component({
  tag: 'lx-checkbox-rectangular-error-handling',
  styleUrl: 'lx-checkbox-rectangular-error-handling.scss',
  shadow: true,
})
export class LxCheckboxRectangularErrorHandling {
  /** The text in pieces, some of which may be links. */
  @Prop() arrayText?: TextRun[];
  /** Whether the box is ticked. */
  @Prop({ mutable: true }) checked?: boolean;
  /** Shows the box before the text, not after it. */
  @Prop() left = true;
  /** Shows the text in black. */
  @Prop() black = false;
  /** Shows the text and the box in white, for a dark background. */
  @Prop() isBackground = false;
  /** Fills the box with white on a dark background. Needs `isBackground`. */
  @Prop() isCheckboxWhite = false;
  /** Adds space around the content. */
  @Prop() padding = false;
  /** Disables the box, the links and the tooltip. */
  @Prop() disabled = false;
  /** Disables the box, but not the links in the text. */
  @Prop() disableCheckbox = false;
  /** When set, an unticked box has a red border, except with `isBackground`. The text itself isn't shown. */
  @Prop() error?: string;
  /** Error message under the text while the box isn't ticked. */
  @Prop() textError?: string;
  /** Shows a tooltip beside the text. */
  @Prop() tooltip?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** A tap on the tooltip's icon sends `iconClick` instead of opening the tooltip. */
  @Prop() isEmitOnTooltipDifferent = false;

  /** Sent when the box is ticked or unticked; the detail is whether the box is ticked now. */
  @Event() onChange!: EventEmitter<boolean>;
  /** Sent after `onChange`; the detail is whether the box is ticked now. */
  @Event() booleanCheck!: EventEmitter<boolean>;
  /** Sent after `booleanCheck`; the detail is whether the box is ticked now. */
  @Event() lxClick!: EventEmitter<boolean>;
  /** Sent when the box loses the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent when a link in the text is tapped; `alt` is the link's text. */
  @Event() hyperlinkClicked!: EventEmitter<{ event: MouseEvent; item: TextRun; alt: string }>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  private readonly events = formEvents(this);
  private box!: HTMLInputElement;

  // The browser ticks the box by itself, but the page may have set `checked` back.
  componentDidRender() {
    this.box.checked = !!this.checked;
  }

  /** Whether the box has been tapped or has lost the focus. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether the box has neither been tapped nor lost the focus yet. */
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

  /** Reports a tap on a link and switches the box, as a tap on the rest of the text does. */
  private readonly tapLink = (event: MouseEvent, item: TextRun) => {
    this.hyperlinkClicked.emit({ event, item, alt: item.text });
    // Browsers differ in whether a tap on a link without URL also reaches the box through the label, which would switch it twice.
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
