import { Component, Element, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { ownTap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts, badgeButton, iconButton } from '../../shared/row';

/** An option to choose, with its terms. */
@Component({ tag: 'lx-negotiation-recap', styleUrl: 'lx-negotiation-recap.scss', shadow: true })
export class LxNegotiationRecap {
  @Prop() badgeActive?: boolean;
  @Prop() badgeTitle?: string;
  @Prop() colorBadge?: string;
  /** Name of a picture in the badge. */
  @Prop() iconBadge?: string;
  /** Shows a check box in place of the right icon. */
  @Prop() isIconCheckbox?: boolean;
  @Prop() textTitle = '';
  /** Line under the title. */
  @Prop() firstTitleSubtitle = '';
  @Prop() textDescription = '';
  /** Line under the description. */
  @Prop() firstTextDescriptionSubtitle = '';
  @Prop({ mutable: true }) checked?: boolean;
  /** Disables the check box. */
  @Prop() disabled = false;
  /** Adds round corners, a shadow, and space around the card. */
  @Prop() cardActive = true;
  /** Shows the right icon beside a badge. Without a badge, the icon is always shown. */
  @Prop() isRightIconPresent = true;
  /** Makes the card look tappable, and its texts a button. */
  @Prop() enableAllCardCursorPointer?: boolean;
  /** Name of the right icon beside a badge, from the icon font. */
  @Prop() topRightIcon = 'ios-more';

  /** Sent when the check box is checked or unchecked; the detail is its new state. */
  @Event() booleanCheck!: EventEmitter<boolean>;
  /** Sent when the check box is checked or unchecked, after `booleanCheck`; the detail is its new state. */
  @Event() lxClick!: EventEmitter<boolean>;
  /** Sent when the badge is tapped; the detail is the click event. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the card is tapped, but not on its badge; the detail is the click event. */
  @Event() emitCardClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  private box?: HTMLInputElement;

  // The box always shows `checked`, even if the page resets it right after a tap.
  componentDidRender() {
    if (this.box) this.box.checked = !!this.checked;
  }

  /** Always returns false, even after the check box has been used. */
  @Method()
  async isDirty(): Promise<boolean> {
    return false;
  }

  /** Always returns true, even after the check box has been used. */
  @Method()
  async isPristine(): Promise<boolean> {
    return true;
  }

  private readonly toggle = () => {
    const isChecked = (this.checked = !this.checked);
    this.booleanCheck.emit(isChecked);
    this.lxClick.emit(isChecked);
  };

  private renderControl() {
    const { badgeActive, disabled, topRightIcon } = this;
    if (this.isIconCheckbox) {
      return (
        <span class="control">
          <input type="checkbox" disabled={disabled} aria-labelledby="title" ref={(box) => (this.box = box)} onClick={this.toggle} />
        </span>
      );
    }
    const glyph = badgeActive ? this.isRightIconPresent && topRightIcon : 'ios-more';
    return glyph && iconButton(<lx-ionicon name={glyph} color="grey" />, this.textTitle, this.checkEvent.emit, 'control icon');
  }

  private renderBadge() {
    return badgeButton(this.badgeTitle, this.colorBadge, ownTap(this.selectedBadge), { badgeImage: iconUrl(this.iconBadge) });
  }

  render() {
    const { textTitle, firstTitleSubtitle, textDescription, firstTextDescriptionSubtitle, enableAllCardCursorPointer } = this;
    return (
      <div
        class={{ card: true, active: this.cardActive, tappable: !!enableAllCardCursorPointer }}
        title=" "
        onClick={ownTap(this.emitCardClick)}
      >
        {this.badgeActive && this.renderBadge()}
        <RowTexts host={this.host} isButton={!!enableAllCardCursorPointer} description="badge description">
          {textTitle && (
            <span id="title" class="title">
              {textTitle}
            </span>
          )}
          {firstTitleSubtitle && <span class="subtitle">{firstTitleSubtitle}</span>}
        </RowTexts>
        {this.renderControl()}
        {(textDescription || firstTextDescriptionSubtitle) && (
          <div id="description" class="more">
            {textDescription && <p class="description">{textDescription}</p>}
            {firstTextDescriptionSubtitle && <p class="description-subtitle">{firstTextDescriptionSubtitle}</p>}
          </div>
        )}
      </div>
    );
  }
}
