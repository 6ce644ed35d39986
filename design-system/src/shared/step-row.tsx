import { VNode, h } from '@stencil/core';
import { words } from './words';

export interface RowStep {
  /** Over the point. */
  top?: string | VNode | false;
  /** Under it. */
  bottom?: string | VNode | false;
  done?: boolean;
}

/** The ground that `colorBg` names; white for any other word. */
export const groundOf = (colorBg: string | undefined): string =>
  colorBg === 'transparent' ? 'transparent' : colorBg === 'grey' ? '#EBEBEB' : '#FFFFFF';

/** A text at an end of the line lies on one side of its point: it takes two parts of the way to the next text, any other takes one. */
function border(one: number, other: number, last: number): number {
  const [parts, otherParts] = [one, other].map((at) => (at % last ? 1 : 2));
  return one + ((other - one) * parts) / (parts + otherParts);
}

/** Where a text may stand: from, at and to which share of the line. The texts of a row leave each other room. */
export function roomOf(at: number, texts: unknown[], single = 0): [from: number, at: number, to: number] {
  const last = texts.length - 1;
  if (!last) return [0, single, 1];
  const before = texts.findLastIndex((text, place) => text && place < at);
  const after = texts.findIndex((text, place) => text && place > at);
  return [before < 0 ? 0 : border(before, at, last) / last, at / last, after < 0 ? 1 : border(at, after, last) / last];
}

/**
 * Steps along a level line, which the element draws as `track`, with texts over and under their points. `single` is the place of a step
 * that is the only one: 0 is the start of the line, 1 its end. `shared/step-row` draws it.
 */
export function stepRow(steps: RowStep[], track: unknown, single?: number) {
  const current = steps.findLastIndex(({ done }) => done);
  const renderText = (side: 'top' | 'bottom', at: number) => {
    const text = steps[at][side];
    if (!text) return;
    const room = roomOf(
      at,
      steps.map((step) => step[side]),
      single,
    );
    const [from, place, to] = room.map(String);
    return (
      <div class={`text ${side}`} style={{ '--from': from, '--at': place, '--to': to }}>
        {text}
      </div>
    );
  };
  return (
    <ol class="step-row" aria-label={`${words.progress} ${current + 1}/${steps.length}`}>
      {steps.map(({ done }, at) => (
        <li class={{ done: !!done, first: !at, last: !!at && at === steps.length - 1 }} aria-current={at === current ? 'step' : undefined}>
          {renderText('top', at)}
          {renderText('bottom', at)}
        </li>
      ))}
      <li class="track" aria-hidden="true">
        {track}
      </li>
    </ol>
  );
}
