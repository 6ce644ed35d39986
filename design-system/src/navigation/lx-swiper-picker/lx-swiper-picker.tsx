import { Component, Element, Method, Prop, State, h } from '@stencil/core';
import Swiper from 'swiper';
import { whenGone } from '../../shared/lifecycle';
import { slideTime } from '../../shared/motion';
import { words } from '../../shared/words';

/** The lightweight carousel of the pickers, without a shadow root. */
@Component({ tag: 'lx-swiper-picker', styleUrl: 'lx-swiper-picker.scss' })
export class LxSwiperPicker {
  /** Number of slides; the slots are named "slides-0" and so on. */
  @Prop() slidesNumber?: number;
  /** Number of slides shown at once. */
  @Prop() slidesPerView: number | 'auto' = 1;
  /** Repeats the slides in an endless loop. */
  @Prop() enableInfiniteLoop?: boolean;
  /** Centres the active slide; can be changed at any time. */
  @Prop() centeredSlides?: boolean;
  /** Name of what is picked, for screen readers. */
  @Prop() label?: string;
  /** Value of the active slide, for screen readers. */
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

  /** Returns the Swiper instance, to move it or to listen to its events. */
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

  /** Moves to the next or previous slide. There is no animation, as an endless carousel ignores keys while it moves. */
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
