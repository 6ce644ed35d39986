const info = { padding: true, disableCursorPointer: true };
const icons = './assets/img/icons/';

export default [
  {
    title: 'Informations',
    ground: 'sheet',
    props: [
      { ...info, subtitle: 'Date d’effet', title: '01/03/2021' },
      { ...info, subtitle: 'Conducteur principal', title: 'Aubertin Camille', iconLeftActive: true, icon: 'products/f44-loyalty' },
      { ...info, colorBg: 'grey', subtitle: 'Modèle', title: 'Mégane E-Tech' },
    ],
  },
  {
    title: 'Lignes à toucher',
    ground: 'sheet',
    props: [
      { padding: true, subtitle: 'Téléphone', title: '01 99 00 12 34', iconRightActive: true, icon2: 'products/g12-phone' },
      { padding: true, subtitle: 'Montant revalorisé', title: '1 698,42 €', iconRightActive: true, icon2: 'g55-info-circle' },
      {
        padding: true,
        subtitle: 'Adresse du siège social',
        title: 'Résidence des Tilleuls, bâtiment C, 128 avenue du Général de Gaulle, 69300 Caluire-et-Cuire, France métropolitaine',
        badgeActive: true,
        badgetitle: 'Vérifiée',
        iconRightActive: true,
        ionicIcon: true,
        icon1: 'ios-arrow-forward',
      },
    ],
  },
  {
    title: 'Initiales, image, champ',
    ground: 'sheet',
    props: [
      {
        padding: true,
        subtitle: 'Votre conseillère',
        title: 'Élise Morvan',
        iconLeftActive: true,
        isNameBox: true,
        nameBox: { firstLetter: 'élise', secondLetter: 'morvan', isBoxRed: true },
      },
      {
        padding: true,
        subtitle: 'Votre conseiller',
        title: 'Marc Aubry',
        iconLeftActive: true,
        isNameBox: true,
        nameBox: { firstLetter: 'm', secondLetter: 'a', isBoxRed: false },
      },
      { ...info, subtitle: 'Mot de passe', title: 'secret', inputType: 'password', verificationText: 'Fort' },
      { ...info, subtitle: 'Surnom du contrat', title: 'Ma voiture', isTitleEditable: true },
      {
        ...info,
        subtitle: 'Surnom du contrat',
        title: 'Ma voiture !',
        isTitleEditable: true,
        formHasError: true,
        verificationText: 'Caractère interdit',
        isTextVerified: false,
      },
      {
        ...info,
        subtitle: 'Programme de fidélité',
        title: 'Votre agence vous attend',
        isLoyaltyConfiguration: true,
        isLeftIconBig: true,
        iconLeftActive: true,
        isIconWithOutPath: true,
        leftIcon: `${icons}products/f44-loyalty.svg`,
      },
    ],
  },
];
