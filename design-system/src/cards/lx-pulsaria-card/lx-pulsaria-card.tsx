import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink, tap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';
import { titleOf } from '../../shared/text';
import { words } from '../../shared/words';

/** Invites to the wellness programme. */
@Component({ tag: 'lx-pulsaria-card', styleUrl: 'lx-pulsaria-card.scss', shadow: true })
export class LxPulsariaCard {
  /** Has no effect. */
  @Prop() padding?: boolean;
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  @Prop() subtitle?: string;
  /** Text of the link, which needs its glyph too. */
  @Prop() text?: string;
  /** Name of the glyph that puts the card away. */
  @Prop() icon1?: string;
  /** Name of the link's glyph. */
  @Prop() icon3?: string;
  /** Name of the left icon. */
  @Prop() iconLeft?: string;

  /** The link was tapped; the detail is its event. */
  @Event() checkEvent!: EventEmitter<CustomEvent<MouseEvent>>;
  /** The left icon was tapped; the detail is the click. */
  @Event() leftIconClick!: EventEmitter<MouseEvent>;
  /** The glyph at the top right was tapped; the detail is the click. */
  @Event() rightIconClick!: EventEmitter<MouseEvent>;

  render() {
    const { iconLeft, icon3, subtitle, text } = this;
    const title = titleOf(this.componentText, this.componentTitle);
    return (
      <div class="item" title="">
        {iconLeft && iconButton(<img src={iconUrl(iconLeft)} alt="" />, title || subtitle, tap(this.leftIconClick), 'left')}
        <div class="texts">
          {title && <p class="title">{title}</p>}
          {subtitle && <p class="subtitle">{subtitle}</p>}
          {text && icon3 && actionLink({ padding: false, background: true, componentText: text, icon: icon3 }, this.checkEvent.emit)}
        </div>
        {iconButton(<lx-ionicon name={this.icon1} color="#ffffff" size="2.2rem" />, words.close, tap(this.rightIconClick), 'close')}
      </div>
    );
  }
}
