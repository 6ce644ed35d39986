import { Component, Element, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { tap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts, badgeButton, iconButton } from '../../shared/row';

/** One item of a choice, with its terms. */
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
  /** The check box takes no taps. */
  @Prop() disabled = false;
  /** Round corners, a shadow, and space around the card. */
  @Prop() cardActive = true;
  /** Shows the right icon beside a badge; without a badge, it always shows. */
  @Prop() isRightIconPresent = true;
  /** The card invites a tap. */
  @Prop() enableAllCardCursorPointer?: boolean;
  /** Name of the glyph beside a badge. */
  @Prop() topRightIcon = 'ios-more';

  /** The card was chosen, or is no longer. */
  @Event() booleanCheck!: EventEmitter<boolean>;
  /** The same, after `booleanCheck`. */
  @Event() lxClick!: EventEmitter<boolean>;
  /** The badge was tapped; the detail is the click, as in the events below. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; `emitCardClick` follows. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The card was tapped anywhere but on its badge. */
  @Event() emitCardClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  private box?: HTMLInputElement;

  // The page may have taken back a tick that the browser shows already.
  componentDidRender() {
    if (this.box) this.box.checked = !!this.checked;
  }

  /** Always false: the page keeps the choice. */
  @Method()
  async isDirty(): Promise<boolean> {
    return false;
  }

  /** Always true. */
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
    return glyph && iconButton(<lx-ionicon name={glyph} color="grey" />, this.textTitle, tap(this.checkEvent), 'control icon');
  }

  private renderBadge() {
    return badgeButton(this.badgeTitle, this.colorBadge, tap(this.selectedBadge, { stop: true }), { badgeImage: iconUrl(this.iconBadge) });
  }

  render() {
    const { textTitle, firstTitleSubtitle, textDescription, firstTextDescriptionSubtitle, enableAllCardCursorPointer } = this;
    return (
      <div
        class={{ card: true, active: this.cardActive, tappable: !!enableAllCardCursorPointer }}
        title=" "
        onClick={tap(this.emitCardClick, { stop: true })}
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
