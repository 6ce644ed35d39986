import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { avatar } from '../../shared/avatar';
import { tap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts, iconButton, rowIcon, badgeButton } from '../../shared/row';
import { SwipeAction, actionButtons, swipeRow } from '../../shared/swipe-row';

interface ToDoAction extends SwipeAction {
  /** Sent with a tap; its place in the list when there is none. */
  id?: unknown;
}

/** Pixels at the usual size of letters. */
const ONE_LINE = 22;

/** Something to do, in a list; behind it are up to three actions, which a swipe to the left reveals. */
@Component({ tag: 'lx-to-do-card', styleUrl: 'lx-to-do-card.scss', shadow: true })
export class LxToDoCard {
  /** Address of the avatar's picture. */
  @Prop() imgLeft?: string;
  /** Name of the avatar's glyph. */
  @Prop() iconLeft?: string;
  /** Initials in the avatar. */
  @Prop() initial?: string;
  /** "image", "icon", "initial" or "none". */
  @Prop() avatarType = 'image';
  /** Shows a small picture over the avatar's corner. */
  @Prop() imgNotifyActive?: boolean;
  /** Address of that picture. */
  @Prop() imgNotify?: string;
  /** Shows a glyph after the first subtitle. */
  @Prop() imageLabelFirstSubtitleActive?: boolean;
  /** Name of that glyph. */
  @Prop() imgLabel?: string;
  @Prop() textTitle?: string;
  @Prop() firstSubtitle?: string;
  @Prop() secondSubtitle?: string;
  /** Shown with a second one only. */
  @Prop() thirdSubtitle = '';
  /** Colour of the badge. */
  @Prop() colorBadge?: string;
  /** Text of the badge. */
  @Prop() badgeTitle?: string;
  /** Name of the icon in the badge. */
  @Prop() iconBadge?: string;
  /** What stands at the right: "badge", "checkActive" (a check box) or "icon". */
  @Prop() topRightElement?: string;
  /** The box is checked; the card turns it over itself. */
  @Prop({ mutable: true }) checked?: boolean;
  /** The actions behind the card; only the first three count. */
  @Prop() buttonArray: ToDoAction[] = [];
  /** CSS colour of the second subtitle. */
  @Prop() secondSubtitleColor?: string;
  /** CSS colour of the third subtitle. */
  @Prop() thirdSubtitleColor?: string;
  /** Name of the right glyph, or of an icon when `isIonicIcon` is false. */
  @Prop() rightIcon = '';
  /** What stands at the right is in the middle, not at the top. */
  @Prop() rightElementVerticalCenter?: boolean;
  /** The right icon is a glyph of an icon font. */
  @Prop() isIonicIcon = true;

  /** The badge was tapped; the detail is the click, as in the other events without a detail of their own. `emitCardClick` follows. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** The box was checked or unchecked; the detail is its new state. */
  @Event() selectedCheck!: EventEmitter<boolean>;
  /** An action behind the card was tapped; `button` is its `id` or its place. */
  @Event() selectedButton!: EventEmitter<{ eventType: MouseEvent; button: unknown }>;
  /** The picture of the avatar or the one over its corner was tapped; `emitCardClick` follows. */
  @Event() selectedImage!: EventEmitter<MouseEvent>;
  /** The glyph of the avatar or the one after the first subtitle was tapped; `emitCardClick` follows. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;
  /** The initials were tapped; `emitCardClick` follows. */
  @Event() selectedInitial!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; `emitCardClick` follows. */
  @Event() rightIconClick!: EventEmitter<MouseEvent>;
  /** The card was tapped anywhere but on its box. */
  @Event() emitCardClick!: EventEmitter<MouseEvent>;

  /** The title is so high that two subtitles have no room. */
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

  // The page may have taken back what the browser shows already.
  componentDidRender() {
    if (this.control) this.control.checked = !!this.checked;
  }

  disconnectedCallback() {
    this.observer.disconnect();
  }

  /** Where letters are large, the card grows with its texts. */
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
            {this.imageLabelFirstSubtitleActive && <lx-ionicon name={this.imgLabel} size="16px" onClick={tap(this.selectedIcon)} />}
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
      badge: () => badgeButton(this.badgeTitle, this.colorBadge, tap(this.selectedBadge), { badgeImage: iconUrl(this.iconBadge) }),
      checkActive: () => (
        <label class="control" onClick={(event) => event.stopPropagation()}>
          <input type="checkbox" aria-labelledby="title" ref={(control) => (this.control = control)} onClick={this.check} />
        </label>
      ),
      icon: () =>
        rightIcon &&
        iconButton(rowIcon(this.isIonicIcon && rightIcon, '', iconUrl(rightIcon), '2.4rem'), textTitle, tap(this.rightIconClick)),
    };
    return <div class={{ corner: true, centred: !!this.rightElementVerticalCenter }}>{kinds[this.topRightElement ?? '']?.()}</div>;
  }

  render() {
    return swipeRow(
      <div class="body tappable" onClick={tap(this.emitCardClick, { stop: true })}>
        {this.avatarType !== 'none' && avatar(this)}
        {this.renderTexts()}
        {this.renderRight()}
      </div>,
      actionButtons(this.buttonArray?.slice(0, 3), (eventType, { id }, at) => this.selectedButton.emit({ eventType, button: id || at })),
      { isVisibleOnOverflow: true, style: { '--lx-sliding-row-background-color': this.stripColor } },
    );
  }
}
