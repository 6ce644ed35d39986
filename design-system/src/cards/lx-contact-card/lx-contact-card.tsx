import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { avatar } from '../../shared/avatar';
import { tap } from '../../shared/events';
import { iconButton } from '../../shared/row';

/** A person or a place to get in touch with. */
@Component({ tag: 'lx-contact-card', styleUrl: 'lx-contact-card.scss', shadow: true })
export class LxContactCard {
  /** Line above the title. */
  @Prop() topText?: string;
  @Prop() textTitle?: string;
  /** An empty text takes its line away; one that is missing keeps it. */
  @Prop() firstSubtitle?: string;
  /** As the first one. */
  @Prop() secondSubtitle?: string;
  /** As the first one. */
  @Prop() thirdSubtitle?: string;
  /** Address of the avatar's picture. */
  @Prop() imgLeft?: string;
  /** Name of the avatar's glyph. */
  @Prop() iconLeft?: string;
  /** The avatar's initials. */
  @Prop() initial?: string;
  /** "image", "icon" or "initial"; any other word leaves the avatar's place empty. */
  @Prop() avatarType = 'image';
  /** Name of the small glyph after the line above the title. */
  @Prop() imgLabel?: string;
  /** Address of the small picture over the avatar. */
  @Prop() imgNotify?: string;
  /** Shows that picture. */
  @Prop() imgNotifyActive?: boolean;

  /** The avatar's picture or the small one over it was tapped; the detail is the click, as in all events. */
  @Event() selectedImage!: EventEmitter<MouseEvent>;
  /** The avatar's glyph or the small one was tapped. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;
  /** The initials were tapped. */
  @Event() selectedInitial!: EventEmitter<MouseEvent>;

  render() {
    const { imgLabel, topText } = this;
    const subtitles = [this.firstSubtitle, this.secondSubtitle, this.thirdSubtitle];
    return (
      <div class="item padded">
        {avatar(this)}
        <div class="texts">
          <div class="top">
            <span class="top-text">{topText}</span>
            {imgLabel && iconButton(<lx-ionicon name={imgLabel} size="16px" />, topText, tap(this.selectedIcon), 'label')}
          </div>
          <p class="title">{this.textTitle}</p>
          {subtitles.map((text, at) => text !== '' && <p class={`subtitle-${at + 1}`}>{text}</p>)}
        </div>
      </div>
    );
  }
}
