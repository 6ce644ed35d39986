/**
 * Example props for the stepper; without `startValue`, the first one shows 01.
 */
export default [
  {
    title: 'Au plus bas, avec un plus grand nombre',
    ground: 'sheet',
    props: [
      { padding: true, descriptionText: 'Personnes à assurer' },
      { padding: true, descriptionText: 'Pièces de votre logement', startValue: 12 },
    ],
  },
];
