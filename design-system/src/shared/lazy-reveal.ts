/** "0": the data haven't arrived yet. "1": the content is drawn behind its placeholder. "2": the content has replaced the placeholder. */
export type RevealStage = '0' | '1' | '2';

const DRAWING = 500;

type Drawn = HTMLElement & { componentOnReady?(): Promise<unknown> };

/**
 * Tells when the content can replace its placeholder: calls `tell` with each new stage. Call the returned function after each render, with
 * whether the data are there. If an element shows the data, `content` returns that element: the placeholder then stays until the element is
 * drawn.
 */
export function lazyReveal(tell: (stage: RevealStage) => void): (isThere: boolean, content?: () => Drawn | undefined) => void {
  let hasBegun = false;
  return (isThere, content) => {
    if (!isThere || hasBegun) return;
    hasBegun = true;
    // The first call comes while the element is drawn, when a new stage would cause a warning.
    queueMicrotask(() => tell('1'));
    setTimeout(() => {
      const drawn = content?.()?.componentOnReady?.();
      if (drawn) void drawn.then(() => tell('2'));
      else tell('2');
    }, DRAWING);
  };
}
