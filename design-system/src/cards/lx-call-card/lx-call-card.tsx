import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';

/** A way to get in touch, such as a phone number. */
@Component({ tag: 'lx-call-card', styleUrl: 'lx-call-card.scss', shadow: true })
export class LxCallCard {
  /** First line. */
  @Prop() label?: string;
  /** Second line, such as the number. */
  @Prop() input?: string;
  /** Name of the icon. */
  @Prop() icon?: string;
  /** Whether the card is on a dark background, on which its icon and texts are white. */
  @Prop() backgroundstart?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Makes the texts buttons. */
  @Prop() enableCursorPointer?: boolean;

  /** Sent when the icon is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  @Event() firstLabelClickEvent!: EventEmitter<MouseEvent>;
  @Event() secondLabelClickEvent!: EventEmitter<MouseEvent>;

  private renderText(name: string, text: string | undefined, event: EventEmitter<MouseEvent>) {
    const Text = this.enableCursorPointer ? 'button' : 'p';
    return (
      <Text class="line" onClick={event.emit}>
        <span class={name}>{text}</span>
      </Text>
    );
  }

  render() {
    const { icon, input, label } = this;
    return (
      <div class={{ item: true, padded: !!this.padding, light: !!this.backgroundstart }}>
        {iconButton(<img src={iconUrl(icon)} alt="" />, [label, input].filter(Boolean).join(' '), this.checkEvent.emit, 'call')}
        <div class="texts">
          {this.renderText('label', label, this.firstLabelClickEvent)}
          {this.renderText('input', input, this.secondLabelClickEvent)}
        </div>
      </div>
    );
  }
}
