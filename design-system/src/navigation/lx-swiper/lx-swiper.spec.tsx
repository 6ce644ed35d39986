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
