import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { carousel } from '../../shared/carousel';
import { PersonBadge, badgeColor, groundArrows, groundPicture, personBadge, quickActions, selectPerson } from '../../shared/hero';
import type { Agent, QuickAction } from '../lx-quick-action-bar/lx-quick-action-bar';

export interface CustomerSlide {
  /** URL of the main picture. */
  urlImage?: string;
  primaryText?: string;
  secondaryText?: string;
  /** URL of a small picture after the second text. */
  smallIcon?: string;
  multipleBadge?: PersonBadge[];
  /** Shows a round badge at the corner of the main picture; it needs `topIconBadgeIconUrl`. */
  showTopIconBadge?: boolean;
  topIconBadgeIconUrl?: string;
  topIconBadgeBgColor?: string;
  /** Percentage shown as a ring around the main picture; needs `percentageProgressColor` and `percentageProgressBorderColor`. */
  percentageProgressBar?: number;
  percentageProgressColor?: string;
  percentageProgressBorderColor?: string;
  showBadgeUnderIcon?: boolean;
  badgeUnderIconTitle?: string;
  badgeUnderIconIcon?: string;
  badgeUnderIconBgColor?: string;
  /** Set by the element: at first on the first slide of the list, then on each slide that comes into view. */
  selected?: boolean;
}

/** A carousel on the red background. Each slide has a round picture with a progress ring, two texts and badges. */
@Component({ tag: 'lx-hero-header-customer', styleUrl: 'lx-hero-header-customer.scss', shadow: true })
export class LxHeroHeaderCustomer {
  /** The slides, in order. */
  @Prop() agents: CustomerSlide[] = [];
  /** URL of a picture that replaces the red background. */
  @Prop() backgroundImage = '';
  @Prop() ctas: QuickAction[] = [];
  /** Agents beside the quick actions, on large screens. */
  @Prop() agentsCta: Agent[] = [];
  /** Shows the quick actions over the lower edge of the background. */
  @Prop() isCtaConfiguration = false;
  /**
   * Once `ctas` is filled, shows placeholders until the quick actions fade in. Needs `isCtaConfiguration` and `isLazyLoadingActive`.
   */
  @Prop() isCtaAnimationPresent = false;
  /**
   * Once `ctas` is filled, shows placeholders until the agents beside the quick actions fade in. Needs `isCtaConfiguration` and
   * `isLazyLoadingActive`.
   */
  @Prop() isAgentCtaAnimationPresent = false;
  /** Fades in the quick actions, and the agents beside them, when they arrive. */
  @Prop() isLazyLoadingActive = false;
  /** Index of the slide that is shown first. */
  @Prop() startIndex = 0;
  /** Has no effect. */
  @Prop() isEmitId = false;

  /** A quick action was tapped; the detail is its `id`. */
  @Event() clickedCta!: EventEmitter<unknown>;
  /** An agent beside the quick actions was tapped; the detail is the agent's `id`. */
  @Event() clickedAgent!: EventEmitter<unknown>;
  /** Another slide has come into view; the detail is its item in `agents`. */
  @Event() agentClick!: EventEmitter<CustomerSlide>;
  /** A badge, or a picture with a ring or badge, was tapped; the detail is the click event. */
  @Event() cardClick!: EventEmitter<MouseEvent>;

  @State() private isLargeWidthDevice = false;
  /** Index of the slide in view. */
  @State() private shown = 0;

  @Element() private readonly host!: HTMLElement;

  private hasSelected = false;
  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLargeWidthDevice = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  componentWillLoad() {
    this.shown = this.startIndex || 0;
  }

  componentDidRender() {
    if (!this.hasSelected && this.agents?.length) this.select(0);
  }

  private select(at: number) {
    this.hasSelected = true;
    selectPerson(this.agents, at);
  }

  private readonly follow = (at: number) => {
    this.shown = at;
    this.select(at);
    this.agentClick.emit(this.agents[at]);
  };

  private readonly renderSlide = (slide: CustomerSlide, at: number, { length }: CustomerSlide[]) => {
    const { badgeUnderIconBgColor, badgeUnderIconIcon, badgeUnderIconTitle, multipleBadge, smallIcon } = slide;
    const badges = !!multipleBadge?.length && <div class="badges">{multipleBadge.map((badge) => personBadge(badge, this.cardClick))}</div>;
    const under = { badgeTitle: badgeUnderIconTitle, badgeIcon: badgeUnderIconIcon, badgeBgColor: badgeUnderIconBgColor };
    return (
      <div class={{ slide: true, shown: at === Math.min(this.shown, length - 1) }}>
        {!this.isLargeWidthDevice && badges}
        <div class="figure">
          {this.renderPicture(slide)}
          {slide.showBadgeUnderIcon && badgeUnderIconTitle && personBadge(under, this.cardClick)}
        </div>
        <div class="texts">
          <p class="first">{slide.primaryText}</p>
          <div class={{ second: true, balanced: !!smallIcon }}>
            <p class="secondary">{slide.secondaryText}</p>
            {smallIcon && <img src={smallIcon} alt="" />}
          </div>
          {this.isLargeWidthDevice && badges}
        </div>
      </div>
    );
  };

  private renderRing({ percentageProgressBar, percentageProgressColor, percentageProgressBorderColor }: CustomerSlide) {
    if (!(percentageProgressBar! >= 0) || !percentageProgressColor || !percentageProgressBorderColor) return;
    const percentage = Math.min(100, percentageProgressBar!);
    return (
      <svg class="ring" viewBox="0 0 105 105" aria-hidden="true">
        {[44, 51].map((radius) => (
          <circle cx="52" cy="52" r={radius} stroke={percentageProgressBorderColor} />
        ))}
        {percentage > 0 && (
          <circle
            cx="-52"
            cy="52"
            r="47.5"
            stroke={percentageProgressColor}
            stroke-width="7"
            stroke-linecap="round"
            stroke-dasharray="301"
            stroke-dashoffset={300 - 3 * percentage}
            transform="rotate(-90)"
          />
        )}
      </svg>
    );
  }

  /** Draws the picture. The picture can only be tapped if it has a progress ring or a badge. */
  private renderPicture(slide: CustomerSlide) {
    const { topIconBadgeIconUrl, urlImage } = slide;
    const ring = this.renderRing(slide);
    const mark = slide.showTopIconBadge && topIconBadgeIconUrl && (
      <span class="mark" style={{ backgroundColor: badgeColor(slide.topIconBadgeBgColor) }}>
        <img src={topIconBadgeIconUrl} alt="" />
      </span>
    );
    const content = [urlImage && <img class="photo" src={urlImage} alt="" />, ring, mark];
    return ring || mark ? (
      <button type="button" class="picture" aria-label={slide.primaryText} onClick={this.cardClick.emit}>
        {content}
      </button>
    ) : (
      <div class="picture">{content}</div>
    );
  }

  render() {
    const hasBar = this.isCtaConfiguration && this.ctas?.length > 0;
    return [
      <div class={{ ground: true, barred: hasBar }} style={groundPicture(this.backgroundImage)}>
        {carousel({
          slides: (this.agents ?? []).map(this.renderSlide),
          arrows: groundArrows,
          startingSlide: this.startIndex,
          onSlide: this.follow,
        })}
      </div>,
      hasBar && quickActions(this, this.agentsCta, this.isAgentCtaAnimationPresent),
    ];
  }
}
