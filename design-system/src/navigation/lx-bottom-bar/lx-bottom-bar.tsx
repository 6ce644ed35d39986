import { Component, Element, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { resend } from '../../shared/events';
import { whenGone } from '../../shared/lifecycle';
import { pictureByType } from '../../shared/picture-by-type';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { without } from '../../shared/toggled';
import { words } from '../../shared/words';
import type { AgentMenu, AgentMenuItem } from '../lx-agent-menu-modal/lx-agent-menu-modal';
import type { MenuCardClick, MenuNavigation, MoreMenu } from '../lx-more-menu-modal/lx-more-menu-modal';

export interface BarButton {
  /** "agent" and "more" open their menus; "normal", the default, leads to a part of the app. */
  buttonType?: string;
  /** Text below the picture. The agent's button has it only for screen readers. */
  label?: string;
  image?: string;
  /** "iconName" for the icon font, "fullPath" for a URL, "initials" for the agent's initials, otherwise the name of an icon file. */
  imageType?: string;
  /** Replaces `image` while the button is selected. */
  selectedImage?: string;
  selectedImageType?: string;
}

/** The bar at the foot of a phone's screen, with buttons for parts of the app, the customer's agent and a menu with everything else. */
@Component({ tag: 'lx-bottom-bar', styleUrl: 'lx-bottom-bar.scss', shadow: true })
export class LxBottomBar {
  @Prop() barButtons!: BarButton[];
  /** Where the menus open: "body", "parent" for the element around the bar, or an element. */
  @Prop() modalTargetElement: string | HTMLElement = 'body';
  /** "red" for a red bar; any other value gives a white one. */
  @Prop() colorTheme = 'white';
  @Prop() agentMenu!: AgentMenu;
  /**
   * Content of the "more" menu. If the customer deletes a news card, the element removes it from this content, unless the page has already
   * done so.
   */
  @Prop({ mutable: true }) moreMenu!: MoreMenu;

  @Event() barButtonSelected!: EventEmitter<{ index: number | undefined; barButton: BarButton | undefined }>;
  @Event() agentModalStatusChange!: EventEmitter<{ open: boolean }>;
  @Event() moreModalStatusChange!: EventEmitter<{ open: boolean }>;
  @Event() agentMenuItemClick!: EventEmitter<{ event: MouseEvent; item: AgentMenuItem; index: number }>;
  @Event() moreMenuCardItemClick!: EventEmitter<MenuCardClick>;
  /** A news card was deleted; the detail is its index in the level shown. */
  @Event() moreMenuNewsCardDeleteClick!: EventEmitter<number>;
  @Event() moreMenuNavigationChange!: EventEmitter<MenuNavigation>;
  @Event() moreMenuListItemClick!: EventEmitter<{ event: MouseEvent; item: { title: string }; index: number }>;

  @State() private selectedButtonIndex?: number;
  /** Undefined until the menu is opened or closed for the first time. */
  @State() private isAgentMenuOpen?: boolean;
  @State() private isMoreMenuOpen?: boolean;

  @Element() private readonly host!: HTMLElement;

  private agentModal!: HTMLLxAgentMenuModalElement;
  private moreModal!: HTMLLxMoreMenuModalElement;
  /** Index of the last selected button that leads to a part of the app. */
  private lastSelected?: number;
  /** Index of the card whose second level the menu shows; -1 on the first level. */
  private openedCard = -1;

  // An open menu has been moved to another place in the page, so it has to be closed when the bar is removed.
  disconnectedCallback() {
    whenGone(this.host, () => {
      if (this.isAgentMenuOpen) this.changeAgentModalOpenStatus(false, false);
      if (this.isMoreMenuOpen) this.changeMoreModalOpenStatus(false, -1, false);
    });
  }

  /** Does the same as a tap on the button, but sends `barButtonSelected` only with `emitEvent`. */
  @Method()
  async selectButton(index: number, emitEvent: boolean): Promise<void> {
    this.select(index, !emitEvent);
  }

  @Method()
  async changeAgentModalOpenStatus(open: boolean, emitEvent: boolean): Promise<void> {
    if (open === this.isAgentMenuOpen) return;
    this.isAgentMenuOpen = open;
    this.mark('agent', open);
    if (open) this.agentModal.create();
    else this.agentModal.dismiss();
    if (emitEvent) this.agentModalStatusChange.emit({ open });
  }

  /**
   * Opens or closes the "more" menu. An open menu shows the second level of the card at `cardIndex`, or the first level if there is none.
   */
  @Method()
  async changeMoreModalOpenStatus(open: boolean, cardIndex = -1, emitEvent?: boolean): Promise<void> {
    if (open !== this.isMoreMenuOpen) {
      this.isMoreMenuOpen = open;
      this.mark('more', open);
      if (open) this.moreModal.create();
      else this.moreModal.dismiss();
      if (emitEvent) this.moreModalStatusChange.emit({ open });
    }
    if (!open) return;
    this.moreModal.selectCard(cardIndex);
    this.openedCard = this.moreMenu?.cardItems?.[cardIndex]?.cardItems ? cardIndex : -1;
  }

  /** When a menu opens, selects its button. When a menu closes, selects the button of the last chosen part of the app. */
  private mark(buttonType: string, isOpen: boolean) {
    this.selectedButtonIndex = isOpen ? this.barButtons?.findIndex((button) => button.buttonType === buttonType) : this.lastSelected;
  }

  private select(index: number, isSilent = false) {
    const button = this.barButtons?.[index];
    const { isAgentMenuOpen, isMoreMenuOpen } = this;
    const type = button && (button.buttonType ?? 'normal');
    const isClosing = type === 'agent' ? isAgentMenuOpen : type === 'more' && isMoreMenuOpen;
    if (type === 'agent') this.changeAgentModalOpenStatus(!isAgentMenuOpen, true);
    if (type === 'more') this.changeMoreModalOpenStatus(!isMoreMenuOpen, -1, true);
    if (type === 'normal') this.lastSelected = index;
    if (!button) this.lastSelected = -1;
    if (isAgentMenuOpen && (type === 'more' || type === 'normal')) this.changeAgentModalOpenStatus(false, true);
    if (isMoreMenuOpen && (type === 'agent' || type === 'normal')) this.changeMoreModalOpenStatus(false, -1, true);
    const target = isClosing ? this.lastSelected : index;
    this.selectedButtonIndex = target;
    if (!isSilent) this.barButtonSelected.emit({ index: target, barButton: this.barButtons?.[target!] });
  }

  private readonly closeMenus = () => {
    focusOpener(this.host);
    if (this.isAgentMenuOpen) this.changeAgentModalOpenStatus(false, true);
    if (this.isMoreMenuOpen) this.changeMoreModalOpenStatus(false, -1, true);
  };

  private readonly deleteNews = ({ detail: at }: CustomEvent<number>) => {
    const menu = this.moreMenu;
    this.moreMenuNewsCardDeleteClick.emit(at);
    if (this.moreMenu !== menu) return; // the page has removed the news itself
    const cards = menu.cardItems ?? [];
    const opened = cards[this.openedCard];
    const cardItems = opened
      ? cards.with(this.openedCard, { ...opened, cardItems: without(opened.cardItems ?? [], at) })
      : without(cards, at);
    this.moreMenu = { ...menu, cardItems };
  };

  private readonly followNavigation = ({ detail }: CustomEvent<MenuNavigation>) => {
    this.openedCard = detail.navigationDirection === 'forward' ? detail.index : -1;
    if (detail.navigationDirection === 'back' && detail.fromLevelDepth === 0) {
      focusOpener(this.host);
      this.changeMoreModalOpenStatus(false, -1, true);
    }
    this.moreMenuNavigationChange.emit(detail);
  };

  private get menuTarget(): HTMLElement {
    if (this.modalTargetElement instanceof HTMLElement) return this.modalTargetElement;
    const parent = this.host.parentNode;
    const around = parent instanceof ShadowRoot ? parent.host.parentElement : this.host.parentElement;
    return (this.modalTargetElement === 'parent' && around) || document.body;
  }

  private readonly renderButton = (button: BarButton, at: number) => {
    const isSelected = at === this.selectedButtonIndex;
    const isAgent = button.buttonType === 'agent';
    const isOpen = isAgent ? this.isAgentMenuOpen : this.isMoreMenuOpen;
    const isMenu = isAgent || button.buttonType === 'more';
    return (
      <button
        type="button"
        class={{ agent: isAgent, selected: isSelected }}
        aria-label={isAgent ? button.label || words.contact : undefined}
        aria-expanded={isMenu ? String(!!isOpen) : undefined}
        aria-current={isSelected && !isMenu ? 'page' : undefined}
        onClick={() => this.select(at)}
      >
        {this.renderPicture(button, isSelected)}
        {!isAgent && button.label && <span class="label">{button.label}</span>}
      </button>
    );
  };

  private renderPicture(button: BarButton, isSelected: boolean) {
    const [image = '', type] =
      isSelected && button.selectedImage ? [button.selectedImage, button.selectedImageType] : [button.image, button.imageType];
    const isAgent = button.buttonType === 'agent';
    const isGlyph = type === 'iconName';
    const isText = isAgent && type === 'initials';
    return (
      <span class={{ picture: true, drawn: !isGlyph && type !== 'fullPath', 'internal-circle': isAgent && !isGlyph && !isText }}>
        {isText
          ? image.toLocaleUpperCase().slice(0, 2)
          : image && pictureByType(type, image, { size: '2.4rem', color: 'var(--lx-ionicon-color)' })}
      </span>
    );
  }

  render() {
    const buttons = this.barButtons ?? [];
    return [
      <nav
        class={{ red: this.colorTheme === 'red', 'with-menu': !!this.isAgentMenuOpen }}
        aria-label={words.sections}
        onKeyDown={closeOnEscape(this.host, this.closeMenus)}
      >
        {buttons.map(this.renderButton)}
      </nav>,
      <lx-agent-menu-modal
        ref={(modal) => (this.agentModal = modal!)}
        targetElement={this.menuTarget}
        agentMenu={this.agentMenu}
        onAgentMenuItemClick={resend(this.agentMenuItemClick)}
        onEscaped={this.closeMenus}
      />,
      <lx-more-menu-modal
        ref={(modal) => (this.moreModal = modal!)}
        targetElement={this.menuTarget}
        asOneAgentButton={buttons.some(({ buttonType }) => buttonType === 'agent')}
        moreMenu={this.moreMenu}
        onCardItemClick={resend(this.moreMenuCardItemClick)}
        onNewsCardDeleteClick={this.deleteNews}
        onNavigationChange={this.followNavigation}
        onListItemClick={resend(this.moreMenuListItemClick)}
        onEscaped={this.closeMenus}
      />,
    ];
  }
}
