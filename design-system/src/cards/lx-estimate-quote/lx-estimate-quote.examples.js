const quote = {
  padding: true,
  iconLeft: 'a09-car-insurance',
  componentText: 'Votre devis',
  total: 486.5,
  country: 'fr-FR',
  textButton: 'Souscrire',
};

export default [
  {
    title: 'Bouton après un toucher, bouton montré',
    props: [quote, { ...quote, subtitle: 'par an, taxes comprises', showButton: true }],
  },
  {
    title: 'Sans bouton, avec plus de contenu',
    props: [
      { ...quote, noButtonConfiguration: true, smallPurchase: true },
      { ...quote, componentText: '', html: '<span style="color: white">Prix valable jusqu’au 31 janvier 2027</span>' },
    ],
  },
  {
    title: 'Texte et montant longs, nombre simple',
    props: [
      {
        ...quote,
        componentText: 'Votre devis pour la résidence principale, ses dépendances et le jardin',
        total: 1284650.75,
        showButton: true,
      },
      { ...quote, removeCurrency: true, total: 1250 },
    ],
  },
];
