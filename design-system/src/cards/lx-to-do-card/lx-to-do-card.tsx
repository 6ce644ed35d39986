import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { avatar } from '../../shared/avatar';
import { ownTap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts, iconButton, rowIcon, badgeButton } from '../../shared/row';
import { SwipeAction, actionButtons, swipeRow } from '../../shared/swipe-row';

interface ToDoAction extends SwipeAction {
  /** Sent when the action is tapped; without an id, the index of the action is sent. */
  id?: unknown;
}

/** Maximum height of a one-line title, in pixels at the normal text size. */
const ONE_LINE = 22;

/** A task in a list. A swipe to the left shows up to three actions. */
@Component({ tag: 'lx-to-do-card', styleUrl: 'lx-to-do-card.scss', shadow: true })
export class LxToDoCard {
  /** URL of the avatar's picture. */
  @Prop() imgLeft?: string;
  /** Name of the avatar's icon in the icon font. */
  @Prop() iconLeft?: string;
  /** Initials in the avatar. */
  @Prop() initial?: string;
  /** What the avatar shows: "image", "icon" or "initial"; with "none", there is no avatar. */
  @Prop() avatarType = 'image';
  /** Shows a small picture over the avatar's corner. */
  @Prop() imgNotifyActive?: boolean;
  /** URL of the small picture over the avatar's corner. */
  @Prop() imgNotify?: string;
  /** Shows an icon after the first subtitle. */
  @Prop() imageLabelFirstSubtitleActive?: boolean;
  /** Name of the icon after the first subtitle, from the icon font. */
  @Prop() imgLabel?: string;
  @Prop() textTitle?: string;
  @Prop() firstSubtitle?: string;
  @Prop() secondSubtitle?: string;
  /** Shown only together with a second subtitle. */
  @Prop() thirdSubtitle = '';
  /** Colour of the badge. */
  @Prop() colorBadge?: string;
  /** Text of the badge. */
  @Prop() badgeTitle?: string;
  /** Name of the icon in the badge. */
  @Prop() iconBadge?: string;
  /** Element at the right: "badge", "checkActive" (a check box) or "icon". */
  @Prop() topRightElement?: string;
  /** Whether the check box is checked. A tap on the box changes the value. */
  @Prop({ mutable: true }) checked?: boolean;
  /** Actions behind the card. Only the first three are shown. */
  @Prop() buttonArray: ToDoAction[] = [];
  /** CSS colour of the second subtitle. */
  @Prop() secondSubtitleColor?: string;
  /** CSS colour of the third subtitle. */
  @Prop() thirdSubtitleColor?: string;
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() rightIcon = '';
  /** Centres the element at the right vertically, instead of placing it at the top. */
  @Prop() rightElementVerticalCenter?: boolean;
  /** Takes the right icon from the icon font. */
  @Prop() isIonicIcon = true;

  /** Sent when the badge is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** Sent when the box is checked or unchecked; the detail is its new state. */
  @Event() selectedCheck!: EventEmitter<boolean>;
  /** Sent when an action behind the card is tapped; `button` is the action's `id` or, without one, its index. */
  @Event() selectedButton!: EventEmitter<{ eventType: MouseEvent; button: unknown }>;
  /** Sent when the avatar's picture or the small one over its corner is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() selectedImage!: EventEmitter<MouseEvent>;
  /** Sent when the avatar's icon or the one after the first subtitle is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;
  /** Sent when the initials are tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() selectedInitial!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() rightIconClick!: EventEmitter<MouseEvent>;
  /** Sent when the card is tapped, but not on its check box; the detail is the click event. */
  @Event() emitCardClick!: EventEmitter<MouseEvent>;

  /** Whether the title is so high that the second and third subtitles don't fit. */
  @State() private firstTextToLine = false;

  @Element() private readonly host!: HTMLElement;

  private heading?: HTMLElement;
  private control?: HTMLInputElement;
  private stripColor?: string;
  private readonly observer = new ResizeObserver(() => this.measureTitle());

  connectedCallback() {
    if (this.heading) this.observer.observe(this.heading);
  }

  componentWillRender() {
    this.stripColor ??= this.buttonArray?.[0]?.color;
  }

  componentDidLoad() {
    this.observer.observe(this.heading!);
  }

  // Makes the box show `checked`: the browser changes the box at a tap, but the page may have reset the value.
  componentDidRender() {
    if (this.control) this.control.checked = !!this.checked;
  }

  disconnectedCallback() {
    this.observer.disconnect();
  }

  /**
   * Checks whether the title leaves room for more subtitles. On the narrowest phones and with large text, the card grows with its texts, so
   * there is always room.
   */
  private measureTitle() {
    const root = getComputedStyle(document.documentElement);
    const isHigh = this.heading!.offsetHeight > (ONE_LINE * parseFloat(root.fontSize)) / 10;
    this.firstTextToLine = isHigh && !root.getPropertyValue('--lx-clamp');
  }

  private readonly check = () => {
    this.checked = !this.checked;
    this.selectedCheck.emit(this.checked);
  };

  private renderTexts() {
    const { firstSubtitle, secondSubtitle, thirdSubtitle } = this;
    const hasSecond = !!secondSubtitle && !this.firstTextToLine;
    return (
      <RowTexts host={this.host} isButton hasBadge={this.topRightElement === 'badge'}>
        <span id="title" class="title" ref={(heading) => (this.heading = heading)}>
          {this.textTitle}
        </span>
        {(firstSubtitle || this.imageLabelFirstSubtitleActive) && (
          <span class="first">
            <span class="first-subtitle">{firstSubtitle}</span>
            {this.imageLabelFirstSubtitleActive && <lx-ionicon name={this.imgLabel} size="16px" onClick={this.selectedIcon.emit} />}
          </span>
        )}
        {hasSecond && (
          <span class="second-subtitle" style={{ color: this.secondSubtitleColor }}>
            {secondSubtitle}
          </span>
        )}
        {hasSecond && thirdSubtitle && (
          <span class="third-subtitle" style={{ color: this.thirdSubtitleColor }}>
            {thirdSubtitle}
          </span>
        )}
      </RowTexts>
    );
  }

  private renderRight() {
    const { rightIcon, textTitle } = this;
    const kinds: Partial<Record<string, () => unknown>> = {
      badge: () => badgeButton(this.badgeTitle, this.colorBadge, this.selectedBadge.emit, { badgeImage: iconUrl(this.iconBadge) }),
      checkActive: () => (
        <label class="control" onClick={(event) => event.stopPropagation()}>
          <input type="checkbox" aria-labelledby="title" ref={(control) => (this.control = control)} onClick={this.check} />
        </label>
      ),
      icon: () =>
        rightIcon &&
        iconButton(rowIcon(this.isIonicIcon && rightIcon, '', iconUrl(rightIcon), '2.4rem'), textTitle, this.rightIconClick.emit),
    };
    return <div class={{ corner: true, centred: !!this.rightElementVerticalCenter }}>{kinds[this.topRightElement ?? '']?.()}</div>;
  }

  render() {
    return swipeRow(
      <div class="body tappable" onClick={ownTap(this.emitCardClick)}>
        {this.avatarType !== 'none' && avatar(this)}
        {this.renderTexts()}
        {this.renderRight()}
      </div>,
      actionButtons(this.buttonArray?.slice(0, 3), (eventType, { id }, at) => this.selectedButton.emit({ eventType, button: id || at })),
      { isVisibleOnOverflow: true, style: { '--lx-sliding-row-background-color': this.stripColor } },
    );
  }
}
