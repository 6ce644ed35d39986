import { Component, Element, Method, Prop, State, h } from '@stencil/core';
import { followPan } from '../../shared/pan';

/**
 * A row that is swiped to the left to show the buttons behind it. The row also opens when one of the buttons gets the focus from the
 * keyboard.
 */
@Component({ tag: 'lx-sliding', styleUrl: 'lx-sliding.scss', shadow: true })
export class LxSliding {
  /** Keeps the content visible where it has moved out of the row. */
  @Prop() isVisibleOnOverflow?: boolean;
  /** Disables swiping. */
  @Prop() noSliding?: boolean;

  /** Distance by which the content has moved, in pixels; negative to the left. */
  @State() private messageDeltaX = 0;
  @State() private isMoving?: boolean;

  @Element() private readonly host!: HTMLElement;

  private buttons!: HTMLElement;
  private restingPlace = 0;
  private isMovementHappened = false;
  private isOpenByFocus = false;

  /** Closes the row; with `isInstant`, without an animation. */
  @Method()
  async closeSlider(isInstant?: boolean): Promise<void> {
    if (isInstant) this.isMoving = true;
    this.rest(0);
  }

  private rest(place: number) {
    this.messageDeltaX = this.restingPlace = place;
  }

  private closeOthers() {
    for (const other of this.host.parentElement?.querySelectorAll('lx-sliding') ?? []) if (other !== this.host) other.closeSlider?.();
  }

  private readonly press = (event: PointerEvent) => {
    this.isMovementHappened = false;
    this.closeOthers();
    if (this.noSliding || event.button) return;
    followPan(event, {
      move: (distance) => {
        this.isMoving = true;
        this.messageDeltaX = Math.min(0, this.restingPlace + distance);
      },
      end: (distance) => {
        const width = this.buttons.offsetWidth;
        this.isMoving = false;
        this.isMovementHappened = true;
        this.rest(this.restingPlace + distance < -width / 2 ? -width : 0);
      },
    });
  };

  private readonly release = () => {
    if (this.isMovementHappened) return;
    this.isMoving = false;
    this.closeSlider();
  };

  private readonly showButtons = (event: FocusEvent) => {
    this.isOpenByFocus = (event.target as Element).matches(':focus-visible');
    if (this.isOpenByFocus) this.rest(-this.buttons.offsetWidth);
  };

  render() {
    const { messageDeltaX } = this;
    return (
      <div class={{ frame: true, visible: !!this.isVisibleOnOverflow }}>
        <div
          class={{ content: true, animated: !this.isMoving, open: !!messageDeltaX }}
          style={{ transform: messageDeltaX ? `translateX(${messageDeltaX}px)` : undefined }}
          onPointerDown={this.press}
          onClick={this.release}
        >
          <slot name="slider" />
        </div>
        <div
          class="buttons"
          ref={(element) => (this.buttons = element!)}
          onFocusin={this.showButtons}
          onFocusout={() => this.isOpenByFocus && this.closeSlider()}
        >
          <slot name="buttons" />
        </div>
      </div>
    );
  }
}
