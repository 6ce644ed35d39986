import { Component, Host, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** One entry of a ranking. */
@Component({ tag: 'lx-list-item-small-numbered', styleUrl: 'lx-list-item-small-numbered.scss', shadow: true })
export class LxListItemSmallNumbered {
  /** Rank of the entry. */
  @Prop() rankingNumber?: number;
  /** Name of the picture. */
  @Prop() picture?: string;
  /** Name of the ranked person or thing. */
  @Prop() name?: string;
  /** Name of the first icon at the right. */
  @Prop() icon?: string;
  /** Name of the second icon at the right. */
  @Prop() iconTwo?: string;
  /** The score. */
  @Prop() agentScore?: string | number;
  /** Unit of the score. */
  @Prop() agentScoreUnit = 'PTS';
  /** CSS background of the row. */
  @Prop() background = '#FFFFFF';
  /** Highlights the row, such as for the customer's own rank. */
  @Prop() isHighlighted = false;
  /** Keeps the row visible at the edge of its list while the list scrolls. */
  @Prop() isSticky = false;
  /** File extension of `picture` and `iconTwo`. */
  @Prop() ext = '.svg';
  /** File extension of `icon`. */
  @Prop() extPng = '.png';
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  render() {
    const { icon, iconTwo, picture, ext } = this;
    const background = this.isHighlighted ? 'var(--invision-check-54)' : this.background;
    return (
      <Host class={{ sticky: this.isSticky }}>
        <div class={{ item: true, padded: !!this.padding }} style={{ background }}>
          <span class="rank">{this.rankingNumber}</span>
          {picture && <img class="picture" src={iconUrl(picture, ext)} alt="" />}
          <span class="texts">
            <span class="name">{this.name}</span>
          </span>
          {icon && <img class="small" src={iconUrl(icon, this.extPng)} alt="" />}
          {iconTwo && <img class="small" src={iconUrl(iconTwo, ext)} alt="" />}
          {this.agentScore !== undefined && (
            <span class="score">{[this.agentScore, this.agentScoreUnit].filter((text) => text !== '').join(' ')}</span>
          )}
        </div>
      </Host>
    );
  }
}
