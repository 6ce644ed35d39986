/**
 * Shows the active loader without text, with text, and at 40 by 40 pixels without its frosted
 * background.
 */
export default [
  {
    title: 'Seul, avec texte, sans fond',
    props: [
      { gifIcon: 'loading', isActive: true },
      { gifIcon: 'loading', isActive: true, text: 'Chargement de vos documents' },
      { gifIcon: 'loading', isActive: true, backgroundOpacity: false, imgHeight: 40, imgWidth: 40 },
    ],
  },
];
