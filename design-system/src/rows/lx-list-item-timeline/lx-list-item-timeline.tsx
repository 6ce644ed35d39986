import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { stepRail } from '../../shared/step-rail';
import { swipeButton, swipeRow } from '../../shared/swipe-row';
import { without } from '../../shared/toggled';

/** An entry of the timeline. Its icons are file names with their extension. */
export interface TimelineItem {
  text?: string;
  text1?: string;
  /** First icon at the right of `text` and `text1`. */
  icon?: string;
  isIconVisible?: boolean;
  /** Second icon at the right of `text` and `text1`. */
  icon1?: string;
  isIcon1Visible?: boolean;
  /** Picture before `text2` and `text3`. */
  icon2?: string;
  isIcon2Visible?: boolean;
  /** Shows the picture `icon2` as a circle. */
  roundIcon?: boolean;
  text2?: string;
  isText2Visible?: boolean;
  text3?: string;
  isText3Visible?: boolean;
  /** Icon of the button that deletes the entry. */
  icon3?: string;
  /** Text of the button that deletes the entry. */
  text4?: string;
}

/** A timeline with its entries. Swiping an entry to the left reveals the button that deletes it. */
@Component({ tag: 'lx-list-item-timeline', styleUrl: 'lx-list-item-timeline.scss', shadow: true })
export class LxListItemTimeline {
  /** The entries, in order. A deleted entry is also removed from the page's own array, unless that is frozen. */
  @Prop({ mutable: true }) timelineItems?: TimelineItem[];
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Has no effect: use `roundIcon` of each entry. */
  @Prop() roundIcon?: boolean;

  /** Sent when an entry is tapped; the detail is the entry's index. */
  @Event() elementClicked!: EventEmitter<number>;
  /** Sent when the first icon of an entry is tapped; the detail is the entry's index. */
  @Event() iconClicked!: EventEmitter<number>;
  /** Sent when the second icon of an entry is tapped; the detail is the entry's index. */
  @Event() icon1Clicked!: EventEmitter<number>;
  /** Sent when the picture of an entry is tapped; the detail is the entry's index. */
  @Event() icon2Clicked!: EventEmitter<number>;
  /** Sent just before an entry is deleted; `elementId` is its index in `timelineItems`. */
  @Event() delete!: EventEmitter<{ event: MouseEvent; item: TimelineItem; elementId: number }>;

  private readonly rows: (HTMLLxSlidingElement | undefined)[] = [];

  private deleteItem(event: MouseEvent, at: number) {
    const items = this.timelineItems!;
    this.delete.emit({ event, item: items[at], elementId: at });
    this.rows[at]?.closeSlider(true);
    this.timelineItems = without(items, at);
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
