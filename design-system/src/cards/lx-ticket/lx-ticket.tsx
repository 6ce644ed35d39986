import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import type { TimerInputs, TimerThreshold } from '../../feedback/lx-timer-card/lx-timer-card';
import { followLargeWindow } from '../../shared/breakpoints';
import { ownTap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts, statusBadge } from '../../shared/row';

const BADGE_COLORS: Partial<Record<string, string>> = {
  red: '#F1644A',
  green: '#7ED321',
  orange: '#FF9F00',
  transparent: 'transparent',
  white: '#FFFFFF',
};

/** Something with limited validity, shown like a paper ticket with its subject, dates and actions. */
@Component({ tag: 'lx-ticket', styleUrl: 'lx-ticket.scss', shadow: true })
export class LxTicket {
  /** Line above the title. */
  @Prop() topText?: string;
  /** Title. */
  @Prop() componentText?: string;
  @Prop() badgeText?: string;
  /** Colour of the badge: "red", "green", "orange", "transparent" or "white". */
  @Prop() badgeColor?: string;
  /** File name of the left icon. */
  @Prop() leftIcon?: string;
  /** File name of the right icon, which large screens don't show. */
  @Prop() rightIcon?: string;
  /** Settings of the countdown; without them, there is no countdown. */
  @Prop() timerInputs?: TimerInputs;
  /** Label of the first column, above its date. */
  @Prop() leftLabel?: string;
  @Prop() leftDate?: string;
  @Prop() leftSubtitle?: string;
  /** Label of the second column, above its date. */
  @Prop() rightLabel?: string;
  @Prop() rightDate?: string;
  @Prop() rightSubtitle?: string;
  /** Text of the first action. */
  @Prop() firstAction?: string;
  /** File name of the first action's icon, which only a bar of actions shows. */
  @Prop() firstActionIcon?: string;
  /** Text of the second action. */
  @Prop() secondAction?: string;
  /** File name of the second action's icon, which only a bar of actions shows. */
  @Prop() secondActionIcon?: string;
  /** Shows the actions as a button and a link on small screens, too, instead of a bar of actions. */
  @Prop() areActionsButtons = true;
  /** Text of another button, shown on large screens only. */
  @Prop() seeDetailsText?: string;
  /** Hides the actions, despite the property's name. */
  @Prop() isButtonAreaPresent?: boolean;
  /** Lets the countdown run by itself. */
  @Prop() autoCountdown = true;

  /** Sent when the ticket is tapped, but not on its actions; the detail is the click event. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** Sent when an action is tapped; the detail is the click event. */
  @Event({ composed: false }) actionEvent!: EventEmitter<MouseEvent>;

  @State() private isLargeWidthDevice = false;
  /** Whether the countdown has time left. */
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

  private readonly act = (event: MouseEvent) => ownTap(this.actionEvent)(event);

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
      <div class={{ ticket: true, large: isLarge }} onClick={this.cardEvent.emit}>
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
