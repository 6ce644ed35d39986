/**
 * Sample property sets for `lx-list-item-multiple-lines`, grouped by title, with one object in
 * `props` per row. Sets spread `two` or `dates` first and then name their own keys, so a later key
 * wins: `{ ...two, columnTwo: false }` leaves a single column. No value has 16 digits or slashes
 * in a row (`01/03/2021` has 10), so none gets the `long` class.
 */
const two = { padding: true, isTextSmaller: true, columnOne: true, columnTwo: true };
/**
 * Texts only, without switches: a set that spreads `dates` but not `two`, as the last one does to
 * keep large values, must set `columnOne` and `columnTwo` itself.
 */
const dates = { titlefirstColumn: 'Date d’effet', contribution: '01/03/2021', titleSecondColumn: 'Date d’échéance', date: '01 mars' };

/**
 * Icons and the tooltip need a set without `columnThree`, which would hide them.
 */
export default [
  {
    title: 'Valeurs côte à côte',
    ground: 'sheet',
    props: [
      { ...two, ...dates },
      { ...two, columnTwo: false, titlefirstColumn: 'Mode de paiement', contribution: 'Prélèvement automatique les 5 du mois' },
      {
        ...two,
        colorBg: 'grey',
        titlefirstColumn: 'Plus/moins value en €',
        contribution: '530,02 €',
        titleSecondColumn: 'Plus/moins value en %',
        date: '6 %',
      },
      {
        ...two,
        titlefirstColumn: 'Valeur moyenne d’achat de la part',
        contribution: '117,02 €',
        subtitleFirstColumn: 'Au 18/12/2026',
        titleSecondColumn: 'Entreprise',
        date: 'Établissements Aubertin et Fils',
      },
    ],
  },
  {
    title: 'Trois colonnes',
    ground: 'sheet',
    props: [
      {
        ...two,
        columnThree: true,
        titlefirstColumn: 'À 62 ans',
        contribution: '3 120 €',
        titleSecondColumn: 'À 65 ans',
        date: '3 870 €',
        titleThirdColumn: 'À 67 ans',
        contributionSecondColumn: '4 410 €',
        firstColumnTitleColor: '#6F7072',
        secondColumnTitleColor: '#6F7072',
        thirdColumnTitleColor: '#6F7072',
      },
    ],
  },
  {
    title: 'Grandes valeurs, icônes et aide',
    ground: 'sheet',
    props: [
      {
        ...dates,
        padding: true,
        columnOne: true,
        columnTwo: true,
        iconTop: true,
        iconTop1: 'f40-light-bulb',
        iconTop2: 'f40-light-bulb',
        iconActive: true,
        icon: 'ios-add-circle-outline',
        tooltipActive: true,
        tooltipText: 'Les dates de votre contrat.',
        iconOne: 'g55-info-circle',
        iconTwo: 'g55-info-circle',
      },
    ],
  },
];
