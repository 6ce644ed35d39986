import { Component, Element, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { whenGone } from '../../shared/lifecycle';

/** Returns the focused element, also inside nested shadow roots. */
function focused(): HTMLElement | null {
  let element = document.activeElement;
  while (element?.shadowRoot?.activeElement) element = element.shadowRoot.activeElement;
  return element as HTMLElement | null;
}

/**
 * A layer over the whole window, for the content of another element. While the layer is open, that element is moved into `targetElement`.
 * At its own place in the page, it could be cut off or covered.
 */
@Component({ tag: 'lx-modal', styleUrl: 'lx-modal.scss', shadow: true })
export class LxModal {
  /** Parent of the element that uses the modal, while the modal is open. */
  @Prop() targetElement: HTMLElement = document.body;
  /** Traps the focus in the modal while it is open. Otherwise the focus stays where it is, as for a loader. */
  @Prop() holdsFocus = true;
  /** Name of the modal for screen readers. */
  @Prop() label?: string;

  /** Escape was pressed; the element that uses the modal has to close it. */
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

  /** Moves the element that uses the modal into `targetElement` and shows the modal. */
  @Method()
  async create(): Promise<void> {
    if (!this.showModal) this.before = focused();
    this.showModal = true;
    if (this.targetElement.lastChild !== this.owner) this.targetElement.append(this.owner);
  }

  /** Hides the modal and moves the element that uses it back, to the end of its former parent. */
  @Method()
  async dismiss(): Promise<void> {
    this.showModal = false;
    this.home?.append(this.owner);
  }

  /** The element whose shadow root contains the modal, or else the modal itself. */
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
