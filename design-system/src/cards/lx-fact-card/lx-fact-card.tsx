import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';

/** Some facts in a list, with a link to more. */
@Component({ tag: 'lx-fact-card', styleUrl: 'lx-fact-card.scss', shadow: true })
export class LxFactCard {
  @Prop() titleUp?: string;
  @Prop() componentSubtitle?: string;
  @Prop() texts: string[] = [];
  @Prop() padding?: boolean;
  @Prop() hideLinkWithIcon?: boolean;
  /** Big icon and text for the link. */
  @Prop() iconSize?: boolean;
  /** The link lies on a coloured ground. */
  @Prop() background?: boolean;
  /** Space around the link. */
  @Prop() paddingIconLink?: boolean;
  /** Glyph of the link. */
  @Prop() iconLink?: string;
  @Prop() textLink?: string;
  /** Draws a card around the texts. */
  @Prop() isCard?: boolean;

  /** The link was tapped; the detail is its event. */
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
