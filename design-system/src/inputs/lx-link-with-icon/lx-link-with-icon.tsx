import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { titleOf } from '../../shared/text';

/** A text to tap, led by an icon. */
@Component({ tag: 'lx-link-with-icon', styleUrl: 'lx-link-with-icon.scss', shadow: true })
export class LxLinkWithIcon {
  /** Text of the link. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text of the link, in place of the title. */
  @Prop() componentText?: string;
  /** Name of a glyph, or of an icon when `isIonicIcon` is false. */
  @Prop() icon?: string;
  /** The icon is a glyph of an icon font. */
  @Prop() isIonicIcon = true;
  /** Big icon and text. */
  @Prop() iconsize?: boolean;
  /** The link lies on a coloured ground. */
  @Prop() background?: boolean;
  /** CSS colour of the text. */
  @Prop() colorText?: string;
  /** CSS colour of the icon. */
  @Prop() colorIcon?: string;
  /** "left", "center" or "right". */
  @Prop() alignLink?: string;
  /** Space around the link. */
  @Prop() padding?: boolean;

  /** The icon was tapped; the detail is the click. */
  @Event({ composed: false }) checkEvent!: EventEmitter<MouseEvent>;
  /** The text was tapped, or the link was used from the keyboard; the detail is the click. */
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
            {titleOf(this.componentText, this.firstTitle)}
          </span>
        </button>
      </div>
    );
  }
}
