import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { chosen } from '../../shared/toggled';
import { words } from '../../shared/words';

export interface ProductTabItem {
  id: unknown;
  /** Whether the product is the chosen one. */
  isActive?: boolean;
  /** URL of the picture. */
  imagePath?: string;
  imageDescription: string;
}

type Chosen = EventEmitter<{ tab: ProductTabItem }>;

/** The products to choose from: tabs in a row, or in a narrow window one product between two arrows. */
@Component({ tag: 'lx-product-tab', styleUrl: 'lx-product-tab.scss', shadow: true })
export class LxProductTab {
  /** The products. A tap updates `isActive` in all of them. An empty list is ignored: the products shown before stay. */
  @Prop({ mutable: true }) productList: ProductTabItem[] = [];
  /** URL of the picture of the arrow to the next product; without it, there is no such arrow. */
  @Prop() arrowRightPath?: string;
  /** URL of the picture of the arrow to the previous product; without it, there is no such arrow. */
  @Prop() arrowLeftPath?: string;

  /** Sent when a tab is tapped; the detail holds its product. */
  @Event() emitTabClick!: Chosen;
  /** Sent when the left arrow is tapped; the detail holds the newly chosen product. */
  @Event() emitLeftArrowClick!: Chosen;
  /** Sent when the right arrow is tapped; the detail holds the newly chosen product. */
  @Event() emitRightArrowClick!: Chosen;

  @State() private currentProductList: ProductTabItem[] = [];
  @State() private currentActiveTab?: ProductTabItem;
  @State() private isLarge = false;

  @Element() private host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLarge = isLarge), 1023.5);
  }

  componentWillLoad() {
    this.takeList();
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  /**
   * Takes over a new list. The product between the arrows stays if the list contains it, even if the page has marked another one as active.
   */
  @Watch('productList')
  takeList() {
    if (this.productList?.length) this.currentProductList = this.productList;
    const { currentProductList: list, currentActiveTab: active } = this;
    const kept = active && list.find(({ id }) => id === active.id);
    this.currentActiveTab = kept ?? list.findLast(({ isActive }) => isActive) ?? list[0];
  }

  /** Marks one product as chosen and all others as not chosen. This changes the page's own objects; frozen ones are replaced by copies. */
  private choose(list: ProductTabItem[], at: number): ProductTabItem {
    const marked = chosen(list, at, 'isActive');
    this.productList = marked;
    this.currentActiveTab = { ...marked[at] };
    return marked[at];
  }

  private step(by: number, event: Chosen) {
    const list = this.currentProductList;
    const at = list.findIndex(({ id }) => id === this.currentActiveTab?.id);
    if (at < 0) return;
    this.choose(list, (at + by + list.length) % list.length);
    event.emit({ tab: this.currentActiveTab! });
  }

  private renderProduct({ imagePath, imageDescription }: ProductTabItem) {
    return [imagePath && <img src={imagePath} alt="" />, <span class={{ text: true, alone: !imagePath }}>{imageDescription}</span>];
  }

  private renderArrow(path: string | undefined, label: string, by: number, event: Chosen) {
    return (
      path && (
        <button type="button" aria-label={label} onClick={() => this.step(by, event)}>
          <img src={path} alt="" />
        </button>
      )
    );
  }

  render() {
    const { currentProductList: list, currentActiveTab: active } = this;
    if (this.isLarge) {
      return (
        <div class="tabs">
          {list.map((product, at) => (
            <button
              type="button"
              class="tab"
              aria-pressed={String(!!product.isActive)}
              onClick={() => this.emitTabClick.emit({ tab: this.choose(list, at) })}
            >
              {this.renderProduct(product)}
            </button>
          ))}
        </div>
      );
    }
    return (
      active && (
        <div class="single">
          {this.renderArrow(this.arrowLeftPath, words.previous, -1, this.emitLeftArrowClick)}
          <div class="product" aria-live="polite">
            {this.renderProduct(active)}
          </div>
          {this.renderArrow(this.arrowRightPath, words.next, 1, this.emitRightArrowClick)}
        </div>
      )
    );
  }
}
