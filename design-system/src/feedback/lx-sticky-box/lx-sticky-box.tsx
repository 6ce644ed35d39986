import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { loginWords as words } from '../../shared/login-words';

/** The page has loaded what it needs by then, in milliseconds. */
const CALM = 1000;

/** A message that floats over the page until it is closed or its time is over. */
@Component({ tag: 'lx-sticky-box', styleUrl: 'lx-sticky-box.scss', shadow: true })
export class LxStickyBox {
  /** The message; `present` replaces it. */
  @Prop({ mutable: true }) text?: string;
  /** Name of the close icon. */
  @Prop() icon?: string;
  /** Space around the box. */
  @Prop() padding?: boolean;
  /** A success; an error otherwise. */
  @Prop() green?: boolean;
  /** Shows the close icon. */
  @Prop() closeIcon?: boolean;
  /** Time until the box closes by itself, in milliseconds. */
  @Prop() timer = 10000;
  /** The time also runs after loading and starts anew with each rendering. */
  @Prop() timerOn?: boolean;
  /** CSS distance from the top of the window. */
  @Prop() top?: string;
  /** CSS distance from the bottom of the window. */
  @Prop() bottom?: string;
  /** Hides the box; it sets this itself when it closes. */
  @Prop({ mutable: true }) hideNotification = false;
  /** The box never hides by itself: closing only reports. */
  @Prop() notHideComponent?: boolean;

  /** A message is about to be shown. */
  @Event() presentEvent!: EventEmitter<{ hideNotification: boolean }>;
  /** The close icon was tapped or the time is over; `hideNotification` tells whether the box has hidden itself. */
  @Event() hideEvent!: EventEmitter<{ hideNotification: boolean }>;

  /** How many messages there were: each has a box of its own, so that one with the same text as the last is told, too. */
  @State() private messages = 0;

  /** The close icon, loaded before it is needed: a message may come because the network has gone. */
  private readonly cross = new Image();
  private countdown?: ReturnType<typeof setTimeout>;

  connectedCallback() {
    if (this.countdown) this.startCountdown();
  }

  componentWillLoad() {
    setTimeout(() => (this.cross.src = iconUrl(this.icon)), CALM);
    if (!this.hideNotification || this.notHideComponent) this.presentEvent.emit({ hideNotification: false });
  }

  componentDidRender() {
    if (this.timerOn) this.startCountdown();
  }

  disconnectedCallback() {
    clearTimeout(this.countdown);
  }

  @Watch('hideNotification')
  stopWhenHidden(isHidden: boolean) {
    if (isHidden) clearTimeout(this.countdown);
  }

  /** Shows the box with this text, or with the one it had. */
  @Method()
  async present(text?: string): Promise<void> {
    this.presentEvent.emit({ hideNotification: false });
    if (text) this.text = text;
    this.hideNotification = false;
    this.messages++;
    this.startCountdown();
  }

  private startCountdown() {
    clearTimeout(this.countdown);
    if (!this.hideNotification) this.countdown = setTimeout(this.close, this.timer);
  }

  private readonly close = () => {
    const hideNotification = !this.notHideComponent;
    this.hideEvent.emit({ hideNotification });
    if (hideNotification) this.hideNotification = true;
  };

  render() {
    return (
      <div class="place" style={{ top: this.top, bottom: this.bottom }}>
        {!this.hideNotification && (
          <div key={this.messages} class={{ around: !!this.padding }}>
            <div class={{ box: true, green: !!this.green }} role={this.green ? 'status' : 'alert'}>
              <p>{this.text}</p>
              {this.closeIcon && (
                <button type="button" aria-label={words.close} onClick={this.close}>
                  <img src={iconUrl(this.icon)} alt="" />
                </button>
              )}
            </div>
          </div>
        )}
      </div>
    );
  }
}
