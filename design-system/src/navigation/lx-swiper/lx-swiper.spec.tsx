/*
 * Renders both carousels in a real browser and checks them mainly through the Swiper instance that
 * `getSwiperController` returns. The tests cover the life of that instance (start, move, removal,
 * return), input by finger, click and keyboard, and props that change after the first rendering.
 * Because removal destroys the instance and a return creates another, tests that remove the
 * element ask for the controller again instead of keeping the old one.
 */
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../inputs/lx-primary-button/lx-primary-button';
import './lx-swiper';
import '../lx-swiper-picker/lx-swiper-picker';

describe('a carousel', () => {
  // Puts back the real `document` methods that the listener test replaces, even when that test
  // fails.
  afterEach(() => vi.restoreAllMocks());

  const slides = [0, 1, 2].map((at) => <p slot={`slides-${at}`}>{at}</p>);

  it('starts at the given slide and returns its Swiper instance', async () => {
    const { root } = await render<HTMLLxSwiperElement>(
      <lx-swiper slidesNumber={3} startingSlide={1} enablePagination>
        {slides}
      </lx-swiper>,
    );
    const swiper = (await root.getSwiperController())!;
    expect(swiper.activeIndex).toBe(1);
    expect(root.shadowRoot!.querySelectorAll('.swiper-pagination-bullet').length).toBe(3);
    expect(await root.getSwiperController()).toBe(swiper);
  });

  it('keeps its slide when it is removed and added again, without an event', async () => {
    const { root, spyOnEvent } = await render<HTMLLxSwiperElement>(<lx-swiper slidesNumber={3}>{slides}</lx-swiper>);
    const place = root.parentElement!;
    // Moves before the spy exists, so this change of slide isn't counted below.
    (await root.getSwiperController())!.slideTo(2, 0);
    const slideChanged = spyOnEvent('slideChanged');
    root.remove();
    // Cleanup runs a microtask after the removal. Without this wait, the element would be back in
    // time to keep its old instance, and restoring the index would go untested.
    await Promise.resolve();
    place.append(root);
    expect((await root.getSwiperController())!.activeIndex).toBe(2);
    expect(slideChanged).toHaveReceivedEventTimes(0);
  });

  it('follows a finger on the content of a slide', async () => {
    const { root } = await render<HTMLLxSwiperElement>(<lx-swiper slidesNumber={3}>{slides}</lx-swiper>);
    const swiper = (await root.getSwiperController())!;
    // The event starts on slotted content, outside the shadow root's own tree, so it must bubble
    // and be composed to reach the carousel. The shared `pointerId` makes the events one gesture.
    const touch = (type: string, clientX: number) =>
      root.firstElementChild!.dispatchEvent(
        new PointerEvent(type, { pointerId: 1, clientX, bubbles: true, composed: true, cancelable: true }),
      );
    // Moves over more than half of the slide, as a shorter swipe doesn't count if it's slow.
    touch('pointerdown', 300);
    for (const place of [280, 200, 50]) touch('pointermove', place);
    touch('pointerup', 50);
    expect(swiper.activeIndex).toBe(1);
  });

  it('shows arrows and bullets for slides that arrive late', async () => {
    const { root, setProps } = await render<HTMLLxSwiperElement>(
      <lx-swiper>
        {slides}
        <i slot="next-button">›</i>
      </lx-swiper>,
    );
    // Swiper started with no slides, on bullets and arrows that were drawn but hidden; this
    // rendering reveals them and updates the same instance.
    await setProps({ slidesNumber: 3, enablePagination: true });
    const swiper = (await root.getSwiperController())!;
    // Hidden bullets and arrows stay in the DOM, so finding an element doesn't prove that it is
    // shown.
    const shown = (part: string) =>
      Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(part)).filter((element) => element.checkVisibility());
    shown('.next')[0].click();
    expect(swiper.activeIndex).toBe(1);
    expect(shown('.swiper-pagination-bullet').length).toBe(3);
    shown('.swiper-pagination-bullet')[2].click();
    expect(swiper.activeIndex).toBe(2);
    await setProps({ slidesNumber: 1, enablePagination: false });
    expect(shown('.arrow, .swiper-pagination-bullet')).toEqual([]);
  });

  it('also loops when its slides arrive late', async () => {
    const { root, setProps, spyOnEvent } = await render<HTMLLxSwiperElement>(<lx-swiper enableInfiniteLoop>{slides}</lx-swiper>);
    const slideChanged = spyOnEvent('slideChanged');
    await setProps({ slidesNumber: 3 });
    const swiper = (await root.getSwiperController())!;
    for (let turn = 0; turn < 4; turn++) swiper.slideNext(0);
    // Four moves from slide 0 pass 1 and 2, wrap to 0 and end on 1. A leading extra entry would
    // mean that the arrival of the slides had sent an event.
    expect(slideChanged.events.map(({ detail }) => detail)).toEqual([1, 2, 0, 1]);
  });

  it('shows the slide that gets the keyboard focus', async () => {
    const { root } = await render<HTMLLxSwiperElement>(
      <lx-swiper slidesNumber={3}>
        {[0, 1, 2].map((at) => (
          <lx-primary-button slot={`slides-${at}`} text={String(at)} />
        ))}
      </lx-swiper>,
    );
    const swiper = (await root.getSwiperController())!;
    // Starts inside the first slide, so that one real Tab press reaches the button of the second.
    // A key press also makes the focus `:focus-visible`, which the carousel requires before it
    // moves.
    root.querySelector('lx-primary-button')!.shadowRoot!.querySelector('button')!.focus();
    await userEvent.keyboard('{Tab}');
    // Focus inside a shadow root is reported as its host, hence the check of the button element's
    // `text`.
    expect(document.activeElement).toHaveProperty('text', '1');
    // A `scrollLeft` of 0 shows that Swiper moved the slides, rather than the browser scrolling
    // the container to the focused button.
    expect([swiper.activeIndex, swiper.el.scrollLeft]).toEqual([1, 0]);
  });

  it.each(['lx-swiper', 'lx-swiper-picker'])(
    '%s removes its listeners when it leaves the page, but not when it is moved',
    async (Carousel) => {
      // Holds the listeners currently registered on `document`. The mocks only record them and
      // attach nothing, and must be in place before the rendering that creates the Swiper.
      const listening = new Set<unknown>();
      vi.spyOn(document, 'addEventListener').mockImplementation((_, listener) => void listening.add(listener));
      vi.spyOn(document, 'removeEventListener').mockImplementation((_, listener) => void listening.delete(listener));
      const { root } = await render<HTMLLxSwiperElement>(<Carousel slidesNumber={3}>{slides}</Carousel>);
      const swiper = await root.getSwiperController();
      const place = root.parentElement!;
      expect(listening.size).toBeGreaterThan(0);
      // Appending a connected element removes and adds it in one step, so by the time the cleanup
      // is due it is on the page again and the instance survives.
      place.append(root);
      await Promise.resolve();
      expect(await root.getSwiperController()).toBe(swiper);
      root.remove();
      await Promise.resolve();
      expect(listening.size).toBe(0);
      place.append(root);
      // The removal above destroyed the first instance, so the return must have created a new one.
      expect((await root.getSwiperController())!.destroyed).toBeFalsy();
    },
  );

  it('applies changed settings to the running carousel', async () => {
    const { root, waitForChanges } = await render<HTMLLxSwiperPickerElement>(
      <lx-swiper-picker slidesNumber={3} slidesPerView={1}>
        {slides}
      </lx-swiper-picker>,
    );
    const swiper = (await root.getSwiperController())!;
    // The instance was fetched before this change, so the check proves that the rendering updates
    // its `params` in place.
    Object.assign(root, { slidesPerView: 3, centeredSlides: true });
    await waitForChanges();
    expect(swiper.params).toMatchObject({ slidesPerView: 3, centeredSlides: true });
  });
});
