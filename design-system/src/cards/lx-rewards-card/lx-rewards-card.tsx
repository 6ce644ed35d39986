import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton, rowIcon } from '../../shared/row';

/** A reward in a list. */
@Component({ tag: 'lx-rewards-card', styleUrl: 'lx-rewards-card.scss', shadow: true })
export class LxRewardsCard {
  /** Uses the background for a card that lies inside another card. */
  @Prop() nested = false;
  @Prop() subtitle1?: string;
  @Prop() subtitle2?: string;
  /** Text in brackets after the title, such as a count. */
  @Prop() elements?: string;
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** URL of the logo. */
  @Prop() icon?: string;
  /** Name of the right icon in the icon font. */
  @Prop() icon1?: string;
  /** Takes the right icon from `icon1` instead of `fullPath`. */
  @Prop() iconActive?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Shows the reward as expired. */
  @Prop() expired = false;
  /** Shows a tick on the corner of the logo, unless the reward is expired. */
  @Prop() tickActive?: boolean;
  /** Has no effect. */
  @Prop() iconLeft?: string;
  /** Shows the logo. */
  @Prop() iconLeftActive?: boolean;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** Text of the coloured label. */
  @Prop() statusText?: string;
  /** Adds round corners, a shadow, and space around the card. */
  @Prop() cardActive?: boolean;
  /** URL of the right icon, unless the icon comes from the icon font. */
  @Prop() fullPath?: string;

  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the logo is tapped; the detail is the click event. */
  @Event() statusUpdate!: EventEmitter<MouseEvent>;

  private renderLogo(title: string | undefined) {
    const logo = [
      <img class="logo" src={this.icon} alt="" />,
      this.tickActive && !this.expired && <img class="tick" src={iconUrl('green-tick')} alt="" />,
    ];
    return iconButton(logo, title, this.statusUpdate.emit, 'left');
  }

  render() {
    const { elements, statusText, subtitle1, subtitle2 } = this;
    const title = this.componentText || this.componentTitle;
    return (
      <div
        class={{
          item: true,
          padded: !!this.padding,
          card: !!this.cardActive,
          nested: this.nested,
          expired: this.expired,
        }}
      >
        {this.iconLeftActive && this.renderLogo(title)}
        <div class="texts">
          {title && (
            <p>
              <span class="title">{title}</span> {elements && <span class="elements">({elements})</span>}
            </p>
          )}
          {subtitle1 && <p class="subtitle-1">{subtitle1}</p>}
          {subtitle2 && <p class="subtitle-2">{subtitle2}</p>}
          {statusText && <p class="status">{statusText}</p>}
        </div>
        {this.iconRightActive && iconButton(rowIcon(this.iconActive && this.icon1, '', this.fullPath, '24px'), title, this.checkEvent.emit)}
      </div>
    );
  }
}
