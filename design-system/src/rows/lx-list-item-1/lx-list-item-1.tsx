import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { RowTexts, rowIcon } from '../../shared/row';

/** A title with a second text after it. */
@Component({ tag: 'lx-list-item-1', styleUrl: 'lx-list-item-1.scss', shadow: true })
export class LxListItem1 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Text after the title. */
  @Prop() subtitle?: string;
  /** Name of the left icon. */
  @Prop() iconLeft = '';
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() icon?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIonicIcon = true;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when an icon or the texts are tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  render() {
    const tap = this.checkEvent.emit;
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        {this.iconLeft && <img class="picture" src={iconUrl(this.iconLeft)} alt="" onClick={tap} />}
        <RowTexts host={this.host} isButton={!!this.icon} onClick={tap}>
          <span class="title">
            {this.componentText || this.componentTitle}
            {this.subtitle && [' ', <span class="subtitle">{this.subtitle}</span>]}
          </span>
        </RowTexts>
        {this.icon && (
          <span class="icon" onClick={tap}>
            {rowIcon(this.isIonicIcon && this.icon, 'var(--lx-list-item-1-icon-color, var(--invision-check-1))', iconUrl(this.icon))}
          </span>
        )}
      </div>
    );
  }
}
