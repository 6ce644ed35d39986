import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import type { TimerInputs, TimerThreshold } from '../../feedback/lx-timer-card/lx-timer-card';
import { followLargeWindow } from '../../shared/breakpoints';
import { tap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts, statusBadge } from '../../shared/row';

const BADGE_COLORS: Partial<Record<string, string>> = {
  red: '#F1644A',
  green: '#7ED321',
  orange: '#FF9F00',
  transparent: 'transparent',
  white: '#FFFFFF',
};

/** Something that is valid for a time, as a paper ticket: what it is, its dates, and what can be done with it. */
@Component({ tag: 'lx-ticket', styleUrl: 'lx-ticket.scss', shadow: true })
export class LxTicket {
  /** Line above the title. */
  @Prop() topText?: string;
  /** Title. */
  @Prop() componentText?: string;
  @Prop() badgeText?: string;
  /** "red", "green", "orange", "transparent" or "white". */
  @Prop() badgeColor?: string;
  /** File name of the left icon. */
  @Prop() leftIcon?: string;
  /** File name of the right icon; large screens don't show it. */
  @Prop() rightIcon?: string;
  /** The countdown; without it there is none. */
  @Prop() timerInputs?: TimerInputs;
  /** The first column: its label, its date and what stands under that. */
  @Prop() leftLabel?: string;
  @Prop() leftDate?: string;
  @Prop() leftSubtitle?: string;
  /** The same for the second column. */
  @Prop() rightLabel?: string;
  @Prop() rightDate?: string;
  @Prop() rightSubtitle?: string;
  /** Text of the first action. */
  @Prop() firstAction?: string;
  /** File name of its icon in a bar of actions. */
  @Prop() firstActionIcon?: string;
  /** Text of the second action. */
  @Prop() secondAction?: string;
  /** File name of its icon in a bar of actions. */
  @Prop() secondActionIcon?: string;
  /** The actions are a button and a link; phones show a bar of actions otherwise. */
  @Prop() areActionsButtons = true;
  /** Text of a further button on large screens. */
  @Prop() seeDetailsText?: string;
  /** Leaves the actions out. */
  @Prop() isButtonAreaPresent?: boolean;
  /** The countdown counts by itself. */
  @Prop() autoCountdown = true;

  /** The ticket was tapped anywhere but on its actions; the detail is the click. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** An action was tapped; the detail is the click. */
  @Event({ composed: false }) actionEvent!: EventEmitter<MouseEvent>;

  @State() private isLargeWidthDevice = false;
  /** The countdown has time left. */
  @State() private isTimerPresent = true;

  @Element() private readonly host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLargeWidthDevice = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  @Watch('timerInputs')
  componentWillLoad() {
    const { days, hours, minutes, seconds } = this.timerInputs?.remainingTime ?? {};
    this.isTimerPresent = [days, hours, minutes, seconds].some((part) => part! > 0);
  }

  private readonly hideTimer = ({ detail }: CustomEvent<{ threshold: TimerThreshold }>) => {
    if (detail.threshold === 'empty') this.isTimerPresent = false;
  };

  private readonly act = (event: MouseEvent) => tap(this.actionEvent, { stop: true })(event);

  private renderHeading() {
    const { leftIcon, rightIcon, topText, badgeText, timerInputs } = this;
    return (
      <div class="block heading">
        <div class="title-row">
          {leftIcon && <img class="left" src={iconUrl(leftIcon, '')} alt="" />}
          <RowTexts host={this.host} isButton hasBadge={!!badgeText}>
            {topText && <span class="top-text">{topText}</span>}
            <span class="title-text">{this.componentText}</span>
          </RowTexts>
          {rightIcon && !this.isLargeWidthDevice && <img class="right" src={iconUrl(rightIcon, '')} alt="" />}
        </div>
        {badgeText && statusBadge(badgeText, BADGE_COLORS[this.badgeColor ?? ''] ?? '', { widthVersion: 'normal' })}
        {timerInputs?.remainingTime && (
          <lx-timer-card
            {...timerInputs}
            hidden={!this.isTimerPresent && !this.isLargeWidthDevice}
            areSecondsVisible={false}
            autoCountdown={this.autoCountdown}
            onThresholdEvent={this.hideTimer}
          />
        )}
      </div>
    );
  }

  private renderColumn(...lines: (string | undefined)[]) {
    return (
      <div class="column">
        {lines.map((line, at) => (
          <p class={['data-first-text', 'data-second-text', 'data-third-text'][at]}>{line}</p>
        ))}
      </div>
    );
  }

  private renderButtons() {
    const { firstAction, secondAction, seeDetailsText, act } = this;
    return [
      firstAction && <lx-primary-button big redButton padding={false} text={firstAction} onClick={act} />,
      seeDetailsText && this.isLargeWidthDevice && (
        <lx-primary-button big outlineButton padding={false} text={seeDetailsText} onClick={act} />
      ),
      secondAction && <lx-link-with-icon iconsize componentText={secondAction} icon="lx-i-arrow-dropright-circle" onClick={act} />,
    ];
  }

  private renderBar() {
    const actions = [
      { id: 0, icon: iconUrl(this.firstActionIcon, ''), text: this.firstAction ?? '' },
      { id: 1, icon: iconUrl(this.secondActionIcon, ''), text: this.secondAction ?? '' },
    ];
    return <lx-quick-action-bar ctas={actions.filter(({ icon, text }) => icon || text)} onClick={this.act} />;
  }

  render() {
    const isLarge = this.isLargeWidthDevice;
    const hasActions = !this.isButtonAreaPresent;
    const isBar = !this.areActionsButtons && !isLarge;
    return (
      <div class={{ ticket: true, large: isLarge }} onClick={tap(this.cardEvent)}>
        {this.renderHeading()}
        <div class="tear" />
        <div class="block data">
          {this.renderColumn(this.leftLabel, this.leftDate, this.leftSubtitle)}
          {this.renderColumn(this.rightLabel, this.rightDate, this.rightSubtitle)}
        </div>
        {hasActions && <div class="tear" />}
        {hasActions && <div class={{ block: true, actions: true, bar: isBar }}>{isBar ? this.renderBar() : this.renderButtons()}</div>}
      </div>
    );
  }
}
