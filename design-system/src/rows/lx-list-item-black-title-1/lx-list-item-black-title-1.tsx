import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { RowTexts, rowBackground, rowIcon, statusBadge } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** A way to somewhere else, or a setting with its switch: title, up to four lines, and what can be done at the right. */
@Component({ tag: 'lx-list-item-black-title-1', styleUrl: 'lx-list-item-black-title-1.scss', shadow: true })
export class LxListItemBlackTitle1 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Shown after the title between brackets: a count or a chosen value. */
  @Prop() elements?: string;
  /** Text at the right end of the title's line, such as an amount. */
  @Prop() textRight = '';
  /** First line under the title. */
  @Prop() subtitle1?: string;
  /** Second line under the title. */
  @Prop() subtitle2?: string;
  /** Third line under the title. */
  @Prop() subtitle3?: string;
  /** Fourth line under the title; with all four the badge stands beside them. */
  @Prop() subtitle4?: string;
  /** Cuts the first subtitle after two lines in place of four. */
  @Prop() isEllipsisTwoLinePresent?: boolean;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** More space above and below, and a bigger left icon. */
  @Prop() claimNewDimension = false;
  /** Round corners. */
  @Prop() isRoundBorder = false;
  /** The row belongs to another one: its background comes from the style. */
  @Prop() nested = false;
  /** "transparent" or "grey"; white otherwise. */
  @Prop() colorBg?: string;
  /** The row is dimmed and answers to nothing. */
  @Prop() disabled = false;
  /** The whole row invites a tap. */
  @Prop() pointer = false;
  /** The row doesn't invite a tap, whatever it shows. */
  @Prop() unclickable?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() iconLeft?: string;
  /** Shows the right icon. */
  @Prop() iconRight = true;
  /** The right icon is a font icon. */
  @Prop() iconActive?: boolean;
  /** Name of the right icon. */
  @Prop() icon?: string;
  /** Whether the row has opened what follows it, where it opens something. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge; the row writes one when there is none. */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** The colour that the row writes is "green" in place of "white". */
  @Prop() badgeStatus?: boolean;
  /** Shows the switch. */
  @Prop() toggleActive?: boolean;
  /** Shows the slim switch. */
  @Prop() customToggleActive?: boolean;
  /** The switch is on; the row writes it. */
  @Prop({ mutable: true }) status = true;
  /** Shows the tooltip. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while it is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while it is closed. */
  @Prop() iconTwo?: string;
  /** The tooltip opens nothing: a tap on it sends `iconTap`. */
  @Prop() isEmitOnTooltipDifferent = false;

  /** The row was tapped, but for its tooltip; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The switch was turned; the detail is its new state. */
  @Event() statusUpdate!: EventEmitter<boolean>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  componentWillRender() {
    this.badgeBgColor ||= this.badgeStatus ? 'green' : 'white';
  }

  // The page may have turned a switch back that the browser shows turned already.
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
    const title = titleOf(this.componentText, this.firstTitle);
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
