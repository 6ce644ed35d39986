import { Component, Method, Prop, h } from '@stencil/core';
import Swiper from 'swiper';

/** The light carousel of the pickers, without a shadow root. */
@Component({ tag: 'lx-swiper-picker', styleUrl: 'lx-swiper-picker.scss' })
export class LxSwiperPicker {
  /** Number of slides; the slots are named "slides-0" and so on. */
  @Prop() slidesNumber?: number;
  /** Slides seen at once. */
  @Prop() slidesPerView: number | 'auto' = 1;
  /** Goes round without an end. */
  @Prop() enableInfiniteLoop?: boolean;
  /** Puts the active slide in the middle; may change at any time. */
  @Prop() centeredSlides?: boolean;

  private container!: HTMLElement;
  private swiper?: Swiper;

  componentDidLoad() {
    this.swiper = new Swiper(this.container, {
      slidesPerView: this.slidesPerView,
      loop: !!this.enableInfiniteLoop,
      loopAdditionalSlides: 0,
      centeredSlides: !!this.centeredSlides,
    });
  }

  componentDidRender() {
    if (!this.swiper) return;
    Object.assign(this.swiper.params, { slidesPerView: this.slidesPerView, centeredSlides: !!this.centeredSlides });
    this.swiper.update();
  }

  /** The carousel itself, for an owner that moves it or follows its slides. */
  @Method()
  async getSwiperController(): Promise<Swiper | undefined> {
    return this.swiper;
  }

  render() {
    const slides = this.slidesNumber ?? 0;
    return (
      <div class="swiper" ref={(element) => (this.container = element!)}>
        <div class={{ 'swiper-wrapper': true, 'swiper-locked': slides <= 1 }}>
          {Array.from({ length: slides }, (_, index) => (
            <div class="swiper-slide">
              <slot name={`slides-${index}`} />
            </div>
          ))}
        </div>
      </div>
    );
  }
}
