import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { TextRun, textRuns } from '../../shared/text-runs';

/** What a tap on a piece of the sentence reports. */
export interface TappedRun {
  event: MouseEvent;
  item: TextRun;
  /** The text of the piece. */
  alt: string;
}

/** A warning in one sentence, of which some pieces may be links. */
@Component({ tag: 'lx-warning', styleUrl: 'lx-warning.scss', shadow: true })
export class LxWarning {
  /** The sentence in pieces. */
  @Prop() componentText?: TextRun[];
  /** Address of the image before it. */
  @Prop() leftImage?: string;

  /** A piece was tapped. */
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
