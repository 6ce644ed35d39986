/**
 * Supplies two groups of notices: closable ones with a link row, and ones with a left icon and
 * more detailed text. The first notice sets `icon1` but no `link`, and the link row needs both, so
 * it has a single row.
 */
const text = 'Une proposition d’arbitrage de votre intermédiaire Camille Aubertin est disponible.';

/**
 * In the second group, `useTextArray` replaces `text` by three parts, of which the middle one is a
 * button. That notice sets no `icon`, so it has no close button.
 */
export default [
  {
    title: 'À fermer, avec lien',
    props: [
      { text: 'Le service est momentanément indisponible.', icon: 'ios-close-circle-outline', icon1: 'ios-arrow-dropright-circle' },
      { text, link: 'Accéder à ma proposition d’arbitrage', icon: 'ios-close-circle-outline', icon1: 'ios-arrow-dropright-circle' },
      {
        text,
        link: 'Accéder à ma proposition d’arbitrage',
        icon: 'ios-close-circle-outline',
        icon1: 'ios-arrow-dropright-circle',
        boxColor: 'var(--color-brand-primary-01)',
        secondBoxColor: 'var(--color-brand-dark)',
        textColor: 'white',
        iconColor: 'white',
        linkWithIconWhite: true,
      },
    ],
  },
  {
    title: 'Avec icône, titre et détail',
    props: [
      {
        iconLeft: 'warning',
        text: 'Vos coordonnées ont changé',
        titleBold: true,
        subtitle: 'Vérifiez votre adresse avant le prochain envoi de votre avis d’échéance.',
        icon: 'ios-close',
      },
      {
        iconLeft: 'warning',
        useTextArray: true,
        textArray: [
          { text: 'Pour modifier ces informations, ' },
          { text: 'contactez votre intermédiaire', isClickable: true },
          { text: '.' },
        ],
      },
    ],
  },
];
