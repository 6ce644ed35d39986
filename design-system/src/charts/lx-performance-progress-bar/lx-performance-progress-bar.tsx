import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { fillBar } from '../../shared/fill-bar';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** How far something has come, on a bar that opens to show from where and to where. */
@Component({ tag: 'lx-performance-progress-bar', styleUrl: 'lx-performance-progress-bar.scss', shadow: true })
export class LxPerformanceProgressBar {
  /** Space around the content. */
  @Prop() padding = false;
  /** Name of the picture. */
  @Prop() icon?: string;
  /** Title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Grey text at the right of the title. */
  @Prop() missingValue?: string;
  /** Width of the filled part, such as "60%". */
  @Prop() progressBarValue?: string;
  /** Filled width of a small bar beside the main one. */
  @Prop() firstExtraBarValue?: string;
  /** Filled width of another small bar. */
  @Prop() secondExtraBarValue?: string;
  /** Filled width of the thin bar that shows while the element is closed. */
  @Prop() smallProgressBarValue?: string;
  /** Colour of the filled parts. */
  @Prop() progressBarColor?: string;
  /** Colour of the thin bar, where it is another one. */
  @Prop() smallProgressBarColor?: string;
  /** Text at the left under the bar, while it is open. */
  @Prop() currentValue?: string;
  /** Text at the right under the bar, while it is open. */
  @Prop() maxValue?: string;
  /** Shows an arrow; the element then starts closed. */
  @Prop() hasArrow = false;
  /** Without an arrow, taps change nothing. */
  @Prop() isAnimationBlocked = false;

  /** The element was opened or closed. */
  @Event() arrowClick!: EventEmitter<'open' | 'closed'>;

  @State() private showBottomLabel = true;

  @Element() private readonly host!: HTMLElement;

  componentWillLoad() {
    this.showBottomLabel = !this.hasArrow;
  }

  private get isTappable(): boolean {
    return this.hasArrow || !this.isAnimationBlocked;
  }

  private readonly showDetail = () => {
    if (!this.isTappable) return;
    this.showBottomLabel = !this.showBottomLabel;
    this.arrowClick.emit(this.showBottomLabel ? 'open' : 'closed');
  };

  render() {
    const { showBottomLabel: isOpen, progressBarColor: color } = this;
    const title = titleOf(this.componentText, this.componentTitle);
    return (
      <div class={{ padded: this.padding, tappable: this.isTappable }} title=" " onClick={this.showDetail}>
        <div class="head">
          {this.icon && <img src={iconUrl(this.icon)} alt="" />}
          <RowTexts host={this.host} isButton={this.isTappable} isExpanded={isOpen}>
            {title}
          </RowTexts>
          <span class="missing">{this.missingValue}</span>
          {this.hasArrow && <lx-ionicon name={isOpen ? 'ios-arrow-up' : 'ios-arrow-down'} size="2.4rem" />}
        </div>
        <div class="bars">
          {fillBar(this.progressBarValue, color, title)}
          {[this.firstExtraBarValue, this.secondExtraBarValue].map((value) => value && fillBar(value, color, title, 'extra'))}
        </div>
        {isOpen ? (
          <div class="ends">
            <span>{this.currentValue}</span>
            <span>{this.maxValue}</span>
          </div>
        ) : (
          fillBar(this.smallProgressBarValue, this.smallProgressBarColor || color, title, 'thin')
        )}
      </div>
    );
  }
}
