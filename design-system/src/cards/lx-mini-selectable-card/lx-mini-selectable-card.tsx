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

/** Cards on a page of the carousel on large screens. */
const PAGE = 3;

/** The longer a price, the smaller its letters. */
const PRICE_SIZES: Partial<Record<number, string>> = { 4: 'four', 5: 'five' };

/** Offers with their prices, one of which is chosen; a bubble under it holds what the page tells about it. */
@Component({ tag: 'lx-mini-selectable-card', styleUrl: 'lx-mini-selectable-card.scss', shadow: true })
export class LxMiniSelectableCard {
  /** The offers; from three on, they stand in a carousel. */
  @Prop() cardList!: PriceCard[];
  /** The bubble is as wide as its place. */
  @Prop() isBubbleFullWidth?: boolean;
  /** The place of the offer to choose; none with -1. */
  @Prop() cardIndex = -1;

  /** An offer was chosen; `event` is the click where it was a tap. A page of the carousel that comes into view tells it twice. */
  @Event() changedSelectionEvent!: EventEmitter<{ event?: MouseEvent; index: number }>;

  /** The place of the chosen offer. */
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

  /** The place of the carousel's slide with the chosen offer: a page on large screens, a card on others. */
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

  /** With one offer alone, the pointer stands where the second one would. */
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
      // Made anew for other slides, so that it begins at the right one.
      key: `${isLarge} ${slides.length}`,
      startingSlide: slide,
      // On phones, the chosen card is in the middle, the first and the last one at their edge; large letters leave room for one.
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
