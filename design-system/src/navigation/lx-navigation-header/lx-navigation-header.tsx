import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { iconUrl } from '../../shared/icons';
import { DesignSystemEnvironment } from '../../shared/settings';
import { loginWords as words } from '../../shared/login-words';
import { chosen } from '../../shared/toggled';

const LARGE_ABOVE = 1024;
const PERSON_ICON = iconUrl('person-outline', '.png');

export interface HeaderTab {
  title: string;
  active?: boolean;
  id?: string;
  path?: string;
  /** Called when the tab is tapped. */
  cta?: () => void;
}

export interface HeaderLink {
  active: boolean;
  text: string;
  icon: string;
}

/**
 * The bar at the top of a page: logo or title, menus at both ends, and tabs in a large window. In a funnel, a title and a button to leave.
 */
@Component({ tag: 'lx-navigation-header', styleUrl: 'lx-navigation-header.scss', shadow: true })
export class LxNavigationHeader {
  /** URL of the logo. */
  @Prop() logo?: string;
  /** The tabs, shown only in a large window and not in a funnel. A tap updates `active` in all of them. */
  @Prop({ mutable: true }) tabs: HeaderTab[] = [];
  /** Title of the page or of the funnel. */
  @Prop() mobileText = '';
  /** Second text of a funnel: below the title or, in a large window, beside it. */
  @Prop() subText = '';
  /** URL of the right icon; the icon of a person by default. */
  @Prop({ mutable: true }) desktopMenuIconRight = '';
  /** URL of the left icon: a menu or a back arrow. */
  @Prop() mobileMenuIconLeft?: string;
  /** Shows the icon or text at the right end. */
  @Prop() iconRightPresent = false;
  /** Has no effect. */
  @Prop() sidemenuIconDarkBg = true;
  /** Text of the button at the right end that leaves the page. */
  @Prop() textRight = '';
  /** Whether the left icon may be shown. A large window never shows it. */
  @Prop() showIconLeft = true;
  /** Whether the page is on the first level, with the logo in the bar and the title in a row below. */
  @Prop() isPrimaryPage = false;
  /** Whether this is the home page, which has no row for a title. */
  @Prop() isHomepage = false;
  /** Whether the left menu is open; each tap on the left icon toggles this. */
  @Prop({ mutable: true }) leftClicked = false;
  /** Whether the right menu is open; each tap at the right end toggles this, except in a funnel. */
  @Prop({ mutable: true }) rightClicked = false;
  /** Shows the bell on the home page and first-level pages of the phone app. */
  @Prop() showNotificationIcon = false;
  /** Number on the bell; 0 shows none. */
  @Prop() notification = 0;
  /** Path of the bell's icon in the assets folder. */
  @Prop() notificationIconPath = '/img/icons/notifications.svg';
  /** Whether the page belongs to a funnel: white background, title and a button to leave. */
  @Prop() isFunnelHeader = false;
  /** Whether a first-level page can go back: its left icon is also shown in the phone app and never becomes a cross. */
  @Prop() isPrimaryWithBack = false;
  /** Shows the search icon on the home page and first-level pages of the phone app. */
  @Prop() isSearchIconPresent = false;
  /** Whether the page runs in the phone app. */
  @Prop() isApp = false;
  /** Shows the right icon on every page, and as a cross while its menu is open, also in the phone app. Needs `iconRightPresent`. */
  @Prop() forceChangeRightIcon = false;
  /** Link in a row below the bar. */
  @Prop() linkWithIcon?: HeaderLink;

  /** Sent when a tab is tapped; the detail holds its `id`, `path` and index. */
  @Event() tabClicked!: EventEmitter<{ id?: string; path?: string; index: number }>;
  /** Sent when the logo is tapped; the detail is the click event. */
  @Event() logoClicked!: EventEmitter<MouseEvent>;
  /** Never sent. */
  @Event() sidemenuClicked!: EventEmitter<void>;
  /** Sent when the left icon is tapped; the detail is the click event. */
  @Event() leftMobileClicked!: EventEmitter<MouseEvent>;
  /** Sent when the icon or the text at the right end is tapped; the detail is the click event. */
  @Event() rightMobileClicked!: EventEmitter<MouseEvent>;
  /** Sent when the bell is tapped; the detail is the click event. */
  @Event() notificationClicked!: EventEmitter<MouseEvent>;
  /** Sent when the search icon is tapped; the detail is the click event. */
  @Event() searchIconClicked!: EventEmitter<MouseEvent>;
  /** Sent when the link below the bar is tapped; the detail is the event of `lx-link-with-icon`. */
  @Event() clickLinkIconEvent!: EventEmitter<Event>;

  @State() private isLarge = false;

