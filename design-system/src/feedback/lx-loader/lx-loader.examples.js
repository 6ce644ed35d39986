export default [
  {
    title: 'Trois secondes sur toute la fenêtre',
    props: [
      {
        gifIcon: 'loading',
        text: 'Chargement de vos contrats en cours',
        isActive: true,
        after: (element) => setTimeout(() => (element.isActive = false), 3000),
      },
    ],
  },
];
