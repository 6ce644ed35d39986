import { Component, Element, Method, Prop, State, h } from '@stencil/core';
import Swiper from 'swiper';
import { whenGone } from '../../shared/lifecycle';
import { slideTime } from '../../shared/motion';
import { words } from '../../shared/words';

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
  /** What is picked, for screen readers. */
  @Prop() label?: string;
  /** What the active slide stands for, for screen readers. */
  @Prop() valueText?: string;

  @State() private active = 0;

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
      speed: slideTime(),
      on: { realIndexChange: ({ realIndex }) => (this.active = realIndex) },
    });
  }

  /** At once: while a slide moves, the carousel would miss the next key. */
  private readonly takeKey = (event: KeyboardEvent) => {
    if (event.key === 'ArrowRight' || event.key === 'ArrowDown') this.swiper?.slideNext(0);
    else if (event.key === 'ArrowLeft' || event.key === 'ArrowUp') this.swiper?.slidePrev(0);
    else return;
    event.preventDefault();
  };

  render() {
    const slides = this.slidesNumber ?? 0;
    return (
      <div
        class="swiper"
        role="slider"
        tabindex="0"
        aria-label={this.label || words.value}
        aria-valuemin="1"
        aria-valuemax={String(slides || 1)}
        aria-valuenow={String(this.active + 1)}
        aria-valuetext={this.valueText}
        ref={(element) => (this.container = element!)}
        onKeyDown={this.takeKey}
      >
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
