import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

/** The place in a timeline where something can be added. */
@Component({ tag: 'lx-add-event', styleUrl: 'lx-add-event.scss', shadow: true })
export class LxAddEvent {
  /** The text. */
  @Prop() topText?: string;
  /** Text of the link. */
  @Prop() textLink?: string;
  /** Glyph of the link. */
  @Prop() iconLink?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The text of the link was tapped; the detail is the link's own event. */
  @Event() textEvent!: EventEmitter<CustomEvent<MouseEvent>>;
  /** The icon of the link was tapped; the detail is the link's own event. */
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
