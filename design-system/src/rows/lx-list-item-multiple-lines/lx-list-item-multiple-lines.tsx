import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { rowBackground, rowIcon } from '../../shared/row';

/** Matches 16 digits or slashes in a row, such as a long contract number, which takes more than half of a phone's width. */
const LONG_NUMBER = /[\d/]{16}/;

/** One to three values side by side, each under its title. */
@Component({ tag: 'lx-list-item-multiple-lines', styleUrl: 'lx-list-item-multiple-lines.scss', shadow: true })
export class LxListItemMultipleLines {
  /** Shows the first column. */
  @Prop() columnOne?: boolean;
  /** Title of the first column. */
  @Prop() titlefirstColumn?: string;
  /** Value of the first column. */
  @Prop() contribution?: string;
  /** Line under the first value. */
  @Prop() subtitleFirstColumn = '';
  /** CSS colour of the first title. */
  @Prop() firstColumnTitleColor?: string;
  /** CSS colour of the first value. */
  @Prop() firstColumnContributionColor?: string;
  /** CSS colour of the line under the first value. */
  @Prop() firstColumnSubtitleColor?: string;
  /** Shows the second column. */
  @Prop() columnTwo?: boolean;
  /** Title of the second column. */
  @Prop() titleSecondColumn?: string;
  /** Value of the second column. */
  @Prop() date?: string;
  /** Line under the second value. */
  @Prop() subtitleSecondColumn = '';
  /** CSS colour of the second title. */
  @Prop() secondColumnTitleColor?: string;
  /** CSS colour of the second value. */
  @Prop() secondColumnContributionColor?: string;
  /** CSS colour of the line under the second value. */
  @Prop() secondColumnSubtitleColor?: string;
  /** Shows the third column; the row then has neither icons nor tooltip. */
  @Prop() columnThree?: boolean;
  /** Title of the third column. */
  @Prop() titleThirdColumn?: string;
  /** Value of the third column. */
  @Prop() contributionSecondColumn?: string;
  /** Line under the third value. */
  @Prop() subtitleThirdColumn = '';
  /** CSS colour of the third title. */
  @Prop() thirdColumnTitleColor?: string;
  /** CSS colour of the third value. */
  @Prop() thirdColumnContributionColor?: string;
  /** CSS colour of the line under the third value. */
  @Prop() thirdColumnSubtitleColor?: string;
  /** Shows the values in a smaller font. */
  @Prop() isTextSmaller?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Background: "transparent" or "grey"; white otherwise. */
  @Prop() colorBg?: string;
  /** Shows the icons above the first two columns. */
  @Prop() iconTop?: boolean;
  /** Name of the icon above the first column. */
  @Prop() iconTop1?: string;
  /** Name of the icon above the second column. */
  @Prop() iconTop2?: string;
  /** Shows the right icon. */
  @Prop() iconActive?: boolean;
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() icon?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIonicIcon = true;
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

  /** Sent when an icon is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  private columns() {
    return [
      {
        isShown: this.columnOne,
        icon: this.iconTop1,
        title: [this.titlefirstColumn, this.firstColumnTitleColor],
        value: [this.contribution, this.firstColumnContributionColor],
        subtitle: [this.subtitleFirstColumn, this.firstColumnSubtitleColor],
      },
      {
        isShown: this.columnTwo,
        icon: this.iconTop2,
        title: [this.titleSecondColumn, this.secondColumnTitleColor],
        value: [this.date, this.secondColumnContributionColor],
        subtitle: [this.subtitleSecondColumn, this.secondColumnSubtitleColor],
      },
      {
        isShown: this.columnThree,
        title: [this.titleThirdColumn, this.thirdColumnTitleColor],
        value: [this.contributionSecondColumn, this.thirdColumnContributionColor],
        subtitle: [this.subtitleThirdColumn, this.thirdColumnSubtitleColor],
      },
    ].filter(({ isShown }) => isShown);
  }

  private renderIcon(name: string | undefined, icon: Element) {
    return (
      <button type="button" class="icon" aria-label={name} onClick={this.checkEvent.emit}>
        {icon}
      </button>
    );
  }

  render() {
    const columns = this.columns();
    return (
      <div class={{ item: true, [rowBackground(this.colorBg) || 'white']: true, padded: !!this.padding }}>
        <div class={{ columns: true, three: !!this.columnThree, small: !!this.isTextSmaller }}>
          {columns.map(({ icon, title, value, subtitle }) => (
            <div class="column">
              {this.iconTop && !this.columnThree && icon && this.renderIcon(title[0], <img src={iconUrl(icon)} alt="" />)}
              <p class="title" style={{ color: title[1] }}>
                {title[0]}
              </p>
              <div>
                <p class={{ value: true, long: LONG_NUMBER.test(value[0] ?? '') }} style={{ color: value[1] }}>
                  {value[0]}
                </p>
                {subtitle[0] && (
                  <p class="subtitle" style={{ color: subtitle[1] }}>
                    {subtitle[0]}
                  </p>
                )}
              </div>
            </div>
          ))}
        </div>
        {this.iconActive &&
          !this.columnThree &&
          this.renderIcon(
            columns[0]?.title[0],
            rowIcon(this.isIonicIcon && this.icon, 'var(--color-brand-primary-01)', iconUrl(this.icon)),
          )}
        {this.tooltipActive && !this.columnThree && helpTooltip(this)}
      </div>
    );
  }
}
