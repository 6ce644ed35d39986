import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { RowTexts, rowBackground, rowIcon } from '../../shared/row';

/** A payment, an operation or a fund, with its title at the left, and its amount and date at the right. */
@Component({ tag: 'lx-list-item-6', styleUrl: 'lx-list-item-6.scss', shadow: true })
export class LxListItem6 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Line under the title. */
  @Prop() subtitle?: string;
  /** Text at the right, such as an amount. */
  @Prop() value = '';
  /** Line under the value. */
  @Prop() date = '';
  /** Shows `subtitle` and `date` above `title` and `value`. */
  @Prop() textRowsReversed?: boolean;
  /** Shows title and value in a stronger style. */
  @Prop() blackTextsFontStronger?: boolean;
  /** Colour of the value: "green" or "red". */
  @Prop() textRightColor?: string;
  /** Gives the other texts the colour of the value, too. */
  @Prop() changeTextColor?: boolean;
  /** Background: "transparent" or "grey"; white otherwise. */
  @Prop() colorBg?: string;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() icon?: string;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() iconRight?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIonicIcon = true;
  /** Shows the pointer cursor on the whole row and, if the row has an icon, makes the row a button for the keyboard. */
  @Prop() enableAllCardCursorPointer = true;
  /** For a row that opens and closes a section: whether the section is open. */
  @Prop() isExpanded?: boolean;
  /** Indents the texts if there is no left icon. */
  @Prop() isLeftMarginPresent?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the row is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent after `checkEvent` at each tap on the row, not only on the left icon; the detail is the click event. */
  @Event() leftIconSelectedEvent!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  private readonly tap = (event: MouseEvent) => {
    this.checkEvent.emit(event);
    this.leftIconSelectedEvent.emit(event);
  };

  render() {
    const title = this.componentText || this.firstTitle;
    const hasIcon = !!this.iconLeftActive || (!!this.iconRightActive && !!this.iconRight);
    const isButton = this.enableAllCardCursorPointer && hasIcon;
    return (
      <div
        class={{
          item: true,
          [rowBackground(this.colorBg) || 'white']: true,
          padded: !!this.padding,
          tappable: isButton,
          pointer: this.enableAllCardCursorPointer,
          indented: !!this.isLeftMarginPresent && !this.iconLeftActive,
          reversed: !!this.textRowsReversed,
          strong: !!this.blackTextsFontStronger,
          [`${this.textRightColor}-value`]: !!this.textRightColor,
          'one-color': !!this.changeTextColor,
        }}
        title=" "
        onClick={this.tap}
      >
        {this.iconLeftActive && <img class="picture" src={iconUrl(this.icon)} alt="" />}
        <RowTexts host={this.host} isButton={isButton} isExpanded={this.isExpanded}>
          <span class="lines">
            {title && <span class="title">{title}</span>}
            {this.subtitle && <span class="subtitle">{this.subtitle}</span>}
          </span>
          {(this.value || this.date) && (
            <span class="lines right">
              {this.value && <span class="value">{this.value}</span>}
              {this.date && <span class="date">{this.date}</span>}
            </span>
          )}
        </RowTexts>
        {this.iconRightActive && (
          <span class="icon">{rowIcon(this.isIonicIcon && this.iconRight, 'var(--invision-check-1)', iconUrl(this.iconRight))}</span>
        )}
      </div>
    );
  }
}
