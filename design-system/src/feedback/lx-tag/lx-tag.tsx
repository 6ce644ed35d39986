import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { words } from '../../shared/words';

/** One chip. Further properties set by the page are returned with the event. */
export interface TagItem {
  tag: string;
  hideCloseIcon?: boolean;
}

/** Chips to tap, such as the active filters of a list. The page removes a tapped chip. */
@Component({ tag: 'lx-tag', styleUrl: 'lx-tag.scss', shadow: true })
export class LxTag {
  /** The chips; the page has to remove a tapped chip from this list. */
  @Prop() elementsList?: TagItem[];

  /** Sent when a chip is tapped; the detail is its item. */
  @Event() update!: EventEmitter<TagItem>;

  private renderTag(item: TagItem) {
    return (
      <li>
        <button type="button" onClick={() => this.update.emit(item)}>
          <span class="text">{item.tag}</span>
          {!item.hideCloseIcon && (
            <span class="x" role="img" aria-label={words.remove}>
              x
            </span>
          )}
        </button>
      </li>
    );
  }

  render() {
    return !!this.elementsList?.length && <ul>{this.elementsList.map((item) => this.renderTag(item))}</ul>;
  }
}
