import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A link with an icon before its text. */
@Component({ tag: 'lx-link-with-icon', styleUrl: 'lx-link-with-icon.scss', shadow: true })
export class LxLinkWithIcon {
  /** Text of the link. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text of the link that replaces `title` when set. */
  @Prop() componentText?: string;
  /** Name of the icon before the text: from the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() icon?: string;
  /** Whether the icon comes from the icon font. If not, `icon` is the name of a picture. */
  @Prop() isIonicIcon = true;
  /** Makes the icon and the text bigger. */
  @Prop() iconsize?: boolean;
  /** Uses the colours for a coloured background. */
  @Prop() background?: boolean;
  /** CSS colour of the text. */
  @Prop() colorText?: string;
  /** CSS colour of the icon. */
  @Prop() colorIcon?: string;
  /** Position of the link: "left", "center" or "right". */
  @Prop() alignLink?: string;
  /** Adds space around the link. */
  @Prop() padding?: boolean;

  /** The icon was tapped; the detail is the click event. */
  @Event({ composed: false }) checkEvent!: EventEmitter<MouseEvent>;
  /** The text was tapped, or the link was activated by keyboard; the detail is the click event. */
  @Event({ composed: false }) textEvent!: EventEmitter<MouseEvent>;

  private readonly tap = (event: MouseEvent) => {
    const isIcon = (event.target as HTMLElement).closest('.icon');
    (isIcon ? this.checkEvent : this.textEvent).emit(event);
  };

  private renderIcon() {
    return (
      <span class="icon">
        {this.isIonicIcon ? (
          <lx-ionicon name={this.icon} size={this.iconsize ? '2.4rem' : '1.3rem'} color={this.colorIcon} />
        ) : (
          <img src={iconUrl(this.icon)} alt="" />
        )}
      </span>
    );
  }

  render() {
    return (
      <div class={{ place: true, padded: !!this.padding, [this.alignLink ?? '']: !!this.alignLink }} title=" ">
        <button type="button" class={{ big: !!this.iconsize, light: !!this.background }} onClick={this.tap}>
          {this.icon && this.renderIcon()}
          <span class="text" style={{ color: this.colorText }}>
            {this.componentText || this.firstTitle}
          </span>
        </button>
      </div>
    );
  }
}
