/**
 * Provides sample properties for `lx-list-item-6`, grouped as operations, care expenses and funds.
 * `operation` and `care` hold what similar rows share, and each row spreads one of them and adds
 * its own texts.
 */
const operation = { padding: true, textRowsReversed: true, blackTextsFontStronger: true, enableAllCardCursorPointer: false };
/**
 * `isIonicIcon` is true by default, so it must be false here for `iconRight` to be used as a
 * picture's name.
 */
const care = { padding: true, iconRightActive: true, isIonicIcon: false, iconRight: 'g55-info-circle' };

/**
 * The row prints `value` and `date` as given, so a date can stand in `value` and a gross amount in
 * `date`. A sign doesn't choose the colour: "- 12,40 €" is red through `textRightColor`, and
 * `changeTextColor` extends that to the other texts.
 */
export default [
  {
    title: 'Opérations',
    ground: 'sheet',
    props: [
      { ...operation, title: 'Versement programmé', date: '05/12/2026', value: '250,00 €' },
      { ...operation, title: 'Rachat partiel', date: '24/08/2026', value: '-1 200,00 €' },
      {
        padding: true,
        title: 'Versement volontaire déductible de votre entreprise',
        value: '01/12/2026',
        date: 'Brut : 12 500,00 €',
        iconRightActive: true,
        iconRight: 'ios-arrow-down',
        isExpanded: false,
      },
    ],
  },
  {
    title: 'Soins',
    ground: 'sheet',
    props: [
      { ...care, title: 'Consultation spécialiste', subtitle: 'Bénéficiaire: Camille Aubertin', value: '28,50 €', date: '09/12/2026' },
      {
        ...care,
        colorBg: 'grey',
        title: 'Soins dentaires',
        subtitle: 'Bénéficiaire: Jules Aubertin',
        value: '43,50 €',
        date: '02/12/2026',
      },
      { padding: true, isLeftMarginPresent: true, title: 'Garantie : Frais vétérinaires', subtitle: 'Dépense : Vaccin', value: '62,00 €' },
    ],
  },
  {
    title: 'Fonds',
    ground: 'sheet',
    props: [
      { padding: true, iconLeftActive: true, icon: 'g07-pdf-document', title: 'Actions Europe', value: '40%', date: 'Soit 400 €' },
      { padding: true, title: 'Plus-value', value: '+ 530,02 €', textRightColor: 'green' },
      { padding: true, title: 'Moins-value', subtitle: 'Depuis un an', value: '- 12,40 €', textRightColor: 'red', changeTextColor: true },
    ],
  },
];
