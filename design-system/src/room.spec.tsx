/// <reference types="vite/client" />
import { vi } from 'vitest';
import { page } from 'vitest/browser';
import { expect, it } from '@stencil/vitest';

interface State {
  style?: Record<string, string>;
  html?: string;
}

import.meta.glob(['./*/lx-*/lx-*.tsx', '!**/*.spec.tsx'], { eager: true });
const examples = import.meta.glob<{ props: State[] }[]>('./*/lx-*/*.examples.js', { eager: true, import: 'default' });

/** The pickers, which use it, give it its width. */
const WITHOUT_WIDTH = ['lx-swiper-picker'];
const ROOM = 700;
const FINGER = 44;

it('elements have room for their contents in a row of the page, as they have it in a block', async () => {
  await page.viewport(1280, 800);
  const shown = Object.entries(examples).map(([path, [{ props }]]) => {
    const tag = path.split('/')[2];
    const { style = {}, html = '', ...members } = props[0];
    const [inBlock, inRow] = ['block', 'flex'].map((display) => {
      const element = Object.assign(document.createElement(tag), { innerHTML: html }, members) as HTMLElement;
      for (const [name, value] of Object.entries(style)) element.style.setProperty(name, value);
      const place = document.createElement('div');
      Object.assign(place.style, { display, width: `${ROOM}px` });
      place.append(element);
      document.body.append(place);
      return element;
    });
    return { tag, inBlock, inRow };
  });
  const elements = shown.flatMap(({ inBlock, inRow }) => [inBlock, inRow]);
  await vi.waitFor(() => expect(elements.filter((element) => !element.matches('.hydrated'))).toEqual([]));
  const isCramped = ({ inBlock, inRow }: (typeof shown)[number]) => {
    const [block, row] = [inBlock, inRow].map((element) => element.getBoundingClientRect());
    return block.width === ROOM && (row.width < FINGER || row.width > ROOM || row.height > 2 * block.height);
  };
  const cramped = () => shown.filter(isCramped).map(({ tag }) => tag);
  await vi.waitFor(() => expect(cramped()).toEqual(WITHOUT_WIDTH), 5_000);
});
