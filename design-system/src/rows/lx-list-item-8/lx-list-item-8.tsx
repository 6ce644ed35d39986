import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton, rowIcon } from '../../shared/row';

/** An operation in two or three lines, such as a payment with its date and amount. */
@Component({ tag: 'lx-list-item-8', styleUrl: 'lx-list-item-8.scss', shadow: true })
export class LxListItem8 {
  /** Shows a picture at the left, in place of a circle with two texts. */
  @Prop() isIconBoxIcon?: boolean;
  /** File name of the left picture, with its extension. When the row loads, it replaces the name with the URL. */
  @Prop({ mutable: true }) icon1?: string;
  /** CSS background of the circle with two texts. */
  @Prop() iconBoxColor?: string;
  /** Upper text in the circle. */
  @Prop() iconBoxText1?: string;
  /** Lower text in the circle. */
  @Prop() iconBoxText2?: string;
  /** Left text of the first line. */
  @Prop() firstLineText1?: string;
  /** Shows `firstLineText1` in red. */
  @Prop() isFirstLineText1Red?: boolean;
  /** Right text of the first line. */
  @Prop() firstLineText2?: string;
  /** Left text of the second line. */
  @Prop() secondLineText1?: string;
  /** Right text of the second line. */
  @Prop() secondLineText2?: string;
  /** CSS colour of `secondLineText2`. */
  @Prop() secondLineText2Color?: string;
  /** First text of the third line. */
  @Prop() thirdLineTextLeft?: string;
  /** Second text of the third line. */
  @Prop() thirdLineTextRight?: string;
  /** Right icon: a name in the icon font, or a file name with its extension. */
  @Prop() icon2?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIcon2IonicIcon?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the left picture is tapped; the detail is the click event. */
  @Event() icon1Clicked!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() icon2Clicked!: EventEmitter<MouseEvent>;

  componentWillLoad() {
    this.icon1 = iconUrl(this.icon1, '');
  }

  private renderBox() {
    return this.isIconBoxIcon ? (
      iconButton(this.icon1 && <img class="picture big" src={this.icon1} alt="" />, this.secondLineText1, this.icon1Clicked.emit, 'box')
    ) : (
      <span class="box" style={{ background: this.iconBoxColor }}>
        <span class="box1">{this.iconBoxText1}</span>
        <span class="box2">{this.iconBoxText2}</span>
      </span>
    );
  }

  render() {
    const { icon2, secondLineText1, thirdLineTextLeft, thirdLineTextRight } = this;
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        {this.renderBox()}
        <div class="texts">
          <span class="line">
            <span class={{ first: true, red: !!this.isFirstLineText1Red }}>{this.firstLineText1}</span>
            <span>{this.firstLineText2}</span>
          </span>
          <span class="line">
            <span class="second">{secondLineText1}</span>
            <span style={{ color: this.secondLineText2Color }}>{this.secondLineText2}</span>
          </span>
          {(thirdLineTextLeft || thirdLineTextRight) && (
            <span class="third">
              {thirdLineTextLeft} <span>{thirdLineTextRight}</span>
            </span>
          )}
        </div>
        {icon2 &&
          iconButton(
            rowIcon(this.isIcon2IonicIcon && icon2, 'rgba(21, 24, 26, 0.6)', iconUrl(icon2, '')),
            secondLineText1,
            this.icon2Clicked.emit,
          )}
      </div>
    );
  }
}
