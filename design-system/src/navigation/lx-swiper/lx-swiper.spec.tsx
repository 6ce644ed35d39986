import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-swiper';
import '../lx-swiper-picker/lx-swiper-picker';

describe('the carousels', () => {
  const slides = [0, 1, 2].map((at) => <p slot={`slides-${at}`}>{at}</p>);

  it('starts where it is told to, and hands the carousel to its owner', async () => {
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

  it('follows a finger on the content of a slide', async () => {
    const { root } = await render<HTMLLxSwiperElement>(<lx-swiper slidesNumber={3}>{slides}</lx-swiper>);
    const swiper = (await root.getSwiperController())!;
    const touch = (type: string, clientX: number) =>
      root.firstElementChild!.dispatchEvent(
        new PointerEvent(type, { pointerId: 1, clientX, bubbles: true, composed: true, cancelable: true }),
      );
    touch('pointerdown', 300);
    for (const place of [280, 200, 100]) touch('pointermove', place);
    touch('pointerup', 100);
    expect(swiper.activeIndex).toBe(1);
  });

  it('has arrows and bullets for slides that come late', async () => {
    const { root, setProps } = await render<HTMLLxSwiperElement>(<lx-swiper>{slides}</lx-swiper>);
    await setProps({ slidesNumber: 3, enablePagination: true });
    const swiper = (await root.getSwiperController())!;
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

  it('takes new settings over while it runs', async () => {
    const { root, waitForChanges } = await render<HTMLLxSwiperPickerElement>(
      <lx-swiper-picker slidesNumber={3} slidesPerView={1}>
        {slides}
      </lx-swiper-picker>,
    );
    const swiper = (await root.getSwiperController())!;
    Object.assign(root, { slidesPerView: 3, centeredSlides: true });
    await waitForChanges();
    expect(swiper.params).toMatchObject({ slidesPerView: 3, centeredSlides: true });
  });
});
