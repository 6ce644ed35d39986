import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A recommendation with its reasons, and a button to follow it. */
@Component({ tag: 'lx-recommendation-card', styleUrl: 'lx-recommendation-card.scss', shadow: true })
export class LxRecommendationCard {
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Second line, in a larger text size. */
  @Prop() subtitle?: string;
  /** First line. */
  @Prop() text?: string;
  /** Name of the icon. */
  @Prop() icon?: string;
  @Prop() buttonText?: string;
  /** The reasons, shown as a list. */
  @Prop() contentLabel?: { firstLabel?: string; secondLabel?: string; thirdLabel?: string };

  /** Sent when the button is tapped; the detail is the click event. */
  @Event() buttonClicked!: EventEmitter<MouseEvent>;

  render() {
    const { firstLabel, secondLabel, thirdLabel } = this.contentLabel ?? {};
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        <img class="picture" src={iconUrl(this.icon)} alt="" />
        <div class="texts">
          <p class="text">{this.text}</p>
          <p class="subtitle">{this.subtitle}</p>
          <ul class={{ spaced: !!firstLabel }}>
            {[firstLabel, secondLabel, thirdLabel].filter(Boolean).map((label) => (
              <li>
                <span class="label">{label}</span>
              </li>
            ))}
          </ul>
          <button type="button" onClick={this.buttonClicked.emit}>
            {this.buttonText}
          </button>
        </div>
      </div>
    );
  }
}
