import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type Swiper from 'swiper';
import { HALF_HOURS } from '../../shared/dates';

/** A wheel with the half hours of a day. The one in the middle is chosen. */
@Component({ tag: 'lx-hour-picker', styleUrl: 'lx-hour-picker.scss', shadow: true })
export class LxHourPicker {
  /** Title above the wheel. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title` when set. */
  @Prop() componentText?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when another half hour is chosen; the detail is "HH:mm". */
  @Event() output!: EventEmitter<string>;

  @State() private chosen = 0;

  private wheel?: HTMLLxSwiperPickerElement;
  private followed?: Swiper;

  connectedCallback() {
    this.follow();
  }

  componentDidRender() {
    this.follow();
  }

  /** Listens to the wheel's carousel, which is created anew when the element returns to the page. */
  private async follow() {
    const swiper = await this.wheel?.getSwiperController?.();
    if (!swiper || swiper === this.followed) return;
    this.followed = swiper;
    swiper.on('realIndexChange', ({ realIndex }) => {
      if (realIndex === this.chosen) return;
      this.chosen = realIndex;
      this.output.emit(HALF_HOURS[realIndex]);
    });
  }

  render() {
    const title = this.componentText || this.componentTitle;
    return (
      <div class={{ padded: !!this.padding }} title=" ">
        <div class="title">{title}</div>
        <lx-divider hrShow fullWidth />
        <lx-swiper-picker
          ref={(wheel) => (this.wheel = wheel)}
          slidesNumber={HALF_HOURS.length}
          slidesPerView={5}
          centeredSlides
          enableInfiniteLoop
          label={title}
          valueText={HALF_HOURS[this.chosen]}
        >
          {HALF_HOURS.map((hour, at) => (
            <div slot={`slides-${at}`} class={{ hour: true, chosen: at === this.chosen }}>
              {hour}
            </div>
          ))}
        </lx-swiper-picker>
      </div>
    );
  }
}
