import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ownTap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** A note with a first line and up to three lines below. */
@Component({ tag: 'lx-note-card', styleUrl: 'lx-note-card.scss', shadow: true })
export class LxNoteCard {
  /** Name of the right icon in the icon font. */
  @Prop() iconRight?: string;
  @Prop() firstLineText?: string;
  @Prop() secondLineText?: string;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;

  /** Sent when the card is tapped, but not on its right icon. The detail is the click event, which doesn't bubble beyond the card. */
  @Event() cardClick!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped. The detail is the click event, which doesn't bubble to the card. */
  @Event() iconRightClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    const { firstLineText, secondLineText } = this;
    return (
      <div class="card tappable" onClick={ownTap(this.cardClick)}>
        <RowTexts host={this.host} isButton>
          <span class="first">{firstLineText}</span>
          <span class="second">{secondLineText}</span>
        </RowTexts>
        {this.iconRightActive &&
          iconButton(
            <lx-ionicon name={this.iconRight} size="21.5px" color="#6f7072" />,
            firstLineText || secondLineText,
            ownTap(this.iconRightClick),
            'right',
          )}
      </div>
    );
  }
}
