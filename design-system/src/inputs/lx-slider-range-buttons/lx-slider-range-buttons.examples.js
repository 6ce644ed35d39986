/**
 * Example props for the slider with buttons, mostly percentages.
 */
const share = { rightLabel: 100, step: 5, unit: '%' };

/**
 * The unit `€ ` brings its own space, because `textOf` adds none.
 */
export default [
  {
    title: 'La valeur suit le curseur, ou reste au milieu',
    ground: 'white',
    props: [
      { ...share, componentText: 'Part des placements financiers' },
      { ...share, initialValue: 35 },
      { ...share, initialValue: 100, textCenter: true },
      { rightLabel: 20000, step: 500, unit: '€ ', unitPosition: 'left', initialValue: 12500 },
    ],
  },
];
