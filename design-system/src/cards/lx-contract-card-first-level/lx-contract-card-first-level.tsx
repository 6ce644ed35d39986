import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink, tap } from '../../shared/events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';
import { titleOf } from '../../shared/text';

interface CardButton {
  /** Shown on large screens only; it goes before the button. */
  linkWithIcon?: { active?: boolean; text?: string; icon?: string };
  primaryButton?: { active?: boolean; text?: string; disabled?: boolean };
}

/** A contract, an annuity, a claim or a file in a list, with what can be done at once. */
@Component({ tag: 'lx-contract-card-first-level', styleUrl: 'lx-contract-card-first-level.scss', shadow: true })
export class LxContractCardFirstLevel {
  /** The buttons of a large card, two at most; the card shortens the list in the page's own record. */
  @Prop() ctaConfiguration: { buttons?: CardButton[] } = {};
  /** Buttons of `ctaConfiguration` in place of the quick action. */
  @Prop() isLarge = false;
  /** Fainter, without badge and details. */
  @Prop() isGhost = false;
  /** Casts a shadow. */
  @Prop() borderPresence = true;
  /** Shows a tooltip in place of the right icon. */
  @Prop() isTooltipPresent = false;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Space around the card. */
  @Prop() margin = true;
  /** Round corners; a card without them has no action. */
  @Prop() cardActive = true;
  /** Name of the left picture. */
  @Prop() icon?: string;
  /** Title of the card. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Line above the title. */
  @Prop() numberPolicy?: string;
  /** Name of the right glyph; large screens don't show it. */
  @Prop() iconRight?: string;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. */
  @Prop() colorbadge?: string;
  /** Name of a picture in the badge. */
  @Prop() iconBadge?: string;
  /** Text on a coloured strip. */
  @Prop() notificationText?: string;
  /** The strip tells no bad news. */
  @Prop() isNotificationPositive = true;
  /** First line of details. */
  @Prop() text?: string;
  /** Goes on the first line. */
  @Prop() details?: string;
  /** Second line of details. */
  @Prop() text1?: string;
  /** Follows `text1` at once. */
  @Prop() date1?: string;
  /** Third line of details. */
  @Prop() text2?: string;
  /** Follows `text2` after a blank. */
  @Prop() date2?: string;
  /** Shows the quick action. */
  @Prop() quickAction?: boolean;
  /** Text of the quick action. */
  @Prop() quickActionTitle?: string;
  /** The quick action is a link in place of a button. */
  @Prop() isActionLinkWithIcon?: boolean;
  /** Name of the link's glyph. */
  @Prop() quickActionIcon?: string;
  /** Name of the tooltip's icon while it is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while it is closed. */
  @Prop() iconTwo?: string;
  /** The tooltip only reports its taps. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Shows the whole title, however long. */
  @Prop() moreTitleLine = false;
  /** `text` has three lines and is the only detail. */
  @Prop() moreTextLine = false;
  /** The card invites a tap. */
  @Prop() pointer = true;

  /** The left picture was tapped; the detail is the click, as in all events but the next. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;
  /** The quick action or the text of a large card's link was tapped; the detail is the event of the button or the link. */
  @Event() selectedQuickAction!: EventEmitter<CustomEvent<MouseEvent>>;
  /** The right glyph was tapped. */
  @Event() selectedArrow!: EventEmitter<MouseEvent>;
  /** The badge was tapped. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** A button of a large card was tapped. */
  @Event() selectedPrimary!: EventEmitter<MouseEvent>;
  /** The icon of a large card's link was tapped; the detail is the event of the link. */
  @Event() selectedLinkWithIcon!: EventEmitter<CustomEvent<MouseEvent>>;
  /** The tooltip was tapped; `cardEvent` follows. */
  @Event() onTap!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped while it only reports its taps; `cardEvent` follows. */
  @Event() iconTap!: EventEmitter<MouseEvent>;
  /** The card was tapped anywhere else, its actions apart. */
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
    const title = titleOf(this.componentText, this.componentTitle);
    return (
      <RowTexts host={this.host} isButton={this.pointer} description="details">
        {this.numberPolicy && <span class="policy">{this.numberPolicy}</span>}
        {title && <span class={{ title: true, whole: this.moreTitleLine }}>{title}</span>}
      </RowTexts>
    );
  }

  private renderArrow() {
    return <lx-ionicon class="arrow" name={this.iconRight} color="var(--grey-10)" onClick={tap(this.selectedArrow, { stop: true })} />;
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
            onClick={tap(this.selectedBadge, { stop: true })}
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
          {this.icon && <img src={iconUrl(this.icon)} alt="" onClick={tap(this.selectedIcon, { stop: true })} />}
          {this.renderTitle()}
          {this.iconRight && (this.isTooltipPresent ? helpTooltip(this) : this.renderArrow())}
          {this.renderDetails()}
        </div>
        {this.cardActive && (hasQuickAction || hasButtons) && (
          <div
            role="group"
            aria-label={titleOf(this.componentText, this.componentTitle)}
            class={{ action: true, unlined: hasButtons || !!this.isActionLinkWithIcon }}
          >
            {hasQuickAction ? this.renderQuickAction() : this.renderButtons(buttons)}
          </div>
        )}
      </div>
    );
  }
}
