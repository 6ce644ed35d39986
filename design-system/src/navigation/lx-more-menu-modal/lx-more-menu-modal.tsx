import { Component, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { barMenu, showBarMenu } from '../../shared/bar-menu';
import { words } from '../../shared/words';

export interface MenuCard {
  title?: string;
  subtitle?: string;
  subtitleColor?: string;
  image?: string;
  imageType?: string;
  /** The `cardType` of `lx-multiple-card`; a card with `cardItems` is always "multiple". */
  cardType?: string;
  additionalIcon?: string;
  additionalIconType?: string;
  additionalIconColor?: string;
  /** Cards of the second level, which a tap on this card opens. */
  cardItems?: MenuCard[];
}

export interface MoreMenu {
  cardItems?: MenuCard[];
  /** Rows under the cards of the first level. */
  listItems?: { title: string }[];
  /** "title" shows a back button with `headerTitle`, any other value the logo. */
  firstLevelHeaderType?: string;
  /** "cardTitle" shows a back button with the title of the opened card, any other value one with `backText`. */
  secondLevelHeaderType?: string;
  headerTitle?: string;
  backText?: string;
  /** URL of the logo. */
  headerLogoImageSrc?: string;
  /** Whether the first level also covers the bottom bar. The second level does so unless `openSecondLevelWithFullHeight` is false. */
  openFirstLevelWithFullHeight?: boolean;
  openSecondLevelWithFullHeight?: boolean;
}

export interface MenuCardClick {
  event: MouseEvent;
  item: MenuCard;
  index: number;
  /** 0 for the first level, 1 for the second. */
  fromLevelDepth: number;
  /** Index of the opened card; -1 on the first level. */
  parentIndex: number;
}

export type MenuNavigation =
  { navigationDirection: 'forward'; selectedCard: MenuCard; index: number } | { navigationDirection: 'back'; fromLevelDepth: number };

/** The menu for everything that has no button in the bottom bar, as cards and rows. A card may open a second level of cards. */
@Component({ tag: 'lx-more-menu-modal', styleUrl: 'lx-more-menu-modal.scss', shadow: true })
export class LxMoreMenuModal {
  /** Element into which the menu is moved while it is open; the page's body by default. */
  @Prop() targetElement?: HTMLElement;
  /** Leaves room at the foot of the menu for the raised agent button of the bottom bar. */
  @Prop() asOneAgentButton?: boolean;
  @Prop() moreMenu?: MoreMenu;

  @Event({ composed: false }) cardItemClick!: EventEmitter<MenuCardClick>;
  @Event({ composed: false }) navigationChange!: EventEmitter<MenuNavigation>;
  /** Sent when the close button of a news card is tapped; the detail is the card's index in the level shown. */
  @Event({ composed: false }) newsCardDeleteClick!: EventEmitter<number>;
  @Event({ composed: false }) listItemClick!: EventEmitter<{ event: MouseEvent; item: { title: string }; index: number }>;
  /** Escape was pressed; the element that opened the menu has to close it. */
  @Event({ bubbles: false, composed: false }) escaped!: EventEmitter<void>;

  /** Index of the card whose second level is shown; negative on the first level. */
  @State() private selectedMenuCardItemIndex = -1;

  modal?: HTMLLxModalElement;
  panel?: HTMLElement;

  @Method()
  async create(): Promise<void> {
    showBarMenu(this);
  }

  /** Shows the second level of the card at this index, or the first level if the card has no second one. */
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

  /** Shows a level and moves the focus to the menu, as the tapped button disappears. */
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
