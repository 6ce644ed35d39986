import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** A title over a link, on a coloured ground. */
@Component({ tag: 'lx-list-item-9', styleUrl: 'lx-list-item-9.scss', shadow: true })
export class LxListItem9 {
  /** Title. */
  @Prop() componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** The text to tap. */
  @Prop() componentSubtitle?: string;
  /** Name of the icon. */
  @Prop() icon?: string;
  /** CSS background. */
  @Prop() backgroundColor?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The icon was tapped; the detail is the click. */
  @Event() onIconClick!: EventEmitter<MouseEvent>;
  /** The subtitle was tapped; the detail is the click. */
  @Event() onSubtitleClick!: EventEmitter<MouseEvent>;

  render() {
    const title = titleOf(this.componentText, this.componentTitle);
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
