/** "0": nothing has come yet; "1": the content is there, and is drawn behind its placeholder; "2": it has taken the place over. */
export type RevealStage = '0' | '1' | '2';

const DRAWING = 500;

type Drawn = HTMLElement & { componentOnReady?(): Promise<unknown> };

/**
 * Tells the stages of a part that waits for its data. Call the answer after each render, with whether the data are there, and with the element
 * that shows them, if one does: its placeholder stays until it has been drawn.
 */
export function lazyReveal(tell: (stage: RevealStage) => void): (isThere: boolean, content?: () => Drawn | undefined) => void {
  let hasBegun = false;
  return (isThere, content) => {
    if (!isThere || hasBegun) return;
    hasBegun = true;
    tell('1');
    setTimeout(() => {
      const drawn = content?.()?.componentOnReady?.();
      if (drawn) void drawn.then(() => tell('2'));
      else tell('2');
    }, DRAWING);
  };
}
