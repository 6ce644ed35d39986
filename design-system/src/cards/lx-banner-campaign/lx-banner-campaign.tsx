import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import type { AutoplayOptions } from 'swiper/types';
import { carousel } from '../../shared/carousel';
import { platform } from '../../shared/platform';

export interface CampaignSlide {
  /** URL of the picture. */
  background?: string;
  title?: string;
  description?: string;
  buttonText?: string;
}

/** Campaigns in a carousel, each with a picture. */
@Component({ tag: 'lx-banner-campaign', styleUrl: 'lx-banner-campaign.scss', shadow: true })
export class LxBannerCampaign {
  @Prop() bannerSlideItems: CampaignSlide[] = [];
  /** Index of the slide shown first. */
  @Prop() startIndex = 0;
  /** The carousel library's options for changing slides automatically. */
  @Prop() autoPlayOption?: AutoplayOptions;
  /** Gives the slides a button with square corners and a thick border, in place of the primary button. */
  @Prop() notPrimaryButton = false;
  /** CSS images over the pictures, with a comma after the last one. */
  @Prop() gradientOnBackground = 'linear-gradient(180deg, rgba(0,0,0,0.00) 1%, rgba(0,0,0,0.80) 100%), ';

  /** Sent when the button of a slide is tapped; the detail is the index of the slide. */
  @Event() buttonClicked!: EventEmitter<number>;
  /** Sent when another slide is shown; the detail is its index. */
  @Event() slideChangeEvent!: EventEmitter<number>;
  /** Sent when a bullet below the texts is tapped; the detail is the carousel's event. */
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
