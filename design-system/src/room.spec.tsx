/// <reference types="vite/client" />
import { vi } from 'vitest';
import { page } from 'vitest/browser';
import { expect, it } from '@stencil/vitest';
import '../all-elements';

interface State {
  style?: Record<string, string>;
  html?: string;
}

/**
 * Loads the examples at once, keyed by path; the folder name in the path is the element's tag.
 */
const examples = import.meta.glob<{ props: State[] }[]>('./*/lx-*/*.examples.js', { eager: true, import: 'default' });

/**
 * Width in pixels of the box around an element.
 */
const ROOM = 700;
/**
 * Smallest width in pixels that an element may shrink to in a flex row or grid.
 */
const FINGER = 44;

it('elements have enough room for their contents in a flex row and in a grid, as in a block', async () => {
  await page.viewport(1280, 800);
  const shown = Object.entries(examples).map(([path, [{ props }]]) => {
    const tag = path.split('/')[2];
    // Only the first state of a file's first example is measured; what is neither style nor HTML
    // is set as a property, so arrays and objects arrive intact.
    const { style = {}, html = '', ...members } = props[0];
    const [inBlock, ...others] = ['block', 'flex', 'grid'].map((display) => {
      const element = Object.assign(document.createElement(tag), { innerHTML: html }, members) as HTMLElement;
      for (const [name, value] of Object.entries(style)) element.style.setProperty(name, value);
      const place = document.createElement('div');
      Object.assign(place.style, { display, width: `${ROOM}px` });
      place.append(element);
      document.body.append(place);
      return element;
    });
    return { tag, inBlock, others };
  });
  const elements = shown.flatMap(({ inBlock, others }) => [inBlock, ...others]);
  // Stencil adds this class after the first render; sizes measured earlier would be those of
  // unfinished elements.
  await vi.waitFor(() => expect(elements.filter((element) => !element.matches('.hydrated'))).toEqual([]));
  const isCramped = ({ inBlock, others }: (typeof shown)[number]) => {
    const block = inBlock.getBoundingClientRect();
    const isWrong = ({ width, height }: DOMRect) => width < FINGER || width > ROOM || height > 2 * block.height;
    // Elements that don't fill the box as a block are skipped. For the others, more than twice the
    // block's height counts as cramped: 100 px allows up to 200.
    return block.width === ROOM && others.some((element) => isWrong(element.getBoundingClientRect()));
  };
  const cramped = () => shown.filter(isCramped).map(({ tag }) => tag);
  await vi.waitFor(() => expect(cramped()).toEqual([]), 5_000);
});
