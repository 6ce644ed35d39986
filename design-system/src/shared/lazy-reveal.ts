/** "0": nothing has come yet; "1": the content is there, and its placeholder fades; "2": it has taken the place over. */
export type RevealStage = '0' | '1' | '2';

const FADE = 500;

/** Tells the stages of a part that waits for its data. Call the answer after each render, with whether the data are there. */
export function lazyReveal(tell: (stage: RevealStage) => void): (isThere: boolean) => void {
  let hasBegun = false;
  return (isThere) => {
    if (!isThere || hasBegun) return;
    hasBegun = true;
    tell('1');
    setTimeout(() => tell('2'), FADE);
  };
}
