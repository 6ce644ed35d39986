import { Component, Host, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** One place of a ranking. */
@Component({ tag: 'lx-list-item-small-numbered', styleUrl: 'lx-list-item-small-numbered.scss', shadow: true })
export class LxListItemSmallNumbered {
  /** The place. */
  @Prop() rankingNumber?: number;
  /** Name of the picture. */
  @Prop() picture?: string;
  /** Who or what has the place. */
  @Prop() name?: string;
  /** Name of the first icon at the right. */
  @Prop() icon?: string;
  /** Name of the second icon at the right. */
  @Prop() iconTwo?: string;
  /** The score. */
  @Prop() agentScore?: string | number;
  /** Unit of the score. */
  @Prop() agentScoreUnit = 'PTS';
  /** CSS background. */
  @Prop() background = '#FFFFFF';
  /** Another background, for the customer's own place. */
  @Prop() isHighlighted = false;
  /** The row stays in sight at the edge of its list. */
  @Prop() isSticky = false;
  /** Extension of `picture` and `iconTwo`. */
  @Prop() ext = '.svg';
  /** Extension of `icon`. */
  @Prop() extPng = '.png';
  /** Space around the content. */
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
