const TRANSITION = 'height .3s';

/** On the open page: one that was left stays in the document, out of use, and may have a block of the same name. */
const blockOf = (id: string) =>
  Array.from(document.querySelectorAll<HTMLElement>(`#${CSS.escape(id)}`)).find((block) => !block.closest('[inert]'));

/**
 * Opens and closes a block of the page in place: `<div id="drivers" data-collapsed="true">`. The global stylesheet keeps a closed
 * block out of sight and out of the keyboard's way.
 */
export class AccordionCollapseHelper {
  /** Settles when the block stands still; rejects with false when the page has none of this id. */
  static async toggle(id: string, sourceElement?: Element): Promise<true> {
    const container = blockOf(id);
    if (!container) return Promise.reject(false);
    return this.isCollapsedByElement(container) ? this.expand(container, sourceElement) : this.collapse(container);
  }

  /** Scrolls the source element, such as the header that was tapped, to the top of what is visible. */
  static async expand(container: HTMLElement, sourceElement?: Element): Promise<true> {
    const { style, dataset, scrollHeight } = container;
    style.transition = transition();
    style.height = `${scrollHeight}px`;
    dataset['collapsed'] = 'false';
    await settled(container);
    if (this.isCollapsedByElement(container)) return true;
    // From now on, the block grows with its content.
    style.height = 'auto';
    style.overflow = 'visible';
    sourceElement?.scrollIntoView?.({ behavior: isStill() ? 'auto' : 'smooth', block: 'start' });
    return true;
  }

  static async collapse(container: HTMLElement): Promise<true> {
    const { style, dataset, scrollHeight } = container;
    dataset['collapsed'] = 'true';
    style.transition = 'none';
    style.height = `${scrollHeight}px`;
    style.overflow = 'hidden';
    // Reading it makes the browser take that height for the transition's start.
    void container.offsetHeight;
    style.transition = transition();
    style.height = '0px';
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

/** The container's own change of height, and none of what it holds. Without any, it stands still at once. */
async function settled(container: HTMLElement): Promise<void> {
  const changes = container.getAnimations?.().filter((change) => (change as CSSTransition).transitionProperty === 'height') ?? [];
  await Promise.allSettled(changes.map(({ finished }) => finished));
}
