/**
 * Sample slices that add up to 100, so the default central text is 50, from the second slice; `A+`
 * replaces it.
 */
const dataToSet = [
  { data: 30, color: '#f3dd7a' },
  { data: 50, color: '#c5281c' },
  { data: 20, color: '#71ceb9' },
];

export default [
  {
    title: 'Part la plus grande, autre texte',
    ground: 'sheet',
    props: [{ dataToSet }, { dataToSet, initialCentralValue: 'A+', heightCanvas: 120 }],
  },
];
