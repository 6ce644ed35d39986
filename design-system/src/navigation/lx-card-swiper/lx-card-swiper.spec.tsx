/*
 * Tests the card carousel in a real browser, in both its forms: the stack of large windows and the
 * swiper of small ones. The window's width decides the form, so tests for small windows set it
 * before they render. `show` renders the element with frozen cards and returns helpers that read
 * its shadow root and tap its parts.
 */
import { afterEach, beforeEach, vi } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../cards/lx-selectable-card/lx-selectable-card';
import '../../inputs/lx-link-with-icon/lx-link-with-icon';
import '../lx-swiper/lx-swiper';
import './lx-card-swiper';

/**
 * A write to the list or to a card's own fields throws, because both are frozen; the nested
 * `linkInput` is not.
 */
const cardsOf = (...ids: number[]) =>
  Object.freeze(
    ids.map((id) => Object.freeze({ id, title: `Carte ${id}`, isCarouselCard: true, linkInput: { textLink: 'Voir' } })),
  ) as never[];

describe('lx-card-swiper', () => {
  beforeEach(() => page.viewport(1200, 800));
  // Keeps the width set by one test from leaking into later ones.
  afterEach(() => page.viewport(414, 896));

  async function show(...ids: number[]) {
    const slidesInput = cardsOf(...ids);
    const shown = await render<HTMLLxCardSwiperElement>(<lx-card-swiper slidesInput={slidesInput} />);
    const all = (part: string) => Array.from(shown.root.shadowRoot!.querySelectorAll<HTMLElement>(part));
    const titleOf = (place: string) =>
      all(`.${place}:not(.hidden) lx-selectable-card`).map((card) => (card as HTMLLxSelectableCardElement).componentText);
    return {
      ...shown,
      all,
      slidesInput,
      // Gives the numbers of the cards before, in and after the front place: "1-2-3" with card 2
      // in front, "-1-2" with card 1. An empty place leaves its part empty.
      places: () => ['before', 'current', 'after'].map((place) => titleOf(place).join().replace('Carte ', '')).join('-'),
      tap: async (part: string, at = 0) => {
        all(part)[at].click();
        await shown.waitForChanges();
      },
    };
  }

  it('moves between its cards by arrows, bullets and taps on the cards behind, without a loop', async () => {
    const { places, tap, all } = await show(1, 2, 3, 4);
    const arrows = () => all('.arrow').map(({ hidden }) => !hidden);
    expect([places(), arrows()]).toEqual(['-1-2', [false, true]]);
    await tap('.next');
    expect([places(), arrows()]).toEqual(['1-2-3', [true, true]]);
    await tap('.bullet', 3);
    expect([places(), arrows()]).toEqual(['3-4-', [true, false]]);
    // With card 4 in front, cards 1 and 2 are "before" as well, but hidden, and come first in the
    // stack. The selector skips them to tap card 3.
    await tap('.before:not(.hidden)');
    expect(places()).toBe('2-3-4');
  });

  // Each row has the index brought to the front, the ids left and the expected places. Index 2
  // with two cards left is cut to 1, so card 2 or 3 comes to the front; with no cards it becomes
  // 0.
  it.each([
    ['the last card, which is in front', 2, [1, 2], '1-2-'],
    ['the card before the last', 2, [1, 3], '1-3-'],
    ['the first card, which is in front', 0, [2, 3], '-2-3'],
    ['all cards', 2, [], '--'],
  ])('stays within its cards after the page has removed %s', async (_, current, rest, expected) => {
    const { places, tap, setProps } = await show(1, 2, 3);
    await tap('.bullet', current);
    await setProps({ slidesInput: cardsOf(...rest) });
    expect(places()).toBe(expected);
  });

  it('moves the focus to the new front card after the page has removed the focused one', async () => {
    const { root, all, setProps } = await show(1, 2);
    all('.current lx-selectable-card')[0].shadowRoot!.querySelector<HTMLElement>('.close')!.focus();
    await setProps({ slidesInput: cardsOf(2) });
    // The focused button lies in the card's own shadow root, so the outer root reports the card as
    // its active element.
    expect(root.shadowRoot!.activeElement).toHaveProperty('componentText', 'Carte 2');
  });

  // Each row has the window's width, the ids, the index to slide to and the card's expected left
  // and right edges in pixels. At 390, a single card from 16 to 374 leaves 16 on both sides.
  it.each([
    ['a single card as wide as the page', 390, [1], 0, [16, 374]],
    ['all cards equally wide if they fit', 820, [1, 2], 1, [422, 796]],
    ["the page's margin before a card further on", 390, [1, 2, 3], 1, [16, 296]],
  ])('shows %s in a small window', async (_, width, ids, at, [left, right]) => {
    await page.viewport(width, 800);
    const { root, all } = await show(...ids);
    // Stretches the element from edge to edge of the window, so the measured edges include no
    // margin of the test page.
    root.style.cssText = 'position: absolute; inset: 0 0 auto';
    const swiper = await (all('lx-swiper')[0] as HTMLLxSwiperElement).getSwiperController();
    // Repeats until the layout has settled. The speed of 0 makes the slide jump, so no position in
    // mid-animation is measured.
    await vi.waitFor(() => {
      swiper!.update();
      swiper!.slideTo(at, 0);
      const card = all('lx-selectable-card')[at].shadowRoot!.querySelector('.card')!.getBoundingClientRect();
      expect([card.left, card.right]).toEqual([left, right]);
    });
  });

  it.each([
    ['a large', 1200],
    ['a small', 390],
  ])('reports in %s window which part of which card was tapped', async (_, width) => {
    await page.viewport(width, 800);
    const { root, all, slidesInput } = await show(7, 8);
    const sent: unknown[] = [];
    for (const name of ['cardEvent', 'linkEvent', 'closeEvent']) {
      root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    }
    const card = all('lx-selectable-card')[0].shadowRoot!;
    card.querySelector<HTMLElement>('.title')!.click();
    card.querySelector('lx-link-with-icon')!.shadowRoot!.querySelector('button')!.click();
    card.querySelector<HTMLElement>('.close')!.click();
    // The exact list also proves that a tap on the link or the close button doesn't send
    // `cardEvent` as well.
    expect(sent).toEqual([
      ['cardEvent', slidesInput[0]],
      ['linkEvent', slidesInput[0]],
      ['closeEvent', { event: expect.any(MouseEvent), cardId: 7 }],
    ]);
  });
});
