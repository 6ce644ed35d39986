import { VNode, h } from '@stencil/core';

interface Carousel {
  slides: VNode[];
  /** The arrows at the sides: their names in the icon font (back, forward), their size and their colour. */
  arrows?: { names?: [string, string]; size: string; color?: string };
  /** Called with the index of each slide that becomes the active one. */
  onSlide?: (at: number) => void;
  /** Further properties of `lx-swiper`. */
  [setting: string]: unknown;
}

/** Draws a carousel with these slides. */
export function carousel({ slides, arrows, onSlide, ...settings }: Carousel) {
  const [back, forward] = arrows?.names ?? ['ios-arrow-back', 'ios-arrow-forward'];
  return h(
    'lx-swiper',
    { ...settings, slidesNumber: slides.length, onSlideChanged: ({ detail }: CustomEvent<number>) => onSlide?.(detail) },
    ...slides.map((slide, at) => <div slot={`slides-${at}`}>{slide}</div>),
    arrows && <lx-ionicon slot="prev-button" name={back} size={arrows.size} color={arrows.color} />,
    arrows && <lx-ionicon slot="next-button" name={forward} size={arrows.size} color={arrows.color} />,
  );
}
