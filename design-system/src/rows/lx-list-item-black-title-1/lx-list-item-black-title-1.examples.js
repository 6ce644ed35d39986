/**
 * Provides sample properties for `lx-list-item-black-title-1`, from links and payments to settings
 * with switches. `link`, `setting` and `payment` hold what each kind of row shares, and the rows
 * spread one of them and override what differs. In `link`, `iconActive` selects the icon font,
 * which also keeps a tap on the icon from changing `status`.
 */
const link = { padding: true, pointer: true, iconActive: true, icon: 'ios-arrow-forward' };
/**
 * `iconRight` is true by default and has to be turned off, or the row would render an empty icon
 * element beside the switch.
 */
const setting = { padding: true, iconRight: false };
/**
 * Without a right icon, only `pointer` makes these rows buttons.
 */
const payment = { padding: true, pointer: true, iconRight: false, iconLeftActive: true, iconLeft: 'products/b02-health-insurance' };

/**
 * `status` starts as true, so a switch is on unless its row passes `status: false`. The last row
 * names no badge colour and has no `badgeStatus`, so its badge becomes "white"; its four lines
 * place that badge beside the first of them.
 */
export default [
  {
    title: 'Liens',
    ground: 'sheet',
    props: [
      { ...link, title: 'Suivre un sinistre' },
      { ...link, title: 'Modification modalités/périodicité de paiement', elements: '3' },
      { ...link, title: 'Faire une autre demande', iconLeftActive: true, iconLeft: 'g06-my-claims' },
      { ...link, title: 'Demande indisponible', disabled: true },
      {
        ...link,
        title: 'Attestation scolaire',
        tooltipActive: true,
        tooltipText: 'Pour l’année en cours.',
        iconOne: 'g55-info-circle',
        iconTwo: 'g55-info-circle',
      },
    ],
  },
  {
    title: 'Demandes et remboursements',
    ground: 'sheet',
    props: [
      {
        ...link,
        icon: 'ios-arrow-down',
        title: 'Remboursement de cotisation',
        subtitle1: 'Demande du 24/11/2026',
        badgeActive: true,
        badgetitle: 'En cours',
        badgeBgColor: 'orange',
      },
      { ...payment, title: '14/12/2026', subtitle1: 'Règlement sur votre compte', textRight: '43,50 €' },
      { ...payment, title: '01/12/2026', subtitle1: 'Règlement sur votre compte', textRight: '1 128,00 €' },
    ],
  },
  {
    title: 'Réglages',
    ground: 'sheet',
    props: [
      { ...setting, title: 'Notifications', toggleActive: true },
      { ...setting, title: 'Connexion biométrique', toggleActive: true, status: false },
      { ...setting, title: 'Mes contrats santé', subtitle1: 'Zéro papier: oui', customToggleActive: true },
      {
        ...setting,
        title: 'Connexion biométrique',
        subtitle1: 'Protéger l’accès à vos données grâce à l’empreinte digitale ou la reconnaissance faciale.',
        customToggleActive: true,
        status: false,
      },
      { ...setting, title: 'Réglage indisponible', toggleActive: true, disabled: true },
    ],
  },
  {
    title: 'Quatre lignes',
    ground: 'sheet',
    props: [
      {
        ...setting,
        title: 'IBAN DE PRÉLÈVEMENT',
        subtitle1: 'Banque des Tilleuls',
        subtitle2: 'Camille Aubertin',
        subtitle3: 'FR76 1234 5678 9012 3456 7890123',
        subtitle4: 'Coordonnées bancaires prises en compte',
        badgeActive: true,
        badgetitle: 'Reçu',
      },
    ],
  },
];
