import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

/** A line between rows, a spacer of fixed height, or a one-line title with an image to tap. */
@Component({ tag: 'lx-divider', styleUrl: 'lx-divider.scss', shadow: true })
export class LxDivider {
  /** Shows the block above the line: a title row when `text` is set, a spacer otherwise. */
  @Prop() logoText?: boolean;
  /** Title of the block. */
  @Prop() text?: string;
  /** Address of the image at the right of the block. */
  @Prop() icon?: string;
  /** What a tap on the image does, in words; the title when not set. */
  @Prop() iconAction?: string;
  /** Space inside the block; a title row then grows with its text. */
  @Prop() padding?: boolean;
  /** Spacer of 3.2rem; wins over `smallSize`. */
  @Prop() bigSize?: boolean;
  /** Spacer of 0.8rem in place of 1.6rem. */
  @Prop() smallSize?: boolean;
  /** Draws the line. */
  @Prop() hrShow?: boolean;
  /** The line takes the whole width in place of nine tenths. */
  @Prop() fullWidth?: boolean;
  /** The line lies on a coloured ground. */
  @Prop() background?: boolean;

  /** The image was tapped; the detail is the click. */
  @Event() checked!: EventEmitter<MouseEvent>;

  private get blockClass(): string {
    const size = this.text ? 'title' : this.bigSize ? 'big' : this.smallSize ? 'small' : 'medium';
    return `row middle-xs block ${size} ${this.padding ? 'padded' : ''}`;
  }

  private renderBlock() {
    return (
      <div class={this.blockClass}>
        {this.text && <span class="col-xs text">{this.text}</span>}
        {this.icon && (
          <button type="button" aria-label={this.iconAction ?? this.text} onClick={(event) => this.checked.emit(event)}>
            <img src={this.icon} alt="" />
          </button>
        )}
      </div>
    );
  }

  render() {
    return [this.logoText && this.renderBlock(), this.hrShow && <hr class={{ full: !!this.fullWidth, coloured: !!this.background }} />];
  }
}
