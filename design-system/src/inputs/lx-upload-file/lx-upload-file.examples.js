/**
 * Supplies sample props: an empty `imageToSet` brings up a type icon, a URL the picture.
 */
export default [
  {
    title: 'Document, photo',
    ground: 'sheet',
    props: [
      { padding: true, imageToSet: '', typeFile: 'application/pdf', fileName: 'devis-garage-dupont.pdf' },
      { padding: true, imageToSet: 'assets/img/icons/default.jpg', fileName: 'photo.jpg' },
    ],
  },
];
