import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** An address with up to two buttons. */
@Component({ tag: 'lx-list-item-address', styleUrl: 'lx-list-item-address.scss', shadow: true })
export class LxListItemAddress {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** First line of the address. */
  @Prop() text1?: string;
  /** Second line of the address. */
  @Prop() text2?: string;
  /** Third line of the address. */
  @Prop() text3?: string;
  /** Lets each line of the address take up two lines. */
  @Prop() moreLineSubtitle?: boolean;
  /** Name of the first button's icon. */
  @Prop() icon?: string;
  /** Text of the first button. */
  @Prop() textIcon1?: string;
  /** Name of the second button's icon. */
  @Prop() icon1?: string;
  /** Text of the second button. */
  @Prop() textIcon2?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the first button is tapped; the detail is the click event. */
  @Event() selectedFirstIcon!: EventEmitter<MouseEvent>;
  /** Sent when the second button is tapped; the detail is the click event. */
  @Event() selectedSecondIcon!: EventEmitter<MouseEvent>;

  private renderAction(icon: string | undefined, text: string | undefined, event: EventEmitter<MouseEvent>) {
    return (
      icon && (
        <button type="button" class="action" aria-label={text ? undefined : this.componentText || this.componentTitle} onClick={event.emit}>
          <img src={iconUrl(icon)} alt="" />
          <span>{text}</span>
        </button>
      )
    );
  }

  render() {
    return (
      <div class={{ item: true, padded: !!this.padding }} title=" ">
        <div class="texts">
          <span class="title">{this.componentText || this.componentTitle}</span>
          {[this.text1, this.text2, this.text3].map((text) => (
            <span class={{ line: true, two: !!this.moreLineSubtitle }}>{text}</span>
          ))}
        </div>
        {this.renderAction(this.icon, this.textIcon1, this.selectedFirstIcon)}
        {this.renderAction(this.icon1, this.textIcon2, this.selectedSecondIcon)}
      </div>
    );
  }
}
