import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

/** An entry of a timeline that offers to add something: a text with a link. */
@Component({ tag: 'lx-add-event', styleUrl: 'lx-add-event.scss', shadow: true })
export class LxAddEvent {
  /** Text above the link. */
  @Prop() topText?: string;
  /** Text of the link. */
  @Prop() textLink?: string;
  /** Name of the link's icon, from the icon font. */
  @Prop() iconLink?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the text of the link is tapped; the detail is the event of `lx-link-with-icon`. */
  @Event() textEvent!: EventEmitter<CustomEvent<MouseEvent>>;
  /** Sent when the icon of the link is tapped; the detail is the event of `lx-link-with-icon`. */
  @Event() iconEvent!: EventEmitter<CustomEvent<MouseEvent>>;

  render() {
    return (
      <div class={{ entry: true, padded: !!this.padding }}>
        <div>
          <span class="text">{this.topText}</span>
          <lx-link-with-icon
            iconsize
            componentText={this.textLink}
            icon={this.iconLink}
            onTextEvent={this.textEvent.emit}
            onCheckEvent={this.iconEvent.emit}
          />
        </div>
      </div>
    );
  }
}
