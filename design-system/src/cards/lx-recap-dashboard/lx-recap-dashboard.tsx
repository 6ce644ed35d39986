import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ownTap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** A small card with a picture and a short text. */
@Component({ tag: 'lx-recap-dashboard', styleUrl: 'lx-recap-dashboard.scss', shadow: true })
export class LxRecapDashboard {
  @Prop() bodyDescriptionText?: string;
  /** URL of the picture. */
  @Prop() imgLeft = '';
  /** Shows the picture. */
  @Prop() imgLeftActive?: boolean;

  /** Sent when the picture is tapped; the detail is the click event. */
  @Event() selectedImage!: EventEmitter<MouseEvent>;
  /** Sent when the card is tapped, but not on its picture; the detail is the click event. */
  @Event() cardClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    const { bodyDescriptionText, imgLeft } = this;
    return (
      <div class="card tappable" onClick={this.cardClick.emit}>
        {this.imgLeftActive &&
          imgLeft &&
          iconButton(<img src={imgLeft} alt="" />, bodyDescriptionText, ownTap(this.selectedImage), 'picture')}
        <RowTexts host={this.host} isButton>
          <span class="text">{bodyDescriptionText}</span>
        </RowTexts>
      </div>
    );
  }
}
