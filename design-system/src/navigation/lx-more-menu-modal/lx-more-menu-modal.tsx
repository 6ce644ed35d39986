import { Component, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { barMenu, showBarMenu } from '../../shared/bar-menu';
import { words } from '../../shared/words';

export interface MenuCard {
  title?: string;
  subtitle?: string;
  subtitleColor?: string;
  image?: string;
  imageType?: string;
  /** A type of `lx-multiple-card`. */
  cardType?: string;
  additionalIcon?: string;
  additionalIconType?: string;
  additionalIconColor?: string;
  /** The cards of the second level, which a tap opens. */
  cardItems?: MenuCard[];
}

export interface MoreMenu {
  cardItems?: MenuCard[];
  /** Rows under the cards of the first level. */
  listItems?: { title: string }[];
  /** "title": a way back with `headerTitle`; the logo otherwise. */
  firstLevelHeaderType?: string;
  /** "cardTitle": a way back with the title of the opened card; with `backText` otherwise. */
  secondLevelHeaderType?: string;
  headerTitle?: string;
  backText?: string;
  /** Address of the logo. */
  headerLogoImageSrc?: string;
  /** The level covers the bar too: the first one only with true, the second one unless it is false. */
  openFirstLevelWithFullHeight?: boolean;
  openSecondLevelWithFullHeight?: boolean;
}

export interface MenuCardClick {
  event: MouseEvent;
  item: MenuCard;
  index: number;
  /** 0 or 1. */
  fromLevelDepth: number;
  /** Place of the opened card, -1 on the first level. */
  parentIndex: number;
}

export type MenuNavigation =
  { navigationDirection: 'forward'; selectedCard: MenuCard; index: number } | { navigationDirection: 'back'; fromLevelDepth: number };

/** All that has no place in the bottom bar, as cards and rows; a card may open others. The bar opens it over the page. */
@Component({ tag: 'lx-more-menu-modal', styleUrl: 'lx-more-menu-modal.scss', shadow: true })
export class LxMoreMenuModal {
  /** Where the menu is while it is open; the page's body when not set. */
  @Prop() targetElement?: HTMLElement;
  /** The bar has a raised button, for which the menu leaves room at its foot. */
  @Prop() asOneAgentButton?: boolean;
  @Prop() moreMenu?: MoreMenu;

  @Event({ composed: false }) cardItemClick!: EventEmitter<MenuCardClick>;
  @Event({ composed: false }) navigationChange!: EventEmitter<MenuNavigation>;
  /** The detail is the card's place in the level shown. */
  @Event({ composed: false }) newsCardDeleteClick!: EventEmitter<number>;
  @Event({ composed: false }) listItemClick!: EventEmitter<{ event: MouseEvent; item: { title: string }; index: number }>;
  /** Escape was pressed: whoever has opened the menu closes it. */
  @Event({ bubbles: false, composed: false }) escaped!: EventEmitter<void>;

  /** Place of the card whose second level is shown; negative on the first level. */
  @State() private selectedMenuCardItemIndex = -1;

  modal?: HTMLLxModalElement;
  panel?: HTMLElement;

  @Method()
  async create(): Promise<void> {
    showBarMenu(this);
  }

  /** Shows the second level of the card at this place, or else the first level. */
  @Method()
  async selectCard(index: number): Promise<void> {
    this.selectedMenuCardItemIndex = this.moreMenu?.cardItems?.[index]?.cardItems ? index : -1;
  }

  @Method()
  async dismiss(): Promise<void> {
    this.modal?.dismiss();
  }

  private get isFirstLevel(): boolean {
    return this.selectedMenuCardItemIndex < 0;
  }

  /** What was tapped goes with its level: the focus stays in the menu. */
  private show(level: number) {
    this.selectedMenuCardItemIndex = level;
    this.panel?.focus();
  }

  private readonly goBack = () => {
    const fromLevelDepth = this.isFirstLevel ? 0 : 1;
    this.show(-1);
    this.navigationChange.emit({ navigationDirection: 'back', fromLevelDepth });
  };

  private tapCard(event: MouseEvent, item: MenuCard, index: number) {
    const { isFirstLevel, selectedMenuCardItemIndex: parentIndex } = this;
    this.cardItemClick.emit({ event, item, index, fromLevelDepth: isFirstLevel ? 0 : 1, parentIndex });
    if (!isFirstLevel || !item.cardItems) return;
    this.show(index);
    this.navigationChange.emit({ navigationDirection: 'forward', selectedCard: item, index });
  }

  private readonly renderCard = (card: MenuCard, at: number) => (
    <li class={{ wide: card.cardType === 'news' }}>
      <lx-multiple-card
        padding
        cardType={card.cardItems ? 'multiple' : card.cardType}
        imageSrc={card.image}
        imageType={card.imageType}
        componentTitle={card.title}
        componentSubtitle={card.subtitle}
        subtitleColor={card.subtitleColor}
        additionalIcon={card.additionalIcon}
        additionalIconType={card.additionalIconType}
        additionalIconColor={card.additionalIconColor}
        onCardClick={({ detail }) => this.tapCard(detail, card, at)}
        onDeleteNewsCardClick={() => this.newsCardDeleteClick.emit(at)}
      />
    </li>
  );

  private renderHeader(menu: MoreMenu, opened: MenuCard | undefined) {
    const isTitled =
      (this.isFirstLevel ? menu.firstLevelHeaderType : menu.secondLevelHeaderType) === (this.isFirstLevel ? 'title' : 'cardTitle');
    if (this.isFirstLevel && !isTitled) return menu.headerLogoImageSrc && <img class="logo" src={menu.headerLogoImageSrc} alt="" />;
    const text = this.isFirstLevel ? menu.headerTitle : isTitled ? opened?.title : menu.backText;
    return (
      text && (
        <button type="button" class={{ back: true, centred: isTitled }} onClick={this.goBack}>
          <lx-ionicon name="ios-arrow-back" size="2rem" color="var(--lx-bottom-bar-more-menu-header-title-color)" />
          <span class="text">{text}</span>
        </button>
      )
    );
  }

  private renderList(items: { title: string }[]) {
    return (
      <div class="list">
        {items.map((item, index) => [
          <lx-list-item-black-title-1
            padding
            firstTitle={item.title}
            iconActive={false}
            icon="chevron-right-new"
            onClick={(event) => this.listItemClick.emit({ event, item, index })}
          />,
          <lx-divider hrShow fullWidth />,
        ])}
      </div>
    );
  }

  render() {
    const { isFirstLevel, moreMenu } = this;
    const opened = moreMenu?.cardItems?.[this.selectedMenuCardItemIndex];
    const cards = (isFirstLevel ? moreMenu?.cardItems : opened?.cardItems) ?? [];
    const isFull = isFirstLevel ? moreMenu?.openFirstLevelWithFullHeight === true : moreMenu?.openSecondLevelWithFullHeight !== false;
    return barMenu(
      this,
      { isFull: !!moreMenu && isFull, label: words.menu },
      moreMenu && (
        <div class={{ content: true, 'with-agent': !!this.asOneAgentButton }}>
          {this.renderHeader(moreMenu, opened)}
          {cards.length > 0 && <ul>{cards.map(this.renderCard)}</ul>}
          {isFirstLevel && !!moreMenu.listItems?.length && this.renderList(moreMenu.listItems)}
        </div>
      ),
    );
  }
}
