import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { titleOf } from '../../shared/text';

/** An address with up to two things to do with it. */
@Component({ tag: 'lx-list-item-address', styleUrl: 'lx-list-item-address.scss', shadow: true })
export class LxListItemAddress {
  /** Title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** First line. */
  @Prop() text1?: string;
  /** Second line. */
  @Prop() text2?: string;
  /** Third line. */
  @Prop() text3?: string;
  /** Each line may take two. */
  @Prop() moreLineSubtitle?: boolean;
  /** Icon of the first action. */
  @Prop() icon?: string;
  /** What the first action is. */
  @Prop() textIcon1?: string;
  /** Icon of the second action. */
  @Prop() icon1?: string;
  /** What the second action is. */
  @Prop() textIcon2?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The first action was tapped; the detail is the click. */
  @Event() selectedFirstIcon!: EventEmitter<MouseEvent>;
  /** The second action was tapped; the detail is the click. */
  @Event() selectedSecondIcon!: EventEmitter<MouseEvent>;

  private renderAction(icon: string | undefined, text: string | undefined, event: EventEmitter<MouseEvent>) {
    return (
      icon && (
        <button
          type="button"
          class="action"
          aria-label={text ? undefined : titleOf(this.componentText, this.componentTitle)}
          onClick={event.emit}
        >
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
          <span class="title">{titleOf(this.componentText, this.componentTitle)}</span>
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
