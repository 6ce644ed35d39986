const filters = () => ['Questions les plus posées', 'Toutes les catégories', 'Résultats'].map((text, at) => ({ text, active: !at }));
const many = () => ['Auto', 'Habitation', 'Santé', 'Épargne et retraite', 'Prévoyance', 'Animaux', 'Voyage'].map((text) => ({ text }));

export default [
  { title: 'Filtres', props: [{ filters: filters() }] },
  {
    title: 'Nombreux',
    props: [
      { text: 'Mes préférences', filters: many(), moreText: 'Plus' },
      { filters: many(), multipleLineAsset: true },
    ],
  },
];
