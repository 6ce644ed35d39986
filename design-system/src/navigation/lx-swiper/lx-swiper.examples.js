/**
 * Builds pages whose slots count from 0 and labels from 1, so `startingSlide: 1` opens on "Page
 * 2".
 */
const slide = (at) => `<div slot="slides-${at}" style="padding: 3.2rem; background: var(--color-brand-tint)">Page ${at + 1}</div>`;

export default [
  {
    title: 'Trois pages, la deuxième en premier',
    props: [{ slidesNumber: 3, startingSlide: 1, enablePagination: true, html: [0, 1, 2].map(slide).join('') }],
  },
  { title: 'Une seule page', props: [{ slidesNumber: 1, html: slide(0) }] },
];
