import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type Swiper from 'swiper';
import { carousel } from '../../shared/carousel';
import { words } from '../../shared/words';
import { restBehindCutTab, spreadTabs } from './cut-tab';

export interface TabMenuItem {
  /** Identifies the tab; each tab needs a different number. */
  id: number;
  label: string;
  /** URL of a picture before the label. */
  icon?: string;
  /** Puts a dot before the label. */
  notification?: boolean;
  /** Whether the tab is selected. */
  active?: boolean;
}

/** In a large window, an element up to this width in pixels shows its tabs as a list. */
const COLUMN_WIDTH = 386;

/** The tabs of a page: side by side, in a strip to swipe if there are many, or in a list beside the page. */
@Component({ tag: 'lx-horizontal-tab-menu', styleUrl: 'lx-horizontal-tab-menu.scss', shadow: true })
export class LxHorizontalTabMenu {
  /** The tabs. Each tap replaces the array, and only the tapped tab is `active` in the new one. A single tab isn't shown. */
  @Prop({ mutable: true }) tabs: TabMenuItem[] = [];
  /** Shows the tabs' pictures. */
  @Prop() isleftIconPresent = false;
  /** Removes the background of the tabs. */
  @Prop() transparentBg = false;

  /** A tab was tapped; the detail is its item in `tabs`, as it was before the selection. */
  @Event() onClick!: EventEmitter<TabMenuItem>;

  @State() private vertical = false;
  /** Whether the window is too narrow for all tabs. */
  @State() private showInnerShade = false;
  @State() private isSliderAtTheEnd = false;
  @State() private isSliderAtTheStart = true;

  @Element() private host!: HTMLElement;

  private carousel?: HTMLLxSwiperElement;
  private followed?: Swiper;
  /** Selected tab and widths for which the strip was last positioned. */
  private revealed?: string;
  private isTapped = false;
  /** Additional space at each side of a tab, in pixels. */
  private spread = 0;
  private readonly observer = new ResizeObserver(() => this.measure());

  connectedCallback() {
    this.observer.observe(this.host);
    this.observer.observe(document.documentElement);
  }

  disconnectedCallback() {
    this.observer.disconnect();
  }

  componentDidRender() {
    this.measure();
  }

  private get isStrip(): boolean {
    return (this.tabs?.length > 3 || this.showInnerShade) && !this.vertical;
  }

  private measure() {
    const containerSize = this.host.clientWidth;
    this.vertical = containerSize <= COLUMN_WIDTH && innerWidth > 991.5;
    const menu = this.host.shadowRoot!.querySelector('nav');
    if (this.vertical || !menu) return;
    // Sets the widths directly: another rendering would show the tabs moving. Each tab is as wide as its text, up to two thirds of the
    // menu.
    const { style } = menu;
    const widest = containerSize / 1.5;
    style.setProperty('--widest', `${widest}px`);
    style.setProperty('--narrowest', widest < 120 ? `${widest}px` : '');
    style.removeProperty('--spread');
    const tabs = Array.from(menu.querySelectorAll('button'));
    // A late font or the customer's text spacing changes the widths of the labels.
    for (const tab of tabs) this.observer.observe(tab.lastElementChild!);
    const { spread, isCut } = spreadTabs(
      tabs.map((tab) => tab.getBoundingClientRect().width),
      containerSize,
    );
    style.setProperty('--spread', `${spread}px`);
    this.spread = spread;
    this.showInnerShade = isCut;
    // Rounds the widths: their fractions change with the strip's position, and each change would move the strip again.
    this.follow([...tabs.map(({ offsetWidth }) => offsetWidth), containerSize]);
  }

  /** Moves the strip to the selected tab, again whenever another tab is selected or a width changes. */
  private async follow(measures: number[]) {
    const swiper = await this.carousel?.getSwiperController();
    if (!swiper) return;
    // The name of the event doesn't tell the position: a move from one end to the other sends both `toEdge` and `fromEdge`.
    const look = () => {
      this.isSliderAtTheEnd = swiper.isEnd;
      this.isSliderAtTheStart = swiper.isBeginning;
    };
    if (swiper !== this.followed) {
      this.followed = swiper;
      this.revealed = undefined;
      swiper.on('toEdge', look);
      swiper.on('fromEdge', look);
      swiper.on('slidesUpdated', () => restBehindCutTab(swiper, this.spread));
    }
    const selected = this.tabs.findIndex(({ active }) => active);
    const strip = [selected, ...measures].join();
    if (strip === this.revealed && !this.isTapped) return;
    this.revealed = strip;
    swiper.update();
    // Only a tap moves the strip with an animation.
    if (selected >= 0) swiper.slideTo(selected, this.isTapped ? undefined : 0);
    this.isTapped = false;
    look();
  }

  private select(tab: TabMenuItem) {
    this.isTapped = true;
    this.tabs = this.tabs.map((each) => ({ ...each, active: each.id === tab.id }));
    this.onClick.emit(tab);
  }

  private readonly renderTab = (tab: TabMenuItem) => (
    <button type="button" class="tab" aria-current={tab.active ? 'page' : undefined} onClick={() => this.select(tab)}>
      {this.isleftIconPresent && <img src={tab.icon} alt="" />}
      {tab.notification && <span class="dot" role="img" aria-label={words.notifications} />}
      <span class="label" data-label={tab.label}>
        {tab.label}
      </span>
    </button>
  );

  private renderStrip() {
    return carousel({
      class: { 'with-inner-shade': this.showInnerShade && !this.isSliderAtTheEnd, 'with-shade-before': !this.isSliderAtTheStart },
      slides: this.tabs.map(this.renderTab),
      startingSlide: this.tabs.findIndex(({ active }) => active),
      slidesPerView: 'auto',
      slideAdditionalStyle: 'flexible',
      resistanceRatio: 0.5,
      ref: (carousel?: HTMLLxSwiperElement) => (this.carousel = carousel),
    });
  }

  render() {
    const hasTabs = this.tabs?.length > 1;
    return [
      hasTabs && (
        <nav class={{ vertical: this.vertical, transparent: this.transparentBg }} aria-label={words.tabs}>
          {this.isStrip ? this.renderStrip() : <div class="tabs">{this.tabs.map(this.renderTab)}</div>}
        </nav>
      ),
      !(hasTabs && this.vertical) && <lx-divider hrShow fullWidth />,
    ];
  }
}
