import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type Swiper from 'swiper';
import { carousel } from '../../shared/carousel';
import { words } from '../../shared/words';
import { restBehindCutTab, spreadTabs } from './cut-tab';

export interface TabMenuItem {
  /** The tab's place, from 0. */
  id: number;
  label: string;
  /** Address of a picture before the label. */
  icon?: string;
  /** Puts a dot before the label. */
  notification?: boolean;
  /** The tab is the selected one. */
  active?: boolean;
}

/** A strip that is at most as wide as this stands in a column of its own, if the window is a large one. */
const COLUMN_WIDTH = 386;

/** The tabs of a page: side by side, in a strip to swipe when there are many, or in a list beside the page. */
@Component({ tag: 'lx-horizontal-tab-menu', styleUrl: 'lx-horizontal-tab-menu.scss', shadow: true })
export class LxHorizontalTabMenu {
  /** The tabs; the element marks the tapped one in a copy. With fewer than two there is nothing to choose, and none is shown. */
  @Prop({ mutable: true }) tabs: TabMenuItem[] = [];
  /** Shows the tabs' pictures. */
  @Prop() isleftIconPresent = false;
  /** The tabs have no ground of their own. */
  @Prop() transparentBg = false;

  /** A tab was tapped; the detail is its record from before. */
  @Event() onClick!: EventEmitter<TabMenuItem>;

  @State() private vertical = false;
  /** More tabs follow at the right. */
  @State() private showInnerShade = true;
  @State() private isSliderAtTheEnd = false;
  @State() private isSliderAtTheStart = true;

  @Element() private host!: HTMLElement;

  private carousel?: HTMLLxSwiperElement;
  private followed?: Swiper;
  /** The selected tab that was last brought into the strip, and the strip's measures then. */
  private revealed?: string;
  private isTapped = false;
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
    return this.tabs?.length > 3 && !this.vertical;
  }

  private measure() {
    const containerSize = this.host.clientWidth;
    this.vertical = containerSize <= COLUMN_WIDTH && innerWidth > 991.5;
    if (!this.isStrip || !this.carousel) return;
    // Not by way of a rendering: nobody sees the tabs move. They are as wide as their texts, up to two thirds of the strip.
    const { style } = this.carousel;
    const widest = containerSize / 1.5;
    style.setProperty('--widest', `${widest}px`);
    style.setProperty('--narrowest', widest < 120 ? `${widest}px` : '');
    style.removeProperty('--spread');
    const tabs = Array.from(this.carousel.querySelectorAll('button'));
    const { spread, isCut } = spreadTabs(
      tabs.map((tab) => tab.getBoundingClientRect().width),
      containerSize,
    );
    style.setProperty('--spread', `${spread}px`);
    this.showInnerShade = isCut;
    // In whole pixels: where the strip stands changes the rest.
    this.follow([...tabs.map(({ offsetWidth }) => offsetWidth), containerSize]);
  }

  /** A page may tell late which tab is the selected one, and the tabs find their widths only then. */
  private async follow(measures: number[]) {
    const swiper = await this.carousel?.getSwiperController();
    if (!swiper) return;
    // A way from one edge to the other tells both that it has left an edge and that it has reached the end.
    const look = () => {
      this.isSliderAtTheEnd = swiper.isEnd;
      this.isSliderAtTheStart = swiper.isBeginning;
    };
    if (swiper !== this.followed) {
      this.followed = swiper;
      swiper.on('toEdge', look);
      swiper.on('fromEdge', look);
      swiper.on('slidesUpdated', restBehindCutTab);
    }
    const selected = this.tabs.findIndex(({ active }) => active);
    const strip = [selected, ...measures].join();
    if (strip === this.revealed && !this.isTapped) return;
    this.revealed = strip;
    swiper.update();
    // Only a tap is seen to move the strip.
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