  @Element() private host!: HTMLLxNavigationHeaderElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLarge = isLarge), LARGE_ABOVE);
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  componentWillLoad() {
    this.fillRightIcon();
  }

  @Watch('desktopMenuIconRight')
  fillRightIcon() {
    this.desktopMenuIconRight ||= PERSON_ICON;
  }

  private readonly tapLeft = (event: MouseEvent) => {
    this.leftMobileClicked.emit(event);
    this.leftClicked = !this.leftClicked;
  };

  private readonly tapRight = (event: MouseEvent) => {
    this.rightMobileClicked.emit(event);
    if (!this.isFunnelHeader) this.rightClicked = !this.rightClicked;
  };

  private tapTab(tab: HeaderTab, index: number) {
    tab.cta?.();
    this.tabClicked.emit({ id: tab.id, path: tab.path, index });
    this.tabs = chosen(this.tabs, index, 'active');
  }

  private get hasLeft(): boolean {
    return (
      !this.isLarge &&
      this.showIconLeft &&
      (!this.isPrimaryPage || !this.isApp || this.isPrimaryWithBack) &&
      (!!this.mobileMenuIconLeft || (this.leftClicked && this.isPrimaryPage))
    );
  }

  private get isLargeFunnel(): boolean {
    return this.isFunnelHeader && this.isLarge;
  }

  private renderLeft() {
    const isOpen = this.leftClicked && this.isPrimaryPage;
    const isMenu = this.isPrimaryPage && !this.isPrimaryWithBack;
    return (
      <button
        type="button"
        class={{ end: true, open: isOpen && !this.isFunnelHeader }}
        aria-label={isMenu ? words.menu : words.back}
        aria-expanded={isMenu ? String(isOpen) : undefined}
        onClick={this.tapLeft}
      >
        <img src={isOpen && isMenu ? iconUrl('close') : this.mobileMenuIconLeft} alt="" />
      </button>
    );
  }

  private renderCentre() {
    const hasLogo = (this.isLarge || this.isPrimaryPage || (this.isHomepage && !!this.textRight)) && (!this.isFunnelHeader || this.isLarge);
    const hasTitle = (!this.isLarge && !this.isPrimaryPage) || this.isFunnelHeader;
    const isCentred =
      !this.isFunnelHeader &&
      !this.isLarge &&
      !this.isPrimaryWithBack &&
      (!this.isApp || !this.isPrimaryPage || !this.showNotificationIcon);
    return (
      <div
        class={{
          centre: true,
          centred: isCentred,
          'left-only': this.hasLeft && !this.iconRightPresent,
          'right-only': !this.hasLeft && this.iconRightPresent,
        }}
      >
        {hasLogo && (
          <button type="button" class="logo" aria-label={words.brandHome} onClick={(event) => this.logoClicked.emit(event)}>
            <img src={this.logo} alt="" />
          </button>
        )}
        {hasTitle && (
          <div class="titles">
            <h1>{this.mobileText}</h1>
            {this.isFunnelHeader && this.subText && <p>{this.subText}</p>}
          </div>
        )}
      </div>
    );
  }

  private renderTabs() {
    return (
      <nav aria-label={words.sections}>
        <ul>
          {this.tabs.map((tab, index) => (
            <li>
              <button type="button" class="tab" aria-current={tab.active ? 'page' : undefined} onClick={() => this.tapTab(tab, index)}>
                <span>{tab.title}</span>
              </button>
            </li>
          ))}
        </ul>
      </nav>
    );
  }

  private renderAppIcons() {
    return [
      this.isSearchIconPresent && (
        <button type="button" class="end" aria-label={words.search} onClick={(event) => this.searchIconClicked.emit(event)}>
          <lx-ionicon name="ion-md-search" color="white" size="27px" />
        </button>
      ),
      this.showNotificationIcon && (
        <button type="button" class="end" aria-label={words.notifications} onClick={(event) => this.notificationClicked.emit(event)}>
          {this.notification > 0 && <span class="count">{this.notification}</span>}
          <img src={DesignSystemEnvironment.assetsBasePath + this.notificationIconPath} alt="" />
        </button>
      ),
    ];
  }

  private renderRight() {
    const isWebLike = !this.isApp || this.forceChangeRightIcon;
    const hasText = (!this.isPrimaryPage && !this.isLarge && !!this.textRight) || (this.isLargeFunnel && !!this.textRight);
    const hasIcon = this.isLargeFunnel
      ? true
      : isWebLike
        ? this.isPrimaryPage || this.isLarge || this.forceChangeRightIcon
        : !this.textRight;
    if (!hasText && !hasIcon) return <div class="end" />;
    const isOpen = this.rightClicked && isWebLike && !this.isFunnelHeader;
    return (
      <button
        type="button"
        class={{ end: true, right: true, open: isOpen && !this.textRight && !this.isLarge }}
        aria-label={hasText ? undefined : this.isFunnelHeader ? words.leave : words.profile}
        aria-expanded={this.isFunnelHeader || hasText ? undefined : String(isOpen)}
        onClick={this.tapRight}
      >
        {hasText && <span class="way-out">{this.textRight}</span>}
        {hasIcon && (
          <img
            class={{ avatar: !isOpen && !this.isFunnelHeader && this.desktopMenuIconRight !== PERSON_ICON }}
            loading="lazy"
            src={isOpen ? iconUrl('close') : this.desktopMenuIconRight}
            alt=""
          />
        )}
      </button>
    );
  }

  private renderLink({ text, icon }: HeaderLink) {
    const send = (event: Event) => this.clickLinkIconEvent.emit(event);
    return (
      <div class="under">
        <lx-link-with-icon componentText={text} icon={icon} background iconsize onCheckEvent={send} onTextEvent={send} />
      </div>
    );
  }

  render() {
    const isFirstPage = this.isPrimaryPage || this.isHomepage;
    return (
      <header class={{ large: this.isLarge, funnel: this.isFunnelHeader }}>
        <div class="bar">
          {this.hasLeft && this.renderLeft()}
          {this.renderCentre()}
          {this.isLarge && !this.isFunnelHeader && this.tabs?.length > 0 && this.renderTabs()}
          {isFirstPage && this.isApp && this.renderAppIcons()}
          {this.iconRightPresent && this.renderRight()}
        </div>
        {this.isPrimaryPage && !this.isHomepage && <h1 class="under">{this.mobileText}</h1>}
        {this.linkWithIcon?.active && this.renderLink(this.linkWithIcon)}
      </header>
    );
  }
}
