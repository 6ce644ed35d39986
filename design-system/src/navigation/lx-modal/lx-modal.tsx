import { Component, Element, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { whenGone } from '../../shared/lifecycle';

/** What has the focus, in whatever shadow root it is. */
function focused(): HTMLElement | null {
  let element = document.activeElement;
  while (element?.shadowRoot?.activeElement) element = element.shadowRoot.activeElement;
  return element as HTMLElement | null;
}

/**
 * A layer over the whole window. An element draws it around its content; to show it, the modal lifts that element out of its place in
 * the page, where it could be cut off or covered, and puts it back afterwards.
 */
@Component({ tag: 'lx-modal', styleUrl: 'lx-modal.scss', shadow: true })
export class LxModal {
  /** Where the element is while it is shown. */
  @Prop() targetElement: HTMLElement = document.body;
  /** The keyboard stays in the layer while it is shown. A layer that only covers the page for a while leaves the focus where it is. */
  @Prop() holdsFocus = true;
  /** Name of the layer for screen readers. */
  @Prop() label?: string;

  /** Escape was pressed: the element closes as with its own close button. */
  @Event({ bubbles: false, composed: false }) escaped!: EventEmitter<void>;

  @State() private showModal = false;

  @Element() private readonly host!: HTMLElement;

  private home?: ParentNode | null;
  private layer?: HTMLElement;
  private before?: HTMLElement | null;
  private covered: HTMLElement[] = [];

  connectedCallback() {
    if (!this.showModal) this.home = this.owner.parentNode;
  }

  componentDidRender() {
    if (!this.holdsFocus || !!this.layer === !!this.covered.length) return;
    if (this.layer) this.holdFocus(this.layer);
    else this.giveFocusBack();
  }

  disconnectedCallback() {
    whenGone(this.host, () => this.giveFocusBack());
  }

  /** Lifts the element into the target and shows the layer. */
  @Method()
  async create(): Promise<void> {
    if (!this.showModal) this.before = focused();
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

  private holdFocus(layer: HTMLElement) {
    this.covered = (Array.from(this.targetElement.children) as HTMLElement[]).filter((each) => each !== this.owner && !each.inert);
    for (const each of this.covered) each.inert = true;
    layer.focus();
  }

  private giveFocusBack() {
    for (const each of this.covered) each.inert = false;
    if (this.covered.length) this.before?.focus();
    this.covered = [];
  }

  private readonly takeKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    this.escaped.emit();
  };

  render() {
    return (
      this.showModal && (
        <div
          class="modal"
          part="modal"
          role={this.holdsFocus ? 'dialog' : undefined}
          aria-label={this.label}
          aria-modal={this.holdsFocus ? 'true' : undefined}
          tabindex="-1"
          ref={(layer) => (this.layer = layer)}
          onKeyDown={this.takeKey}
        >
          <div class="modal__content">
            <slot />
          </div>
        </div>
      )
    );
  }
}
