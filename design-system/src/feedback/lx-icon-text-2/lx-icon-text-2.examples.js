/**
 * Shows two padded tiles, one with a longer label to fit.
 */
export default [
  {
    title: 'Tuiles',
    props: [
      { padding: true, icon: 'products/a09-car-insurance', text: 'Auto' },
      { padding: true, icon: 'products/a74-house', text: 'Habitation principale' },
    ],
  },
];
