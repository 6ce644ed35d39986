import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { textButton } from '../../shared/text-runs';
import { words } from '../../shared/words';

/** Part of the text of a notice. */
export interface NoticePart {
  text: string;
  isClickable?: boolean;
}

/** A notice in the page that can be closed, with an optional link in a second row. */
@Component({ tag: 'lx-notifications-box', styleUrl: 'lx-notifications-box.scss', shadow: true })
export class LxNotificationsBox {
  /** Text of the notice. */
  @Prop() text?: string;
  /** Text of the notice in parts, some of which can be clickable; only used with `useTextArray`. */
  @Prop() textArray: NoticePart[] = [];
  /** Shows `textArray` instead of `text`. */
  @Prop() useTextArray?: boolean;
  /** Second text. */
  @Prop() subtitle?: string;
  /** Text of the link. */
  @Prop() link?: string;
  /** Name of the close button's icon, from the icon font; without it, the notice can't be closed. */
  @Prop() icon?: string;
  /** Name of the icon at the left. */
  @Prop() iconLeft?: string;
  /** Name of the link's icon, from the icon font; without it, the link isn't shown. */
  @Prop() icon1?: string;
  /** Adds space around the notice. */
  @Prop() padding?: boolean;
  /** CSS colour behind the notice. */
  @Prop() boxColor?: string;
  /** CSS colour behind the link. */
  @Prop() secondBoxColor?: string;
  /** CSS colour of the texts. */
  @Prop() textColor?: string;
  /** CSS colour of the close button's icon. */
  @Prop() iconColor?: string;
  /** Whether the link lies on a dark colour. */
  @Prop() linkWithIconWhite?: boolean;
  /** Shows `text` in bold. */
  @Prop() titleBold?: boolean;

  /** Sent when the left icon or the link is tapped; the detail is the icon's click event or the event of the link element. */
  @Event() checkEvent!: EventEmitter<Event>;
  /** Sent when the notice is closed. */
  @Event() remove!: EventEmitter<void>;
  /** Sent when a clickable part of the text is tapped; the detail is that part. */
  @Event() textEmitter!: EventEmitter<NoticePart>;

  /** Despite its name, true while the notice is shown. */
  @State() private hideNotification = true;

  private readonly close = () => {
    this.remove.emit();
    this.hideNotification = false;
  };

  private renderPart(part: NoticePart) {
    return part.isClickable ? textButton(part.text, () => this.textEmitter.emit(part)) : part.text;
  }

  private renderNotice() {
    return (
      <div class={{ notice: true, detailed: !!this.subtitle }} style={{ background: this.boxColor }}>
        {this.iconLeft && (
          <button type="button" class="left" aria-labelledby="text" onClick={this.checkEvent.emit}>
            <img src={iconUrl(this.iconLeft)} alt="" />
          </button>
        )}
        <div class="texts">
          <p id="text" class={{ bold: !!this.titleBold && !this.useTextArray }} style={{ color: this.textColor }}>
            {this.useTextArray ? this.textArray?.map((part) => this.renderPart(part)) : this.text}
          </p>
          {this.subtitle && (
            <p class="subtitle" style={{ color: this.textColor }}>
              {this.subtitle}
            </p>
          )}
        </div>
        {this.icon && (
          <button type="button" class="close" aria-label={words.close} onClick={this.close}>
            <lx-ionicon name={this.icon} size="24px" color={this.iconColor} />
          </button>
        )}
      </div>
    );
  }

  private renderLink() {
    return (
      <div class="link" style={{ background: this.secondBoxColor }}>
        <lx-link-with-icon
          componentText={this.link}
          icon={this.icon1}
          background={this.linkWithIconWhite}
          iconsize
          padding={false}
          onCheckEvent={this.checkEvent.emit}
          onTextEvent={this.checkEvent.emit}
        />
      </div>
    );
  }

  render() {
    return (
      <div>
        {this.hideNotification && (
          <div class={{ box: true, padded: !!this.padding }}>
            {this.renderNotice()}
            {this.link && this.icon1 && this.renderLink()}
          </div>
        )}
      </div>
    );
  }
}
