/**
 * Sample property sets for the link with an icon, grouped under a title and, for two groups, a
 * `ground`. The first two groups spread the shared `link` and override single properties, so a
 * change to it reaches both, while the others spell out their sets in full.
 */
const link = { icon: 'ios-arrow-dropright-circle', componentText: 'En savoir plus' };

/**
 * Where `isIonicIcon` is false, `icon` must name a picture instead of a glyph of the icon font.
 */
export default [
  {
    title: 'Petit et grand',
    props: [link, { ...link, iconsize: true }, { ...link, iconsize: true, isIonicIcon: false, icon: 'f12-download-arrow' }],
  },
  {
    title: 'À gauche, au centre, à droite',
    ground: 'sheet',
    props: ['left', 'center', 'right'].map((alignLink) => ({ ...link, alignLink, padding: true })),
  },
  {
    title: 'Sur fond rouge',
    ground: 'red',
    props: [
      { icon: 'ios-arrow-forward', componentText: 'Identifiant oublié ?', background: true },
      { icon: 'ios-arrow-back', componentText: 'Retour à la liste de mes contrats', background: true, iconsize: true },
    ],
  },
  {
    title: 'Texte long, couleurs données',
    props: [
      {
        icon: 'ios-arrow-forward',
        componentText: 'Accéder à la proposition d’arbitrage que votre intermédiaire a préparée pour votre contrat d’assurance vie '.repeat(
          2,
        ),
        colorText: 'var(--color-black)',
        colorIcon: 'var(--color-grey-400)',
      },
    ],
  },
];
