import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { carousel } from '../../shared/carousel';
import { PersonBadge, groundArrows, groundPicture, personBadge, quickActions, selectPerson } from '../../shared/hero';
import { iconUrl } from '../../shared/icons';
import { RevealStage, lazyReveal } from '../../shared/lazy-reveal';
import { RowTexts } from '../../shared/row';
import { words } from '../../shared/words';
import type { Agent, QuickAction } from '../lx-quick-action-bar/lx-quick-action-bar';

export interface PersonAction {
  /** URL of the picture. */
  icon?: string;
  alt?: string;
  label?: string;
  /** Shows the picture with the label as a button; otherwise only the label is shown. */
  showIcon?: boolean;
  /** Puts a dot on the picture. */
  notification?: boolean;
}

export interface Person extends PersonBadge {
  /** URL of the photo. */
  urlImage?: string;
  /** Shown if there is no photo. */
  agentInitials?: string;
  name?: string;
  surname?: string;
  text?: string;
  isTextUnderlined?: boolean;
  /** Shows a badge, which is described by `badgeTitle` and the other fields for badges. */
  badge?: boolean;
  /** Badges that replace the single one. */
  multipleBadge?: PersonBadge[];
  agentIcons?: PersonAction[];
  /** Set by the element: at first on the first person of the list, then on each person who comes into view. */
  selected?: boolean;
}

/** A carousel of people on the red background, such as agents or insured persons, with actions for each. */
@Component({ tag: 'lx-hero-header', styleUrl: 'lx-hero-header.scss', shadow: true })
export class LxHeroHeader {
  /** The people, in order. */
  @Prop() agentsImage: Person[] = [];
  /** URL of a picture that replaces the red background. */
  @Prop() backgroundImage = '';
  /** Shows the texts in a smaller font. */
  @Prop() isSubtitleSmall?: boolean;
  /** Index of the person shown first. */
  @Prop() startIndex = 0;
  /** Shows quick actions over the lower edge instead of the actions of each person. */
  @Prop() isCtaConfiguration = false;
  /** The quick actions, in order. */
  @Prop() ctas: QuickAction[] = [];
  /** Agents beside the quick actions, on large screens. */
  @Prop() agents: Agent[] = [];
  /** Fades in photos, texts, badges and actions when they arrive. */
  @Prop() isLazyLoadingActive = false;
  /** Shows placeholders until a person's actions fade in; only with `isLazyLoadingActive`. */
  @Prop() isAgentActionAnimationPresent = false;
  /**
   * Once `ctas` is filled, shows placeholders until the quick actions fade in. Needs `isCtaConfiguration` and `isLazyLoadingActive`.
   */
  @Prop() isCtaAnimationPresent = false;
  /** Shows placeholders until photo and texts fade in; only with `isLazyLoadingActive`. */
  @Prop() isAgentAnimationPresent = false;
  /**
   * Once `ctas` is filled, shows placeholders until the agents beside the quick actions fade in. Needs `isCtaConfiguration` and
   * `isLazyLoadingActive`.
   */
  @Prop() isAgentCtaAnimationPresent = false;
  /** Has no effect. */
  @Prop() isAgentInfoAnimationPresent = false;
  /** Shows placeholders until the badges fade in; only with `isLazyLoadingActive`. */
  @Prop() isBadgeAnimationPresent = false;
  /** Makes a tap on a person's action send the whole action in `clickedCta`, instead of its number. */
  @Prop() isEmitId?: boolean;

  /** A person was tapped or has come into view; the detail is the person's item in `agentsImage`. */
  @Event() agentClick!: EventEmitter<Person>;
  /** A badge was tapped; the detail is the click event. */
  @Event() cardClick!: EventEmitter<MouseEvent>;
  /**
   * An action was tapped. The detail is the `id` of a quick action; for a person's action, its number from 1, or the whole action with
   * `isEmitId`.
   */
  @Event() clickedCta!: EventEmitter<unknown>;
  /** An agent beside the quick actions was tapped; the detail is the agent's `id`. */
  @Event() clickedAgent!: EventEmitter<unknown>;

  @State() private agentImgAnimation: RevealStage = '0';
  @State() private agentInfoAnimation: RevealStage = '0';
  @State() private agentIconAnimation: RevealStage = '0';
  @State() private badgeAnimation: RevealStage = '0';
  /** Index of the slide in view. */
  @State() private shown = 0;

  @Element() private host!: HTMLElement;

  private isLazy = false;
  private hasSelected = false;
  private readonly revealImage = lazyReveal((stage) => (this.agentImgAnimation = stage));
  private readonly revealInfo = lazyReveal((stage) => (this.agentInfoAnimation = stage));
  private readonly revealIcons = lazyReveal((stage) => (this.agentIconAnimation = stage));
  private readonly revealBadges = lazyReveal((stage) => (this.badgeAnimation = stage));

  componentWillLoad() {
    this.isLazy = this.isLazyLoadingActive;
    this.shown = this.startIndex || 0;
  }

