import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton, rowIcon } from '../../shared/row';

/** Three lines of text between a picture and an icon, which can both be tapped. */
@Component({ tag: 'lx-list-item-10', styleUrl: 'lx-list-item-10.scss', shadow: true })
export class LxListItem10 {
  /** Small text above the main text. */
  @Prop() text1?: string;
  /** Main text. */
  @Prop() text2?: string;
  /** Text below the main text. */
  @Prop() text3?: string;
  /** URL of the left picture, or its name if `kvtIcon` is set. */
  @Prop() icon1?: string;
  /** Whether `icon1` is the name of an icon, not a URL. */
  @Prop() kvtIcon?: boolean;
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() icon2?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIonicIcon = true;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the left picture is tapped; the detail is the click event. */
  @Event() icon1Clicked!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() icon2Clicked!: EventEmitter<MouseEvent>;

  render() {
    const { icon1, icon2, text2 } = this;
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        {icon1 && iconButton(<img src={this.kvtIcon ? iconUrl(icon1) : icon1} alt="" />, text2, this.icon1Clicked.emit, 'left')}
        <div class="texts">
          <span class="text1">{this.text1}</span>
          <span class="text2">{text2}</span>
          <span class="text3">{this.text3}</span>
        </div>
        {icon2 && iconButton(rowIcon(this.isIonicIcon && icon2, 'rgba(21, 24, 26, 0.6)', iconUrl(icon2)), text2, this.icon2Clicked.emit)}
      </div>
    );
  }
}
