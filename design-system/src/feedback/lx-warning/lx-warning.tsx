import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { TextRun, textRuns } from '../../shared/text-runs';

/** Detail of the event sent for a tapped part of the sentence. */
export interface TappedRun {
  event: MouseEvent;
  item: TextRun;
  /** Text of the part. */
  alt: string;
}

/** A warning in one sentence, parts of which can be links. */
@Component({ tag: 'lx-warning', styleUrl: 'lx-warning.scss', shadow: true })
export class LxWarning {
  /** The sentence in parts. */
  @Prop() componentText?: TextRun[];
  /** URL of the image before the sentence. */
  @Prop() leftImage?: string;

  /** Sent when a clickable part of the sentence is tapped. */
  @Event() hyperlinkClicked!: EventEmitter<TappedRun>;

  render() {
    return (
      <div class="warning">
        {this.leftImage && <img src={this.leftImage} alt="" />}
        {this.componentText && (
          <p>{textRuns(this.componentText, (event, item) => this.hyperlinkClicked.emit({ event, item, alt: item.text }))}</p>
        )}
      </div>
    );
  }
}
