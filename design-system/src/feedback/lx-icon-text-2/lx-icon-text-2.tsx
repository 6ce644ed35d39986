import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A tile to tap: an icon in a circle over a one-line label. */
@Component({ tag: 'lx-icon-text-2', styleUrl: 'lx-icon-text-2.scss', shadow: true })
export class LxIconText2 {
  /** Name of the icon. */
  @Prop() icon?: string;
  /** The label. */
  @Prop() text?: string;
  /** Tile of a fixed size, with space around the content. */
  @Prop() padding?: boolean;

  /** The tile was tapped; the detail is the click. */
  @Event() event!: EventEmitter<MouseEvent>;

  render() {
    return (
      <button type="button" class={{ padded: !!this.padding }} onClick={this.event.emit}>
        <span class="circle">
          <img src={iconUrl(this.icon)} alt="" />
        </span>
        <span class="label">{this.text}</span>
      </button>
    );
  }
}
