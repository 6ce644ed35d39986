import { Component, Element, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { NameBox, RowTexts, initials, rowBackground, rowIcon, statusBadge } from '../../shared/row';
import { titleOf } from '../../shared/text';
import { addressText } from '../../shared/text-runs';

const textOf = (event: UIEvent) => (event.target as HTMLInputElement).value;
const capital = (text?: string) => (text ?? '').charAt(0).toUpperCase();

/** A value under its label: the row of contract details, figures and contacts. Its title may be a field to fill in. */
@Component({ tag: 'lx-list-item-grey-title-1', styleUrl: 'lx-list-item-grey-title-1.scss', shadow: true })
export class LxListItemGreyTitle1 {
  /** The value. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** The label above the title. */
  @Prop() subtitle?: string;
  /** Short status beside the label. */
  @Prop() verificationText = '';
  /** The status is good news. */
  @Prop() isTextVerified = true;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** "transparent" or "grey"; white otherwise. */
  @Prop() colorBg?: string;
  /** Shows the left picture. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() icon?: string;
  /** Takes the icons from `leftIcon` and `rightIcon`. */
  @Prop() isIconWithOutPath?: boolean;
  /** Address of the left icon. */
  @Prop() leftIcon?: string;
  /** Shows the big picture at the left. */
  @Prop() imageBigSize?: boolean;
  /** Address of the big picture; without it the picture is the icon `icon2`. */
  @Prop() leftImgBigSize = '';
  /** Shows the initials at the left. */
  @Prop() isNameBox?: boolean;
  /** The initials; the row cuts each to one capital. */
  @Prop() nameBox: NameBox = { firstLetter: '', secondLetter: '', isBoxRed: true };
  /** Layout of a short, high row with a bigger left icon. */
  @Prop() isLeftIconBig = false;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** The right icon is the font icon `icon1`. */
  @Prop() ionicIcon?: boolean;
  /** Name of the right font icon. */
  @Prop() icon1?: string;
  /** Name of the right icon. */
  @Prop() icon2?: string;
  /** Address of the right icon. */
  @Prop() rightIcon?: string;
  /** The right icon does nothing. */
  @Prop() isRightIconStill?: boolean;
  /** Whether the row has opened what follows it, where it opens something. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge; the row writes "green" when there is none. */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** The title is an input field. */
  @Prop() isTitleEditable = false;
  /** Type of that field; "password" also hides a title that is not a field. */
  @Prop() inputType = 'text';
  /** Text of the field after each key. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Shows the field's text as wrong. */
  @Prop() formHasError = false;
  /** Look of the loyalty pages: stronger texts over a line. */
  @Prop() isLoyaltyConfiguration = false;
  /** No pointer: unless its right icon does something, the row reacts to nothing. */
  @Prop() disableCursorPointer = false;

  /** The row was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** A key was released in the field; the detail is its text. */
  @Event() titleUpdated!: EventEmitter<string>;
  /** As `titleUpdated`, once `ngModelVar` holds the text. */
  @Event() update!: EventEmitter<string>;
  /** The field was left; the detail is its text. */
  @Event() newTitle!: EventEmitter<string>;

  @Element() host!: HTMLElement;

  private field?: HTMLInputElement;

  componentWillRender() {
    this.badgeBgColor ||= 'green';
  }

  /** Puts the focus into the field of an editable title. */
  @Method()
  async focusOnContentEditable(): Promise<void> {
    this.field?.focus();
  }

  /** Writes into the field of an editable title, without any event. */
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
    const title = titleOf(this.componentText, this.firstTitle);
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
