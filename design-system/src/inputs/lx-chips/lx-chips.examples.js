/**
 * Supplies one example of chips under a title, the first already active.
 */
const chips = [
  { id: 1, text: 'Santé', active: true },
  { id: 2, text: 'Habitation' },
  { id: 3, text: 'Auto' },
];

export default [{ title: 'Avec un titre', ground: 'white', props: [{ text: 'Ce qui vous intéresse', chips }] }];
