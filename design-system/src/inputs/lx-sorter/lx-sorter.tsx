import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';

/** A bar with a button for reversing the order of a list. The element only reports taps; the page sorts the list. */
@Component({ tag: 'lx-sorter', styleUrl: 'lx-sorter.scss', shadow: true })
export class LxSorter {
  /** Text at the left. */
  @Prop() text = '';
  /** Text that says by what the list is sorted. */
  @Prop() text1 = '';
  /** Name of the icon for the initial order, from the icon font. */
  @Prop() iconArrowDown = '';
  /** Name of the icon for the reversed order, from the icon font. */
  @Prop() iconArrowUp = '';
  /** CSS background of the bar. */
  @Prop() backgroundColor?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** The order was reversed; the detail is whether it now differs from the initial one. */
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
