import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A person's picture with a button that marks the person, and the name below. */
@Component({ tag: 'lx-profile', styleUrl: 'lx-profile.scss', shadow: true })
export class LxProfile {
  /** Name of the picture; a later change has no effect. */
  @Prop() icon1 = '';
  /** Shows the button that marks the person. */
  @Prop() showIcon?: boolean;
  /** Whether the person is marked; each tap on the button toggles this. */
  @Prop({ mutable: true }) isMarked?: boolean;
  /** Name of the button's icon for a marked person; only used together with `noMarkedIcon`. */
  @Prop() markedIcon?: string;
  /** Name of the button's icon for an unmarked person; only used together with `markedIcon`. */
  @Prop() noMarkedIcon?: string;
  /** Shows `text` below the button. */
  @Prop() showText?: boolean;
  /** Text below the button, and the button's label for screen readers. */
  @Prop() text?: string;
  /** Name of the person. */
  @Prop() text1?: string;
  /** Shows `text2` below the name. */
  @Prop() showText2?: boolean;
  /** Text below the name. */
  @Prop() text2?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the button that marks the person is tapped; `isMarked` is the new state. */
  @Event() eventIcon1!: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;
  /** Sent when the text below the name is tapped; the detail is the click event. */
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
