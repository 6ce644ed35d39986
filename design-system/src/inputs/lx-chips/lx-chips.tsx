import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { toggles } from '../../shared/toggles';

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

  private readonly toggles = toggles<Chip>(this, 'active', ({ index, status, on }) =>
    this.selectChips.emit({ index, status, activeChips: on }),
  );

  /** Whether a chip has been tapped. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.toggles.dirty;
  }

  /** Whether no chip has been tapped yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.toggles.dirty;
  }

  get items(): Chip[] {
    return this.chips ?? [];
  }

  set items(items: Chip[]) {
    this.chips = items;
  }

  render() {
    return [
      this.text && (
        <div id="title" class="title">
          {this.text}
        </div>
      ),
      <div class="chips" role="group" aria-labelledby={this.text ? 'title' : undefined}>
        {this.items.map(({ text, active }, at) => (
          <button type="button" aria-pressed={String(!!active)} onClick={() => this.toggles.turn(at)}>
            {text}
          </button>
        ))}
      </div>,
    ];
  }
}
