import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { avatar } from '../../shared/avatar';
import { iconButton } from '../../shared/row';

/** A person or a place to contact. */
@Component({ tag: 'lx-contact-card', styleUrl: 'lx-contact-card.scss', shadow: true })
export class LxContactCard {
  /** Line above the title. */
  @Prop() topText?: string;
  @Prop() textTitle?: string;
  /** First line below the title. An empty text removes the line; without a value, the line stays empty. */
  @Prop() firstSubtitle?: string;
  /** Second line below the title. An empty text removes the line; without a value, the line stays empty. */
  @Prop() secondSubtitle?: string;
  /** Third line below the title. An empty text removes the line; without a value, the line stays empty. */
  @Prop() thirdSubtitle?: string;
  /** URL of the avatar's picture. */
  @Prop() imgLeft?: string;
  /** Name of the avatar's icon in the icon font. */
  @Prop() iconLeft?: string;
  /** Initials in the avatar. */
  @Prop() initial?: string;
  /** What the avatar shows: "image", "icon" or "initial"; with any other value, it stays empty. */
  @Prop() avatarType = 'image';
  /** Name of the small icon at the end of the line above the title, from the icon font. */
  @Prop() imgLabel?: string;
  /** URL of the small picture over the avatar. */
  @Prop() imgNotify?: string;
  /** Shows the small picture over the avatar. */
  @Prop() imgNotifyActive?: boolean;

  /** Sent when the avatar's picture or the small one over it is tapped; the detail is the click event. */
  @Event() selectedImage!: EventEmitter<MouseEvent>;
  /** Sent when the avatar's icon or the small one above the title is tapped; the detail is the click event. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;
  /** Sent when the initials are tapped; the detail is the click event. */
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
            {imgLabel && iconButton(<lx-ionicon name={imgLabel} size="16px" />, topText, this.selectedIcon.emit, 'label')}
          </div>
          <p class="title">{this.textTitle}</p>
          {subtitles.map((text, at) => text !== '' && <p class={`subtitle-${at + 1}`}>{text}</p>)}
        </div>
      </div>
    );
  }
}
