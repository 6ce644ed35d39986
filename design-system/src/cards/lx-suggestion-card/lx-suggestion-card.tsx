import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { cleanMarkup } from '../../shared/markup';

/** A hint or a notice, with a picture, two texts and at most one action. */
@Component({ tag: 'lx-suggestion-card', styleUrl: 'lx-suggestion-card.scss', shadow: true })
export class LxSuggestionCard {
  /** First text. It may contain markup, whose `part` names the page can style. */
  @Prop() description?: string;
  /** Second text, smaller than `description`. It may contain markup. */
  @Prop() alert?: string;
  /** Name of the picture. */
  @Prop() icon?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Name of the link's icon in the icon font. */
  @Prop() icon2?: string;
  /** Text of the link. */
  @Prop() text?: string;
  /** Shows the link with an icon. */
  @Prop() linkPresent?: boolean;
  /** Makes the background white instead of grey. */
  @Prop() whiteBackground?: boolean;
  /** Lets the card use the full width on large screens, too. */
  @Prop() noWidthLimit?: boolean;
  /** Cuts the second text after four lines. */
  @Prop() isEllipsisActive = true;
  /** Cuts the first text after four lines. */
  @Prop() isEllipsisActiveOnDescription = true;
  /** Shows the link underlined and without an icon. */
  @Prop() isLinkUnderline?: boolean;
  /** Shows an icon at the right. */
  @Prop() iconRightPresence?: boolean;
  /** Name of the right icon in the icon font. */
  @Prop() iconTopRight?: string;
  /** Shows the button. */
  @Prop() buttonActive?: boolean;
  /** Text of the button. */
  @Prop() textButton?: string;
  /** Shows that the picture can be tapped. */
  @Prop() pointer = true;

  /**
   * Sent when the picture, the texts, the right icon or the link is tapped. The detail is the click event or, for a link with an icon, the
   * link's event.
   */
  @Event() checkEvent!: EventEmitter<Event>;
  /** Sent when the button is tapped; the detail is the click event. */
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

  /** Renders the link or the button. Shows none of them if the page requests more than one. */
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
