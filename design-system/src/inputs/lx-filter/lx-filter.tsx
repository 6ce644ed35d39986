import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { closeOnEscape } from '../../shared/opener';
import { outsideClick } from '../../shared/popup';
import { toggled } from '../../shared/toggled';

/** One filter. Further properties set by the page are returned with the event. */
export interface FilterChip {
  text: string;
  /** Whether the filter is applied. Each tap switches it. */
  active?: boolean;
}

const MOST = 6;

/** Filters to tap, usually in one line. On small screens, the line scrolls; on large ones, filters that don't fit move into a list. */
@Component({ tag: 'lx-filter', styleUrl: 'lx-filter.scss', shadow: true })
export class LxFilter {
  /** The filters, of which only the first six are shown. */
  @Prop() filters!: FilterChip[];
  /** Heading above the filters. */
  @Prop() text?: string;
  /** Text of the button that opens the list of filters that don't fit into the line. */
  @Prop() moreText = 'More';
  /** Shows the filters on several lines if they don't fit into one. */
  @Prop() multipleLineAsset?: boolean;

  /** Sent when a filter is tapped; the detail holds the filter with its new `active`. */
  @Event() selectedFilter!: EventEmitter<{ filter: FilterChip }>;
  /** Sent when the list of further filters is opened or closed by its button. */
  @Event() selectedMore!: EventEmitter<{ event: MouseEvent; action: 'open' | 'close' }>;

  @State() private filterItems: FilterChip[] = [];
  /** Greatest number of filters in the line. */
  @State() private visible = MOST;
  @State() private isMoreOpened = false;
  @State() private isLargeWidthDevice = false;

  @Element() private readonly host!: HTMLElement;

  private line!: HTMLElement;
  private readonly stops: (() => void)[] = [];

  connectedCallback() {
    this.stops.push(
      followLargeWindow(this.host, (isLarge) => {
        this.isLargeWidthDevice = isLarge;
        this.arrange();
      }),
      outsideClick(this.host, this.close),
    );
  }

  disconnectedCallback() {
    this.stops.splice(0).forEach((stop) => stop());
  }

  componentWillLoad() {
    this.takeFilters();
  }

  // State must not change during the rendering.
  componentDidRender() {
    queueMicrotask(() => this.arrange());
  }

  @Watch('filters')
  takeFilters() {
    this.filterItems = (this.filters ?? []).slice(0, MOST);
  }

  /**
   * Decides how many filters the line shows: all of them on small screens, on several lines, or if they fit. If they don't, the line shows
   * one less than would fit, to make room for the button that opens the list.
   */
  private arrange() {
    if (!this.line) return;
    const widths = [...this.line.children].map((cell) => cell.getBoundingClientRect().width);
    const ends = widths.map((_, at) => widths.slice(0, at + 1).reduce((sum, width) => sum + width, 0));
    const fitting = ends.filter((end) => end <= this.host.clientWidth).length;
    const isWhole = !this.isLargeWidthDevice || !!this.multipleLineAsset || fitting === widths.length;
    this.visible = isWhole ? MOST : Math.max(0, fitting - 1);
  }

  private select(at: number) {
    this.filterItems = toggled(this.filterItems, at, 'active');
    this.selectedFilter.emit({ filter: this.filterItems[at] });
  }

  private readonly close = () => {
    this.isMoreOpened = false;
  };

  private readonly turn = (event: MouseEvent) => {
    this.isMoreOpened = !this.isMoreOpened;
    this.selectedMore.emit({ event, action: this.isMoreOpened ? 'open' : 'close' });
  };

  private readonly closeBeside = ({ target }: MouseEvent) => {
    if (!(target as HTMLElement).closest('.more')) this.close();
  };

  private renderChip({ text, active }: FilterChip, at: number) {
    return (
      <button type="button" class="chip" aria-pressed={String(!!active)} onClick={() => this.select(at)}>
        <span>{text}</span>
      </button>
    );
  }

  private renderMore() {
    const { isMoreOpened, visible } = this;
    return (
      <div class="more">
        <button type="button" class="chip" aria-expanded={String(isMoreOpened)} onClick={this.turn}>
          <span>{this.moreText}</span>
          <lx-ionicon name={isMoreOpened ? 'ios-arrow-up' : 'ios-arrow-down'} size="24px" />
        </button>
        {isMoreOpened && (
          <ul class="list">
            {this.filterItems.slice(visible).map((filter, at) => (
              <li>{this.renderChip(filter, visible + at)}</li>
            ))}
          </ul>
        )}
      </div>
    );
  }

  render() {
    const { filterItems, multipleLineAsset, text, visible } = this;
    return (
      <div role="group" aria-label={text} onClick={this.closeBeside} onKeyDown={closeOnEscape(this.host, this.close)}>
        {text && <p class="text">{text}</p>}
        <div class="bar">
          <div class={{ line: true, lines: !!multipleLineAsset }} ref={(line) => (this.line = line!)}>
            {filterItems.map((filter, at) => (
              <div class={{ cell: true, hidden: at >= visible }} inert={at >= visible}>
                {this.renderChip(filter, at)}
              </div>
            ))}
          </div>
          {visible < filterItems.length && this.renderMore()}
        </div>
      </div>
    );
  }
}
