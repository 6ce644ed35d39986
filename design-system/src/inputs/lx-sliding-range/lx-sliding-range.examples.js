/**
 * Styles slotted elements for a range with one handle and one with two. The top margin centres the
 * handle on the line: 0.7 + 3 + 0.7 = 4.4rem.
 */
const handle =
  'width: 3rem; height: 3rem; margin-top: 0.7rem; border-radius: 50%; background: var(--color-brand-primary-01); box-shadow: var(--shadow-2)';
/**
 * The box is as high as a touch target, but only a stripe of 0.4rem is painted.
 */
const line = (color) => `height: 4.4rem; background: linear-gradient(${color}, ${color}) center / 100% 0.4rem no-repeat`;
const html = `
  <div slot="frontline" style="${line('var(--color-brand-primary-01)')}"></div>
  <div slot="slider" style="${handle}"></div>
  <div slot="backline" style="${line('var(--color-line-strong)')}"></div>`;
/**
 * Colours are swapped here, so that the part between the handles stands out.
 */
const between = `
  <div slot="frontline" style="${line('var(--color-line-strong)')}"></div>
  <div slot="second-frontline" style="${line('var(--color-line-strong)')}"></div>
  <div slot="slider" style="${handle}"></div>
  <div slot="second-slider" style="${handle}"></div>
  <div slot="backline" style="${line('var(--color-brand-primary-01)')}"></div>`;

export default [
  {
    title: 'Une poignée, deux poignées',
    ground: 'white',
    props: [
      { html, initialPosition: 40 },
      { html: between, initialPosition: 20, enableSecondSlider: true },
    ],
  },
];
