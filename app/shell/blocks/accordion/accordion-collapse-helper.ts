// With a transition, the content stays visible until the block is closed.
const TRANSITION = 'height .3s, visibility .3s';

/**
 * Returns the block of the open page. A page that was left stays in the document as `inert`, and may have a block with the same id. Blocks
 * that were closed are `inert`, too, but belong to the open page.
 */
const blockOf = (id: string) =>
  Array.from(document.querySelectorAll<HTMLElement>(`#${CSS.escape(id)}`)).find((block) => !block.closest('[inert]:not([data-collapsed])'));

/**
 * Opens and closes a block of the page: `<div id="drivers" data-collapsed="true">`. The global stylesheet hides a closed block, also from
 * the keyboard.
 */
export class AccordionCollapseHelper {
  /** Resolves when the block has stopped moving. Rejects with false if the page has no block with this id. */
  static async toggle(id: string, sourceElement?: Element): Promise<true> {
    const container = blockOf(id);
    if (!container) return Promise.reject(false);
    return this.isCollapsedByElement(container) ? this.expand(container, sourceElement) : this.collapse(container);
  }

  /**
   * Opens the block, then scrolls the source element, such as the tapped header, to the top of the window. If the header needs what is above
   * it, such as a name, an element around both with `data-accordion-top` is scrolled there instead.
   */
  static async expand(container: HTMLElement, sourceElement?: Element): Promise<true> {
    const { style, dataset, scrollHeight } = container;
    container.inert = false;
    style.transition = transition();
    style.height = `${scrollHeight}px`;
    dataset['collapsed'] = 'false';
    await settled(container);
    if (this.isCollapsedByElement(container)) return true;
    // From now on, the block's height follows its content.
    style.height = 'auto';
    style.overflow = 'visible';
    const top = sourceElement?.closest('[data-accordion-top]') ?? sourceElement;
    top?.scrollIntoView?.({ behavior: isStill() ? 'auto' : 'smooth', block: 'start' });
    return true;
  }

  static async collapse(container: HTMLElement): Promise<true> {
    const { style, dataset, scrollHeight } = container;
    // The content is still visible while the block closes, but must not be reachable by keyboard any more.
    container.inert = true;
    style.transition = 'none';
    style.height = `${scrollHeight}px`;
    style.overflow = 'hidden';
    // Reading the height makes the browser apply the one set above, so that the transition begins from it.
    void container.offsetHeight;
    style.transition = transition();
    style.height = '0px';
    dataset['collapsed'] = 'true';
    await settled(container);
    return true;
  }

  static isCollapsed(id: string): boolean {
    const container = blockOf(id);
    return !!container && this.isCollapsedByElement(container);
  }

  static isCollapsedByElement(container: HTMLElement): boolean {
    return container.dataset['collapsed'] === 'true';
  }
}

const isStill = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
const transition = () => (isStill() ? 'none' : TRANSITION);

/** Waits for the container's own height transitions, not for those of its content. Resolves at once if there are none. */
async function settled(container: HTMLElement): Promise<void> {
  const changes = container.getAnimations?.().filter((change) => (change as CSSTransition).transitionProperty === 'height') ?? [];
  await Promise.allSettled(changes.map(({ finished }) => finished));
}
