/**
 * Sets the status to "show", because the preview is closed by default.
 */
export default [
  {
    title: 'Avec une image',
    ground: 'white',
    props: [
      {
        previewAnimationStatus: 'show',
        title: 'Bien préparer son constat',
        url: 'https://www.orvantis.example/constat',
        img: 'assets/img/icons/default.jpg',
      },
    ],
  },
];
