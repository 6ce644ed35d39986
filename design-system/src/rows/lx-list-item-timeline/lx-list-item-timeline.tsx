import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { stepRail } from '../../shared/step-rail';
import { swipeButton, swipeRow } from '../../shared/swipe-row';

/** An entry; its icons are files with their extension. */
export interface TimelineItem {
  text?: string;
  text1?: string;
  /** First icon at the right of these texts. */
  icon?: string;
  isIconVisible?: boolean;
  /** Second icon there. */
  icon1?: string;
  isIcon1Visible?: boolean;
  /** Picture before the lower texts. */
  icon2?: string;
  isIcon2Visible?: boolean;
  /** The picture is round. */
  roundIcon?: boolean;
  text2?: string;
  isText2Visible?: boolean;
  text3?: string;
  isText3Visible?: boolean;
  /** Icon of the button that deletes the entry. */
  icon3?: string;
  /** Text of that button. */
  text4?: string;
}

/** Entries along a line; a swipe reveals the button that deletes one. */
@Component({ tag: 'lx-list-item-timeline', styleUrl: 'lx-list-item-timeline.scss', shadow: true })
export class LxListItemTimeline {
  /** The entries, in order; a deleted one leaves the list of the page, too. */
  @Prop({ mutable: true }) timelineItems?: TimelineItem[];
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Has no effect: each entry tells the form of its picture. */
  @Prop() roundIcon?: boolean;

  /** An entry was tapped; the detail is its place. */
  @Event() elementClicked!: EventEmitter<number>;
  /** The first icon of an entry was tapped. */
  @Event() iconClicked!: EventEmitter<number>;
  /** The second icon of an entry was tapped. */
  @Event() icon1Clicked!: EventEmitter<number>;
  /** The picture of an entry was tapped. */
  @Event() icon2Clicked!: EventEmitter<number>;
  /** An entry is deleted; it is still in the list. */
  @Event() delete!: EventEmitter<{ event: MouseEvent; item: TimelineItem; elementId: number }>;

  private readonly rows: (HTMLLxSlidingElement | undefined)[] = [];

  private deleteItem(event: MouseEvent, at: number) {
    const items = this.timelineItems!;
    this.delete.emit({ event, item: items[at], elementId: at });
    const rest = items.filter((_, place) => place !== at);
    if (!Object.isFrozen(items)) items.splice(at, 1);
    this.rows[at]?.closeSlider(true);
    this.timelineItems = rest;
  }

  private readonly renderItem = (item: TimelineItem, at: number, { length }: TimelineItem[]) => {
    const hasLowerBlock = item.isIcon2Visible || item.isText2Visible || item.isText3Visible;
    const content = (
      <div class="entry" onClick={() => this.elementClicked.emit(at)}>
        {stepRail({ above: at ? {} : undefined, below: at < length - 1 ? {} : undefined })}
        <div class="card">
          <div class="top">
            <button type="button" class="open">
              <span class="text">{item.text}</span>
              <span class="text1">{item.text1}</span>
            </button>
            {this.renderIcon(item.icon, item.isIconVisible, item.text1, () => this.iconClicked.emit(at))}
            {this.renderIcon(item.icon1, item.isIcon1Visible, item.text1, () => this.icon1Clicked.emit(at))}
          </div>
          {hasLowerBlock && (
            <div class={{ lower: true, round: !!item.roundIcon }}>
              {this.renderIcon(item.icon2, item.isIcon2Visible, item.text2 ?? item.text1, () => this.icon2Clicked.emit(at))}
              <div class="texts">
                {item.isText2Visible && <span class="text2">{item.text2}</span>}
                {item.isText3Visible && <span class="text3">{item.text3}</span>}
              </div>
            </div>
          )}
        </div>
      </div>
    );
    const button = swipeButton({
      icon: item.icon3 && <img src={iconUrl(item.icon3, '')} alt="" />,
      label: item.text4,
      onClick: (event) => this.deleteItem(event, at),
    });
    return swipeRow(<slot>{content}</slot>, button, { ref: (row?: HTMLLxSlidingElement) => (this.rows[at] = row) });
  };

  private renderIcon(icon: string | undefined, isVisible: boolean | undefined, label: string | undefined, tell: () => void) {
    const tap = (event: MouseEvent) => {
      event.stopPropagation();
      tell();
    };
    return (
      isVisible && (
        <button type="button" aria-label={label} onClick={tap}>
          <img src={iconUrl(icon, '')} alt="" />
        </button>
      )
    );
  }

  render() {
    return <div class={{ padded: !!this.padding }}>{this.timelineItems?.map(this.renderItem)}</div>;
  }
}
