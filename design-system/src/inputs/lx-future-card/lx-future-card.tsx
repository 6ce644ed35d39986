import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { toggled } from '../../shared/toggled';

export interface FutureCard {
  id: unknown;
  /** URL of the picture. */
  image: string;
  text: string;
  selected?: boolean;
}

/** Pictures with captions, which the customer selects and unselects by a tap. */
@Component({ tag: 'lx-future-card', styleUrl: 'lx-future-card.scss', shadow: true })
export class LxFutureCard {
  /** The cards. Each tap replaces the array and switches `selected` of one card. */
  @Prop({ mutable: true }) futureCard!: FutureCard[];

  /** Sent when a card is tapped; the detail holds its position, and whether it is selected now. */
  @Event() selectCard!: EventEmitter<{ index: number; status: boolean }>;
  /** Sent after `selectCard`; the detail holds the ids of all selected cards. */
  @Event() lxClick!: EventEmitter<unknown[]>;

  private dirty = false;

  /** Whether a card has been tapped. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.dirty;
  }

  /** Whether no card has been tapped yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.dirty;
  }

  private toggle(index: number) {
    this.futureCard = toggled(this.futureCard, index, 'selected');
    const chosen = this.futureCard.filter(({ selected }) => selected);
    this.selectCard.emit({ index, status: !!this.futureCard[index].selected });
    this.dirty = true;
    this.lxClick.emit(chosen.map(({ id }) => id));
  }

  render() {
    return (
      <div class="cards" role="group">
        {this.futureCard?.map(({ image, text, selected }, at) => (
          <button type="button" aria-pressed={String(!!selected)} onClick={() => this.toggle(at)}>
            <img src={image} alt="" />
            {text}
          </button>
        ))}
      </div>
    );
  }
}
