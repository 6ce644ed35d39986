import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { toggled } from '../../shared/toggled';

export interface Chip {
  id: unknown;
  text: string;
  active?: boolean;
}

/** Chips that the customer turns on and off by a tap. */
@Component({ tag: 'lx-chips', styleUrl: 'lx-chips.scss', shadow: true })
export class LxChips {
  /** The chips. Each tap replaces the array and switches `active` of one chip. */
  @Prop({ mutable: true }) chips!: Chip[];
  /** Title above the chips. */
  @Prop() text?: string;

  /** Sent when a chip is tapped; the detail holds its position, whether it is active now, and all active chips. */
  @Event() selectChips!: EventEmitter<{ index: number; status: boolean; activeChips: Chip[] }>;
  /** Sent after `selectChips`; the detail holds the ids of all active chips. */
  @Event() lxClick!: EventEmitter<unknown[]>;

  private dirty = false;

  /** Whether a chip has been tapped. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.dirty;
  }

  /** Whether no chip has been tapped yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.dirty;
  }

  private toggle(index: number) {
    this.chips = toggled(this.chips, index, 'active');
    const activeChips = this.chips.filter(({ active }) => active);
    this.selectChips.emit({ index, status: !!this.chips[index].active, activeChips });
    this.dirty = true;
    this.lxClick.emit(activeChips.map(({ id }) => id));
  }

  render() {
    return [
      this.text && (
        <div id="title" class="title">
          {this.text}
        </div>
      ),
      <div class="chips" role="group" aria-labelledby={this.text ? 'title' : undefined}>
        {this.chips?.map(({ text, active }, at) => (
          <button type="button" aria-pressed={String(!!active)} onClick={() => this.toggle(at)}>
            {text}
          </button>
        ))}
      </div>,
    ];
  }
}
