/**
 * Example props for the area graph: one set fills the three named areas, the other passes free
 * series through `dataArray`, which takes their place.
 */
const labelsX = ['2026', '2028', '2030', '2032', '2034', '2036'];
const baskets = {
  labelsX,
  fixedRent: [10000, 10400, 10800, 11200, 11700, 12200],
  balancedBasket: [10000, 11200, 12500, 13800, 15400, 17100],
  aggressiveBasket: [10000, 12300, 14900, 18200, 22400, 27600.5],
  textLegend1: 'Fonds en euros',
  textLegend2: 'Équilibré',
  textLegend3: 'Dynamique',
  unit: '€',
};
/**
 * The exponent is 0 at the first label, so all series start at 1000; it grows by 2 per label
 * because the labels are two years apart.
 */
const dataArray = [4, 6, 8, 10].map((rate) => ({
  textLegend: `${rate} %`,
  items: labelsX.map((_, at) => 1000 * (1 + rate / 50) ** (2 * at)),
}));

export default [
  {
    title: 'Trois paniers, séries libres',
    ground: 'sheet',
    props: [
      { ...baskets, padding: true, showCompactNumber: true, addBackgroundToTooltip: true, addLabelDataArrayToTooltip: true },
      { labelsX, dataArray, selectedPalette: 'blue' },
    ],
  },
];
