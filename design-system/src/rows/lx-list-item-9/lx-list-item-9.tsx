import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';

/** A title above a link, on a coloured background. */
@Component({ tag: 'lx-list-item-9', styleUrl: 'lx-list-item-9.scss', shadow: true })
export class LxListItem9 {
  /** Title of the row. */
  @Prop() componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Text of the link. */
  @Prop() componentSubtitle?: string;
  /** Name of the icon. */
  @Prop() icon?: string;
  /** CSS background of the row. */
  @Prop() backgroundColor?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the icon is tapped; the detail is the click event. */
  @Event() onIconClick!: EventEmitter<MouseEvent>;
  /** Sent when the link is tapped; the detail is the click event. */
  @Event() onSubtitleClick!: EventEmitter<MouseEvent>;

  render() {
    const title = this.componentText || this.componentTitle;
    return (
      <div class={{ item: true, padded: !!this.padding }} style={{ background: this.backgroundColor }}>
        {this.icon && iconButton(<img src={iconUrl(this.icon)} alt="" />, title, this.onIconClick.emit, 'round')}
        <div class="texts">
          <span class="title">{title}</span>
          {this.componentSubtitle && (
            <button type="button" class="subtitle own" onClick={this.onSubtitleClick.emit}>
              {this.componentSubtitle}
            </button>
          )}
        </div>
      </div>
    );
  }
}
