import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { cleanMarkup } from '../../shared/markup';

/** A hint or a notice: a picture, two texts and at most one action. */
@Component({ tag: 'lx-suggestion-card', styleUrl: 'lx-suggestion-card.scss', shadow: true })
export class LxSuggestionCard {
  /** First text; it may hold markup, whose `part` names the page can style. */
  @Prop() description?: string;
  /** Second text, smaller; it may hold markup too. */
  @Prop() alert?: string;
  /** Name of the picture. */
  @Prop() icon?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Name of the glyph before the link. */
  @Prop() icon2?: string;
  /** Text of the link. */
  @Prop() text?: string;
  /** Shows the link, with its glyph. */
  @Prop() linkPresent?: boolean;
  /** White ground; grey otherwise. */
  @Prop() whiteBackground?: boolean;
  /** On large screens too, the card is as wide as its place. */
  @Prop() noWidthLimit?: boolean;
  /** Cuts the second text after four lines. */
  @Prop() isEllipsisActive = true;
  /** Cuts the first text after four lines. */
  @Prop() isEllipsisActiveOnDescription = true;
  /** Shows the link, underlined. */
  @Prop() isLinkUnderline?: boolean;
  /** Shows a glyph at the right. */
  @Prop() iconRightPresence?: boolean;
  /** Name of that glyph. */
  @Prop() iconTopRight?: string;
  /** Shows the button. */
  @Prop() buttonActive?: boolean;
  /** Text of the button. */
  @Prop() textButton?: string;
  /** The picture invites a tap. */
  @Prop() pointer = true;

  /** The card or its link was tapped; the detail is the click, or the event of the link with a glyph. */
  @Event() checkEvent!: EventEmitter<Event>;
  /** The button was tapped; the detail is the click. */
  @Event({ composed: false }) buttonEvent!: EventEmitter<MouseEvent>;

  private readonly pressButton = (event: MouseEvent) => {
    event.stopPropagation();
    this.buttonEvent.emit(event);
  };

  private renderTexts() {
    return (
      <div
        id="texts"
        class={{ texts: true, centred: !!this.icon && !this.alert }}
        style={{ marginLeft: this.icon ? '16px' : '0px', marginRight: this.iconRightPresence ? '16px' : '0px' }}
        onClick={this.checkEvent.emit}
      >
        {this.description && (
          <div class={{ description: true, cut: this.isEllipsisActiveOnDescription }} innerHTML={cleanMarkup(this.description)} />
        )}
        {this.alert && <div class={{ alert: true, cut: this.isEllipsisActive }} innerHTML={cleanMarkup(this.alert)} />}
      </div>
    );
  }

  /** With more than one of them asked for, there is none. */
  private renderAction() {
    const { linkPresent, isLinkUnderline, buttonActive } = this;
    if ([linkPresent, isLinkUnderline, buttonActive].filter(Boolean).length !== 1) return;
    if (linkPresent) {
      return (
        <lx-link-with-icon
          iconsize
          componentText={this.text}
          icon={this.icon2}
          onCheckEvent={this.checkEvent.emit}
          onTextEvent={this.checkEvent.emit}
        />
      );
    }
    if (isLinkUnderline) {
      return (
        <button type="button" class="link" onClick={this.checkEvent.emit}>
          {` ${this.text ?? ''} `}
        </button>
      );
    }
    return <lx-primary-button big outlineButton padding={false} text={this.textButton} onClick={this.pressButton} />;
  }

  render() {
    return (
      <div class={{ card: true, limited: !this.noWidthLimit, unlimited: !!this.noWidthLimit, short: !!this.buttonActive }}>
        <div class={{ ground: true, padded: !!this.padding, white: !!this.whiteBackground }}>
          <div class="row top-xs">
            {this.icon && <img class={{ pointer: this.pointer }} src={iconUrl(this.icon)} alt="" onClick={this.checkEvent.emit} />}
            {this.renderTexts()}
            {this.iconRightPresence && (
              <button type="button" class="right" aria-labelledby="texts" onClick={this.checkEvent.emit}>
                <lx-ionicon name={this.iconTopRight} size="24px" />
              </button>
            )}
          </div>
          {this.renderAction()}
        </div>
      </div>
    );
  }
}
