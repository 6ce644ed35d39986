import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A tile to tap, with an icon in a circle above a one-line label. */
@Component({ tag: 'lx-icon-text-2', styleUrl: 'lx-icon-text-2.scss', shadow: true })
export class LxIconText2 {
  /** Name of the icon. */
  @Prop() icon?: string;
  /** Text of the label. */
  @Prop() text?: string;
  /** Gives the tile a fixed size, with space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the tile is tapped; the detail is the click event. */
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
