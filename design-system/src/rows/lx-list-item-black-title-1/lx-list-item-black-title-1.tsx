import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { RowTexts, rowBackground, rowIcon, statusBadge } from '../../shared/row';

/** A row that leads to a page, or a setting with a switch: a title, up to four lines below, and a badge and an icon at the right. */
@Component({ tag: 'lx-list-item-black-title-1', styleUrl: 'lx-list-item-black-title-1.scss', shadow: true })
export class LxListItemBlackTitle1 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Text in brackets after the title: a count or a chosen value. */
  @Prop() elements?: string;
  /** Text at the right end of the title's line, such as an amount. */
  @Prop() textRight = '';
  /** First line under the title. */
  @Prop() subtitle1?: string;
  /** Second line under the title. */
  @Prop() subtitle2?: string;
  /** Third line under the title. */
  @Prop() subtitle3?: string;
  /** Fourth line under the title. With all four lines, the badge is beside the first one. */
  @Prop() subtitle4?: string;
  /** Cuts `subtitle1` after two lines rather than four. */
  @Prop() isEllipsisTwoLinePresent?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Adds space around the content, more than `padding` above and below, and enlarges the left icon. */
  @Prop() claimNewDimension = false;
  /** Rounds the corners. */
  @Prop() isRoundBorder = false;
  /** For a row within another one: takes the background from `--lx-list-item-black-title-1-nested-container-background-color`. */
  @Prop() nested = false;
  /** Background: "transparent" or "grey"; white otherwise. */
  @Prop() colorBg?: string;
  /** Dims the row and ignores all taps. */
  @Prop() disabled = false;
  /** Makes the whole row a button, even without a right icon. Has no effect on a row with a switch. */
  @Prop() pointer = false;
  /** Keeps the row from being a button, even with `pointer` or a right icon. Taps are still reported. */
  @Prop() unclickable?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() iconLeft?: string;
  /** Shows the right icon. */
  @Prop() iconRight = true;
  /** Whether the right icon comes from the icon font. */
  @Prop() iconActive?: boolean;
  /** Name of the right icon. */
  @Prop() icon?: string;
  /** For a row that opens and closes a section: whether the section is open. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. If empty, the row sets it: to "green" with `badgeStatus`, otherwise to "white". */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** Makes the row set an empty `badgeBgColor` to "green" rather than "white". */
  @Prop() badgeStatus?: boolean;
  /** Shows the switch. */
  @Prop() toggleActive?: boolean;
  /** Shows the slim switch. */
  @Prop() customToggleActive?: boolean;
  /** Whether the switch is on. A tap on the switch changes this, and so does a tap on a right icon that isn't from the icon font. */
  @Prop({ mutable: true }) status = true;
  /** Shows the tooltip. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** Makes the tooltip send `iconTap` instead of opening. */
  @Prop() isEmitOnTooltipDifferent = false;

  /** Sent when the row is tapped anywhere but on its tooltip; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when a tap has changed `status`; the detail is its new value. */
  @Event() statusUpdate!: EventEmitter<boolean>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  componentWillRender() {
    this.badgeBgColor ||= this.badgeStatus ? 'green' : 'white';
  }

  // Sets the switches after each rendering: the browser has turned a tapped switch, but the page may have reset `status`.
  componentDidRender() {
    for (const each of this.host.shadowRoot!.querySelectorAll<HTMLInputElement>('.switch')) each.checked = this.status;
  }

  private readonly tap = (event: MouseEvent) => {
    if (this.disabled) event.stopPropagation();
    else if (!(event.target as Element).closest('lx-tooltip')) this.checkEvent.emit(event);
  };

  private readonly turn = () => {
    this.status = !this.status;
    this.statusUpdate.emit(this.status);
  };

  private renderTitle(title?: string) {
    const label = (
      <span class="title">
        {title}
        {this.elements && [' ', <span class="elements">({this.elements})</span>]}
      </span>
    );
    return this.textRight ? (
      <span class="line">
        {label}
        <span class="right">{this.textRight}</span>
      </span>
    ) : (
      label
    );
  }

  private renderSwitch(look: string, title?: string) {
    return <input type="checkbox" role="switch" class={`switch ${look}`} aria-label={title} disabled={this.disabled} onClick={this.turn} />;
  }

  private renderRightIcon() {
    return (
      <span class="icon">
        {this.icon && (this.iconActive ? rowIcon(this.icon, '#6e6f71', '') : <img src={iconUrl(this.icon)} alt="" onClick={this.turn} />)}
      </span>
    );
  }

  render() {
    const title = this.componentText || this.firstTitle;
    const subtitles = [this.subtitle1, this.subtitle2, this.subtitle3, this.subtitle4];
    const hasSwitch = !!(this.toggleActive || this.customToggleActive);
    const isButton = !hasSwitch && !this.unclickable && (this.pointer || (this.iconRight && !!this.icon));
    return (
      <div
        class={{
          item: true,
          padded: !!this.padding,
          claim: this.claimNewDimension,
          round: this.isRoundBorder,
          [this.nested ? 'nested' : rowBackground(this.colorBg)]: true,
          tappable: isButton && !this.disabled,
          switchable: hasSwitch,
          disabled: this.disabled,
          detailed: subtitles.some(Boolean),
          full: subtitles.every(Boolean),
          split: hasSwitch ? subtitles.some(Boolean) : !!this.badgeActive && subtitles.every(Boolean),
        }}
        title=" "
        aria-disabled={this.disabled ? 'true' : undefined}
        onClick={this.tap}
      >
        {this.iconLeftActive && <img class="picture" src={iconUrl(this.iconLeft)} alt="" />}
        <RowTexts host={this.host} hasBadge={this.badgeActive} isButton={isButton} isDisabled={this.disabled} isExpanded={this.isExpanded}>
          {this.renderTitle(title)}
          {subtitles.some(Boolean) && (
            <span class="subtitles">
              {subtitles.map(
                (text, at) => text && <span class={{ [`subtitle-${at + 1}`]: true, short: !!this.isEllipsisTwoLinePresent }}>{text}</span>,
              )}
            </span>
          )}
        </RowTexts>
        {this.badgeActive && statusBadge(this.badgetitle, this.badgeBgColor)}
        {this.toggleActive && this.renderSwitch('', title)}
        {this.customToggleActive && this.renderSwitch('slim', title)}
        {this.tooltipActive && helpTooltip(this)}
        {this.iconRight && this.renderRightIcon()}
      </div>
    );
  }
}
