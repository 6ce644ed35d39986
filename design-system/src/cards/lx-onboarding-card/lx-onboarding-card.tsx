import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { TextRun, textRuns } from '../../shared/text-runs';
import { words } from '../../shared/words';

/** One page of an introduction: a large picture, a title, a text and at most one action. */
@Component({ tag: 'lx-onboarding-card', styleUrl: 'lx-onboarding-card.scss', shadow: true })
export class LxOnboardingCard {
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  @Prop() description?: string;
  /** Name of the picture. */
  @Prop() icon1?: string;
  @Prop() titleColor?: string;
  /** Adds space around the card. */
  @Prop() padding = false;
  /** Draws a card. Without a card, the texts are on the dark background of the page. */
  @Prop() backImage = true;
  @Prop() isBorderDisabled?: boolean;
  /** Shows the title in a smaller font. */
  @Prop() isFontSmaller?: boolean;
  @Prop() actionText?: string;
  /** "link" or "button"; any other value shows a button close to the text. */
  @Prop() actionType = 'link';
  /** Shows `descriptionWithLink` in place of the description. */
  @Prop() isDescriptionWithLink = false;
  @Prop() descriptionWithLink: TextRun[] = [];
  /** Removes the space below the card. */
  @Prop() isMarginDisable = false;
  /** Name of the close button's icon in the icon font. The button only sends an event: the page removes the card. */
  @Prop() closeIcon?: string;
  /** On small screens, makes the card as wide as its container and as high as its content. */
  @Prop() disableFixedWidth?: boolean;

  /** Sent when the picture is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the action is tapped; the detail is the click event. */
  @Event() actionClicked!: EventEmitter<MouseEvent>;
  /** Sent when a link of the description is tapped; `alt` is its text. */
  @Event() hyperlinkClicked!: EventEmitter<{ event: MouseEvent; item: TextRun; alt: string }>;
  /** Sent when the close button is tapped; the detail is the click event. */
  @Event() closedIcon!: EventEmitter<MouseEvent>;

  private renderDescription() {
    if (!this.isDescriptionWithLink) return this.description && <p class="description">{this.description}</p>;
    return (
      <p class="description">
        {textRuns(this.descriptionWithLink ?? [], (event, item) => this.hyperlinkClicked.emit({ event, item, alt: item.text }))}
      </p>
    );
  }

  private renderAction() {
    if (this.actionType !== 'link') return <lx-primary-button redButton medium text={this.actionText} onClick={this.actionClicked.emit} />;
    return (
      <button type="button" class="link" onClick={this.actionClicked.emit}>
        {this.actionText}
      </button>
    );
  }

  render() {
    const { actionText, closeIcon } = this;
    const title = this.componentText || this.componentTitle;
    return (
      <div
        class={{
          page: true,
          card: this.backImage,
          borderless: !!this.isBorderDisabled,
          padded: this.padding,
          free: !!this.disableFixedWidth,
          short: !!closeIcon,
          active: !!actionText,
          flush: this.isMarginDisable,
          [`for-${this.actionType}`]: true,
        }}
        title=" "
      >
        {closeIcon && (
          <button type="button" class="close" aria-label={words.close} aria-describedby="title" onClick={this.closedIcon.emit}>
            <lx-ionicon name={closeIcon} size="24px" color="#6e6f71" />
          </button>
        )}
        <button type="button" class="picture" aria-label={title} onClick={this.checkEvent.emit}>
          <img src={iconUrl(this.icon1)} alt="" />
        </button>
        <p id="title" class={{ title: true, small: !!this.isFontSmaller }} style={{ color: this.titleColor }}>
          {title}
        </p>
        {this.renderDescription()}
        {actionText && this.renderAction()}
      </div>
    );
  }
}
