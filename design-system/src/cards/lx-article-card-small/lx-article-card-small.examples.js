/**
 * Supplies sample property sets for the small article card, each built by spreading `article` and
 * overriding what differs.
 */
const article = {
  padding: true,
  imageCard: 'assets/img/landscape.svg',
  textLeft: 'Prévention',
  textRight: new Date().toISOString(),
  dateFormat: 'DD MMMM YYYY',
  locale: 'fr',
  dateText: { today: 'Aujourd’hui', yesterday: 'Hier' },
  text: 'Bien préparer son logement avant un départ en vacances',
  textLink: 'Lire l’article',
  iconLink: 'ios-arrow-dropright',
  iconsize: true,
};

/**
 * `showRightIcon` puts the bookmark in place of the link, even though `article` still brings the
 * link's text. The long `textRight` isn't a date, so `dateFormat` is emptied to have it shown as
 * given.
 */
export default [
  {
    title: 'Avec un lien sur grand écran, avec un signet',
    ground: 'sheet',
    props: [article, { ...article, textRight: '2026-03-01', showRightIcon: true, isMarked: true }, { ...article, showRightIcon: true }],
  },
  {
    title: 'Textes longs',
    ground: 'sheet',
    props: [
      {
        ...article,
        textLeft: 'Habitation, résidence secondaire et copropriété',
        textRight: 'Mise à jour de la semaine dernière',
        dateFormat: '',
        text: 'Recherche de fuite, dégâts des eaux et convention entre assureurs : qui paie quoi, dans quel délai, et que faire quand le voisin ne répond pas',
        twoLineBig: true,
      },
    ],
  },
];
