import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { titleOf } from '../../shared/text';

/** News of a claim, with the way to it. */
@Component({ tag: 'lx-contextual-notification', styleUrl: 'lx-contextual-notification.scss', shadow: true })
export class LxContextualNotification {
  /** Title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title, in place of the other. */
  @Prop() componentText?: string;
  /** What is insured. */
  @Prop() asset?: string;
  /** Number of the claim. */
  @Prop() claimId?: string;
  /** What happened. */
  @Prop() description?: string;
  /** Bad news. */
  @Prop() textNegative?: string;
  /** Good news. */
  @Prop() textPositive?: string;
  /** Name of the icon at the left. */
  @Prop() icon?: string;
  /** Space around the content, on a ground of its own. */
  @Prop() padding?: boolean;

  /** The icon or the arrow was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class={{ padded: !!this.padding }} title=" ">
        <div class="head">
          <img src={iconUrl(this.icon)} alt="" onClick={this.checkEvent.emit} />
          <div class="titles">
            <p class="title" id="title">
              {titleOf(this.componentText, this.componentTitle)}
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
