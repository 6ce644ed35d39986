import { Component, Element, Method, Prop, h } from '@stencil/core';
import Swiper from 'swiper';
import { whenGone } from '../../shared/lifecycle';
import { isStill } from '../../shared/motion';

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

  @Element() private readonly host!: HTMLElement;

  private container!: HTMLElement;
  private swiper?: Swiper;

  connectedCallback() {
    if (this.container) this.start();
  }

  componentDidLoad() {
    this.start();
  }

  componentDidRender() {
    if (!this.swiper) return;
    Object.assign(this.swiper.params, { slidesPerView: this.slidesPerView, centeredSlides: !!this.centeredSlides });
    this.swiper.update();
  }

  disconnectedCallback() {
    whenGone(this.host, () => {
      this.swiper?.destroy();
      this.swiper = undefined;
    });
  }

  /** The carousel itself, for an owner that moves it or follows its slides. */
  @Method()
  async getSwiperController(): Promise<Swiper | undefined> {
    return this.swiper;
  }

  private start() {
    this.swiper ??= new Swiper(this.container, {
      slidesPerView: this.slidesPerView,
      loop: !!this.enableInfiniteLoop,
      loopAdditionalSlides: 0,
      centeredSlides: !!this.centeredSlides,
      speed: isStill() ? 0 : 300,
    });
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
