const icons = './assets/img/icons/';
const download = { padding: true, iconRightActive: true, icon2: `${icons}f12-download-arrow.svg` };
const category = { padding: true, iconLeftActive: true, iconRightActive: true, ionicIcon: true };

export default [
  {
    title: 'Documents',
    ground: 'sheet',
    props: [
      {
        ...download,
        title: 'Attestation d’assurance habitation',
        subtitle: 'Emis le 08/12/2026',
        badgeActive: true,
        badgetitle: 'Nouveau',
        badgeStatus: true,
      },
      { ...download, title: 'Avis d’échéance', subtitle: 'Emis le 20/10/2026' },
      { ...download, title: 'facture-optique.pdf', icon2: `${icons}g09-delete-trash.svg`, rightIconAction: 'Supprimer' },
    ],
  },
  {
    title: 'Catégories qui s’ouvrent',
    ground: 'sheet',
    props: [
      { ...category, title: 'RENAULT', icon: `${icons}products/a09-car-insurance.svg`, icon1: 'ios-arrow-up', isExpanded: true },
      {
        ...category,
        title: 'Hospitalisation',
        titleAdditionalScript: '(1)(2)',
        icon: `${icons}products/b02-health-insurance.svg`,
        icon1: 'ios-arrow-down',
        isExpanded: false,
        badgeActive: true,
        badgetitle: 'Inactif',
      },
      {
        ...category,
        colorBg: 'grey',
        title: 'Comment demander le remboursement de soins reçus à l’étranger quand l’ordonnance n’est pas en français ?',
        subtitle: 'Les factures acquittées sont à envoyer dans les deux ans qui suivent les soins, avec le formulaire de votre caisse.',
        iconLeftActive: false,
        icon1: 'ios-arrow-down',
        isExpanded: false,
      },
    ],
  },
  {
    title: 'Initiales et images',
    ground: 'sheet',
    props: [
      {
        padding: true,
        title: 'Camille Aubertin',
        iconLeftActive: true,
        isNameBox: true,
        nameBox: { firstLetter: 'C', secondLetter: 'A', isBoxRed: true },
      },
      {
        padding: true,
        title: 'Garage des Tilleuls',
        image: `${icons}products/a74-house.svg`,
        iconRightActive: true,
        ionicIcon: true,
        icon1: 'ios-arrow-forward',
      },
      { padding: true, title: 'Image à droite', image: `${icons}products/a74-house.svg`, imagePosition: 'right' },
    ],
  },
  { title: 'Menu', ground: 'red', props: [{ padding: true, title: 'Me déconnecter', whiteFont: true, colorBg: 'transparent' }] },
];
