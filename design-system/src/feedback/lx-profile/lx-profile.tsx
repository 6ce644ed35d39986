import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A person's picture with a mark to put on it, and the name under it. */
@Component({ tag: 'lx-profile', styleUrl: 'lx-profile.scss', shadow: true })
export class LxProfile {
  /** Name of the picture, read when the element loads. */
  @Prop() icon1 = '';
  /** Shows the mark. */
  @Prop() showIcon?: boolean;
  /** The person is marked; each tap on the mark turns it over. */
  @Prop({ mutable: true }) isMarked?: boolean;
  /** Icon of the mark. */
  @Prop() markedIcon?: string;
  /** Icon of the place for a mark. Both icons are needed for either to show. */
  @Prop() noMarkedIcon?: string;
  /** Shows the text under the mark. */
  @Prop() showText?: boolean;
  /** That text. */
  @Prop() text?: string;
  /** The name. */
  @Prop() text1?: string;
  /** Shows the line under the name. */
  @Prop() showText2?: boolean;
  /** That line. */
  @Prop() text2?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The mark was tapped; `isMarked` is how it is now. */
  @Event() eventIcon1!: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;
  /** The line under the name was tapped; the detail is the click. */
  @Event() eventText2!: EventEmitter<MouseEvent>;

  private picture = '';
  private marks: [off: string, on: string] = ['highlighted', 'highlighted-y copy 2'];

  componentWillLoad() {
    this.picture = iconUrl(this.icon1);
    if (this.markedIcon && this.noMarkedIcon) this.marks = [this.noMarkedIcon, this.markedIcon];
  }

  private readonly turn = (event: MouseEvent) => {
    this.isMarked = !this.isMarked;
    this.eventIcon1.emit({ event, isMarked: this.isMarked });
  };

  render() {
    const { text, text1 } = this;
    return (
      <div class={{ profile: true, padded: !!this.padding }}>
        <div class="picture">
          {this.picture && <img src={this.picture} alt="" />}
          <div class="mark">
            {this.showIcon && (
              <button type="button" aria-pressed={String(!!this.isMarked)} aria-label={text || text1} onClick={this.turn}>
                <img src={iconUrl(this.marks[this.isMarked ? 1 : 0])} alt="" />
              </button>
            )}
            {this.showText && <span class="caption">{text}</span>}
          </div>
        </div>
        <div class="name">{text1}</div>
        {this.showText2 && (
          <button type="button" class="second" onClick={this.eventText2.emit}>
            {this.text2}
          </button>
        )}
      </div>
    );
  }
}
