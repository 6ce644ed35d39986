import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import type { AutoplayOptions } from 'swiper/types';
import { carousel } from '../../shared/carousel';
import { platform } from '../../shared/platform';

export interface CampaignSlide {
  /** Address of the picture. */
  background?: string;
  title?: string;
  description?: string;
  buttonText?: string;
}

/** Campaigns that take turns, each on its picture. */
@Component({ tag: 'lx-banner-campaign', styleUrl: 'lx-banner-campaign.scss', shadow: true })
export class LxBannerCampaign {
  @Prop() bannerSlideItems: CampaignSlide[] = [];
  /** The slide shown first. */
  @Prop() startIndex = 0;
  /** Goes on by itself, in the carousel library's form. */
  @Prop() autoPlayOption?: AutoplayOptions;
  /** Gives the slides an angular button with a thick edge. */
  @Prop() notPrimaryButton = false;
  /** CSS images over the pictures, with a comma after the last. */
  @Prop() gradientOnBackground = 'linear-gradient(180deg, rgba(0,0,0,0.00) 1%, rgba(0,0,0,0.80) 100%), ';

  /** The detail is the place of the slide. */
  @Event() buttonClicked!: EventEmitter<number>;
  /** The detail is the place of the slide that is shown now. */
  @Event() slideChangeEvent!: EventEmitter<number>;
  /** The detail is the carousel's own event. */
  @Event() bottomBulletsClicked!: EventEmitter<CustomEvent<void>>;

  private readonly tellBullets = (event: CustomEvent<void>) => {
    event.stopPropagation();
    this.bottomBulletsClicked.emit(event);
  };

  private readonly renderSlide = ({ background, title, description, buttonText }: CampaignSlide, at: number) => (
    <div class="slide" style={{ backgroundImage: `${this.gradientOnBackground ?? ''}url(${JSON.stringify(background ?? '')})` }}>
      {title && <p class="title">{title}</p>}
      {(description || buttonText) && (
        <div class="line">
          {description && <p class="description">{description}</p>}
          {buttonText && this.renderButton(buttonText, at)}
        </div>
      )}
    </div>
  );

  private renderButton(text: string, at: number) {
    const press = () => this.buttonClicked.emit(at);
    if (!this.notPrimaryButton) return <lx-primary-button big whiteButton padding={false} text={text} onClick={press} />;
    return (
      <button type="button" class={{ hoverable: !platform.mobile() }} onClick={press}>
        <span>{text}</span>
      </button>
    );
  }

  render() {
    const slides = (this.bannerSlideItems ?? []).map(this.renderSlide);
    return carousel({
      slides,
      startingSlide: this.startIndex,
      slidesPerView: 1,
      autoPlay: this.autoPlayOption,
      rewind: true,
      enablePagination: slides.length > 1,
      onSlide: this.slideChangeEvent.emit,
      onBottomBulletsClicked: this.tellBullets,
    });
  }
}
