import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { fillBar } from '../../shared/fill-bar';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';

/** Shows progress on a bar that opens to show two more texts, such as the current and the highest value. */
@Component({ tag: 'lx-performance-progress-bar', styleUrl: 'lx-performance-progress-bar.scss', shadow: true })
export class LxPerformanceProgressBar {
  /** Adds space around the content. */
  @Prop() padding = false;
  /** Name of the picture. */
  @Prop() icon?: string;
  /** Title, unless `componentText` is set. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  /** Grey text at the right of the title. */
  @Prop() missingValue?: string;
  /** Width of the filled part, such as "60%". */
  @Prop() progressBarValue?: string;
  /** Width of the filled part of a small bar beside the main one, such as "60%". */
  @Prop() firstExtraBarValue?: string;
  /** Width of the filled part of a second small bar, such as "60%". */
  @Prop() secondExtraBarValue?: string;
  /** Width of the filled part of the thin bar, which is shown while the element is closed. */
  @Prop() smallProgressBarValue?: string;
  /** Colour of the filled parts. */
  @Prop() progressBarColor?: string;
  /** Colour of the thin bar, if it differs from `progressBarColor`. */
  @Prop() smallProgressBarColor?: string;
  /** Text under the left end of the bar, shown while the element is open. */
  @Prop() currentValue?: string;
  /** Text under the right end of the bar, shown while the element is open. */
  @Prop() maxValue?: string;
  /** Shows an arrow. The element is then closed at first. */
  @Prop() hasArrow = false;
  /** Prevents an element without an arrow from opening and closing. */
  @Prop() isAnimationBlocked = false;

  /** Sent when the element is opened or closed. */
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
    const title = this.componentText || this.componentTitle;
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
