/**
 * Supplies sample props for the task card, as titled examples that put several cards below each
 * other. Most cards spread one base task and vary the avatar, the element at the right and the
 * number of actions. The first action's colour, here `#26713a`, also becomes the background colour
 * of the sliding row.
 */
const task = {
  imgLeft: 'assets/img/icons/default.jpg',
  textTitle: 'Envoyer le devis',
  firstSubtitle: 'Camille Moreau',
  secondSubtitle: 'À faire avant le 14/01/2027',
  secondSubtitleColor: 'var(--color-accent-alert-error)',
  thirdSubtitle: 'Santé',
  buttonArray: [
    { color: '#26713a', icon: 'emergency.svg', text: 'Appeler' },
    { color: '#6f7072', icon: 'notifications.svg', text: 'Me le rappeler' },
    { color: '#c5281c', icon: 'close.svg', text: 'Supprimer' },
  ],
};

/**
 * `slice(0, 2)` leaves two actions without changing the shared array. The last card sets neither
 * subtitles nor `buttonArray`, so it shows the component's defaults: no actions and nothing at the
 * right.
 */
export default [
  {
    title: 'À balayer vers la gauche',
    props: [
      { ...task, topRightElement: 'badge', badgeTitle: 'Urgent', colorBadge: 'orange' },
      { ...task, topRightElement: 'checkActive', avatarType: 'initial', initial: 'CM' },
      {
        ...task,
        buttonArray: task.buttonArray.slice(0, 2),
        avatarType: 'icon',
        iconLeft: 'ios-contact',
        imgNotifyActive: true,
        imgNotify: 'assets/img/icons/g55-info-circle.svg',
        imageLabelFirstSubtitleActive: true,
        imgLabel: 'ios-call',
        topRightElement: 'icon',
        rightIcon: 'ios-arrow-forward',
        rightElementVerticalCenter: true,
      },
    ],
  },
  {
    title: 'Textes longs, sans avatar',
    props: [
      {
        ...task,
        avatarType: 'none',
        textTitle: 'Envoyer le devis de la recherche de fuite dans l’appartement du dessus',
        firstSubtitle: 'Entreprise mandatée par l’expert de la résidence secondaire',
        topRightElement: 'badge',
        badgeTitle: 'En attente de réponse',
        colorBadge: 'grey',
      },
      { textTitle: 'Rappeler l’agence', avatarType: 'none' },
    ],
  },
];
