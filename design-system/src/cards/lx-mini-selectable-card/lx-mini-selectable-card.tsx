import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { carousel } from '../../shared/carousel';
import { iconUrl } from '../../shared/icons';
import { fill, words } from '../../shared/words';

export interface PriceCard {
  /** Line above the name. */
  topText?: string;
  /** Name of the offer. */
  componentText?: string;
  price?: string;
  /** Text under the price. */
  subtitle?: string;
  /** File name of the picture. */
  image?: string;
}

/** Number of cards on a page of the carousel on large screens. */
const PAGE = 3;

/** CSS classes for the text size of prices with four or five characters. Longer prices have a smaller text size. */
const PRICE_SIZES: Partial<Record<number, string>> = { 4: 'four', 5: 'five' };

/** Offers with their prices. One offer is selected, and a bubble below shows the page's own content about it. */
@Component({ tag: 'lx-mini-selectable-card', styleUrl: 'lx-mini-selectable-card.scss', shadow: true })
export class LxMiniSelectableCard {
  /** The offers. Three or more are shown in a carousel. */
  @Prop() cardList!: PriceCard[];
  /** Makes the bubble as wide as the element. */
  @Prop() isBubbleFullWidth?: boolean;
  /** Index of the offer to select. With -1, the selection stays as it is, at first on the first offer. */
  @Prop() cardIndex = -1;

  /**
   * Sent when an offer is selected; `event` is the click event, if there was one. In a carousel on large screens, a tap on a card sends
   * this event once, any other selection twice.
   */
  @Event() changedSelectionEvent!: EventEmitter<{ event?: MouseEvent; index: number }>;

  /** Index of the selected offer. */
  @State() private index = 0;
  @State() private isLargeWidthDevice?: boolean;

  @Element() private readonly host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => {
      if (isLarge === this.isLargeWidthDevice) return;
      this.isLargeWidthDevice = isLarge;
      this.startAnew();
    });
  }

  componentDidLoad() {
    this.preselect();
  }

  async componentDidRender() {
    const swiper = await this.carousel?.getSwiperController?.();
    if (swiper && swiper.activeIndex !== this.slide) swiper.slideTo(this.slide);
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  @Watch('cardList')
  takeCards(_: unknown, before: PriceCard[] | undefined) {
    this.startAnew();
    if (!before?.length) this.preselect();
  }

  @Watch('cardIndex')
  preselect() {
    if (this.cardIndex >= 0 && this.cardIndex < this.cards.length) this.showCard(this.cardIndex);
  }

  private get cards(): PriceCard[] {
    return this.cardList ?? [];
  }

  private get carousel(): HTMLLxSwiperElement | null {
    return this.host.shadowRoot!.querySelector('lx-swiper');
  }

  /**
   * Index of the carousel's slide with the selected offer. A slide is a page of cards on large screens, and a single card on small ones.
   */
  private get slide(): number {
    return this.isLargeWidthDevice ? Math.floor(this.index / PAGE) : this.index;
  }

  private startAnew() {
    if (this.index) this.showCard(0);
  }

  private select(index: number, event?: MouseEvent) {
    this.index = index;
    this.changedSelectionEvent.emit({ event, index });
  }

  private showCard(index: number) {
    this.select(index);
    if (this.isLargeWidthDevice && this.carousel) this.select(index);
  }

  private showSlide(slide: number, event?: MouseEvent) {
    if (this.isLargeWidthDevice) this.showCard(slide * PAGE);
    else this.select(slide, event);
  }

  private readonly renderCard = (card: PriceCard, at: number) => {
    const { subtitle, image } = card;
    const price = card.price ?? '';
    const isChosen = at === this.index;
    const size = price.length < 4 ? 'standard' : (PRICE_SIZES[price.length] ?? 'long');
    return (
      <div class="place">
        <button type="button" class="card" aria-pressed={String(isChosen)} onClick={(event) => this.select(at, event)}>
          <span class="top-text">{card.topText}</span>
          <span class="title-text">{card.componentText}</span>
          <span class="offer">
            <span class="amount">
              <span class={`price ${size}`}>{price}</span>
              {subtitle && <span class="subtitle-text">{subtitle}</span>}
            </span>
            {image && <img src={iconUrl(image, '')} alt="" />}
          </span>
        </button>
        {isChosen && this.cards.length > 1 && <span class="pointer" />}
      </div>
    );
  };

  /** Renders one or two offers. With a single offer, the pointer to the bubble is in the empty place of the second one. */
  private renderPair() {
    const { cards } = this;
    return (
      <div class="pair">
        {cards.map(this.renderCard)}
        {cards.length === 1 && (
          <div class="place">
            <span class="pointer" />
          </div>
        )}
      </div>
    );
  }

  private renderCarousel() {
    const { cards, isLargeWidthDevice: isLarge, slide } = this;
    const drawn = cards.map(this.renderCard);
    const pages = Array.from({ length: Math.ceil(cards.length / PAGE) }, (_, page) => (
      <div class="page">{drawn.slice(page * PAGE, (page + 1) * PAGE)}</div>
    ));
    const slides = isLarge ? pages : drawn;
    return carousel({
      slides,
      // Another layout or number of slides creates a new carousel, so that it starts at the right slide.
      key: `${isLarge} ${slides.length}`,
      startingSlide: slide,
      // On small screens, the selected card is centred, and the first and last ones are at the edge. In a window below 300 px, as at a high
      // zoom, there is room for one card only.
      breakpoints: isLarge ? undefined : { 300: { slidesPerView: 1.8, centeredSlides: true, centeredSlidesBounds: true } },
      arrows: isLarge
        ? { names: [slide ? 'ios-arrow-back' : '', slide < slides.length - 1 ? 'ios-arrow-forward' : ''], size: '2.4rem' }
        : undefined,
      onSlide: (at) => at !== this.slide && this.showSlide(at),
    });
  }

  private renderBullets() {
    const count = this.isLargeWidthDevice ? Math.ceil(this.cards.length / PAGE) : this.cards.length;
    return (
      <div class="bullets">
        {Array.from({ length: count }, (_, at) => (
          <button
            type="button"
            aria-label={fill(words.page, { index: at + 1 })}
            aria-current={String(at === this.slide)}
            onClick={(event) => this.showSlide(at, event)}
          />
        ))}
      </div>
    );
  }

  render() {
    const { cards } = this;
    const isPair = cards.length < PAGE;
    return (
      cards.length > 0 && (
        <div class={{ large: !!this.isLargeWidthDevice }}>
          {isPair ? this.renderPair() : this.renderCarousel()}
          <div class={{ bubble: true, full: !!this.isBubbleFullWidth }}>
            <slot name="bubble-container" />
          </div>
          {!isPair && this.renderBullets()}
        </div>
      )
    );
  }
}
