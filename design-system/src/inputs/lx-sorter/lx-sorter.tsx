import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';

/** A bar that turns the order of a list round. */
@Component({ tag: 'lx-sorter', styleUrl: 'lx-sorter.scss', shadow: true })
export class LxSorter {
  /** Text at the left. */
  @Prop() text = '';
  /** What the list is sorted by. */
  @Prop() text1 = '';
  /** Glyph for the first order. */
  @Prop() iconArrowDown = '';
  /** Glyph for the other one. */
  @Prop() iconArrowUp = '';
  /** CSS background. */
  @Prop() backgroundColor?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The order was turned round; the detail is whether it is the other one now. */
  @Event() eventIconArrow!: EventEmitter<boolean>;

  @State() private changeIcon = false;

  private readonly turn = () => {
    this.changeIcon = !this.changeIcon;
    this.eventIconArrow.emit(this.changeIcon);
  };

  render() {
    const { changeIcon } = this;
    return (
      <div class={{ bar: true, padded: !!this.padding }} style={{ background: this.backgroundColor || '#ffffff' }}>
        <span class="text">{this.text}</span>
        <button type="button" aria-pressed={String(changeIcon)} onClick={this.turn}>
          <span class="label">{this.text1}</span>
          <lx-ionicon name={changeIcon ? this.iconArrowUp : this.iconArrowDown} size="1.4rem" />
        </button>
      </div>
    );
  }
}
