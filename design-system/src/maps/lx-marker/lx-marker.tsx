import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';

/** A label with a pointer, above the centre of a map. */
@Component({ tag: 'lx-marker', styleUrl: 'lx-marker.scss', shadow: true })
export class LxMarker {
  /** The text. */
  @Prop() text = "I'm here!";
  /** Line under the text, shown only without `tooltipMarker`. */
  @Prop() secondText?: string;
  /** Shows an arrow after the text, unless `tooltipMarker` is set. */
  @Prop() iconMarker?: boolean;
  /** Shows a box with `textArray` and a link. */
  @Prop() tooltipMarker?: boolean;
  /** Lines under the text, shown only with `tooltipMarker`. */
  @Prop() textArray?: string[];
  /** Text of the link, shown only with `tooltipMarker`. */
  @Prop() textLink?: string;
  /** Name of the link's icon in the icon font, shown only with `tooltipMarker`. */
  @Prop() iconLink?: string;
  /** CSS colour of the label. */
  @Prop() color = '#C5281C';

  /** The label was tapped. */
  @Event() markerClicked!: EventEmitter<MouseEvent>;
  /** The link was tapped; the detail is the link's own event. */
  @Event() linkChecked!: EventEmitter<CustomEvent<MouseEvent>>;

  private renderBox() {
    const link = { padding: true, background: true, componentText: this.textLink, icon: this.iconLink };
    return (
      <div class="label box tappable" onClick={this.markerClicked.emit}>
        <span class="text">{this.text}</span>
        {this.textArray?.map((line) => (
          <span class="second">{line}</span>
        ))}
        {(this.textLink || this.iconLink) && actionLink(link, this.linkChecked.emit)}
      </div>
    );
  }

  private renderLine() {
    return (
      <button type="button" class="label" onClick={this.markerClicked.emit}>
        <span class="texts">
          <span class="text">{this.text}</span>
          {this.secondText && <span class="second">{this.secondText}</span>}
        </span>
        {this.iconMarker && <lx-ionicon name="ios-arrow-dropright" size="1.7rem" />}
      </button>
    );
  }

  render() {
    return (
      <div style={{ '--ground': this.color }}>
        {this.tooltipMarker ? this.renderBox() : this.renderLine()}
        <div class="pointer" />
      </div>
    );
  }
}
