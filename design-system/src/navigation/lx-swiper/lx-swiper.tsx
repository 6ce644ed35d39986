import { Component, Element, Event, EventEmitter, Method, Prop, forceUpdate, h } from '@stencil/core';
import Swiper from 'swiper';
import { A11y, Autoplay, Navigation, Pagination } from 'swiper/modules';
import type { AutoplayOptions, SwiperOptions } from 'swiper/types';
import { whenGone } from '../../shared/lifecycle';
import { isStill, slideTime } from '../../shared/motion';
import { words } from '../../shared/words';

/** A carousel with one slot for each slide, and optional bullets and arrows. */
@Component({ tag: 'lx-swiper', styleUrl: 'lx-swiper.scss', shadow: true })
export class LxSwiper {
  /** Number of slides; their slots are named "slides-0", "slides-1" and so on. */
  @Prop() slidesNumber?: number;
  /** Number of slides shown at once, which can be a fraction such as 1.5. "auto" makes each slide as wide as its content. */
  @Prop() slidesPerView: number | 'auto' = 1;
  /** Index of the slide shown first. */
  @Prop() startingSlide?: number;
  /** Shows a bullet for each slide. */
  @Prop() enablePagination = false;
  /** Centres the active slide. */
  @Prop() centeredSlides = false;
  /** Space before the first slide, in pixels. */
  @Prop() slidesOffsetBefore?: number;
  /** Repeats the slides in an endless loop. */
  @Prop() enableInfiniteLoop = false;
  /** Settings for certain window widths, in the format of the Swiper library. */
  @Prop() breakpoints?: SwiperOptions['breakpoints'];
  /** How far a drag moves the carousel beyond its ends: from 0 (not at all) to 1 (as far as the finger). */
  @Prop() resistanceRatio = 0.85;
  /** "flexible" makes the slides at least as wide as their contents, and divides the remaining width among them. */
  @Prop() slideAdditionalStyle?: string;
  /** Options for moving on automatically, in the format of the Swiper library. */
  @Prop() autoPlay?: AutoplayOptions;
  /** Returns to the first slide after the last one. */
  @Prop() rewind = false;

  /** Sent when the row of bullets is tapped. */
  @Event() bottomBulletsClicked!: EventEmitter<void>;
  /** Sent when another slide becomes active; the detail is its index. */
  @Event({ bubbles: false, composed: false }) slideChanged!: EventEmitter<number>;

  @Element() private readonly host!: HTMLElement;

  private container!: HTMLElement;
  private bullets!: HTMLElement;
  private previous!: HTMLElement;
  private next!: HTMLElement;
  private swiper?: Swiper;
  private appliedSlidesPerView: number | 'auto' = 1;
  private loopedSlides = 0;
  /** Whether the carousel already has slides. Slides that arrive late must not send `slideChanged`. */
  private isFilled = false;
  /** Index of the active slide when the carousel was removed from the page, to show it again when the carousel returns. */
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

  /** Returns the Swiper instance, to move it or to listen to its events. */
  @Method()
  async getSwiperController(): Promise<Swiper | undefined> {
    await this.loaded;
    return this.swiper;
  }

  private start() {
    this.isFilled = !!this.slidesNumber;
    this.swiper ??= new Swiper(this.container, this.composeConfiguration());
  }

  /** Creates the loop again when the number of slides has changed. */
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
      // By default, the library ignores touches on slotted content, which isn't inside the wrapper in the DOM.
      touchEventsTarget: 'container',
      pagination: { el: this.bullets, clickable: true },
      navigation: { prevEl: this.previous, nextEl: this.next },
      on: { realIndexChange: ({ realIndex }) => this.isFilled && this.slideChanged.emit(realIndex) },
    };
  }

  /**
   * Moves to a slide that isn't fully in view when the keyboard focus enters its content. The library can't tell in which slide slotted
   * content is.
   */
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

  // Always draws the bullets and arrows, hidden while not needed: the library only uses those that exist when it starts.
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
