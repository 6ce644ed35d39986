import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';

/** A person with a link to choose another photo. */
@Component({ tag: 'lx-list-item-11', styleUrl: 'lx-list-item-11.scss', shadow: true })
export class LxListItem11 {
  /** Text beside the picture, such as a name. */
  @Prop() text1?: string;
  /** URL of the picture, or its name if `kvtIcon` is set. */
  @Prop() icon1?: string;
  /** Whether `icon1` is the name of an icon, not a URL. */
  @Prop() kvtIcon?: boolean;
  /** Text of the link. */
  @Prop() link?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the picture is tapped; the detail is the click event. */
  @Event() icon1Clicked!: EventEmitter<MouseEvent>;
  /** Sent when the link is tapped; the detail is the click event. */
  @Event() photoSelected!: EventEmitter<MouseEvent>;

  render() {
    const { icon1 } = this;
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        {icon1 && iconButton(<img src={this.kvtIcon ? iconUrl(icon1) : icon1} alt="" />, this.text1, this.icon1Clicked.emit, 'left')}
        <div class="texts">
          <span class="text1">{this.text1}</span>
        </div>
        {this.link && (
          <button type="button" class="link own" onClick={this.photoSelected.emit}>
            {this.link}
          </button>
        )}
      </div>
    );
  }
}
