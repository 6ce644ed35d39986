import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { carousel } from '../../shared/carousel';
import { RevealStage, lazyReveal } from '../../shared/lazy-reveal';

export interface QuickAction {
  /** Sent with `clickedCta`. */
  id: unknown;
  /** URL of the picture. */
  icon: string;
  text: string;
}

export interface Agent {
  /** Sent with `clickedAgent`. */
  id: unknown;
  /** URL of the photo. */
  image: string;
  /** First line of the text. */
  name: string;
  /** Second line of the text. */
  surname: string;
}

/** The customer's most frequent actions; on large screens with the agents beside them. */
@Component({ tag: 'lx-quick-action-bar', styleUrl: 'lx-quick-action-bar.scss', shadow: true })
export class LxQuickActionBar {
  /** The actions, in order. */
  @Prop() ctas: QuickAction[] = [];
  /** The agents, in order. */
  @Prop() agents: Agent[] = [];
  /** Fades in the actions and agents when they arrive. */
  @Prop() isLazyLoadingActive = false;
  /** Shows placeholders until the actions fade in; only with `isLazyLoadingActive`. */
  @Prop() isCtaAnimationPresent = false;
  /** Shows placeholders until the agents fade in; only with `isLazyLoadingActive`. */
  @Prop() isAgentAnimationPresent = false;
  /** Has no effect: the actions and agents always show the pointer cursor. */
  @Prop() enableAllCardCursorPointer?: boolean;
  /** Has no effect: the actions always show the pointer cursor. */
  @Prop() enableLabelCursorPointer?: boolean;

  /** Sent when an action is tapped; the detail is its `id`. */
  @Event() clickedCta!: EventEmitter<unknown>;
  /** Sent when an agent is tapped; the detail is the agent's `id`. */
  @Event() clickedAgent!: EventEmitter<unknown>;

  @State() private ctaAnimation: RevealStage = '0';
  @State() private agentAnimation: RevealStage = '0';

  private isLazy = false;
  private readonly revealCtas = lazyReveal((stage) => (this.ctaAnimation = stage));
  private readonly revealAgents = lazyReveal((stage) => (this.agentAnimation = stage));

  componentWillLoad() {
    this.isLazy = this.isLazyLoadingActive;
  }

  componentDidRender() {
    if (!this.isLazy) return;
    this.revealCtas(this.ctas?.length > 0);
    this.revealAgents(this.agents?.length > 0);
  }

  private renderCtas() {
    return (
      <div class={{ ctas: true, revealed: this.ctaAnimation === '2' }}>
        {this.ctas.map(({ id, icon, text }) => (
          <button type="button" class={{ cta: true, pointer: !!this.enableLabelCursorPointer }} onClick={() => this.clickedCta.emit(id)}>
            <img src={icon} alt="" />
            <span>{text}</span>
          </button>
        ))}
      </div>
    );
  }

  private renderAgents() {
    const slides = this.agents.map(({ id, image, name, surname }) => (
      <button type="button" class="agent" onClick={() => this.clickedAgent.emit(id)}>
        <img src={image} alt="" />
        <span>
          <span class="name">{name}</span>
          <span class="surname">{surname}</span>
        </span>
      </button>
    ));
    return (
      <lx-responsive class={{ agents: true, revealed: this.agentAnimation === '2' }} breakpoints={['L', 'XL']}>
        {carousel({ slides, arrows: { size: '2.5rem' } })}
      </lx-responsive>
    );
  }

  private renderCtaPlaceholder() {
    return (
      <div class="ctas" aria-hidden="true">
        {[1, 2, 3].map(() => (
          <div class="cta">
            <lx-avatar-skeleton />
            <lx-label-skeleton />
          </div>
        ))}
      </div>
    );
  }

  private renderAgentPlaceholder() {
    return (
      <lx-responsive class="agents" breakpoints={['L', 'XL']} aria-hidden="true">
        <div class="agent">
          <lx-avatar-skeleton />
          <div>
            <lx-label-skeleton />
            <lx-label-skeleton />
          </div>
        </div>
      </lx-responsive>
    );
  }

  render() {
    const isCtaAwaited = this.isLazy && this.ctaAnimation !== '2';
    const isAgentAwaited = this.isLazy && this.agentAnimation !== '2';
    return (
      <div class={{ bar: true, pointer: !!this.enableAllCardCursorPointer }}>
        {isCtaAwaited ? this.isCtaAnimationPresent && this.renderCtaPlaceholder() : this.ctas?.length > 0 && this.renderCtas()}
        {isAgentAwaited ? this.isAgentAnimationPresent && this.renderAgentPlaceholder() : this.agents?.length > 0 && this.renderAgents()}
      </div>
    );
  }
}
