/**
 * Supplies example contacts for the contact card, which spread this base and then override single
 * properties. Without an `avatarType`, a card uses "image", so the first example needs only
 * `imgLeft`. The other examples name their avatar type.
 */
const card = {
  topText: 'VOTRE AGENT GÉNÉRAL',
  textTitle: 'Camille Moreau',
  firstSubtitle: '12 rue des Tilleuls',
  secondSubtitle: '64200 Biarritz',
  thirdSubtitle: 'Ouvert jusqu’à 18 h',
};

/**
 * An empty subtitle removes its line; leaving the property out would keep an empty one. "none" is
 * no type the card knows, so the avatar stays empty.
 */
export default [
  {
    title: 'Image, initiales, icône',
    ground: 'sheet',
    props: [
      { ...card, imgLeft: 'assets/img/icons/default.jpg', imgLabel: 'ios-information-circle-outline' },
      {
        ...card,
        avatarType: 'initial',
        initial: 'CM',
        imgNotifyActive: true,
        imgNotify: 'assets/img/icons/green-tick.svg',
        thirdSubtitle: '',
      },
      { ...card, avatarType: 'icon', iconLeft: 'ios-contact', secondSubtitle: '', thirdSubtitle: '' },
    ],
  },
  {
    title: 'Sans avatar, textes longs',
    ground: 'sheet',
    props: [
      {
        avatarType: 'none',
        topText: 'VOTRE INTERLOCUTEUR POUR VOS CONTRATS D’ENTREPRISE ET DE PRÉVOYANCE',
        textTitle: 'Agence Moreau, Petit et Associés, assurances des professionnels et des particuliers du Pays basque',
        firstSubtitle: 'Bâtiment C, 112 boulevard des Tilleuls argentés, 64200 Saint-Jean-de-Luz',
        secondSubtitle: '',
        thirdSubtitle: '',
      },
    ],
  },
];
