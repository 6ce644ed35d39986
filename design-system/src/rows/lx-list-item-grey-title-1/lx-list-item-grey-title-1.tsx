import { Component, Element, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { NameBox, RowTexts, initials, rowBackground, rowIcon, statusBadge } from '../../shared/row';
import { addressText } from '../../shared/text-runs';

const textOf = (event: UIEvent) => (event.target as HTMLInputElement).value;
const capital = (text?: string) => (text ?? '').charAt(0).toUpperCase();

/** A value under its label, for contract details, figures and contacts. The value can be an input field. */
@Component({ tag: 'lx-list-item-grey-title-1', styleUrl: 'lx-list-item-grey-title-1.scss', shadow: true })
export class LxListItemGreyTitle1 {
  /** Value under the label. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text shown in place of the value in `title`. */
  @Prop() componentText?: string;
  /** Label above the value. */
  @Prop() subtitle?: string;
  /** Short status beside the label. */
  @Prop() verificationText = '';
  /** Shows the status in green rather than red. */
  @Prop() isTextVerified = true;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Background: "transparent" or "grey"; white otherwise. */
  @Prop() colorBg?: string;
  /** Shows the left picture. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() icon?: string;
  /** Takes the icons from the URLs in `leftIcon` and `rightIcon`. */
  @Prop() isIconWithOutPath?: boolean;
  /** URL of the left icon. */
  @Prop() leftIcon?: string;
  /** Shows the big picture at the left. */
  @Prop() imageBigSize?: boolean;
  /** URL of the big picture; if empty, the icon `icon2` is shown. With `isIconWithOutPath`, the big picture stays empty. */
  @Prop() leftImgBigSize = '';
  /** Shows the initials at the left. */
  @Prop() isNameBox?: boolean;
  /** The initials. The row cuts each text to its first letter, as a capital. This changes the page's own object, unless that is frozen. */
  @Prop() nameBox: NameBox = { firstLetter: '', secondLetter: '', isBoxRed: true };
  /** Makes the row higher, and narrower than the page on larger screens. With `isIconWithOutPath`, the left icon is bigger, too. */
  @Prop() isLeftIconBig = false;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** Shows `icon1`, from the icon font, as the right icon. */
  @Prop() ionicIcon?: boolean;
  /** Name of the right icon in the icon font. */
  @Prop() icon1?: string;
  /** Name of the right icon. */
  @Prop() icon2?: string;
  /** URL of the right icon. */
  @Prop() rightIcon?: string;
  /** Has an effect only with `disableCursorPointer`: the row is then no button, even if it has a right icon. */
  @Prop() isRightIconStill?: boolean;
  /** For a row that opens and closes a section: whether the section is open. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. If empty, the row sets it to "green". */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** Shows the value in an input field. */
  @Prop() isTitleEditable = false;
  /** Type of the input field. "password" also hides a value that isn't in an input field. */
  @Prop() inputType = 'text';
  /** Text typed into the input field, updated each time a key is released. A text set by the page isn't shown in the field. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Marks the text of the input field as wrong. */
  @Prop() formHasError = false;
  /** Uses the style of the loyalty pages: stronger texts, with a line below. */
  @Prop() isLoyaltyConfiguration = false;
  /** Removes the pointer cursor. The row is then a button only if it has a right icon, and `isRightIconStill` isn't set. */
  @Prop() disableCursorPointer = false;

  /** Sent when the row is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when a key is released in the input field; the detail is the field's text. */
  @Event() titleUpdated!: EventEmitter<string>;
  /** Sent after `titleUpdated`, once `ngModelVar` holds the text; the detail is the text. */
  @Event() update!: EventEmitter<string>;
  /** Sent when the input field loses the focus; the detail is the field's text. */
  @Event() newTitle!: EventEmitter<string>;

  @Element() host!: HTMLElement;

  private field?: HTMLInputElement;

  componentWillRender() {
    this.badgeBgColor ||= 'green';
  }

  /** Moves the focus to the input field, if the row has one. */
  @Method()
  async focusOnContentEditable(): Promise<void> {
    this.field?.focus();
  }

  /** Sets the text of the input field, if the row has one. Sends no event, and leaves `ngModelVar` as it is. */
  @Method()
  async updateEditableTextValue(text: string): Promise<void> {
    if (this.field) this.field.value = text;
  }

  private readonly readField = (event: KeyboardEvent) => {
    const text = textOf(event);
    this.titleUpdated.emit(text);
    this.ngModelVar = text;
    this.update.emit(text);
  };

  private renderPicture() {
    if (this.imageBigSize) {
      return <img class="picture big" src={this.isIconWithOutPath ? '' : this.leftImgBigSize || iconUrl(this.icon2)} alt="" />;
    }
    if (this.isNameBox) {
      const nameBox: Partial<NameBox> = this.nameBox ?? {};
      const letters = { firstLetter: capital(nameBox.firstLetter), secondLetter: capital(nameBox.secondLetter) };
      if (!Object.isFrozen(nameBox)) Object.assign(nameBox, letters);
      return initials({ ...nameBox, ...letters });
    }
    return this.isIconWithOutPath ? (
      <img class={{ picture: true, large: this.isLeftIconBig }} src={this.leftIcon} alt="" />
    ) : (
      <img class="picture" src={iconUrl(this.icon)} alt="" />
    );
  }

  private renderLabel() {
    const label = <span class="subtitle">{this.subtitle}</span>;
    return this.verificationText ? (
      <span class="line">
        {label}
        <span class={{ verification: true, verified: this.isTextVerified }}>{this.verificationText}</span>
      </span>
    ) : (
      label
    );
  }

  private renderTitle() {
    const title = this.componentText || this.firstTitle;
    return this.isTitleEditable ? (
      <input
        class="title"
        type={this.inputType}
        value={title}
        aria-label={this.subtitle || title}
        aria-invalid={String(this.formHasError)}
        ref={(field) => (this.field = field)}
        onKeyUp={this.readField}
        onBlur={(event) => this.newTitle.emit(textOf(event))}
      />
    ) : (
      <span class="title">{this.inputType === 'password' ? title?.replace(/./g, '•') : addressText(title)}</span>
    );
  }

  render() {
    const isButton = !this.isTitleEditable && (!this.disableCursorPointer || (!!this.iconRightActive && !this.isRightIconStill));
    return (
      <div
        class={{
          item: true,
          padded: !!this.padding,
          [rowBackground(this.colorBg)]: true,
          tappable: isButton,
          still: this.disableCursorPointer,
          high: this.isLeftIconBig,
          loyalty: this.isLoyaltyConfiguration,
        }}
        title=" "
        onClick={this.checkEvent.emit}
      >
        {this.iconLeftActive && this.renderPicture()}
        <RowTexts host={this.host} hasBadge={this.badgeActive} isButton={isButton} isExpanded={this.isExpanded}>
          {this.renderLabel()}
          {this.renderTitle()}
        </RowTexts>
        {this.badgeActive && statusBadge(this.badgetitle, this.badgeBgColor)}
        {this.iconRightActive && (
          <span class="icon">
            {rowIcon(
              this.ionicIcon && this.icon1,
              'rgba(21, 24, 26, 0.6)',
              (this.isIconWithOutPath && this.rightIcon) || iconUrl(this.icon2),
            )}
          </span>
        )}
      </div>
    );
  }
}
