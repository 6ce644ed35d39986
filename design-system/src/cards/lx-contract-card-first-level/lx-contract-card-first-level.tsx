import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink, ownTap } from '../../shared/events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';

interface CardButton {
  /** A link that replaces the button on large screens. */
  linkWithIcon?: { active?: boolean; text?: string; icon?: string };
  primaryButton?: { active?: boolean; text?: string; disabled?: boolean };
}

/** A contract, an annuity, a claim or a file in a list, with its actions. */
@Component({ tag: 'lx-contract-card-first-level', styleUrl: 'lx-contract-card-first-level.scss', shadow: true })
export class LxContractCardFirstLevel {
  /**
   * Buttons of a large card, which shows only the first two. When the card loads, it removes the others from this object, unless the object
   * is frozen.
   */
  @Prop() ctaConfiguration: { buttons?: CardButton[] } = {};
  /** Shows the buttons of `ctaConfiguration` in place of the quick action. */
  @Prop() isLarge = false;
  /** Shows the card in lighter colours, without badge and details. */
  @Prop() isGhost = false;
  /** Gives the card a shadow. */
  @Prop() borderPresence = true;
  /** Shows a tooltip in place of the right icon; `iconRight` must be set, too. */
  @Prop() isTooltipPresent = false;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Adds space around the card. */
  @Prop() margin = true;
  /** Gives the card round corners, and shows its actions. */
  @Prop() cardActive = true;
  /** Name of the picture at the left. */
  @Prop() icon?: string;
  /** Title of the card. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Line above the title. */
  @Prop() numberPolicy?: string;
  /** Name of the right icon in the icon font; large screens don't show it. */
  @Prop() iconRight?: string;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. */
  @Prop() colorbadge?: string;
  /** Name of a picture in the badge. */
  @Prop() iconBadge?: string;
  /** Text of the notice in a coloured box. */
  @Prop() notificationText?: string;
  /** Shows the notice as good news. If false, the notice is shown as an error. */
  @Prop() isNotificationPositive = true;
  /** First line of details. */
  @Prop() text?: string;
  /** Added to the first line of details, directly after `text`. */
  @Prop() details?: string;
  /** Second line of details. */
  @Prop() text1?: string;
  /** Added to `text1`, without a space. */
  @Prop() date1?: string;
  /** Third line of details. */
  @Prop() text2?: string;
  /** Added to `text2`, after a space. */
  @Prop() date2?: string;
  /** Shows the quick action. */
  @Prop() quickAction?: boolean;
  /** Text of the quick action. */
  @Prop() quickActionTitle?: string;
  /** Shows the quick action as a link instead of a button. */
  @Prop() isActionLinkWithIcon?: boolean;
  /** Name of the quick action's icon in the icon font; only a link shows it. */
  @Prop() quickActionIcon?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** Makes the tooltip send `iconTap` instead of opening. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Shows the whole title, even if it is long. */
  @Prop() moreTitleLine = false;
  /** Of the details, shows only `text`, in up to three lines. A very narrow card shows it whole. */
  @Prop() moreTextLine = false;
  /** Shows that the card can be tapped. */
  @Prop() pointer = true;

  /** Sent when the left picture is tapped; the detail is the click event. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;
  /** Sent when the quick action or the text of a large card's link is tapped; the detail is the event of the button or link. */
  @Event() selectedQuickAction!: EventEmitter<CustomEvent<MouseEvent>>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() selectedArrow!: EventEmitter<MouseEvent>;
  /** Sent when the badge is tapped; the detail is the click event. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** Sent when a button of a large card is tapped; the detail is the click event. */
  @Event() selectedPrimary!: EventEmitter<MouseEvent>;
  /** Sent when the icon of a large card's link is tapped; the detail is the link's event. */
  @Event() selectedLinkWithIcon!: EventEmitter<CustomEvent<MouseEvent>>;
  /** Sent when the tooltip is tapped, and `isEmitOnTooltipDifferent` isn't set; the detail is the click event. `cardEvent` follows. */
  @Event() onTap!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped, and `isEmitOnTooltipDifferent` is set; the detail is the click event. `cardEvent` follows. */
  @Event() iconTap!: EventEmitter<MouseEvent>;
  /** Sent when the card is tapped, but not on its left picture, right icon, badge or actions; the detail is the click event. */
  @Event() cardEvent!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  componentWillLoad() {
    const { ctaConfiguration } = this;
    if (ctaConfiguration?.buttons && !Object.isFrozen(ctaConfiguration)) ctaConfiguration.buttons = ctaConfiguration.buttons.slice(0, 2);
  }

