/**
 * Shows four steps with and without texts; the third step's `progress` fills 30% of the line
 * leaving the active second step.
 */
const steps = [
  { topText: '<b>Or</b>', bottomText: '12 mars' },
  { topText: 'Platine', bottomText: 'Vous y êtes', status: 'active' },
  { topText: 'Diamant', bottomText: 'encore 70 points', progress: 30 },
  { topText: 'Étoile', bottomText: '2028' },
];

export default [{ title: 'Avec et sans textes', ground: 'white', props: [{ steps }, { steps, hideLabel: true }] }];
