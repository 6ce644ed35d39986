import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { titleOf } from '../../shared/text';
import { TextRun, textRuns } from '../../shared/text-runs';
import { words } from '../../shared/words';

/** One page of an introduction: a large picture, a title, a text and at most one action. */
@Component({ tag: 'lx-onboarding-card', styleUrl: 'lx-onboarding-card.scss', shadow: true })
export class LxOnboardingCard {
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  @Prop() description?: string;
  /** Name of the picture. */
  @Prop() icon1?: string;
  @Prop() titleColor?: string;
  /** Space around the card. */
  @Prop() padding = false;
  /** Draws a card; without it the texts lie on the dark ground of the page. */
  @Prop() backImage = true;
  @Prop() isBorderDisabled?: boolean;
  /** Smaller letters for the title. */
  @Prop() isFontSmaller?: boolean;
  @Prop() actionText?: string;
  /** "link" or "button"; any other word gives a button close to the text. */
  @Prop() actionType = 'link';
  /** Shows `descriptionWithLink` in place of the description. */
  @Prop() isDescriptionWithLink = false;
  @Prop() descriptionWithLink: TextRun[] = [];
  /** No space below the card. */
  @Prop() isMarginDisable = false;
  /** Glyph at the top right; the page puts the card away. */
  @Prop() closeIcon?: string;
  /** On phones, the card takes the size of its content. */
  @Prop() disableFixedWidth?: boolean;

  /** The picture was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The detail is the click. */
  @Event() actionClicked!: EventEmitter<MouseEvent>;
  /** A link of the description was tapped; `alt` is its text. */
  @Event() hyperlinkClicked!: EventEmitter<{ event: MouseEvent; item: TextRun; alt: string }>;
  /** The detail is the click. */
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
    const title = titleOf(this.componentText, this.componentTitle);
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
