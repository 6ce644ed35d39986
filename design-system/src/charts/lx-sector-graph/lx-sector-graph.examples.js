/**
 * Supplies the sample configurations of the sector graph, built by spreading a few shared objects
 * into each entry. This helper draws a number as an SVG data URL for use as a slice's `icon`; the
 * text must be encoded, since the `#` of a colour would otherwise start a URL fragment. The last
 * entry also passes `choose` as `after`, to show a selected slice.
 */
const number = (text, color) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="20" height="20"><text x="10" y="15" text-anchor="middle" font-family="sans-serif" font-weight="600" font-size="14" fill="${color}">${text}</text></svg>`,
  )}`;
const savings = {
  colors: ['#c5281c', '#b5a7cb', '#71ceb9', '#f3dd7a', '#ff9f00'],
  dataSet: [
    { sectionTitle: 'Fonds en euros Horizon', sectionPercentage: 56.75, icon: number(1, '#fff') },
    { sectionTitle: 'Actions Europe', sectionPercentage: 18.88, icon: number(2, '#181716') },
    { sectionTitle: 'Obligations Monde', sectionPercentage: 13.25, icon: number(3, '#181716') },
    { sectionTitle: 'Immobilier durable', sectionPercentage: 7.43, icon: number(4, '#181716') },
    { sectionTitle: 'Climat et eau', sectionPercentage: 3.69 },
  ],
  isDetailedConfig: true,
};
const details = {
  detailsLegend: [
    { detailTitle: 'Nombre de parts', detailValue: '73,410' },
    { detailTitle: 'Valeur de la part', detailValue: '124,24 €' },
  ],
};
/**
 * The amounts add up to 60, not 100, so the legend shows calculated shares: 11.45 of 60 is about
 * 19 %. Sorting puts "Complémentaire" first, but each section keeps the colour at its own position
 * here.
 */
const costs = {
  colors: ['#71ceb9', '#c5281c', '#f3dd7a'],
  dataSet: [
    { sectionTitle: 'Sécurité sociale', sectionPercentage: 20.05, ...details },
    { sectionTitle: 'Complémentaire', sectionPercentage: 28.5, ...details },
    { sectionTitle: 'Reste à charge', sectionPercentage: 11.45, ...details },
  ],
  legendVisible: true,
  showDetails: true,
};

export default [
  { title: 'Sans légende', ground: 'sheet', props: [{ ...savings, showDetails: true, isDataSorted: false }] },
  { title: 'Avec légende', ground: 'sheet', props: [{ ...costs, padding: true, initialCentralValue: 60 }] },
  {
    title: 'Avec le total',
    ground: 'sheet',
    props: [{ ...costs, padding: true, showTotal: true, totalValueDescription: 'Frais réels', initialCentralValue: 3 }],
  },
  { title: 'Une part choisie', ground: 'sheet', props: [{ ...costs, padding: true, after: choose }] },
];

/**
 * Waits for the first render, because the slices don't exist before it. The click is dispatched
 * because an SVG path has no `click()` method; it selects the first slice in the ring, here the
 * largest.
 */
async function choose(graph) {
  await graph.componentOnReady();
  graph.shadowRoot.querySelector('.slice').dispatchEvent(new MouseEvent('click'));
}
