import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/** Distances of the bubble in pixels: from the icon, past the icon's end, and from the edges of the window. */
const BELOW = 10;
const PAST = 10;
const EDGE = 8;

/** An icon that opens a bubble with a text. It has no shadow root: it is drawn in the tree of the element that places it. */
@Component({ tag: 'lx-tooltip', styleUrl: 'lx-tooltip.scss' })
export class LxTooltip {
  /** Name of the icon while the bubble is open. */
  @Prop() iconOne?: string;
  /** Name of the icon while it is closed. */
  @Prop() iconTwo?: string;
  /** Whether the bubble is open; set at the start, it opens at once. */
  @Prop({ mutable: true }) tooltip?: boolean;
  /** Text of the bubble. */
  @Prop() tooltipText?: string;
  /** Taps are only reported: they turn `tooltip` over and leave the bubble as it is. */
  @Prop() differentEmitOnTooltip?: boolean;

  /** The bubble begins to show (true) or has gone (false). */
  @Event({ composed: false }) checkEvent!: EventEmitter<boolean>;
  /** The icon was tapped while taps are only reported; the detail is the new `tooltip`. */
  @Event() tooltipClicked!: EventEmitter<boolean>;

  private icon?: HTMLElement;
  private bubble?: HTMLElement;
  private nextFrame = 0;

  connectedCallback() {
    // The browser closes the bubble of an element that is moved within the page.
    this.openAtOnce();
  }

  componentDidLoad() {
    this.openAtOnce();
  }

  private readonly tap = () => {
    if (this.differentEmitOnTooltip) {
      this.tooltip = !this.tooltip;
      this.tooltipClicked.emit(this.tooltip);
    } else if (this.tooltip) {
      this.bubble!.hidePopover();
    } else {
      this.open();
    }
  };

  private openAtOnce() {
    if (this.tooltip && this.bubble?.isConnected) this.open();
  }

  private open() {
    this.bubble!.showPopover();
    this.follow();
    this.tooltip = true;
    this.checkEvent.emit(true);
  }

  /** While the bubble is open, it stays with its icon, which anything may move: scrolling, a turn of the phone, a row that opens above. */
  private readonly follow = () => {
    cancelAnimationFrame(this.nextFrame);
    if (!this.bubble!.matches(':popover-open')) return;
    this.place();
    this.nextFrame = requestAnimationFrame(this.follow);
  };

  /** Puts the bubble under the icon, or over it where there is no room, and always within the window. */
  private place() {
    const { style, classList, offsetWidth, offsetHeight } = this.bubble!;
    const { left, right, top, bottom, width } = this.icon!.getBoundingClientRect();
    const end = Math.min(right + PAST, document.documentElement.clientWidth - EDGE);
    const start = Math.max(end - offsetWidth, EDGE);
    const isAbove = bottom + BELOW + offsetHeight > innerHeight && top > BELOW + offsetHeight;
    classList.toggle('above', isAbove);
    style.left = `${start}px`;
    style.top = `${isAbove ? top - BELOW - offsetHeight : bottom + BELOW}px`;
    style.setProperty('--arrow-left', `${left + width / 2 - start}px`);
  }

  /** The browser also closes the bubble: on Escape and on a tap elsewhere. */
  private readonly followBubble = ({ newState }: Pick<ToggleEvent, 'newState'>) => {
    if (newState === 'closed') this.tellClosed();
  };

  private async tellClosed() {
    await Promise.allSettled(this.bubble!.getAnimations().map(({ finished }) => finished));
    this.tooltip = false;
    this.checkEvent.emit(false);
  }

  render() {
    return (
      <div class="content" ref={(icon) => (this.icon = icon)}>
        <div class="tooltip-append">
          <button
            type="button"
            aria-label={words.help}
            aria-description={this.tooltipText}
            aria-expanded={this.differentEmitOnTooltip ? undefined : String(!!this.tooltip)}
            onClick={this.tap}
          >
            <img class="icon-tooltip" src={iconUrl(this.tooltip ? this.iconOne : this.iconTwo)} alt="" role="none" />
          </button>
          {/* A tap on the text is none on the icon, which the element around it may listen for. */}
          <div
            class="bubble"
            popover={this.differentEmitOnTooltip ? 'manual' : 'auto'}
            ref={(bubble) => (this.bubble = bubble)}
            onToggle={this.followBubble}
            onClick={(event) => event.stopPropagation()}
          >
            {this.tooltipText}
          </div>
        </div>
      </div>
    );
  }
}
