import { Component, Prop, h } from '@stencil/core';
import { carriesWhiteText } from '../../shared/colors';

const NAMED_COLORS: Record<string, string> = { red: '#F1644A', green: '#7ED321', orange: '#FF9F00', grey: '#6F7072', gray: '#6F7072' };

/** A pill with a short text, an image, or both. */
@Component({ tag: 'lx-badge', styleUrl: 'lx-badge.scss', shadow: true })
export class LxBadge {
  /** Text of the badge. */
  @Prop() badgeText?: string;
  /** URL of an image after the text. */
  @Prop() badgeImage?: string;
  /** "red", "green", "orange", "grey", "transparent", "white" or any CSS colour. */
  @Prop() backgroundColor?: string;
  /** Minimum width: "auto", "normal" or "header". */
  @Prop() widthVersion = 'auto';
  /** Shows the text in grey, whatever the background. */
  @Prop() isTextGrey?: boolean;
  /** Cuts a text that is too long for the badge, with an ellipsis. */
  @Prop() isEllipsisActive?: boolean;
  /** CSS line height of the badge. */
  @Prop() textLineHeight?: string;

  render() {
    const background = NAMED_COLORS[this.backgroundColor ?? ''] ?? this.backgroundColor;
    const isOutlined = background === 'transparent' || background === 'white';
    const tone = isOutlined || this.isTextGrey ? 'grey' : carriesWhiteText(background) ? 'white' : '';
    return (
      <span
        class={{ badge: true, [this.widthVersion]: true, outlined: isOutlined }}
        style={{ background, lineHeight: this.textLineHeight }}
      >
        {this.badgeText && <span class={{ text: true, [tone]: !!tone, cut: !!this.isEllipsisActive }}>{this.badgeText}</span>}
        {this.badgeImage && <img src={this.badgeImage} alt="" />}
      </span>
    );
  }
}
