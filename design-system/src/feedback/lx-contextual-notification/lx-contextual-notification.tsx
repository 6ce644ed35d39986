import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** News about a claim, with a button that leads to the claim. */
@Component({ tag: 'lx-contextual-notification', styleUrl: 'lx-contextual-notification.scss', shadow: true })
export class LxContextualNotification {
  /** Title, unless `componentText` is set. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  /** The insured object, such as a car. */
  @Prop() asset?: string;
  /** Number of the claim. */
  @Prop() claimId?: string;
  /** Text about what happened, such as an accident. */
  @Prop() description?: string;
  /** Message with bad news. */
  @Prop() textNegative?: string;
  /** Message with good news. */
  @Prop() textPositive?: string;
  /** Name of the icon at the left. */
  @Prop() icon?: string;
  /** Adds a background and space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the icon or the arrow is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class={{ padded: !!this.padding }} title=" ">
        <div class="head">
          <img src={iconUrl(this.icon)} alt="" onClick={this.checkEvent.emit} />
          <div class="titles">
            <p class="title" id="title">
              {this.componentText || this.componentTitle}
            </p>
            <p class="claim">{this.claimId}</p>
          </div>
          <button type="button" aria-labelledby="title" onClick={this.checkEvent.emit}>
            <lx-ionicon name="ios-arrow-forward" color="#6F7072" size="2.2rem" />
          </button>
        </div>
        <div class="details">
          <p class="asset">{this.asset}</p>
          <p class="description">{this.description}</p>
          {this.textNegative && <p class="status negative">{this.textNegative}</p>}
          {this.textPositive && <p class="status positive">{this.textPositive}</p>}
        </div>
      </div>
    );
  }
}
