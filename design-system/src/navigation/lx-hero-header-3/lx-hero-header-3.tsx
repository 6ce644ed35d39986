import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { resend } from '../../shared/events';
import { groundPicture, quickActions } from '../../shared/hero';
import { RevealStage, lazyReveal } from '../../shared/lazy-reveal';
import { textButton } from '../../shared/text-runs';
import { without } from '../../shared/toggled';
import type { SwiperCard } from '../lx-card-swiper/lx-card-swiper';
import type { Agent, QuickAction } from '../lx-quick-action-bar/lx-quick-action-bar';

export interface SubtitleItem {
  text: string;
  /** Whether a tap on the text sends `clickedText`. */
  isClickable?: boolean;
  /** URL without its scheme; a tap on a clickable text opens it. */
  url?: string;
}

/** The top of the home page: a greeting, the customer's services, and quick actions over the lower edge. */
@Component({ tag: 'lx-hero-header-3', styleUrl: 'lx-hero-header-3.scss', shadow: true })
export class LxHeroHeader3 {
  /** The quick actions, in order. */
  @Prop() ctas: QuickAction[] = [];
  /** The customer's agents, beside the quick actions on large screens. */
  @Prop() agents: Agent[] = [];
  /** The greeting. */
  @Prop() titleHeader = '';
  /** The text under the greeting, as a whole or in parts. */
  @Prop() subTitle: string | SubtitleItem[] = [];
  /** URL of a picture that replaces the red background. */
  @Prop() backgroundImage = '';
  /** The services, one card each. The element removes a card that the customer closes. */
  @Prop({ mutable: true }) cardInput: SwiperCard[] = [];
  /** Fades in title, subtitle, services, quick actions and agents when they arrive. */
  @Prop() isLazyLoadingActive = false;
  /** Shows placeholders until the services fade in; only with `isLazyLoadingActive`. */
  @Prop() isCardAnimationPresent = false;
  /** Shows placeholders until the quick actions fade in; only with `isLazyLoadingActive`. */
  @Prop() isCtaAnimationPresent = false;
  /** Shows placeholders until the agents fade in; only with `isLazyLoadingActive`. */
  @Prop() isAgentAnimationPresent = false;
  /** Shows a placeholder until the subtitle fades in; only with `isLazyLoadingActive`. */
  @Prop() isSubtitleAnimationPresent = false;
  /** Shows an image and buttons of the loyalty programme instead of the greeting and the services. */
  @Prop() isLoyaltyConfiguration = false;
  /** URL of the image that replaces the greeting with `isLoyaltyConfiguration`. */
  @Prop() imageLoyaltyConfiguration = '';
  /** Title of the first loyalty button. */
  @Prop() loyaltyFirstButtonTitle = 'Your Rubies';
  /** Second text of the first loyalty button. */
  @Prop() loyaltyFirstButtonSubtitle = '9.730';
  /** Title of the second loyalty button. */
  @Prop() loyaltySecondButtonTitle = 'Your Discounts';
  /** Second text of the second loyalty button. */
  @Prop() loyaltySecondButtonSubtitle = '140€';
  /** Shows only the first loyalty button. */
  @Prop() isOneButtonLoyalty = false;

  /** A quick action was tapped; the detail is its `id`. */
  @Event() clickedCta!: EventEmitter<unknown>;
  /** An agent was tapped; the detail is the agent's `id`. */
  @Event() clickedAgent!: EventEmitter<unknown>;
  /** A clickable part of the subtitle was tapped. */
  @Event() clickedText!: EventEmitter<{ event: MouseEvent; text: SubtitleItem }>;
  /** The link or the badge of a service was tapped; the detail is the service's item in `cardInput`. */
  @Event() linkEvent!: EventEmitter<SwiperCard>;
  /** A service was tapped; the detail is its item in `cardInput`. */
  @Event() cardEvent!: EventEmitter<SwiperCard>;
  /** The card of a service was closed; `cardId` is the card's `id`. */
  @Event() closeEvent!: EventEmitter<{ event: MouseEvent; cardId: unknown }>;

  @State() private titleAnimation: RevealStage = '0';
  @State() private subtitleAnimation: RevealStage = '0';
  @State() private cardAnimation: RevealStage = '0';

  private isLazy = false;
  private cards?: HTMLElement;
  private readonly revealCards = lazyReveal((stage) => (this.cardAnimation = stage));
  private readonly revealTitle = lazyReveal((stage) => (this.titleAnimation = stage));
  private readonly revealSubtitle = lazyReveal((stage) => (this.subtitleAnimation = stage));

