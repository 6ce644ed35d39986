import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { iconButton } from '../../shared/row';

/** A person or an offer with the stars that it was given. */
@Component({ tag: 'lx-list-item-7', styleUrl: 'lx-list-item-7.scss', shadow: true })
export class LxListItem7 {
  /** Upper text. */
  @Prop() text1 = '';
  /** Lower text. */
  @Prop() text2 = '';
  /** Stars out of five, read when the row loads. */
  @Prop() vote?: number;
  /** Shows the stars. */
  @Prop() starsVisible?: boolean;
  /** File of the left picture, which becomes its address when the row loads. */
  @Prop({ mutable: true }) icon1 = '';
  /** Shows a dot on the left picture. */
  @Prop() showNotification?: boolean;
  /** CSS colour of the dot. */
  @Prop() notificationColor?: string;
  /** File of the right picture, which becomes its address when the row loads. */
  @Prop({ mutable: true }) icon2 = '';
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The left picture was tapped; the detail is the click. */
  @Event() eventIcon1!: EventEmitter<MouseEvent>;
  /** The right picture was tapped; the detail is the click. */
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
