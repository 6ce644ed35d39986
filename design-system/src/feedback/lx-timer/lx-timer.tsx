import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { ticks } from '../../shared/ticks';

const DEFAULT_UPDATE_INTERVAL_MS = 60000;

/** A round dial that counts down minutes. */
@Component({ tag: 'lx-timer', styleUrl: 'lx-timer.scss', shadow: true })
export class LxTimer {
  /** "small" shrinks the dial. */
  @Prop() size = 'big';
  /** Minutes left. */
  @Prop({ mutable: true }) count = 10;
  /** Milliseconds until `count` decreases by one; read when the element enters the page. */
  @Prop({ attribute: 'countdowneach' }) updateInterval = DEFAULT_UPDATE_INTERVAL_MS;
  /** Colour of the ring in the background. */
  @Prop() firstColor = '#B7B7B8';
  /** Colour of the ring that fills first. */
  @Prop() secondColor = '#C5281C';
  /** Colour of the ring that covers the filled one. */
  @Prop() thirdColor = '#B7B7B8';

  /** Sent when no time is left. */
  @Event() finish!: EventEmitter<void>;

  /** Whether the time has run out. */
  @State() block = false;

  private stop?: () => void;

  connectedCallback() {
    if (!this.block) this.stop = ticks(this.updateInterval, this.countDown);
  }

  disconnectedCallback() {
    this.stop?.();
  }

  private readonly countDown = (minutes: number) => {
    if (this.count > minutes) {
      this.count -= minutes;
      return;
    }
    this.stop!();
    this.finish.emit();
    this.count = 0;
    this.block = true;
  };

  render() {
    const ring = (name: string, color: string) => <circle class={name} cx="143" cy="143" r="142" stroke={color} />;
    return (
      <div class={{ dial: true, small: this.size === 'small', running: !this.block }} role="timer">
        <svg viewBox="0 0 286 286" aria-hidden="true">
          {ring('first', this.firstColor)}
          {ring('second', this.secondColor)}
          {ring('third', this.thirdColor)}
        </svg>
        {!this.block && <span class="pin" />}
        <strong>{this.count}</strong>
        <span class="unit">min</span>
      </div>
    );
  }
}
