import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { words } from '../../shared/words';

/** One chip; further fields of the caller come back with the event. */
export interface TagItem {
  tag: string;
  hideCloseIcon?: boolean;
}

/** Chips that a tap removes, such as the filters of a list. */
@Component({ tag: 'lx-tag', styleUrl: 'lx-tag.scss', shadow: true })
export class LxTag {
  /** The chips; whoever hears of a tap hands in the list without its chip. */
  @Prop() elementsList?: TagItem[];

  /** A chip was tapped; the detail is its item. */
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
