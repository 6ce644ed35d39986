import { VNode, h } from '@stencil/core';
import { words } from './words';

export interface RowStep {
  /** Text above the point. */
  top?: string | VNode | false;
  /** Text below the point. */
  bottom?: string | VNode | false;
  done?: boolean;
}

/** Returns the CSS background for `colorBg`: transparent, grey, or white for any other value. */
export const groundOf = (colorBg: string | undefined): string =>
  colorBg === 'transparent' ? 'transparent' : colorBg === 'grey' ? '#EBEBEB' : '#FFFFFF';

/**
 * Returns where the room of one text ends and that of the next begins. A text at an end of the line gets more of the distance, as it has
 * room on only one side of its point.
 */
function border(one: number, other: number, last: number): number {
  const [parts, otherParts] = [one, other].map((at) => (at % last ? 1 : 2));
  return one + ((other - one) * parts) / (parts + otherParts);
}

/** Returns the room for a text, as shares of the line: start, position of its point, and end. Neighbouring texts don't overlap. */
export function roomOf(at: number, texts: unknown[], single = 0): [from: number, at: number, to: number] {
  const last = texts.length - 1;
  if (!last) return [0, single, 1];
  const before = texts.findLastIndex((text, place) => text && place < at);
  const after = texts.findIndex((text, place) => text && place > at);
  return [before < 0 ? 0 : border(before, at, last) / last, at / last, after < 0 ? 1 : border(at, after, last) / last];
}

/**
 * Draws steps along a horizontal line, with texts above and below their points. The element itself draws the line, as `track`. `single` is
 * the position of a step that is the only one: 0 is the start of the line, 1 its end. The styles are in `shared/step-row`.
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
