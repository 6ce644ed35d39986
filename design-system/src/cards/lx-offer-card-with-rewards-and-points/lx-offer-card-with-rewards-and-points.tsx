import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink, ownTap } from '../../shared/events';
import { RowTexts, badgeButton } from '../../shared/row';

/** An offer with a reward, and the points that the offer costs or brings. */
@Component({ tag: 'lx-offer-card-with-rewards-and-points', styleUrl: 'lx-offer-card-with-rewards-and-points.scss', shadow: true })
export class LxOfferCardWithRewardsAndPoints {
  /** URL of the left picture. */
  @Prop() leftImage?: string;
  @Prop() isBadgeActive?: boolean;
  @Prop() colorBadge?: string;
  @Prop() badgeText?: string;
  /** Small line above the title. */
  @Prop() topText?: string;
  /** Title of the card. */
  @Prop() componentText?: string;
  /** The reward, in large text. */
  @Prop() rewardText?: string;
  @Prop() description?: string;
  /** Text about the last day of the offer. */
  @Prop() expirationDate?: string;
  /** The number of points. */
  @Prop() pointLabel?: string;
  /** URL of the picture after the points. */
  @Prop() pointImage?: string;
  @Prop() isLinkPresent?: boolean;
  @Prop() linkText?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() linkIcon?: string;
  /** Shows a shadow while the card is hovered. */
  @Prop() isBoxShadowOnHoverPresent?: boolean;

  /** Sent when the card is tapped; the detail is the click event. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** Sent when the link or the badge is tapped; the detail is the click event. */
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
    const openLink = ownTap(this.linkEvent);
    return (
      <div class={{ card: true, tappable: true, liftable: !!this.isBoxShadowOnHoverPresent }} onClick={this.cardEvent.emit}>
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
