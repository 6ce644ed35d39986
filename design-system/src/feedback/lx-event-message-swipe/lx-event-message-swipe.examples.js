/**
 * Shows one padded event row with two buttons, "Garder" and "Lu", which stay behind it until it is
 * swiped left.
 */
export default [
  {
    title: 'À balayer vers la gauche',
    ground: 'sheet',
    props: [
      {
        padding: true,
        title: 'Votre devis est prêt',
        body: 'Il reste valable jusqu’au 31 janvier.',
        date: '2026-12-01',
        itemOptions: [
          { text: 'Garder', icon: 'ios-bookmark', iconKVT: true },
          { text: 'Lu', icon: 'ios-checkmark', iconKVT: true },
        ],
      },
    ],
  },
];
