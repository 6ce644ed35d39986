import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** Content of an entry. */
export interface IconText {
  /** Name of the icon, with its folder. */
  iconName: string;
  iconDescription: string;
  /** Second line of the text, shown only in windows of at least 992 px. */
  subtitle?: string;
}

/** An entry to tap, with an icon above its description or, on large screens, beside it. */
@Component({ tag: 'lx-icon-text', styleUrl: 'lx-icon-text.scss', shadow: true })
export class LxIconText {
  /** The icon and its texts. */
  @Prop() icon?: IconText;
  /** On large screens, the texts are beside the icon with "left" or if there is a subtitle; otherwise, they are below it. */
  @Prop() componentAlignment = 'center';
  /** Makes the icon 3.2rem high. */
  @Prop() iconSizeSmall?: boolean;
  /** Makes the icon 7.2rem high. */
  @Prop() iconSizeBig?: boolean;
  /** Makes the texts bigger. */
  @Prop() textSizeBig?: boolean;
  /** Shows the texts in red. */
  @Prop() isTextRed?: boolean;
  /** Whether the entry lies on a coloured background. */
  @Prop() background?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the entry is tapped; the detail is the click event. */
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
