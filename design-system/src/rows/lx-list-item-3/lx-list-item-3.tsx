import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

/** A title with a number at its right. */
@Component({ tag: 'lx-list-item-3', styleUrl: 'lx-list-item-3.scss', shadow: true })
export class LxListItem3 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Shows the number rather than the text of `line`. */
  @Prop() isActive?: boolean;
  /** The number; the row cuts it to `truncateTo` characters. */
  @Prop({ mutable: true }) number?: string;
  /** Greatest length of the number, in characters; 0 for no limit. */
  @Prop() truncateTo = 5;
  /** Text shown in place of the number. */
  @Prop() line = '-';
  /** CSS colour of the background. */
  @Prop() backgroundColor?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the number, or the text shown in its place, is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  componentWillRender() {
    if (this.truncateTo) this.number = this.number?.slice(0, this.truncateTo);
  }

  render() {
    return (
      <div class={{ item: true, padded: !!this.padding }} style={{ backgroundColor: this.backgroundColor }} title="">
        <span class="title">{this.componentText || this.componentTitle}</span>
        <button type="button" class="number" onClick={this.checkEvent.emit}>
          {this.isActive ? this.number : this.line}
        </button>
      </div>
    );
  }
}
