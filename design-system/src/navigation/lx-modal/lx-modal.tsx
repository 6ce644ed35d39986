import { Component, Element, Method, Prop, State, h } from '@stencil/core';

/**
 * A layer over the whole window. An element draws it around its content; to show it, the modal lifts that element out of its place in
 * the page, where it could be cut off or covered, and puts it back afterwards.
 */
@Component({ tag: 'lx-modal', styleUrl: 'lx-modal.scss', shadow: true })
export class LxModal {
  /** Where the element is while it is shown. */
  @Prop() targetElement: HTMLElement = document.body;

  @State() private showModal = false;

  @Element() private readonly host!: HTMLElement;

  private home?: ParentNode | null;

  connectedCallback() {
    if (!this.showModal) this.home = this.owner.parentNode;
  }

  /** Lifts the element into the target and shows the layer. */
  @Method()
  async create(): Promise<void> {
    this.showModal = true;
    if (this.targetElement.lastChild !== this.owner) this.targetElement.append(this.owner);
  }

  /** Hides the layer and puts the element back, as the last one of its parent. */
  @Method()
  async dismiss(): Promise<void> {
    this.showModal = false;
    this.home?.append(this.owner);
  }

  /** The element that draws the modal in its shadow root. */
  private get owner(): Element {
    return (this.host.getRootNode() as ShadowRoot).host ?? this.host;
  }

  render() {
    return (
      this.showModal && (
        <div class="modal" part="modal">
          <div class="modal__content">
            <slot />
          </div>
        </div>
      )
    );
  }
}
