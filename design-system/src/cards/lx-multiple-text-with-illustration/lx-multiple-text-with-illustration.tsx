import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { tap } from '../../shared/events';
import { RowTexts } from '../../shared/row';

const POINT_COLORS: Partial<Record<string, string>> = { red: '#F1644A', green: '#7ED321' };

/** Several texts on one thing, with a figure in large letters. */
@Component({ tag: 'lx-multiple-text-with-illustration', styleUrl: 'lx-multiple-text-with-illustration.scss', shadow: true })
export class LxMultipleTextWithIllustration {
  @Prop() topText?: string;
  @Prop() subtitle?: string;
  @Prop() description?: string;
  /** Address of the small picture beside the figure. */
  @Prop() rightImage?: string;
  /** Address of the picture before the texts. */
  @Prop() leftImage?: string;
  /** Label of the last line. */
  @Prop() dataText?: string;
  /** Value of the last line. */
  @Prop() data?: string;
  /** The figure. */
  @Prop() pointLabel?: string;
  /** "red" or "green"; read when the element loads. */
  @Prop() pointLabelColor?: string;

  /** The detail is the click. */
  @Event({ composed: false }) itemEvent!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  private pointColor?: string;

  componentWillLoad() {
    this.pointColor = POINT_COLORS[this.pointLabelColor ?? ''];
  }

  render() {
    return (
      <div class="block tappable" onClick={tap(this.itemEvent)}>
        {this.leftImage && <img class="left" src={this.leftImage} alt="" />}
        <RowTexts host={this.host} isButton description="point">
          <span class="top">{this.topText}</span>
          <span class="subtitle">{this.subtitle}</span>
          <span class="description">{this.description}</span>
          <span class="data">
            <span class="label">{this.dataText}</span> <span class="value">{this.data}</span>
          </span>
        </RowTexts>
        <span class="end">
          <span id="point" class="point" style={{ color: this.pointColor }}>
            {this.pointLabel}
          </span>
          <img src={this.rightImage} alt="" />
        </span>
      </div>
    );
  }
}
