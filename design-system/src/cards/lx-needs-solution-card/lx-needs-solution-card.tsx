import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';
import { titleOf } from '../../shared/text';

/** A picture with what answers a need. Under the pointer, it tells more. */
@Component({ tag: 'lx-needs-solution-card', styleUrl: 'lx-needs-solution-card.scss', shadow: true })
export class LxNeedsSolutionCard {
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Title under the pointer; the card takes it when it loads, as the description. */
  @Prop() titleHover?: string;
  @Prop() description?: string;
  /** Description under the pointer. */
  @Prop() descriptionHover?: string;
  /** Has no effect. */
  @Prop() cardId?: number;
  /** Address of the picture. */
  @Prop() image?: string;
  /** `image` is a whole CSS value. */
  @Prop() isImageBackgroundBase64?: boolean;
  /** Address of the icon above. */
  @Prop() headerIcon?: string;
  /** `headerIcon` is the icon itself, in Base64. */
  @Prop() isHeaderIconBase64?: boolean;
  /** Kind of that icon: "svg", "png" and so on. */
  @Prop() base64ToFormat = 'svg';
  /** Text beside the icon above. */
  @Prop() headerText?: string;
  /** Name of the link's glyph. */
  @Prop() linkIcon?: string;
  @Prop() linkText?: string;
  @Prop() hideLinkWithIcon = false;
  /** Colour of the link's text. */
  @Prop() colorText?: string;
  /** Colour of the link's glyph. */
  @Prop() colorIcon?: string;
  /** Three lines for the title in place of two. */
  @Prop() isThreeTitleLine = false;
  /** The card is the same under the pointer. */
  @Prop() noHoverEvent = false;

  /** The link was tapped; the detail is its event. */
  @Event() linkEvent!: EventEmitter<CustomEvent<MouseEvent>>;

  private hoverTitle?: string;
  private hoverDesc?: string;

  componentWillLoad() {
    this.hoverTitle = this.titleHover || titleOf(this.componentText, this.componentTitle);
    this.hoverDesc = this.descriptionHover || this.description;
  }

  private renderHeader() {
    const { headerIcon, headerText } = this;
    const kind = this.base64ToFormat === 'svg' ? 'svg+xml' : this.base64ToFormat;
    return (
      <div class="header">
        {headerIcon && <img src={this.isHeaderIconBase64 ? `data:image/${kind};base64,${headerIcon}` : headerIcon} alt="" />}
        <p class="header-text">{headerText}</p>
      </div>
    );
  }

  private renderTexts(look: string, title: string | undefined, description: string | undefined) {
    return (
      <div class={look}>
        <p class={{ title: true, long: this.isThreeTitleLine }}>{title}</p>
        <p class={{ description: true, short: look === 'hovered' && !!this.descriptionHover }}>{description}</p>
      </div>
    );
  }

  render() {
    const { colorIcon, colorText, description, image, linkIcon, linkText } = this;
    const title = titleOf(this.componentText, this.componentTitle);
    return (
      <div
        class={{ card: true, lively: !this.noHoverEvent }}
        style={{ backgroundImage: image && (this.isImageBackgroundBase64 ? image : `url(${JSON.stringify(image)})`) }}
      >
        {this.renderHeader()}
        <div class="foot">
          <div class="texts">
            {this.renderTexts('resting', title, description)}
            {!this.noHoverEvent && this.renderTexts('hovered', this.hoverTitle || title, this.hoverDesc || description)}
          </div>
          {!this.hideLinkWithIcon &&
            actionLink(
              { padding: false, background: false, componentText: linkText, icon: linkIcon, colorIcon, colorText },
              this.linkEvent.emit,
            )}
        </div>
      </div>
    );
  }
}
