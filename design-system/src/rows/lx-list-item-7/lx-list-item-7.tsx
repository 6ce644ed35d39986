import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';

/** A person or an offer, with a rating in stars. */
@Component({ tag: 'lx-list-item-7', styleUrl: 'lx-list-item-7.scss', shadow: true })
export class LxListItem7 {
  /** Upper text. */
  @Prop() text1 = '';
  /** Lower text. */
  @Prop() text2 = '';
  /** Rating from 0 to 5 stars. The stars don't follow a later change. */
  @Prop() vote?: number;
  /** Shows the stars. */
  @Prop() starsVisible?: boolean;
  /** File name of the left picture, with its extension. When the row loads, it replaces the name with the URL. */
  @Prop({ mutable: true }) icon1 = '';
  /** Shows a dot on the left picture. */
  @Prop() showNotification?: boolean;
  /** CSS colour of the dot. */
  @Prop() notificationColor?: string;
  /** File name of the right picture, with its extension. When the row loads, it replaces the name with the URL. */
  @Prop({ mutable: true }) icon2 = '';
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the left picture is tapped; the detail is the click event. */
  @Event() eventIcon1!: EventEmitter<MouseEvent>;
  /** Sent when the right picture is tapped; the detail is the click event. */
  @Event() eventIcon2!: EventEmitter<MouseEvent>;

  private stars: string[] = [];

  componentWillLoad() {
    const vote = this.vote ?? 0;
    this.icon1 = iconUrl(this.icon1, '');
    this.icon2 = iconUrl(this.icon2, '');
    this.stars = [1, 2, 3, 4, 5].map((star) => (vote >= star ? 'full-star' : vote > star - 1 ? 'half-star' : 'empty-star'));
  }

  render() {
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        {this.icon1 &&
          iconButton(
            [
              <img src={this.icon1} alt="" />,
              this.showNotification && <span class="notification" style={{ background: this.notificationColor }} />,
            ],
            this.text1,
            this.eventIcon1.emit,
            'person',
          )}
        <div class="texts">
          <span class="text1">{this.text1}</span>
          <span class="text2">{this.text2}</span>
          {this.starsVisible && (
            <span class="stars" role="img" aria-label={`${this.vote ?? 0}/5`}>
              {this.stars.map((star) => (
                <img src={iconUrl(star)} alt="" />
              ))}
            </span>
          )}
        </div>
        {this.icon2 && iconButton(<img src={this.icon2} alt="" />, this.text1, this.eventIcon2.emit)}
      </div>
    );
  }
}
