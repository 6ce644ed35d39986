/**
 * Property sets for lx-multiple-card in its four card types, with short and long texts. Menu tiles
 * spread `tile`, news examples spread `news`, and later keys replace the shared ones. `style` is
 * not a property of the component; it limits the width.
 */
const tile = { padding: true, imageSrc: 'b02-health-insurance', componentTitle: 'Mes remboursements', style: { 'max-width': '16rem' } };
const long = 'Attestation de responsabilité civile professionnelle';
const news = {
  padding: true,
  cardType: 'news',
  imageSrc: 'f40-light-bulb',
  componentTitle: 'Vos relevés sont en ligne',
  componentSubtitle: 'Consultez-les quand vous voulez, depuis vos documents.',
};

/**
 * 'ios-star-outline' needs `additionalIconType`, whose default treats the icon as a picture's
 * name. The blocked tile gets its lock without an `additionalIcon`. Subtitles are put in capitals
 * except in news: 'Nouveau' becomes 'NOUVEAU'.
 */
export default [
  {
    title: 'Dans un menu',
    props: [
      tile,
      {
        ...tile,
        componentSubtitle: 'Nouveau',
        subtitleColor: '#26713a',
        additionalIcon: 'ios-star-outline',
        additionalIconType: 'iconName',
      },
      { ...tile, cardType: 'multiple', componentTitle: 'Mes attestations', componentSubtitle: '3 documents' },
      { ...tile, cardType: 'single-blocked', componentTitle: 'Téléconsultation', componentSubtitle: 'Bientôt' },
    ],
  },
  {
    title: 'Textes longs',
    props: [
      { ...tile, componentTitle: long },
      { ...tile, componentTitle: long, componentSubtitle: 'Valable 12 mois' },
    ],
  },
  { title: 'Actualité', props: [news, { ...news, componentTitle: long, componentSubtitle: `${long}. `.repeat(4) }] },
];
