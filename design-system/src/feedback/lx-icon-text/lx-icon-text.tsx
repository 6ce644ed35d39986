import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** What an entry shows. */
export interface IconText {
  /** Name of the icon, with its folder. */
  iconName: string;
  iconDescription: string;
  /** Shown from 992 px. */
  subtitle?: string;
}

/** An entry to tap: an icon over its description, or beside it on large screens. */
@Component({ tag: 'lx-icon-text', styleUrl: 'lx-icon-text.scss', shadow: true })
export class LxIconText {
  /** The icon and its texts. */
  @Prop() icon?: IconText;
  /** "center", or "left" for texts beside the icon on large screens, as with a subtitle. */
  @Prop() componentAlignment = 'center';
  /** Icon of 3.2rem. */
  @Prop() iconSizeSmall?: boolean;
  /** Icon of 7.2rem. */
  @Prop() iconSizeBig?: boolean;
  /** Bigger texts. */
  @Prop() textSizeBig?: boolean;
  /** Red texts. */
  @Prop() isTextRed?: boolean;
  /** The entry lies on a coloured ground. */
  @Prop() background?: boolean;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The entry was tapped; the detail is the click. */
  @Event() event!: EventEmitter<MouseEvent>;

  render() {
    const { iconName, iconDescription, subtitle } = this.icon ?? {};
    return (
      <button
        type="button"
        class={{
          padded: !!this.padding,
          beside: !!subtitle || this.componentAlignment === 'left',
          detailed: !!subtitle,
          small: !!this.iconSizeSmall,
          big: !!this.iconSizeBig,
          strong: !!this.textSizeBig,
          light: !!this.background,
          red: !!this.isTextRed,
        }}
        onClick={this.event.emit}
      >
        <img src={iconUrl(iconName)} alt="" />
        <span class="texts">
          <span>{iconDescription}</span>
          {subtitle && <span class="subtitle">{subtitle}</span>}
        </span>
      </button>
    );
  }
}
