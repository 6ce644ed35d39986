import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton, rowIcon } from '../../shared/row';

/** Three texts between a picture and an icon, each with a use of its own. */
@Component({ tag: 'lx-list-item-10', styleUrl: 'lx-list-item-10.scss', shadow: true })
export class LxListItem10 {
  /** Small text above. */
  @Prop() text1?: string;
  /** The main text. */
  @Prop() text2?: string;
  /** Text below. */
  @Prop() text3?: string;
  /** Address of the left picture, or its name with `kvtIcon`. */
  @Prop() icon1?: string;
  /** The left picture is one of the icons. */
  @Prop() kvtIcon?: boolean;
  /** Name of the right icon. */
  @Prop() icon2?: string;
  /** The right icon is a font icon. */
  @Prop() isIonicIcon = true;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The left picture was tapped; the detail is the click. */
  @Event() icon1Clicked!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; the detail is the click. */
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
