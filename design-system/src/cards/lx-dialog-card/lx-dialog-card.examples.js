const dialogCardList = [
  {
    titleUp: 'Ce qui est couvert',
    texts: ['Le vol avec effraction', 'Le bris de glace', 'Les dommages causés par une tempête, la grêle ou la neige'],
  },
  { titleUp: 'Ce qui ne l’est pas', texts: ['L’usure normale'] },
];

export default [
  {
    title: 'Sur fond gris, sur fond blanc',
    props: [
      { dialogCardList },
      { dialogCardList, isBackgroundWhite: true, padding: true },
      { dialogCardList: [{ titleUp: 'Sans liste' }] },
    ],
  },
];
