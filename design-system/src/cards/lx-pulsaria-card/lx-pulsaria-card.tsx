import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';
import { words } from '../../shared/words';

/** An invitation to the wellness programme. */
@Component({ tag: 'lx-pulsaria-card', styleUrl: 'lx-pulsaria-card.scss', shadow: true })
export class LxPulsariaCard {
  /** Has no effect. */
  @Prop() padding?: boolean;
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  @Prop() subtitle?: string;
  /** Text of the link, which is shown only if `icon3` is set, too. */
  @Prop() text?: string;
  /** Name of the close button's icon in the icon font. */
  @Prop() icon1?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() icon3?: string;
  /** Name of the left icon. */
  @Prop() iconLeft?: string;

  /** Sent when the link is tapped; the detail is the link's event. */
  @Event() checkEvent!: EventEmitter<CustomEvent<MouseEvent>>;
  /** Sent when the left icon is tapped; the detail is the click event. */
  @Event() leftIconClick!: EventEmitter<MouseEvent>;
  /** Sent when the close button is tapped; the detail is the click event. */
  @Event() rightIconClick!: EventEmitter<MouseEvent>;

  render() {
    const { iconLeft, icon3, subtitle, text } = this;
    const title = this.componentText || this.componentTitle;
    return (
      <div class="item" title="">
        {iconLeft && iconButton(<img src={iconUrl(iconLeft)} alt="" />, title || subtitle, this.leftIconClick.emit, 'left')}
        <div class="texts">
          {title && <p class="title">{title}</p>}
          {subtitle && <p class="subtitle">{subtitle}</p>}
          {text && icon3 && actionLink({ padding: false, background: true, componentText: text, icon: icon3 }, this.checkEvent.emit)}
        </div>
        {iconButton(<lx-ionicon name={this.icon1} color="#ffffff" size="2.2rem" />, words.close, this.rightIconClick.emit, 'close')}
      </div>
    );
  }
}
