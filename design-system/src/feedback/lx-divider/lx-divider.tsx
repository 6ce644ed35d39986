import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

/** A line between rows, a spacer of fixed height, or a one-line title with an image to tap. */
@Component({ tag: 'lx-divider', styleUrl: 'lx-divider.scss', shadow: true })
export class LxDivider {
  /** Shows a block above the line: a title row if `text` is set, or else a spacer. */
  @Prop() logoText?: boolean;
  /** Title of the block. */
  @Prop() text?: string;
  /** URL of the image at the right of the block. */
  @Prop() icon?: string;
  /** Label of the image for screen readers; `text` by default. */
  @Prop() iconAction?: string;
  /** Adds space around the title, whose row then grows with its text. */
  @Prop() padding?: boolean;
  /** Makes the spacer 3.2rem high; wins over `smallSize`. */
  @Prop() bigSize?: boolean;
  /** Makes the spacer 0.8rem high instead of 1.6rem. */
  @Prop() smallSize?: boolean;
  /** Draws the line. */
  @Prop() hrShow?: boolean;
  /** Makes the line as wide as the element instead of nine tenths. */
  @Prop() fullWidth?: boolean;
  /** Whether the line lies on a coloured background. */
  @Prop() background?: boolean;

  /** Sent when the image is tapped; the detail is the click event. */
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
