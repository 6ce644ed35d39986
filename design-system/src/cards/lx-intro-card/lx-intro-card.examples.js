/**
 * Property sets for lx-intro-card, from a text without icons to the higher card with both.
 */
const card = { textTitle: 'Votre espace est à jour', showLeftIcon: true, iconLeft: 'ios-checkmark-circle' };
/**
 * `isIconLeftImg` puts `iconLeft` straight into an image's `src`, so the icon name from `card`
 * must be replaced with a path as well.
 */
const picture = { ...card, isIconLeftImg: true, iconLeft: './assets/img/icons/f40-light-bulb.svg' };
const way = { showRightIcon: true, iconRight: 'ios-arrow-forward' };

export default [
  {
    title: 'Avec ses icônes',
    props: [
      card,
      { ...card, ...way },
      { ...picture, ...way },
      {
        ...picture,
        ...way,
        isImgBig: true,
        textTitle: 'Complétez votre profil pour recevoir des conseils adaptés à votre situation et à celle de vos proches',
      },
      { textTitle: 'Sans icône' },
    ],
  },
];
