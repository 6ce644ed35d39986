import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { tap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { iconButton, rowIcon } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** One reward in a list. */
@Component({ tag: 'lx-rewards-card', styleUrl: 'lx-rewards-card.scss', shadow: true })
export class LxRewardsCard {
  /** The card stands in another one. */
  @Prop() nested = false;
  @Prop() subtitle1?: string;
  @Prop() subtitle2?: string;
  /** Stands in brackets after the title, such as a count. */
  @Prop() elements?: string;
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Address of the logo. */
  @Prop() icon?: string;
  /** Name of the right glyph. */
  @Prop() icon1?: string;
  /** The right icon is `icon1`, not the picture at `fullPath`. */
  @Prop() iconActive?: boolean;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** The reward can no longer be had. */
  @Prop() expired = false;
  /** A tick over the corner of the logo. */
  @Prop() tickActive?: boolean;
  /** Has no effect. */
  @Prop() iconLeft?: string;
  /** Shows the logo. */
  @Prop() iconLeftActive?: boolean;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** Text of the coloured label. */
  @Prop() statusText?: string;
  /** Round corners, a shadow, and space around the card. */
  @Prop() cardActive?: boolean;
  /** Address of the right picture. */
  @Prop() fullPath?: string;

  /** The right icon was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The logo was tapped; the detail is the click. */
  @Event() statusUpdate!: EventEmitter<MouseEvent>;

  private renderLogo(title: string | undefined) {
    const logo = [
      <img class="logo" src={this.icon} alt="" />,
      this.tickActive && !this.expired && <img class="tick" src={iconUrl('green-tick')} alt="" />,
    ];
    return iconButton(logo, title, tap(this.statusUpdate), 'left');
  }

  render() {
    const { elements, statusText, subtitle1, subtitle2 } = this;
    const title = titleOf(this.componentText, this.componentTitle);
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
        {this.iconRightActive && iconButton(rowIcon(this.iconActive && this.icon1, '', this.fullPath, '24px'), title, tap(this.checkEvent))}
      </div>
    );
  }
}
