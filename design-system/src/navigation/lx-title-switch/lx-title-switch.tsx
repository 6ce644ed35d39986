import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { carousel } from '../../shared/carousel';
import { iconUrl } from '../../shared/icons';

export interface SwitchTitle {
  title: string;
  /** CSS colour of the title. */
  titleColor?: string;
  subtitle?: string;
  subtitleColor?: string;
  /** CSS colour behind the texts, shown if there is no `backgroundImage`. */
  backgroundColor?: string;
  /** Picture behind the texts: the name of a JPG file without its extension, or a URL if `isBackgroundImageAbsolutePath` is set. */
  backgroundImage?: string;
  isBackgroundImageAbsolutePath?: boolean;
  /** Colour of the arrows while this title is shown. */
  arrowColor?: string;
}

/** Shows one of several titles; a swipe or a tap on an arrow leads to the next or previous one. */
@Component({ tag: 'lx-title-switch', styleUrl: 'lx-title-switch.scss', shadow: true })
export class LxTitleSwitch {
  @Prop() switchTitleItems: SwitchTitle[] = [];
  /** Index of the title shown first. */
  @Prop() startingSlide = 0;

  @Event() slideChange!: EventEmitter<{ slideNumber: number }>;

  @State() private shown = 0;

  componentWillLoad() {
    this.shown = this.startingSlide;
  }

  private readonly follow = (slideNumber: number) => {
    this.shown = slideNumber;
    this.slideChange.emit({ slideNumber });
  };

  private readonly renderTitle = (item: SwitchTitle) => {
    const { backgroundColor, backgroundImage, subtitle, subtitleColor, title, titleColor } = item;
    return (
      <div class="slide" style={{ backgroundColor: backgroundImage ? undefined : backgroundColor }}>
        {backgroundImage && <img src={item.isBackgroundImageAbsolutePath ? backgroundImage : iconUrl(backgroundImage, '.jpg')} alt="" />}
        <p class="title" style={{ color: titleColor }}>
          {title}
        </p>
        {subtitle && (
          <p class="subtitle" style={{ color: subtitleColor }}>
            {subtitle}
          </p>
        )}
      </div>
    );
  };

  render() {
    const items = this.switchTitleItems ?? [];
    return carousel({
      slides: items.map(this.renderTitle),
      arrows: { size: '24px', color: items[this.shown]?.arrowColor },
      startingSlide: this.startingSlide,
      onSlide: this.follow,
    });
  }
}