  componentWillLoad() {
    this.isLazy = this.isLazyLoadingActive;
  }

  componentDidRender() {
    if (!this.isLazy) return;
    this.revealCards(this.cardInput?.length > 0, () => this.cards);
    this.revealTitle(!!this.titleHeader);
    this.revealSubtitle(this.subTitle?.length > 0);
  }

  private isAwaited(stage: RevealStage): boolean {
    return this.isLazy && stage !== '2';
  }

  private readonly putAway = ({ detail }: CustomEvent<{ event: MouseEvent; cardId: unknown }>) => {
    const at = this.cardInput.findIndex(({ id }) => id === detail.cardId);
    if (at >= 0) this.cardInput = without(this.cardInput, at);
    this.closeEvent.emit(detail);
  };

  private readonly renderItem = (item: SubtitleItem) => {
    const tap = (event: MouseEvent) => this.clickedText.emit({ event, text: item });
    if (!item.isClickable) return <span>{item.text}</span>;
    if (!item.url) return textButton(item.text, tap);
    return (
      <a href={`https://${item.url}`} target="_self" onClick={tap}>
        {item.text}
      </a>
    );
  };

  private renderTitle() {
    if (this.isLoyaltyConfiguration) return <img class="loyalty-image" src={this.imageLoyaltyConfiguration} alt={this.titleHeader} />;
    if (this.isAwaited(this.titleAnimation)) return renderPlaceholder('title');
    return <h1 class={{ title: true, revealed: this.titleAnimation === '2' }}>{this.titleHeader}</h1>;
  }

  private renderSubtitle() {
    if (this.isAwaited(this.subtitleAnimation) && this.isSubtitleAnimationPresent) {
      return renderPlaceholder('subtitle');
    }
    return (
      this.subTitle?.length > 0 && (
        <p class={{ subtitle: true, loyal: this.isLoyaltyConfiguration, revealed: this.subtitleAnimation === '2' }}>
          {typeof this.subTitle === 'string' ? this.subTitle : this.subTitle.map(this.renderItem)}
        </p>
      )
    );
  }

  private renderCards() {
    if (this.isLoyaltyConfiguration) return this.renderLoyalty();
    const isAwaited = this.isAwaited(this.cardAnimation);
    return [
      isAwaited && this.isCardAnimationPresent && (
        <div class="cards awaited">
          <lx-selectable-card-skeleton />
          <lx-selectable-card-skeleton />
        </div>
      ),
      this.cardInput?.length > 0 && (
        <lx-card-swiper
          key="cards"
          ref={(cards) => (this.cards = cards)}
          class={{ cards: !isAwaited, 'drawn-behind': isAwaited }}
          slidesInput={this.cardInput}
          onCardEvent={resend(this.cardEvent)}
          onLinkEvent={resend(this.linkEvent)}
          onCloseEvent={this.putAway}
        />
      ),
    ];
  }

  private renderLoyalty() {
    const hasSecond = !this.isOneButtonLoyalty && !!(this.loyaltySecondButtonTitle || this.loyaltySecondButtonSubtitle);
    return (
      <div class="loyalty">
        <lx-loyalty-button
          isLoyaltyConfiguration
          titleText={this.loyaltyFirstButtonTitle}
          secondaryText={this.loyaltyFirstButtonSubtitle}
        />
        {hasSecond && (
          <lx-loyalty-button
            isLoyaltyConfiguration
            titleText={this.loyaltySecondButtonTitle}
            secondaryText={this.loyaltySecondButtonSubtitle}
          />
        )}
      </div>
    );
  }

  render() {
    const hasBar = this.ctas?.length > 0 || this.isCtaAnimationPresent;
    return [
      <div
        class={{ ground: true, barred: hasBar || !this.cardInput?.length, 'awaits-cards': this.isCardAnimationPresent }}
        style={groundPicture(this.backgroundImage)}
      >
        <div class="content">
          <div class="texts">
            {this.renderTitle()}
            {this.renderSubtitle()}
          </div>
          {this.renderCards()}
        </div>
      </div>,
      hasBar && quickActions(this, this.agents, this.isAgentAnimationPresent),
    ];
  }
}

const renderPlaceholder = (part: string) => (
  <div class={{ awaited: true, [part]: true }}>
    <lx-label-skeleton />
  </div>
);
