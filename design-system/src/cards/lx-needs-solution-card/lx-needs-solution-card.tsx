import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';

/** A picture with the solution to a need. The card can show other texts while it is hovered. */
@Component({ tag: 'lx-needs-solution-card', styleUrl: 'lx-needs-solution-card.scss', shadow: true })
export class LxNeedsSolutionCard {
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Title while the card is hovered. Only the value at loading is used. */
  @Prop() titleHover?: string;
  @Prop() description?: string;
  /** Description while the card is hovered. Only the value at loading is used. */
  @Prop() descriptionHover?: string;
  /** Has no effect. */
  @Prop() cardId?: number;
  /** URL of the picture. */
  @Prop() image?: string;
  /** Whether `image` is a complete CSS value instead of a URL. */
  @Prop() isImageBackgroundBase64?: boolean;
  /** URL of the icon at the top. */
  @Prop() headerIcon?: string;
  /** Whether `headerIcon` is image data in Base64 instead of a URL. */
  @Prop() isHeaderIconBase64?: boolean;
  /** Format of `headerIcon` in Base64, such as "svg" or "png". */
  @Prop() base64ToFormat = 'svg';
  /** Text beside the icon at the top. */
  @Prop() headerText?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() linkIcon?: string;
  @Prop() linkText?: string;
  @Prop() hideLinkWithIcon = false;
  /** Colour of the link's text. */
  @Prop() colorText?: string;
  /** Colour of the link's icon. */
  @Prop() colorIcon?: string;
  /** Allows three lines for the title instead of two. */
  @Prop() isThreeTitleLine = false;
  /** Keeps the card the same while it is hovered. */
  @Prop() noHoverEvent = false;

  /** Sent when the link is tapped; the detail is the link's event. */
  @Event() linkEvent!: EventEmitter<CustomEvent<MouseEvent>>;

  private hoverTitle?: string;
  private hoverDesc?: string;

  componentWillLoad() {
    this.hoverTitle = this.titleHover || this.componentText || this.componentTitle;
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
    const title = this.componentText || this.componentTitle;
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
