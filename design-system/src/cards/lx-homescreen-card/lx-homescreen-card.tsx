import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/** A notice with one action. A notice that was closed doesn't open again. */
@Component({ tag: 'lx-homescreen-card', styleUrl: 'lx-homescreen-card.scss', shadow: true })
export class LxHomescreenCard {
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Second text beside the picture. */
  @Prop() description?: string;
  /** First text beside the picture. */
  @Prop() titleDescription?: string;
  /** Name of the close button's icon in the icon font. */
  @Prop() icon1?: string;
  /** Name of the picture. */
  @Prop() icon2?: string;
  /** Name of the action's icon in the icon font. */
  @Prop() iconFooter?: string;
  /** Text of the action. */
  @Prop() footerTitle?: string;
  /** Adds space around the notice. */
  @Prop() padding?: boolean;

  /** Sent when the picture is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the action is tapped; the detail is the click event. */
  @Event() checkEventFooter!: EventEmitter<MouseEvent>;
  /** Sent when the notice is closed. */
  @Event() remove!: EventEmitter<void>;

  @State() private isShown = true;

  private readonly putAway = () => {
    this.remove.emit();
    this.isShown = false;
  };

  render() {
    if (!this.isShown) return;
    const title = this.componentText || this.componentTitle;
    return (
      <div class={{ card: true, inset: !!this.padding }} title=" ">
        <div class="header">
          <span id="title" class="title">
            {title}
          </span>
          <button type="button" class="close" aria-label={words.close} aria-describedby="title" onClick={this.putAway}>
            <lx-ionicon name={this.icon1} size="2.2rem" color="#6F7072" />
          </button>
        </div>
        <div class="body">
          <button type="button" class="picture" aria-label={this.titleDescription || title} onClick={this.checkEvent.emit}>
            <img src={iconUrl(this.icon2)} alt="" />
          </button>
          <div class="texts">
            <p class="first">{this.titleDescription}</p>
            <p class="second">{this.description}</p>
          </div>
        </div>
        <button type="button" class="footer" onClick={this.checkEventFooter.emit}>
          <lx-ionicon name={this.iconFooter} size="2.2rem" color="#6e6f71" />
          <span class="action">{this.footerTitle}</span>
        </button>
      </div>
    );
  }
}
