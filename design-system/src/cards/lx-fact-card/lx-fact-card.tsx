import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';

/** A list of facts, with a link to more. */
@Component({ tag: 'lx-fact-card', styleUrl: 'lx-fact-card.scss', shadow: true })
export class LxFactCard {
  @Prop() titleUp?: string;
  @Prop() componentSubtitle?: string;
  @Prop() texts: string[] = [];
  @Prop() padding?: boolean;
  @Prop() hideLinkWithIcon?: boolean;
  /** Shows a larger icon and text in the link. */
  @Prop() iconSize?: boolean;
  /** Whether the link is on a coloured background, on which its text is light. */
  @Prop() background?: boolean;
  /** Adds space around the link. */
  @Prop() paddingIconLink?: boolean;
  /** Name of the link's icon in the icon font. */
  @Prop() iconLink?: string;
  @Prop() textLink?: string;
  /** Draws a card around the texts. */
  @Prop() isCard?: boolean;

  /** Sent when the link is tapped; the detail is the link's event. */
  @Event() checkEvent!: EventEmitter<CustomEvent<MouseEvent>>;

  private renderLink() {
    const { paddingIconLink: padding, background, iconSize: iconsize, textLink: componentText, iconLink: icon } = this;
    return actionLink({ padding, background, iconsize, componentText, icon }, this.checkEvent.emit);
  }

  render() {
    const { titleUp, componentSubtitle } = this;
    return (
      <div class={{ ground: true, padded: !!this.padding }}>
        <div class={{ card: !!this.isCard }}>
          {titleUp && <p class="title">{titleUp}</p>}
          {componentSubtitle && <p class="subtitle">{componentSubtitle}</p>}
          <ul class={{ untitled: !titleUp, last: !!this.hideLinkWithIcon }}>
            {this.texts?.map((text) => (
              <li>
                <span>{text}</span>
              </li>
            ))}
          </ul>
          {!this.hideLinkWithIcon && this.renderLink()}
        </div>
      </div>
    );
  }
}
