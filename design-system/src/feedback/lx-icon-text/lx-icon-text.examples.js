/**
 * Shows the entry on red and on white, in both icon sizes, centred and aligned to the left.
 */
const emergency = { iconName: 'emergency/c03-tow-truck', iconDescription: 'Assistance auto', subtitle: '01 99 00 12 34' };
const family = { iconName: 'products/a74-house', iconDescription: 'Habitation' };

/**
 * On large screens `emergency` would have its texts beside the icon even without "left", because
 * it has a subtitle; `family` has none and needs "left" for that.
 */
export default [
  {
    title: 'Sur fond rouge',
    ground: 'red',
    props: [
      {
        padding: true,
        background: true,
        iconSizeSmall: true,
        icon: { iconName: 'g20-question-mark', iconDescription: 'Un problème de connexion ?' },
      },
      { padding: true, background: true, iconSizeBig: true, componentAlignment: 'left', icon: emergency },
    ],
  },
  {
    title: 'Sur fond blanc',
    ground: 'sheet',
    props: [
      { padding: true, iconSizeBig: true, icon: family },
      { padding: true, iconSizeSmall: true, textSizeBig: true, isTextRed: true, componentAlignment: 'left', icon: family },
    ],
  },
];
