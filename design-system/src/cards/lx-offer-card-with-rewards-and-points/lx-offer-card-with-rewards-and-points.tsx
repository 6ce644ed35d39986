import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink, tap } from '../../shared/events';
import { RowTexts, badgeButton } from '../../shared/row';

/** An offer with a reward, and the points that it costs or brings. */
@Component({ tag: 'lx-offer-card-with-rewards-and-points', styleUrl: 'lx-offer-card-with-rewards-and-points.scss', shadow: true })
export class LxOfferCardWithRewardsAndPoints {
  /** Address of the left picture. */
  @Prop() leftImage?: string;
  @Prop() isBadgeActive?: boolean;
  @Prop() colorBadge?: string;
  @Prop() badgeText?: string;
  /** Small line above the title. */
  @Prop() topText?: string;
  /** Title of the card. */
  @Prop() componentText?: string;
  /** The reward, in large letters. */
  @Prop() rewardText?: string;
  @Prop() description?: string;
  /** Text about the last day of the offer. */
  @Prop() expirationDate?: string;
  /** The number of points. */
  @Prop() pointLabel?: string;
  /** Address of the picture after the points. */
  @Prop() pointImage?: string;
  @Prop() isLinkPresent?: boolean;
  @Prop() linkText?: string;
  /** Name of the link's glyph. */
  @Prop() linkIcon?: string;
  /** Casts a shadow under the pointer. */
  @Prop() isBoxShadowOnHoverPresent?: boolean;

  /** The card was tapped; the detail is the click. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** The link or the badge was tapped; the detail is the click. */
  @Event({ composed: false }) linkEvent!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  private renderFoot() {
    const { description, expirationDate, pointImage, pointLabel } = this;
    return (
      <div id="foot" class="foot">
        {(description || expirationDate) && (
          <div class="details">
            {description && <p class="description">{description}</p>}
            {expirationDate && <p class="expiry">{expirationDate}</p>}
          </div>
        )}
        {pointLabel && (
          <p class="points">
            {pointLabel} <img src={pointImage} alt="" />
          </p>
        )}
      </div>
    );
  }

  render() {
    const { leftImage, topText, componentText, rewardText } = this;
    const openLink = tap(this.linkEvent, { stop: true });
    return (
      <div class={{ card: true, tappable: true, liftable: !!this.isBoxShadowOnHoverPresent }} onClick={tap(this.cardEvent)}>
        {leftImage && <img class="left" src={leftImage} alt="" />}
        {this.isBadgeActive && badgeButton(this.badgeText, this.colorBadge, openLink)}
        <RowTexts host={this.host} isButton description="foot badge">
          {topText && <span class="top-text">{topText}</span>}
          {componentText && <span class="title">{componentText}</span>}
          {rewardText && <span class="reward">{rewardText}</span>}
        </RowTexts>
        {this.renderFoot()}
        {this.isLinkPresent && actionLink({ componentText: this.linkText, icon: this.linkIcon }, ({ detail }) => openLink(detail))}
      </div>
    );
  }
}
