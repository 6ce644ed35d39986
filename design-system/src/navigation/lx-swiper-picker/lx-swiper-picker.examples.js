/**
 * Builds nine slotted slides, from "8 h" in `slides-0` to "16 h" in `slides-8`.
 */
const slide = (at) => `<div slot="slides-${at}" style="padding: 1.6rem; text-align: center">${at + 8} h</div>`;

export default [
  {
    title: 'Trois à la fois, celle du milieu est choisie',
    props: [{ slidesNumber: 9, slidesPerView: 3, centeredSlides: true, html: Array.from({ length: 9 }, (_, at) => slide(at)).join('') }],
  },
];
