import { Component, Element, Event, EventEmitter, Method, Prop, forceUpdate, h } from '@stencil/core';
import Swiper from 'swiper';
import { A11y, Autoplay, Navigation, Pagination } from 'swiper/modules';
import type { AutoplayOptions, SwiperOptions } from 'swiper/types';
import { whenGone } from '../../shared/lifecycle';
import { isStill, slideTime } from '../../shared/motion';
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
  /** Another slide is the active one; the detail is its place. */
  @Event({ bubbles: false, composed: false }) slideChanged!: EventEmitter<number>;

  @Element() private readonly host!: HTMLElement;

  private container!: HTMLElement;
  private bullets!: HTMLElement;
  private previous!: HTMLElement;
  private next!: HTMLElement;
  private swiper?: Swiper;
  private appliedSlidesPerView: number | 'auto' = 1;
  private loopedSlides = 0;
  /** The first slides may come late: nobody has gone from one to another then. */
  private isFilled = false;
  /** The slide that was in view when the carousel left the page: it comes back with it. */
  private place?: number;
  private tellLoaded!: () => void;
  private readonly loaded = new Promise<void>((tell) => (this.tellLoaded = tell));

  connectedCallback() {
    if (this.container) this.start();
  }

  componentDidLoad() {
    this.start();
    this.tellLoaded();
  }

  componentDidRender() {
    if (!this.swiper) return;
    if (this.slidesOffsetBefore !== undefined) this.swiper.params.slidesOffsetBefore = this.slidesOffsetBefore;
    if (this.slidesPerView !== this.appliedSlidesPerView) {
      this.swiper.params.slidesPerView = this.appliedSlidesPerView = this.slidesPerView;
    }
    const hasSlides = !!this.slidesNumber;
    this.isFilled &&= hasSlides;
    this.swiper.update();
    if (hasSlides && !this.isFilled) this.swiper.slideTo(this.startingSlide ?? 0, 0);
    this.isFilled = hasSlides;
    this.closeLoop(this.swiper);
  }

  disconnectedCallback() {
    whenGone(this.host, () => {
      this.place = this.swiper?.realIndex;
      this.swiper?.destroy();
      this.swiper = undefined;
    });
  }

  /** The carousel itself, for an owner that moves it or follows its slides. */
  @Method()
  async getSwiperController(): Promise<Swiper | undefined> {
    await this.loaded;
    return this.swiper;
  }

  private start() {
    this.isFilled = !!this.slidesNumber;
    this.swiper ??= new Swiper(this.container, this.composeConfiguration());
  }

  /** The way round is made for the slides that are there: with others, it is made anew. */
  private closeLoop(swiper: Swiper) {
    const slides = this.slidesNumber ?? 0;
    if (!this.enableInfiniteLoop || this.loopedSlides === slides) return;
    this.loopedSlides = slides;
    swiper.loopDestroy();
    swiper.loopCreate(swiper.realIndex);
    swiper.update();
  }

  private composeConfiguration(): SwiperOptions {
    this.loopedSlides = this.slidesNumber ?? 0;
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
      initialSlide: this.place ?? this.startingSlide ?? 0,
      runCallbacksOnInit: false,
      centeredSlides: this.centeredSlides,
      slidesOffsetBefore: this.slidesOffsetBefore ?? 0,
      loop: this.enableInfiniteLoop,
      breakpoints: this.breakpoints,
      resistanceRatio: this.resistanceRatio,
      speed: slideTime(),
      autoplay: !isStill() && this.autoPlay,
      rewind: this.rewind,
      // The slides' content is the page's own: by its place in the document, it doesn't lie in the part that moves.
      touchEventsTarget: 'container',
      pagination: { el: this.bullets, clickable: true },
      navigation: { prevEl: this.previous, nextEl: this.next },
      on: { realIndexChange: ({ realIndex }) => this.isFilled && this.slideChanged.emit(realIndex) },
    };
  }

  /** The keyboard leads into slides that are out of sight: they come into view. The library can't tell which slide the page's content is in. */
  private readonly showFocused = (event: FocusEvent) => {
    const at = this.swiper?.slides.findIndex((slide) => event.composedPath().includes(slide)) ?? -1;
    if (at < 0 || !(event.composedPath()[0] as HTMLElement).matches(':focus-visible')) return;
    const [slide, view] = [this.swiper!.slides[at], this.container].map((element) => element.getBoundingClientRect());
    if (slide.left >= view.left - 1 && slide.right <= view.right + 1) return;
    if (this.enableInfiniteLoop) this.swiper!.slideToLoop(Number(this.swiper!.slides[at].dataset['swiperSlideIndex']));
    else this.swiper!.slideTo(at);
  };

  private renderArrow(side: 'previous' | 'next', slot: string) {
    return (
      <div
        class={`arrow ${side}`}
        hidden={(this.slidesNumber ?? 0) <= 1 || !this.host.querySelector(`:scope > [slot="${slot}"]`)}
        ref={(element) => (this[side] = element!)}
      >
        <slot name={slot} onSlotchange={() => forceUpdate(this)} />
      </div>
    );
  }

  // The carousel takes over the bullets and arrows that are there when it is made: those that nobody needs yet are hidden.
  render() {
    const slides = this.slidesNumber ?? 0;
    const slide = { 'swiper-slide': true, 'width-auto': this.slidesPerView === 'auto', flexible: this.slideAdditionalStyle === 'flexible' };
    return (
      <div class="main-swiper-container">
        <div class="swiper" ref={(element) => (this.container = element!)} onFocusin={this.showFocused}>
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
        {this.renderArrow('previous', 'prev-button')}
        {this.renderArrow('next', 'next-button')}
      </div>
    );
  }
}
