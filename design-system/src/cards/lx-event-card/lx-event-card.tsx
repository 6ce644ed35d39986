import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ownTap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts, iconButton, badgeButton } from '../../shared/row';
import { SwipeAction, actionButtons, swipeRow } from '../../shared/swipe-row';

interface CornerElement {
  /** "badge" or "icon". */
  type?: string;
  /** Text of the badge. */
  text?: string;
  /** Colour of the badge. */
  colorBadge?: string;
  /** File name of the icon. */
  icon?: string;
  /** Centres the badge or icon vertically in a small card. */
  isVerticallyAligned?: boolean;
}

/** An event in a list or an agenda. On a big card, a swipe to the left shows its actions. */
@Component({ tag: 'lx-event-card', styleUrl: 'lx-event-card.scss', shadow: true })
export class LxEventCard {
  /** Whether the card is big. A small card shows two texts at most, and no actions. */
  @Prop() isBig = true;
  /** "card" adds round corners and a shadow; any other value shows a flat row. */
  @Prop() type = 'fullWidth';
  /** Shows a coloured bar at the left edge. */
  @Prop() isLeftBarPresent?: boolean;
  /** Line above the title. */
  @Prop() topText = '';
  @Prop() textTitle = '';
  /** Text under the title. */
  @Prop() firstSubtitle = '';
  @Prop() bottomLinkText = '';
  /** File name of the icon before the link. */
  @Prop() bottomLinkIcon = '';
  /** Actions that a swipe to the left shows. */
  @Prop() slideItems: SwipeAction[] = [];
  /** A badge or an icon in the corner. */
  @Prop() topRightElement?: CornerElement;

  /** Sent when the card is tapped, but not on its link, its badge or icon in the corner, or an action; the detail is the click event. */
  @Event() clickedCard!: EventEmitter<MouseEvent>;
  /** Sent when the link is tapped; the detail is the click event. */
  @Event() clickedLink!: EventEmitter<MouseEvent>;
  /** Sent when the badge or the icon in the corner is tapped; the detail is the click event. */
  @Event() clickedTopRightElement!: EventEmitter<MouseEvent>;
  /** Sent when an action behind the card is tapped; `button` is its entry in `slideItems`. */
  @Event() clickedButton!: EventEmitter<{ event: MouseEvent; button: SwipeAction }>;

  @Element() private readonly host!: HTMLElement;

  private readonly pressButton = (event: MouseEvent, button: SwipeAction) => {
    event.stopPropagation();
    this.clickedButton.emit({ event, button });
  };

  private renderCorner({ type, text, colorBadge, icon }: CornerElement) {
    const onClick = ownTap(this.clickedTopRightElement);
    if (type === 'badge') return badgeButton(text, colorBadge, onClick);
    return type === 'icon' && iconButton(<img src={iconUrl(icon, '')} alt="" />, this.textTitle || this.topText, onClick);
  }

  private renderTexts() {
    const { topText, textTitle, bottomLinkText, bottomLinkIcon } = this;
    const subtitle = this.isBig && this.firstSubtitle;
    const link = this.isBig && bottomLinkText;
    return (
      <div class="column">
        <RowTexts host={this.host} isButton>
          {topText && <span class="top-text">{topText}</span>}
          {textTitle && <span class={{ title: true, two: this.isBig && !subtitle }}>{textTitle}</span>}
          {subtitle && <span class={{ subtitle: true, two: !link }}>{subtitle}</span>}
        </RowTexts>
        {link && (
          <button type="button" class="link" onClick={ownTap(this.clickedLink)}>
            {bottomLinkIcon && <img src={iconUrl(bottomLinkIcon, '')} alt="" />}
            <span class="link-text">{link}</span>
          </button>
        )}
      </div>
    );
  }

  render() {
    const { isBig, topRightElement: corner } = this;
    const isCard = this.type === 'card';
    const actions = isBig ? this.slideItems : [];
    return swipeRow(
      <div class={{ body: true, tappable: true, small: !isBig, card: isCard }} onClick={this.clickedCard.emit}>
        {this.isLeftBarPresent && <span class="bar" />}
        {this.renderTexts()}
        {corner?.type && <div class={{ corner: true, centred: !isBig && !!corner.isVerticallyAligned }}>{this.renderCorner(corner)}</div>}
      </div>,
      actionButtons(actions, this.pressButton),
      {
        class: { card: isCard },
        isVisibleOnOverflow: true,
        noSliding: !isBig,
        style: { '--lx-event-card-first-button-color': actions?.[0]?.color ?? '' },
      },
    );
  }
}
