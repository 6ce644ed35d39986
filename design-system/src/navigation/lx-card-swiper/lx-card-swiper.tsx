import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { Breakpoint, followBreakpoint } from '../../shared/breakpoints';
import { carousel } from '../../shared/carousel';
import { fill, words } from '../../shared/words';

export interface SwiperCard {
  /** Sent with `closeEvent` to identify the card. */
  id?: unknown;
  title?: string;
  subtitle?: string;
  subtitle2?: string;
  /** Name of the picture, or its URL. */
  image?: string;
  badgeInput?: { badgeTitle?: string; colorBadge?: string; status?: boolean };
  linkInput?: { iconLink?: string; textLink?: string };
  isCarouselCard?: boolean;
  isthreeLineConfiguration?: boolean;
  coloredBackground?: boolean;
  leftIconColor?: string;
  hideCloseIcon?: boolean;
  estimateTimeLabel?: string;
}

/** A carousel of cards. On large screens, one card stands in front of its neighbours. */
@Component({ tag: 'lx-card-swiper', styleUrl: 'lx-card-swiper.scss', shadow: true })
export class LxCardSwiper {
  /** The cards, in order. */
  @Prop() slidesInput: SwiperCard[] = [];

  /** A card was tapped; the detail is its item in `slidesInput`. */
  @Event({ composed: false }) cardEvent!: EventEmitter<SwiperCard>;
  /** The link or the badge of a card was tapped; the detail is the card's item in `slidesInput`. */
  @Event({ composed: false }) linkEvent!: EventEmitter<SwiperCard>;
  /** The close button of a card was tapped; the page has to remove the card from `slidesInput`. */
  @Event({ composed: false }) closeEvent!: EventEmitter<{ event: MouseEvent; cardId: unknown }>;

  @State() private currentIndex = 0;
  @State() private breakpoint?: Breakpoint;

  @Element() private readonly host!: HTMLElement;

  private hadFocus = false;
  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followBreakpoint((breakpoint) => {
      this.breakpoint = breakpoint;
      if (breakpoint === 'M') this.currentIndex = 0;
    });
  }

  // If the removed card had the focus, the card now in front gets it.
  componentDidRender() {
    const stack = this.host.shadowRoot!;
    if (this.hadFocus && !stack.activeElement) {
      stack.querySelector('.current lx-selectable-card')?.shadowRoot!.querySelector<HTMLElement>('button')?.focus();
    }
    this.hadFocus = false;
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  @Watch('slidesInput')
  stayWithinCards() {
    this.hadFocus = !!this.host.shadowRoot!.activeElement;
    this.currentIndex = Math.max(0, Math.min(this.currentIndex, this.cards.length - 1));
  }

  private get cards(): SwiperCard[] {
    return this.slidesInput ?? [];
  }

  private readonly renderCard = (card: SwiperCard) => (
    <lx-selectable-card
      cardActive
      componentText={card.title}
      subtitle={card.subtitle}
      subtitle2={card.subtitle2}
      image={card.image}
      badgeTitle={card.badgeInput?.badgeTitle}
      colorBadge={card.badgeInput?.colorBadge}
      status={card.badgeInput?.status}
      linkIcon={card.linkInput?.iconLink}
      linkText={card.linkInput?.textLink}
      isCarouselCard={card.isCarouselCard}
      isThreelineConfiguration={card.isthreeLineConfiguration}
      coloredBackground={card.coloredBackground}
      leftIconColor={card.leftIconColor}
      hideCloseIcon={card.hideCloseIcon}
      estimateTimeLabel={card.estimateTimeLabel}
      onCardEvent={() => this.cardEvent.emit(card)}
      onLinkEvent={() => this.linkEvent.emit(card)}
      onCloseEvent={({ detail }) => this.closeEvent.emit({ event: detail, cardId: card.id })}
    />
  );

  private renderArrow(side: 'previous' | 'next', at: number) {
    return (
      <button
        type="button"
        class={`arrow ${side}`}
        hidden={!this.cards[at]}
        aria-label={words[side]}
        onClick={() => (this.currentIndex = at)}
      >
        <lx-ionicon name={side === 'next' ? 'ios-arrow-forward' : 'ios-arrow-back'} size="24px" color="#FFFFFF" />
      </button>
    );
  }

  /** Draws the cards for large screens. Cards behind the front one hide their content; a tap brings them to the front. */
  private renderStack() {
    const { cards, currentIndex } = this;
    const places = new Map([
      [currentIndex - 1, 'before'],
      [currentIndex, 'current'],
      [currentIndex + 1, 'after'],
    ]);
    const lean = cards.length < 2 ? '' : currentIndex === 0 ? 'first' : currentIndex === cards.length - 1 ? 'last' : '';
    return [
      <div class={`stack ${lean}`}>
        {this.renderArrow('previous', currentIndex - 1)}
        {cards.map((card, at) => (
          <div
            key={String(card.id ?? at)}
            class={`slide ${places.get(at) ?? (at < currentIndex ? 'before hidden' : 'after hidden')}`}
            onClick={() => (this.currentIndex = at)}
          >
            <div {...{ inert: at !== currentIndex }}>{this.renderCard(card)}</div>
          </div>
        ))}
        {this.renderArrow('next', currentIndex + 1)}
      </div>,
      <div class="bullets" hidden={cards.length < 2}>
        {cards.map((_, at) => (
          <button
            type="button"
            class="bullet"
            aria-label={fill(words.page, { index: at + 1 })}
            aria-current={at === currentIndex ? 'true' : undefined}
            onClick={() => (this.currentIndex = at)}
          />
        ))}
      </div>,
    ];
  }

  render() {
    if (this.breakpoint === 'L' || this.breakpoint === 'XL') return this.renderStack();
    // The window shows as many cards as fit. If all do, they share its width.
    return carousel({
      slides: this.cards.map(this.renderCard),
      slidesPerView: 'auto',
      slideAdditionalStyle: 'flexible',
      enablePagination: this.cards.length > 1,
    });
  }
}