  componentDidRender() {
    if (!this.people.length) return;
    if (!this.hasSelected) this.select(0);
    if (!this.isLazy) return;
    const first = this.people[Math.min(this.startIndex || 0, this.people.length - 1)];
    this.revealImage(!!(first.urlImage || first.agentInitials));
    this.revealIcons(!!first.agentIcons?.length);
    this.revealInfo(!!(first.name || first.surname || first.text));
    this.revealBadges(!!(first.multipleBadge || first.badge));
  }

  private get people(): Person[] {
    return this.agentsImage ?? [];
  }

  /** Index of the person in view. Limited to the last person, as `startIndex` may be higher. */
  private get place(): number {
    return Math.min(this.shown, this.people.length - 1);
  }

  private select(at: number) {
    this.hasSelected = true;
    selectPerson(this.people, at);
  }

  private readonly follow = (at: number) => {
    this.shown = at;
    this.select(at);
    this.agentClick.emit(this.people[at]);
  };

  /** Returns the content or, with lazy loading and `hasPlaceholder`, the placeholder until the content fades in. */
  private reveal(stage: RevealStage, hasPlaceholder: boolean, placeholder: unknown, content: unknown) {
    if (this.isLazy && stage !== '2' && hasPlaceholder) return <span class="awaited">{placeholder}</span>;
    return content && <span class={{ part: true, revealed: stage === '2' }}>{content}</span>;
  }

  private readonly renderPerson = (person: Person, at: number) => (
    // People out of view are inert: if one of them received the keyboard focus, the carousel would show and select this person.
    <div class={{ slide: true, shown: at === this.place }} inert={at !== this.place}>
      <div class="person tappable" onClick={() => this.agentClick.emit(person)}>
        {this.renderPicture(person)}
        <div class="about">
          <RowTexts host={this.host} isButton={!!(person.name || person.surname || person.text)}>
            {this.renderTexts(person)}
          </RowTexts>
          {this.renderBadges(person)}
        </div>
      </div>
      {!this.isCtaConfiguration && !!person.agentIcons?.length && (
        <ul aria-label={[person.name, person.surname].filter(Boolean).join(' ')}>
          {person.agentIcons.map((action, at) => this.renderAction(action, at))}
        </ul>
      )}
    </div>
  );

  private renderPicture({ urlImage, agentInitials }: Person) {
    return this.reveal(
      this.agentImgAnimation,
      this.isAgentAnimationPresent,
      <lx-avatar-skeleton class="photo" />,
      urlImage ? (
        <img class="photo" src={urlImage} alt="" />
      ) : (
        agentInitials && (
          <span class="photo initials" aria-hidden="true">
            {agentInitials}
          </span>
        )
      ),
    );
  }

  private renderTexts({ name, surname, text, isTextUnderlined }: Person) {
    return this.reveal(
      this.agentInfoAnimation,
      this.isAgentAnimationPresent,
      [<lx-label-skeleton class="name" />, surname && <lx-label-skeleton />, text && <lx-label-skeleton />],
      [
        <span class="name">{name}</span>,
        surname && <span class="surname">{surname}</span>,
        text && <span class={{ text: true, underlined: !!isTextUnderlined }}>{text}</span>,
      ],
    );
  }

  private renderBadges(person: Person) {
    const { badge, multipleBadge } = person;
    const badges = multipleBadge?.length
      ? multipleBadge
      : badge
        ? [{ ...person, badgeIcon: person.badgeIcon || iconUrl('g25-exclamation-mark-rounded-pos-w') }]
        : [];
    return (
      badges.length > 0 &&
      this.reveal(
        this.badgeAnimation,
        this.isBadgeAnimationPresent,
        badges.map(() => <lx-badge-skeleton />),
        badges.map((badge) => personBadge(badge, this.cardClick)),
      )
    );
  }

  private renderAction(action: PersonAction, at: number) {
    const { icon, alt, label, showIcon, notification } = action;
    const isAwaited = this.isLazy && this.agentIconAnimation !== '2';
    return (
      <li>
        {this.reveal(
          this.agentIconAnimation,
          this.isAgentActionAnimationPresent,
          [<lx-avatar-skeleton />, <lx-label-skeleton />],
          showIcon ? (
            <button
              type="button"
              onClick={(event) => {
                event.stopPropagation();
                this.clickedCta.emit(this.isEmitId ? action : at + 1);
              }}
            >
              <span class="icon">
                <img src={icon} alt={label ? '' : alt} />
                {notification && !isAwaited && <span class="dot" role="img" aria-label={words.notifications} />}
              </span>
              {label}
            </button>
          ) : (
            label
          ),
        )}
      </li>
    );
  }

  render() {
    const hasBar = this.isCtaConfiguration && this.ctas?.length > 0;
    return [
      <div
        class={{ ground: true, barred: hasBar, compact: !!this.isSubtitleSmall, several: this.people.length > 1 }}
        style={groundPicture(this.backgroundImage)}
      >
        {carousel({
          slides: this.people.map(this.renderPerson),
          arrows: groundArrows,
          startingSlide: this.startIndex,
          onSlide: this.follow,
        })}
      </div>,
      hasBar && quickActions(this, this.agents, this.isAgentCtaAnimationPresent),
    ];
  }
}
