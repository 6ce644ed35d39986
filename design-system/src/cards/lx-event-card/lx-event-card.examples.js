const event = {
  type: 'card',
  isLeftBarPresent: true,
  topText: '14/01/2027, 10 h 30',
  textTitle: 'Visite de l’expert',
  firstSubtitle: 'Appartement, 12 rue des Tilleuls',
  bottomLinkText: 'Changer de date',
  bottomLinkIcon: 'f09-edit.svg',
};
const slideItems = [
  { color: '#26713a', icon: 'emergency.svg', text: 'Appeler' },
  { color: '#c5281c', icon: 'close.svg', text: 'Annuler' },
];
const badge = { type: 'badge', text: 'Reçu', colorBadge: 'green' };
const icon = { type: 'icon', icon: 'chevron-right.svg', isVerticallyAligned: true };

export default [
  {
    title: 'À balayer vers la gauche',
    props: [
      { ...event, slideItems, topRightElement: badge },
      { ...event, slideItems, bottomLinkText: '', topRightElement: icon },
      { type: 'card', slideItems, textTitle: 'Échéance de votre assurance habitation' },
    ],
  },
  {
    title: 'Petite',
    props: [
      { ...event, isBig: false, topRightElement: icon },
      { ...event, isBig: false, isLeftBarPresent: false, topRightElement: badge },
    ],
  },
  {
    title: 'Dans une liste, avec des textes longs',
    ground: 'sheet',
    props: [
      {
        ...event,
        type: 'fullWidth',
        textTitle: 'Visite de l’entreprise mandatée pour la recherche de la fuite dans l’appartement du dessus',
        firstSubtitle: 'Appartement, bâtiment C, 112 boulevard des Tilleuls argentés, 64200 Saint-Jean-de-Luz',
        bottomLinkText: 'Proposer une autre date à l’entreprise mandatée',
        topRightElement: badge,
        slideItems,
      },
    ],
  },
];
