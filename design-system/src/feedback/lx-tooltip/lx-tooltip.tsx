import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/**
 * Distances in pixels. BELOW: from the icon to the bubble. PAST: from the icon's right side to that of the bubble. EDGE: the least distance
 * from the bubble to the sides of the window.
 */
const BELOW = 10;
const PAST = 10;
const EDGE = 8;

/** An icon that opens a bubble with a text. The element has no shadow root, so it is part of the tree of the element around it. */
@Component({ tag: 'lx-tooltip', styleUrl: 'lx-tooltip.scss' })
export class LxTooltip {
  /** Name of the icon while the bubble is open. */
  @Prop() iconOne?: string;
  /** Name of the icon while the bubble is closed. */
  @Prop() iconTwo?: string;
  /** Whether the bubble is open. If set from the start, the bubble opens at once. */
  @Prop({ mutable: true }) tooltip?: boolean;
  /** Text of the bubble. */
  @Prop() tooltipText?: string;
  /** A tap on the icon only toggles `tooltip` and sends `tooltipClicked`; the bubble doesn't change. */
  @Prop() differentEmitOnTooltip?: boolean;

  /** Sent when the bubble opens (true), and after it has closed (false). */
  @Event({ composed: false }) checkEvent!: EventEmitter<boolean>;
  /** Sent when the icon is tapped while `differentEmitOnTooltip` is set; the detail is the new value of `tooltip`. */
  @Event() tooltipClicked!: EventEmitter<boolean>;

  private icon?: HTMLElement;
  private bubble?: HTMLElement;
  private nextFrame = 0;

  connectedCallback() {
    // The browser closes the bubble when the element is moved in the page, so it has to open again.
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

  /** Keeps the open bubble at its icon, which can move at any time, such as by scrolling or when the phone is turned. */
  private readonly follow = () => {
    cancelAnimationFrame(this.nextFrame);
    if (!this.bubble!.matches(':popover-open')) return;
    this.place();
    this.nextFrame = requestAnimationFrame(this.follow);
  };

  /** Puts the bubble below the icon, or above it if there is only room there. The bubble always stays within the window's sides. */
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

  /** Called whenever the bubble opens or closes, as the browser also closes it: on Escape and on a tap elsewhere. */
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
          {/* Keeps a tap on the text from the element around the tooltip, which could take it for a tap on the icon. */}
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
