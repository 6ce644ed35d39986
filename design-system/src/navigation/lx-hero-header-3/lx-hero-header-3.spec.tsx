/*
 * Checks the hero header as rendered, through its shadow DOM and the events it sends. Each test
 * calls `show`, which gives the element a title and three services unless the test's props replace
 * them, and returns helpers to look up parts and change props. Importing the child elements
 * registers them, so that tests can reach into the shadow roots of the card swiper and the quick
 * action bar.
 */
import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../cards/lx-selectable-card/lx-selectable-card';
import '../lx-card-swiper/lx-card-swiper';
import '../lx-loyalty-button/lx-loyalty-button';
import '../lx-quick-action-bar/lx-quick-action-bar';
import '../lx-swiper/lx-swiper';
import './lx-hero-header-3';

const cards = [1, 2, 3].map((id) => ({ id, title: `Service ${id}`, isCarouselCard: true }));
const lazy = { isLazyLoadingActive: true, isCardAnimationPresent: true, isSubtitleAnimationPresent: true };

describe('lx-hero-header-3', () => {
  afterEach(() => vi.useRealTimers());

  async function show(props: object) {
    const page = await render<HTMLLxHeroHeader3Element>(<lx-hero-header-3 titleHeader="BONJOUR" cardInput={cards} {...props} />);
    // For a missing part this is null at run time despite the `!`; `shows` relies on that to
    // report false.
    const find = <Part extends HTMLElement>(part: string) => page.root.shadowRoot!.querySelector<Part>(part)!;
    return { ...page, find, shows: (...parts: string[]) => parts.map((part) => !!find(part)) };
  }

  // The title is there from the start, so the first 500 ms reveal it alone; services and subtitle
  // come later and need 500 ms of their own. The lazy flag must be in the first render, because
  // the element reads it once, in `componentWillLoad`.
  it('shows placeholders until title, subtitle and services have arrived', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    const { shows, setProps, waitForChanges } = await show({ ...lazy, cardInput: [] });
    const parts = ['h1', 'p.subtitle', 'lx-card-swiper', '.title.awaited', '.subtitle.awaited', '.cards.awaited'];
    expect(shows(...parts)).toEqual([false, false, false, true, true, true]);
    vi.advanceTimersByTime(500);
    await waitForChanges();
    expect(shows(...parts)).toEqual([true, false, false, false, true, true]);
    await setProps({ cardInput: cards, subTitle: 'Vos services' });
    vi.advanceTimersByTime(500);
    await waitForChanges();
    expect(shows(...parts)).toEqual([true, true, true, false, false, false]);
  });

  // Closing card 1 removes it from the caller's own array, so both lists read 2, 3. A frozen array
  // keeps 1, 2, 3 while the element's `cardInput` becomes a new list. Spreading `cards` protects
  // the shared constant from the removal.
  it.each([
    ['the given list', [...cards], [2, 3], [2, 3]],
    ['a copy of a frozen list', Object.freeze([...cards]) as typeof cards, [1, 2, 3], [2, 3]],
  ])('removes a closed service from %s', async (_, cardInput, left, shown) => {
    const { root, find, spyOnEvent } = await show({ cardInput });
    const closed = spyOnEvent('closeEvent');
    const card = find('lx-card-swiper').shadowRoot!.querySelector('lx-selectable-card')!;
    card.shadowRoot!.querySelector<HTMLElement>('.close')!.click();
    expect(closed.events.map(({ detail }) => detail.cardId)).toEqual([1]);
    expect([cardInput, root.cardInput].map((list) => list.map(({ id }) => id))).toEqual([left, shown]);
  });

  it('reports a tap on a quick action once', async () => {
    const { find, spyOnEvent } = await show({ ctas: [{ id: 2, icon: 'data:,', text: 'Assistance' }] });
    const clicked = spyOnEvent('clickedCta');
    find('lx-quick-action-bar').shadowRoot!.querySelector('button')!.click();
    expect(clicked.events.map(({ detail }) => detail)).toEqual([2]);
  });

  it('reports taps on the clickable parts of its subtitle', async () => {
    const subTitle = [
      { text: 'Voir ' },
      { text: 'nos conditions', isClickable: true },
      { text: 'ou le site', isClickable: true, url: 'orvantis.example' },
    ];
    const { find, root, spyOnEvent } = await show({ subTitle });
    // Keeps the tap on the link from navigating away from the test page.
    root.addEventListener('click', (event) => event.preventDefault());
    const clicked = spyOnEvent('clickedText');
    // Taps all three parts, but the plain first one has no click handler, so two events are
    // expected.
    for (const part of find('.subtitle').children) (part as HTMLElement).click();
    expect(clicked.events.map(({ detail }) => detail.text)).toEqual(subTitle.slice(1));
    expect(find<HTMLAnchorElement>('a').href).toBe('https://orvantis.example/');
  });

  // The default texts give two buttons. The second is dropped by the flag, or when both of its
  // texts are empty.
  it.each([
    [{}, 2],
    [{ isOneButtonLoyalty: true }, 1],
    [{ loyaltySecondButtonTitle: '', loyaltySecondButtonSubtitle: '' }, 1],
  ])('shows loyalty buttons instead of the services: %o', async (props, buttons) => {
    const { root, shows } = await show({ isLoyaltyConfiguration: true, ...props });
    expect(shows('lx-card-swiper')).toEqual([false]);
    expect(root.shadowRoot!.querySelectorAll('lx-loyalty-button').length).toBe(buttons);
  });
});
