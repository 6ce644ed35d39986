export default [
  {
    title: 'Deux secondes sur toute la fenêtre',
    props: [
      {
        gifIcon: 'loading',
        text: 'Chargement de vos contrats en cours',
        isActive: true,
        after: (element) => setTimeout(() => (element.isActive = false), 2000),
      },
    ],
  },
];
