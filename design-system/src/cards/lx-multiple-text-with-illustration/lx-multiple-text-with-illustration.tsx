import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { RowTexts } from '../../shared/row';

const POINT_COLORS: Partial<Record<string, string>> = { red: '#F1644A', green: '#7ED321' };

/** Several texts about one subject, with a number in large text. */
@Component({ tag: 'lx-multiple-text-with-illustration', styleUrl: 'lx-multiple-text-with-illustration.scss', shadow: true })
export class LxMultipleTextWithIllustration {
  @Prop() topText?: string;
  @Prop() subtitle?: string;
  @Prop() description?: string;
  /** URL of the small picture beside the number. */
  @Prop() rightImage?: string;
  /** URL of the picture before the texts. */
  @Prop() leftImage?: string;
  /** Label of the last line. */
  @Prop() dataText?: string;
  /** Value of the last line. */
  @Prop() data?: string;
  /** The number in large text. */
  @Prop() pointLabel?: string;
  /** Colour of the number: "red" or "green". Only the value at loading is used. */
  @Prop() pointLabelColor?: string;

  /** Sent when the element is tapped; the detail is the click event. */
  @Event({ composed: false }) itemEvent!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  private pointColor?: string;

  componentWillLoad() {
    this.pointColor = POINT_COLORS[this.pointLabelColor ?? ''];
  }

  render() {
    return (
      <div class="block tappable" onClick={this.itemEvent.emit}>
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