  private composeLines(): string[] {
    const lines = this.moreTextLine
      ? [this.text ?? '']
      : [[this.text, this.details].join(''), [this.text1, this.date1].join(''), [this.text2, this.date2].join(' ').trim()];
    return lines.filter(Boolean);
  }

  private renderTitle() {
    const title = this.componentText || this.componentTitle;
    return (
      <RowTexts host={this.host} isButton={this.pointer} description="details">
        {this.numberPolicy && <span class="policy">{this.numberPolicy}</span>}
        {title && <span class={{ title: true, whole: this.moreTitleLine }}>{title}</span>}
      </RowTexts>
    );
  }

  private renderArrow() {
    return <lx-ionicon class="arrow" name={this.iconRight} color="var(--grey-10)" onClick={ownTap(this.selectedArrow)} />;
  }

  private renderDetails() {
    const lines = this.isGhost ? [] : this.composeLines();
    return (
      <div id="details" class="details">
        {this.badgeActive && !this.isGhost && (
          <lx-badge
            backgroundColor={this.colorbadge}
            badgeText={this.badgetitle}
            badgeImage={iconUrl(this.iconBadge)}
            onClick={ownTap(this.selectedBadge)}
          />
        )}
        {this.notificationText && <p class={{ notification: true, negative: !this.isNotificationPositive }}>{this.notificationText}</p>}
        {lines.length > 0 && (
          <div>
            {lines.map((line, at) => (
              <p class={{ line: true, 'main-text': at === 0, cut: this.moreTextLine }}>{line}</p>
            ))}
          </div>
        )}
      </div>
    );
  }

  private renderQuickAction() {
    const report = this.selectedQuickAction.emit;
    return this.isActionLinkWithIcon ? (
      actionLink({ componentText: this.quickActionTitle, icon: this.quickActionIcon }, report)
    ) : (
      <lx-primary-button big redButton padding={false} text={this.quickActionTitle} onButtonClicked={report} />
    );
  }

  private renderButtons(buttons: CardButton[]) {
    return [
      <lx-responsive breakpoints={['L', 'XL']}>
        <div class="buttons">
          {buttons.map(({ linkWithIcon, primaryButton }, at) =>
            linkWithIcon?.active ? (
              <lx-link-with-icon
                class={{ last: at > 0 }}
                iconsize
                componentText={linkWithIcon.text}
                icon={linkWithIcon.icon}
                onCheckEvent={this.selectedLinkWithIcon.emit}
                onTextEvent={this.selectedQuickAction.emit}
              />
            ) : (
              this.renderButton(primaryButton, { medium: true, class: { last: at > 0 || buttons.length === 1 } })
            ),
          )}
        </div>
      </lx-responsive>,
      <lx-responsive breakpoints={['S', 'M']}>
        <div class="stack">{buttons.map(({ primaryButton }) => this.renderButton(primaryButton, { big: true }))}</div>
      </lx-responsive>,
    ];
  }

  private renderButton(button: CardButton['primaryButton'], size: object) {
    return (
      button?.active && (
        <lx-primary-button
          {...size}
          redButton
          padding={false}
          text={button.text}
          disabled={button.disabled}
          onClick={this.selectedPrimary.emit}
        />
      )
    );
  }

  render() {
    const buttons = this.ctaConfiguration?.buttons?.slice(0, 2) ?? [];
    const hasQuickAction = !!this.quickAction && !!this.quickActionTitle && !this.isLarge;
    const hasButtons = this.isLarge && buttons.length > 0;
    return (
      <div
        class={{
          card: true,
          margin: this.margin,
          large: this.isLarge,
          narrow: !this.margin && !this.isLarge,
          active: this.cardActive,
          shadow: this.borderPresence,
          padded: !!this.padding,
          ghost: this.isGhost,
        }}
        title=" "
      >
        <div class={{ main: true, tappable: this.pointer }} onClick={this.cardEvent.emit}>
          {this.icon && <img src={iconUrl(this.icon)} alt="" onClick={ownTap(this.selectedIcon)} />}
          {this.renderTitle()}
          {this.iconRight && (this.isTooltipPresent ? helpTooltip(this) : this.renderArrow())}
          {this.renderDetails()}
        </div>
        {this.cardActive && (hasQuickAction || hasButtons) && (
          <div
            role="group"
            aria-label={this.componentText || this.componentTitle}
            class={{ action: true, unlined: hasButtons || !!this.isActionLinkWithIcon }}
          >
            {hasQuickAction ? this.renderQuickAction() : this.renderButtons(buttons)}
          </div>
        )}
      </div>
    );
  }
}
