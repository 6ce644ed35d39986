const facts = {
  titleUp: 'Votre assistance',
  componentSubtitle: 'Comprise dans votre contrat, 24h/24 et 7j/7',
  texts: ['Dépannage dès le pas de votre porte', 'Véhicule de remplacement pendant 7 jours', 'Retour de vos passagers'],
};
const link = { textLink: 'Voir les garanties', iconLink: 'ios-arrow-dropright' };

export default [
  {
    title: 'En carte',
    props: [
      { ...facts, ...link, isCard: true, iconSize: true },
      { ...facts, isCard: true, hideLinkWithIcon: true },
    ],
  },
  {
    title: 'Dans la page',
    props: [
      { ...facts, ...link, padding: true },
      { texts: facts.texts, hideLinkWithIcon: true },
    ],
  },
];
