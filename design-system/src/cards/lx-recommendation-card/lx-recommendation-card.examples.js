/**
 * Sample props for the recommendation card. One complete object is spread into variants that
 * replace its reasons or lengthen its texts.
 */
const advice = {
  padding: true,
  icon: 'f40-light-bulb',
  text: 'Notre conseil',
  subtitle: 'Augmentez votre garantie vol',
  contentLabel: { firstLabel: 'Votre mobilier vaut plus qu’en 2021', secondLabel: 'La franchise reste la même' },
  buttonText: 'Modifier ma garantie',
};

/**
 * An undefined `contentLabel` leaves the list empty. The long variant has no `firstLabel`, so its
 * list holds one item and lacks the `spaced` class.
 */
export default [
  { title: 'Avec ses raisons, sans elles', ground: 'sheet', props: [advice, { ...advice, contentLabel: undefined }] },
  {
    title: 'Textes longs',
    ground: 'sheet',
    props: [
      {
        ...advice,
        subtitle: 'Augmentez votre garantie contre le vol, la tentative de vol et le vandalisme',
        contentLabel: { secondLabel: 'Votre mobilier et vos objets de valeur valent plus qu’à la signature de votre contrat. '.repeat(6) },
        buttonText: 'Modifier ma garantie contre le vol et le vandalisme',
      },
    ],
  },
];
