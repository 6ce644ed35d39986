import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { carousel } from '../../shared/carousel';
import { PersonBadge, groundArrows, groundPicture, personBadge, quickActions, selectPerson } from '../../shared/hero';
import { iconUrl } from '../../shared/icons';
import { RevealStage, lazyReveal } from '../../shared/lazy-reveal';
import { RowTexts } from '../../shared/row';
import { words } from '../../shared/words';
import type { Agent, QuickAction } from '../lx-quick-action-bar/lx-quick-action-bar';

export interface PersonAction {
  /** Address of the picture. */
  icon?: string;
  alt?: string;
  label?: string;
  /** Shows the picture; without it there is nothing to tap. */
  showIcon?: boolean;
  /** Puts a dot on the picture. */
  notification?: boolean;
}

export interface Person extends PersonBadge {
  /** Address of the photo. */
  urlImage?: string;
  /** Shown where there is no photo. */
  agentInitials?: string;
  name?: string;
  surname?: string;
  text?: string;
  isTextUnderlined?: boolean;
  /** Shows the badge that the record describes. */
  badge?: boolean;
  /** Badges in place of that one. */
  multipleBadge?: PersonBadge[];
  agentIcons?: PersonAction[];
  /** The person whose slide is shown; the element keeps it. */
  selected?: boolean;
}

/** A carousel of people on the red ground, such as advisers or insured persons, with what can be done for each. */
@Component({ tag: 'lx-hero-header', styleUrl: 'lx-hero-header.scss', shadow: true })
export class LxHeroHeader {
  /** The people, in order. */
  @Prop() agentsImage: Person[] = [];
  /** Address of a picture over the ground. */
  @Prop() backgroundImage = '';
  /** Smaller texts. */
  @Prop() isSubtitleSmall?: boolean;
  /** The person shown first. */
  @Prop() startIndex = 0;
  /** Quick actions over the lower edge, in place of the actions of each person. */
  @Prop() isCtaConfiguration = false;
  /** The quick actions, in order. */
  @Prop() ctas: QuickAction[] = [];
  /** Agents beside the quick actions, on large screens. */
  @Prop() agents: Agent[] = [];
  /** What comes late fades in. */
  @Prop() isLazyLoadingActive = false;
  /** Shows placeholders while a person's actions are awaited. */
  @Prop() isAgentActionAnimationPresent = false;
  /** Shows placeholders while the quick actions are awaited. */
  @Prop() isCtaAnimationPresent = false;
  /** Shows placeholders while photo and texts are awaited. */
  @Prop() isAgentAnimationPresent = false;
  /** Shows placeholders while the agents of the quick actions are awaited. */
  @Prop() isAgentCtaAnimationPresent = false;
  /** Accepted, without effect. */
  @Prop() isAgentInfoAnimationPresent = false;
  /** Shows placeholders while the badges are awaited. */
  @Prop() isBadgeAnimationPresent = false;
  /** A tapped action is reported with its record in place of its place. */
  @Prop() isEmitId?: boolean;

  /** A person was tapped, or has come into view; the detail is the record. */
  @Event() agentClick!: EventEmitter<Person>;
  /** A badge was tapped; the detail is the click. */
  @Event() cardClick!: EventEmitter<MouseEvent>;
  /** An action was tapped: its record, its place from 1, or the `id` of a quick action. */
  @Event() clickedCta!: EventEmitter<unknown>;
  /** An agent beside the quick actions was tapped; the detail is the `id`. */
  @Event() clickedAgent!: EventEmitter<unknown>;

  @State() private agentImgAnimation: RevealStage = '0';
  @State() private agentInfoAnimation: RevealStage = '0';
  @State() private agentIconAnimation: RevealStage = '0';
  @State() private badgeAnimation: RevealStage = '0';
  /** The place of the slide in view. */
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

  /** There may be fewer people than `startIndex` counts on. */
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

  /** A part that fades in, or its placeholder while it is awaited. */
  private reveal(stage: RevealStage, hasPlaceholder: boolean, placeholder: unknown, content: unknown) {
    if (this.isLazy && stage !== '2' && hasPlaceholder) return <span class="awaited">{placeholder}</span>;
    return content && <span class={{ part: true, revealed: stage === '2' }}>{content}</span>;
  }

  private readonly renderPerson = (person: Person, at: number) => (
    // The keyboard stays with the person in view: leading it to another one would choose that one.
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
