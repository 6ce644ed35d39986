import { Component, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { platform } from '../../shared/platform';
import { fill, words } from '../../shared/words';

const LONGEST = 10;

export interface ProductTab {
  /** File name of the icon, with its extension. */
  iconName: string;
  /** Shortened if longer than ten characters. */
  labelName?: string;
  /** Shows a line at the right edge. */
  divider?: boolean;
  notificationCounter?: { on: boolean; counter: number | string };
  /** Shows a notification icon; `icon` is its URL. */
  notificationIcon?: { on: boolean; icon: string };
}

const shorten = (label = '') => (label.length > LONGEST ? `${label.slice(0, LONGEST - 1)}...` : label);

/** Tabs with icons, one for each product. The tabs stay at the top of a scrolled page, with the selected one in the middle. */
@Component({ tag: 'lx-horizontal-product-tabs', styleUrl: 'lx-horizontal-product-tabs.scss', shadow: true })
export class LxHorizontalProductTabs {
  @Prop() iconsTab?: ProductTab[];
  @Prop() bigIcon = false;

  /** The customer has selected a tab; the detail is its index. */
  @Event() indexIconActive!: EventEmitter<number>;

  @State() private indexSwipe = 0;
  /** Whether the page has scrolled under the tabs. */
  @State() private animationActive = false;

  private start!: HTMLElement;
  private strip!: HTMLElement;

  componentWillLoad() {
    for (const tab of this.iconsTab ?? []) if (tab.labelName && !Object.isFrozen(tab)) tab.labelName = shorten(tab.labelName);
  }

  // `scroll` doesn't bubble, so a capturing listener has to catch it from any element around the tabs.
  connectedCallback() {
    document.addEventListener('scroll', this.followScroll, { capture: true, passive: true });
  }

  disconnectedCallback() {
    document.removeEventListener('scroll', this.followScroll, { capture: true });
  }

  /** Selects the tab at this index without sending an event. */
  @Method()
  async swipeSlider(index: number): Promise<void> {
    this.indexSwipe = index;
  }

  private readonly followScroll = () => {
    if (this.strip) this.animationActive = this.strip.offsetTop - this.start.offsetTop > 5;
  };

  private select(index: number) {
    this.indexSwipe = index;
    this.indexIconActive.emit(index);
  }

  /**
   * Selects the touched tab, unless the finger has left the tab, such as to scroll the page. Prevents the click that would select the tab a
   * second time.
   */
  private endTouch(event: TouchEvent, index: number) {
    const finger = event.changedTouches[0];
    const tab = (event.currentTarget as Element).getBoundingClientRect();
    const hasLeft =
      finger && (finger.clientY < tab.top || finger.clientY > tab.bottom || finger.clientX < tab.left || finger.clientX > tab.right);
    if (hasLeft) return;
    if (event.cancelable) event.preventDefault();
    this.select(index);
  }

  private readonly takeKey = (event: KeyboardEvent) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    const tab = step && this.strip.querySelectorAll('button')[this.selected + step];
    if (!tab) return;
    event.preventDefault();
    tab.focus();
    this.select(this.selected + step);
  };

  /** Index of the selected tab, or of the last one if there are fewer tabs than before. */
  private get selected(): number {
    return Math.min(this.indexSwipe, (this.iconsTab?.length ?? 0) - 1);
  }

  private readonly renderTab = ({ divider, iconName, labelName, notificationCounter, notificationIcon }: ProductTab, at: number) => (
    <button
      type="button"
      role="tab"
      class={{ divided: !!divider }}
      aria-label={labelName || fill(words.page, { index: at + 1 })}
      aria-selected={String(at === this.selected)}
      tabindex={at === this.selected ? 0 : -1}
      onClick={() => platform.ios() || this.select(at)}
      onTouchEnd={(event) => this.endTouch(event, at)}
    >
      {notificationCounter?.on && <span class="notification counter">{notificationCounter.counter}</span>}
      {notificationIcon?.on && <img class="notification" src={notificationIcon.icon} alt="" />}
      <img class="icon" src={iconUrl(iconName, '')} alt="" />
      {labelName && <span class="label">{shorten(labelName)}</span>}
    </button>
  );

  render() {
    const tabs = this.iconsTab ?? [];
    if (!tabs.length) return;
    return [
      <div ref={(start) => (this.start = start!)} />,
      <div
        class={{ strip: true, scrolled: this.animationActive, labelled: tabs.some(({ labelName }) => labelName), big: this.bigIcon }}
        role="tablist"
        aria-label={words.tabs}
        ref={(strip) => (this.strip = strip!)}
        onKeyDown={this.takeKey}
      >
        <div class="tabs" role="presentation" style={{ '--selected': String(this.selected) }}>
          {tabs.map(this.renderTab)}
        </div>
      </div>,
    ];
  }
}
