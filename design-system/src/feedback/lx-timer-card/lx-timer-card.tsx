import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { ticks } from '../../shared/ticks';

export interface TimerLength {
  days?: number;
  hours?: number;
  minutes?: number;
  seconds?: number;
}

/** The time left, and the labels below its numbers. */
export interface TimerTime extends TimerLength {
  daysLabel?: string;
  hoursLabel?: string;
  minutesLabel?: string;
  secondsLabel?: string;
}

/** Settings of the countdown that a card can contain. */
export interface TimerInputs {
  remainingTime?: TimerTime;
  orangeThreshold?: TimerLength;
  redThreshold?: TimerLength;
  isDivided?: boolean;
  /** Title of the countdown. */
  componentText?: string;
}

export type TimerThreshold = 'normal' | 'orange' | 'red' | 'empty';

const secondsOf = ({ days = 0, hours = 0, minutes = 0, seconds = 0 }: TimerLength) =>
  Math.max(0, 86400 * days + 3600 * hours + 60 * minutes + seconds);

/** Counts down a time in days, hours and minutes. The colour changes when little time is left. */
@Component({ tag: 'lx-timer-card', styleUrl: 'lx-timer-card.scss', shadow: true })
export class LxTimerCard {
  /** The time left. */
  @Prop() remainingTime?: TimerTime;
  /** Remaining time from which the card is red. */
  @Prop() redThreshold?: TimerLength;
  /** Remaining time from which the card is orange. */
  @Prop() orangeThreshold?: TimerLength;
  /** Shows the seconds, too. */
  @Prop() areSecondsVisible?: boolean;
  /** Title. */
  @Prop() componentText = 'Time remaining:';
  /** Puts each number into its own box instead of one card for all. */
  @Prop() isDivided?: boolean;
  /** Counts down by itself; a later change has no effect. */
  @Prop() autoCountdown = true;
  /** Pauses the countdown. */
  @Prop() timerPaused?: boolean;
  /** Hides the title. */
  @Prop() hideComponentText?: boolean;
  /** Shows dashes when no time is left. */
  @Prop() noTimeAvailableDashes?: boolean;

  /** Sent when the remaining time reaches another threshold; "empty" means that no time is left. */
  @Event() thresholdEvent!: EventEmitter<{ threshold: TimerThreshold }>;

  /** Seconds left. */
  @State() left = 0;

  @Element() private readonly host!: HTMLElement;

  private isCounting = false;
  private previousThreshold: TimerThreshold = 'normal';
  private stop?: () => void;

  connectedCallback() {
    if (this.left) this.start();
  }

  componentWillLoad() {
    this.isCounting = this.autoCountdown;
    this.updateTimer();
  }

  disconnectedCallback() {
    this.stop?.();
  }

  @Watch('remainingTime')
  updateTimer() {
    this.left = secondsOf(this.remainingTime ?? {});
    this.start();
  }

  private start() {
    this.stop?.();
    if (this.isCounting && this.left && this.host.isConnected) this.stop = ticks(1000, this.count);
  }

  private get threshold(): TimerThreshold {
    const isReached = (length: TimerLength | undefined) => !!length && this.left <= secondsOf(length);
    if (!this.left) return 'empty';
    if (isReached(this.redThreshold)) return 'red';
    return isReached(this.orangeThreshold) ? 'orange' : 'normal';
  }

  private readonly count = (seconds: number) => {
    if (this.timerPaused) return;
    this.left = Math.max(0, this.left - seconds);
    if (!this.left) this.stop!();
    const { threshold } = this;
    if (threshold === this.previousThreshold) return;
    this.previousThreshold = threshold;
    this.thresholdEvent.emit({ threshold });
  };

  private renderTab(number: number, label: string | undefined) {
    return (
      <div class="tab">
        <span class="number">{this.noTimeAvailableDashes && !this.left ? '--' : number}</span>
        <span class="label">{label}</span>
      </div>
    );
  }

  render() {
    const { left, remainingTime: labels, areSecondsVisible, timerPaused } = this;
    return (
      <div
        class={{
          card: true,
          [timerPaused ? 'empty' : this.threshold]: true,
          divided: !!this.isDivided,
          paused: !!timerPaused,
          long: !!areSecondsVisible,
        }}
        role="timer"
      >
        {!this.hideComponentText && <div class="title">{this.componentText}</div>}
        <div class="tabs">
          {this.renderTab(Math.floor(left / 86400), labels?.daysLabel)}
          {this.renderTab(Math.floor(left / 3600) % 24, labels?.hoursLabel)}
          {this.renderTab(Math.floor(left / 60) % 60, labels?.minutesLabel)}
          {areSecondsVisible && this.renderTab(left % 60, labels?.secondsLabel)}
        </div>
      </div>
    );
  }
}
