import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { pictureByType } from '../../shared/picture-by-type';
import { iconButton } from '../../shared/row';

/** A text on a grey background, with an optional icon button. */
@Component({ tag: 'lx-grey-card', styleUrl: 'lx-grey-card.scss', shadow: true })
export class LxGreyCard {
  @Prop() description?: string;
  /** Name of the icon: a file, or an icon of the icon font if `ionicIcon` is set. */
  @Prop() icon?: string;
  /** Takes `icon` from the icon font. */
  @Prop() ionicIcon?: boolean;
  @Prop() padding?: boolean;
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Shows the icon. */
  @Prop() iconRightActive?: boolean;

  /** Sent when the icon is tapped; the detail is the click event. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;

  render() {
    const title = this.componentText || this.componentTitle;
    const picture = pictureByType(this.ionicIcon ? 'iconName' : '', this.icon, { size: '24px', color: '#6e6f71' });
    return (
      <div class={{ card: true, padded: !!this.padding, titled: !!title }} title=" ">
        {title && <p class="title">{title}</p>}
        <p class="description">{this.description}</p>
        {this.iconRightActive && iconButton(picture, title || this.description, this.selectedIcon.emit, 'right')}
      </div>
    );
  }
}
