import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton, rowIcon } from '../../shared/row';

/** Two lines with a text at each end, such as an operation with its amount and date. */
@Component({ tag: 'lx-list-item-8', styleUrl: 'lx-list-item-8.scss', shadow: true })
export class LxListItem8 {
  /** The left box shows a picture in place of two texts. */
  @Prop() isIconBoxIcon?: boolean;
  /** File of that picture, which becomes its address when the row loads. */
  @Prop({ mutable: true }) icon1?: string;
  /** CSS colour of the box with texts. */
  @Prop() iconBoxColor?: string;
  /** Upper text in the box. */
  @Prop() iconBoxText1?: string;
  /** Lower text in the box. */
  @Prop() iconBoxText2?: string;
  /** First line, at the left. */
  @Prop() firstLineText1?: string;
  /** That text in red. */
  @Prop() isFirstLineText1Red?: boolean;
  /** First line, at the right. */
  @Prop() firstLineText2?: string;
  /** Second line, at the left. */
  @Prop() secondLineText1?: string;
  /** Second line, at the right. */
  @Prop() secondLineText2?: string;
  /** CSS colour of that text. */
  @Prop() secondLineText2Color?: string;
  /** Third line, first text. */
  @Prop() thirdLineTextLeft?: string;
  /** Third line, second text. */
  @Prop() thirdLineTextRight?: string;
  /** Glyph or file of the right icon. */
  @Prop() icon2?: string;
  /** The right icon is a font icon. */
  @Prop() isIcon2IonicIcon?: boolean;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The left picture was tapped; the detail is the click. */
  @Event() icon1Clicked!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; the detail is the click. */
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
