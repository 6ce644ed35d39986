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

/** The bar at the top of a page: logo or title, menus at both ends, tabs on a large window; in a funnel, a title and the way out. */
@Component({ tag: 'lx-navigation-header', styleUrl: 'lx-navigation-header.scss', shadow: true })
export class LxNavigationHeader {
  /** Address of the logo. */
  @Prop() logo?: string;
  /** Shown on a large window; the element moves the `active` mark. */
  @Prop({ mutable: true }) tabs: HeaderTab[] = [];
  /** Title of the page or of the funnel. */
  @Prop() mobileText = '';
  /** Second text of a funnel. */
  @Prop() subText = '';
  /** Address of the right icon; a person when empty. */
  @Prop({ mutable: true }) desktopMenuIconRight = '';
  /** Address of the left icon: a menu or an arrow back. */
  @Prop() mobileMenuIconLeft?: string;
  /** There is something at the right end. */
  @Prop() iconRightPresent = false;
  /** Accepted, without effect. */
  @Prop() sidemenuIconDarkBg = true;
  /** Text at the right end: the way out. */
  @Prop() textRight = '';
  /** Allows the left icon. */
  @Prop() showIconLeft = true;
  /** A page of the first level: logo, and its title in a row of its own. */
  @Prop() isPrimaryPage = false;
  /** The home page: no row for the title. */
  @Prop() isHomepage = false;
  /** The left menu is open; each tap on the left icon turns it over. */
  @Prop({ mutable: true }) leftClicked = false;
  /** The right menu is open; each tap at the right turns it over, save in a funnel. */
  @Prop({ mutable: true }) rightClicked = false;
  /** Shows the bell on first pages in the phone app. */
  @Prop() showNotificationIcon = false;
  /** Number on the bell. */
  @Prop() notification = 0;
  /** The bell's picture, under the page's assets. */
  @Prop() notificationIconPath = '/img/icons/notifications.svg';
  /** The steps of a request: white ground, title, way out. */
  @Prop() isFunnelHeader = false;
  /** A first page that can go back: its left icon also shows in the phone app and never becomes a cross. */
  @Prop() isPrimaryWithBack = false;
  /** Shows the search on first pages in the phone app. */
  @Prop() isSearchIconPresent = false;
  /** The page runs in the phone app. */
  @Prop() isApp = false;
  /** The right icon becomes a cross whenever its menu is open. */
  @Prop() forceChangeRightIcon = false;
  /** A link in a row under the bar. */
  @Prop() linkWithIcon?: HeaderLink;

  /** The tapped tab and its place. */
  @Event() tabClicked!: EventEmitter<{ id?: string; path?: string; index: number }>;
  /** The logo was tapped. */
  @Event() logoClicked!: EventEmitter<MouseEvent>;
  /** Declared for its listeners; never sent. */
  @Event() sidemenuClicked!: EventEmitter<void>;
  /** The left icon was tapped. */
  @Event() leftMobileClicked!: EventEmitter<MouseEvent>;
  /** The icon or the text at the right was tapped. */
  @Event() rightMobileClicked!: EventEmitter<MouseEvent>;
  /** The bell was tapped. */
  @Event() notificationClicked!: EventEmitter<MouseEvent>;
  /** The search was tapped. */
  @Event() searchIconClicked!: EventEmitter<MouseEvent>;
  /** The link under the bar was tapped; the detail is the link's own event. */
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

  /** On a large window, a funnel names its way out in words. */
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
