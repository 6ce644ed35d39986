import { whenDrawn } from './when-drawn';

const FOCUSABLE = 'a[href], :is(button, input, select, textarea):not(:disabled), [tabindex="0"], h2[tabindex]';

/** Returns the first focusable element in a node, also in shadow roots. */
function firstIn(node: Node | null): HTMLElement | undefined {
  // The key that has removed an element, pressed again, must not submit the form.
  if (!(node instanceof HTMLElement) || node.matches('[eclSubmitOnPress]')) return undefined;
  if (node.matches(FOCUSABLE) && node.checkVisibility({ visibilityProperty: true })) return node;
  return firstOf([...(node.shadowRoot?.children ?? []), ...node.children]);
}

function firstOf(nodes: Iterable<Node>): HTMLElement | undefined {
  for (const node of nodes) {
    const first = firstIn(node);
    if (first) return first;
  }
  return undefined;
}

/**
 * Returns the first focusable element at `place` or after it in `parent`. If there is none, searches after `parent`, then before it, and so
 * on outwards within the form or the page's content. After the last row of a list, this finds the button that adds a row.
 */
function firstFrom(place: Node | null, parent: Element): HTMLElement | undefined {
  for (let node = place; node; node = node.nextSibling) {
    const first = firstIn(node);
    if (first) return first;
  }
  for (let part = parent; part.parentElement && !part.matches('form, ecl-page-layout > *'); part = part.parentElement) {
    const parts = Array.from(part.parentElement.children);
    const at = parts.indexOf(part);
    const after = firstOf(parts.slice(at + 1));
    if (after) return after;
    const before = firstOf(parts.slice(0, at).reverse());
    // In an earlier field, the same key would change or send the answers.
    if (before && !before.matches('input, textarea')) return before;
  }
  return undefined;
}

/**
 * Keeps the keyboard focus in place when the focused element disappears. The focus moves to what has replaced the element or, if nothing
 * has, to what follows, such as the next row. Does nothing after a click or tap: a mouse doesn't need it, and a focused field would open a
 * phone's keyboard.
 */
export function keepFocus(container: HTMLElement): void {
  // A part of the page may be taken apart after it has been removed, such as an answer with its bin. So its former parents are kept.
  const pathOf = (node: Node | null): Node[] => (node ? [node, ...pathOf(node.parentNode)] : []);
  let path = pathOf(document.activeElement);
  let isByHand = false;
  container.addEventListener('focusin', () => (path = pathOf(document.activeElement)));
  container.addEventListener('pointerdown', () => (isByHand = true), { capture: true });
  // Presses by a screen reader have no click count or, in Firefox, no `pointerdown`.
  container.addEventListener('mousedown', ({ detail }) => (isByHand &&= detail > 0), { capture: true });
  container.addEventListener('keydown', () => (isByHand = false), { capture: true });

  const observer = new MutationObserver((changes) => {
    if (!path.length || path[0].isConnected) return;
    const change = changes.find(
      ({ removedNodes, target }) => target.isConnected && Array.from(removedNodes).some((node) => path.includes(node)),
    );
    path = [];
    const parent = change?.target as Element | undefined;
    if (isByHand || !parent?.closest('ion-content')) return;
    const { previousSibling, nextSibling } = change!;
    const place = nextSibling?.isConnected ? nextSibling : previousSibling?.isConnected ? previousSibling.nextSibling : parent.firstChild;
    const instead = changes
      .filter(({ target }) => target === parent)
      .flatMap(({ addedNodes }) => Array.from(addedNodes))
      .filter((node) => node instanceof HTMLElement);
    void whenDrawn(parent).then(() => {
      if (document.activeElement !== document.body) return;
      // After another try has failed, the focus moves to the new button. If it has worked, a second press must not hit the new content.
      const isThere = instead.some(({ isConnected }) => isConnected);
      const next = instead.length ? firstOf(isThere ? instead : parent.querySelectorAll('[role=alert]')) : firstFrom(place, parent);
      next?.focus();
    });
  });
  observer.observe(container, { childList: true, subtree: true });
}
