/**
 * Sample props for the dashboard card: without a picture, with one, and with the text repeated
 * twelve times.
 */
const card = { bodyDescriptionText: '2 remboursements en cours' };
const picture = { ...card, imgLeftActive: true, imgLeft: './assets/img/icons/b02-health-insurance.svg' };

export default [
  { title: 'Avec et sans image', props: [card, picture, { ...picture, bodyDescriptionText: `${card.bodyDescriptionText}, `.repeat(12) }] },
];
