import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';
import { fill, words } from '../../shared/words';

/** One or two values under a title, with a button to edit them. */
@Component({ tag: 'lx-editable-field-card', styleUrl: 'lx-editable-field-card.scss', shadow: true })
export class LxEditableFieldCard {
  @Prop() cardTitle?: string;
  /** Label of the first value. */
  @Prop() cardSubtitle?: string;
  /** First value. */
  @Prop() cardText?: string;
  /** Label of the second value. */
  @Prop() cardSubtitle2?: string;
  /** Second value. */
  @Prop() cardText2?: string;
  /** Name of the icon in the edit button; without an icon, there is no button. */
  @Prop() icon?: string;
  /** Adds a background, and space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the edit button is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  render() {
    const { cardTitle, cardSubtitle2, cardText2 } = this;
    return (
      <div class={{ padded: !!this.padding }}>
        <div class="head">
          <p class="title">{cardTitle}</p>
          {this.icon &&
            iconButton(<img src={iconUrl(this.icon)} alt="" />, fill(words.edit, { title: cardTitle }), this.checkEvent.emit, 'edit')}
        </div>
        <p class="label">{this.cardSubtitle}</p>
        <p class="value">{this.cardText}</p>
        {cardSubtitle2 && <p class="label">{cardSubtitle2}</p>}
        {cardText2 && <p class="value">{cardText2}</p>}
      </div>
    );
  }
}
