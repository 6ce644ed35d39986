import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { tap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** A note: one line, and up to three below it. */
@Component({ tag: 'lx-note-card', styleUrl: 'lx-note-card.scss', shadow: true })
export class LxNoteCard {
  /** Glyph at the right. */
  @Prop() iconRight?: string;
  @Prop() firstLineText?: string;
  @Prop() secondLineText?: string;
  /** Shows the glyph. */
  @Prop() iconRightActive?: boolean;

  /** The detail is the click, which ends at the card. */
  @Event() cardClick!: EventEmitter<MouseEvent>;
  /** The glyph was tapped; the detail is the click, which ends there. */
  @Event() iconRightClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    const { firstLineText, secondLineText } = this;
    return (
      <div class="card tappable" onClick={tap(this.cardClick, { stop: true })}>
        <RowTexts host={this.host} isButton>
          <span class="first">{firstLineText}</span>
          <span class="second">{secondLineText}</span>
        </RowTexts>
        {this.iconRightActive &&
          iconButton(
            <lx-ionicon name={this.iconRight} size="21.5px" color="#6f7072" />,
            firstLineText || secondLineText,
            tap(this.iconRightClick, { stop: true }),
            'right',
          )}
      </div>
    );
  }
}
