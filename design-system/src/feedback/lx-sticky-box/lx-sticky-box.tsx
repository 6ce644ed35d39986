import { Component, Event, EventEmitter, Listen, Method, Prop, State, Watch, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { loginWords as words } from '../../shared/login-words';

/** Milliseconds before the close icon is loaded. By then, the page should have loaded its own files. */
const CALM = 1000;

/** A message that floats over the page until it is closed or its time has passed. */
@Component({ tag: 'lx-sticky-box', styleUrl: 'lx-sticky-box.scss', shadow: true })
export class LxStickyBox {
  /** Text of the message; `present` can replace it. */
  @Prop({ mutable: true }) text?: string;
  /** Name of the icon of the close button. */
  @Prop() icon?: string;
  /** Adds space around the box. */
  @Prop() padding?: boolean;
  /** Shows the message as a success instead of an error. */
  @Prop() green?: boolean;
  /** Shows the close button. */
  @Prop() closeIcon?: boolean;
  /** Milliseconds until the box closes by itself. */
  @Prop() timer = 10000;
  /** Starts the countdown again at each rendering, also the first one. Without this property, only `present` starts the countdown. */
  @Prop() timerOn?: boolean;
  /** CSS distance from the top of the window. */
  @Prop() top?: string;
  /** CSS distance from the bottom of the window. */
  @Prop() bottom?: string;
  /** Hides the box; the box also sets this value when it closes. */
  @Prop({ mutable: true }) hideNotification = false;
  /** Keeps the box open when it would close; only `hideEvent` is sent. */
  @Prop() notHideComponent?: boolean;

  /** Sent before a message is shown. */
  @Event() presentEvent!: EventEmitter<{ hideNotification: boolean }>;
  /** Sent when the close button is tapped or the time has passed; `hideNotification` tells whether the box hides itself. */
  @Event() hideEvent!: EventEmitter<{ hideNotification: boolean }>;

  /** Number of messages so far. Each one gets a new element, so that screen readers also announce a repeated text. */
  @State() private messages = 0;

  /** The close icon, loaded in advance, as a message may be about a lost connection. */
  private readonly cross = new Image();
  private countdown?: ReturnType<typeof setTimeout>;
  /** Whether the message came while the page was hidden, such as on a phone that was put away. Its time hasn't begun yet. */
  private isUnseen = false;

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

  /** Shows the box with this text, or with its previous one. */
  @Method()
  async present(text?: string): Promise<void> {
    this.presentEvent.emit({ hideNotification: false });
    if (text) this.text = text;
    this.hideNotification = false;
    this.messages++;
    this.isUnseen = document.hidden;
    this.startCountdown();
  }

  @Listen('visibilitychange', { target: 'document' })
  startWhenSeen() {
    if (!this.isUnseen) return;
    this.isUnseen = false;
    this.startCountdown();
  }

  private startCountdown() {
    clearTimeout(this.countdown);
    if (!this.hideNotification && !this.isUnseen) this.countdown = setTimeout(this.close, this.timer);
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
