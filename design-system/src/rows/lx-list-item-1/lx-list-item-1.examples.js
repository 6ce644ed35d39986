/**
 * Shows three rows: one with only `componentText`, one with a subtitle and two icons, and one
 * whose right icon is a picture.
 */
export default [
  {
    title: 'Légende',
    ground: 'sheet',
    props: [
      { padding: true, componentText: 'Estimation de votre rente annuelle *' },
      { padding: true, title: 'Horizon Retraite', subtitle: '12 mois', iconLeft: 'products/g12-phone', icon: 'ios-arrow-forward' },
      { padding: true, title: 'Document', icon: 'f12-download-arrow', isIonicIcon: false },
    ],
  },
];
