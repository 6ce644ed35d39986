import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import Swiper from 'swiper';
import { A11y, Autoplay, Navigation, Pagination } from 'swiper/modules';
import type { AutoplayOptions, SwiperOptions } from 'swiper/types';
import { words } from '../../shared/words';

/** A carousel: one slot for each slide, with bullets and arrows where they are wanted. */
@Component({ tag: 'lx-swiper', styleUrl: 'lx-swiper.scss', shadow: true })
export class LxSwiper {
  /** Number of slides; the slots are named "slides-0" and so on. */
  @Prop() slidesNumber?: number;
  /** Slides seen at once, fractions allowed; "auto" gives each the width of its content. */
  @Prop() slidesPerView: number | 'auto' = 1;
  /** The slide shown first. */
  @Prop() startingSlide?: number;
  /** Shows a bullet for each slide. */
  @Prop() enablePagination = false;
  /** Puts the active slide in the middle. */
  @Prop() centeredSlides = false;
  /** Space before the first slide, in pixels. */
  @Prop() slidesOffsetBefore?: number;
  /** Goes round without an end. */
  @Prop() enableInfiniteLoop = false;
  /** Settings for some window widths, in the carousel library's form. */
  @Prop() breakpoints?: SwiperOptions['breakpoints'];
  /** How much a drag beyond the ends is held back. */
  @Prop() resistanceRatio = 0.85;
  /** "flexible": slides share the room that their contents leave. */
  @Prop() slideAdditionalStyle?: string;
  /** Goes on by itself, in the carousel library's form. */
  @Prop() autoPlay?: AutoplayOptions;
  /** Goes back to the first slide after the last. */
  @Prop() rewind = false;

  /** The row of bullets was tapped. */
  @Event() bottomBulletsClicked!: EventEmitter<void>;

  private container!: HTMLElement;
  private bullets!: HTMLElement;
  private previous!: HTMLElement;
  private next!: HTMLElement;
  private swiper?: Swiper;
  private appliedSlidesPerView: number | 'auto' = 1;

  componentDidLoad() {
    this.swiper = new Swiper(this.container, this.composeConfiguration());
  }

  componentDidRender() {
    if (!this.swiper) return;
    if (this.slidesOffsetBefore !== undefined) this.swiper.params.slidesOffsetBefore = this.slidesOffsetBefore;
    if (this.slidesPerView !== this.appliedSlidesPerView) {
      this.swiper.params.slidesPerView = this.appliedSlidesPerView = this.slidesPerView;
    }
    this.swiper.update();
  }

  /** The carousel itself, for an owner that moves it or follows its slides. */
  @Method()
  async getSwiperController(): Promise<Swiper | undefined> {
    return this.swiper;
  }

  private composeConfiguration(): SwiperOptions {
    return {
      modules: [A11y, Autoplay, Navigation, Pagination],
      a11y: {
        prevSlideMessage: words.previous,
        nextSlideMessage: words.next,
        firstSlideMessage: words.firstPage,
        lastSlideMessage: words.lastPage,
        paginationBulletMessage: words.page,
        slideLabelMessage: words.pageOf,
      },
      slidesPerView: this.slidesPerView,
      initialSlide: this.startingSlide ?? 0,
      centeredSlides: this.centeredSlides,
      slidesOffsetBefore: this.slidesOffsetBefore ?? 0,
      loop: this.enableInfiniteLoop,
      breakpoints: this.breakpoints,
      resistanceRatio: this.resistanceRatio,
      autoplay: this.autoPlay,
      rewind: this.rewind,
      // The slides' content is the page's own: by its place in the document, it doesn't lie in the part that moves.
      touchEventsTarget: 'container',
      pagination: { el: this.bullets, clickable: true },
      navigation: { prevEl: this.previous, nextEl: this.next },
    };
  }

  // The carousel takes over the bullets and arrows that are there when it is made: those that nobody needs yet are hidden.
  render() {
    const slides = this.slidesNumber ?? 0;
    const slide = { 'swiper-slide': true, 'width-auto': this.slidesPerView === 'auto', flexible: this.slideAdditionalStyle === 'flexible' };
    return (
      <div class="main-swiper-container">
        <div class="swiper" ref={(element) => (this.container = element!)}>
          <div class={{ 'swiper-wrapper': true, 'swiper-locked': slides <= 1 }}>
            {Array.from({ length: slides }, (_, index) => (
              <div class={slide}>
                <slot name={`slides-${index}`} />
              </div>
            ))}
          </div>
          <div
            class="bullets"
            hidden={!this.enablePagination}
            ref={(element) => (this.bullets = element!)}
            onClick={() => this.bottomBulletsClicked.emit()}
          />
        </div>
        <div class="arrow previous" hidden={slides <= 1} ref={(element) => (this.previous = element!)}>
          <slot name="prev-button" />
        </div>
        <div class="arrow next" hidden={slides <= 1} ref={(element) => (this.next = element!)}>
          <slot name="next-button" />
        </div>
      </div>
    );
  }
}
