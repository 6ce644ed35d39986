const logo = './assets/img/Orvantis_logo_Horizontal_white.svg';
const menu = './assets/img/icons/menu.svg';
const tabs = () =>
  ['Accueil', 'Contrats', 'Sinistres'].map((title, at) => ({
    id: `tab-${at}`,
    title,
    active: at === 1,
  }));

export default [
  {
    title: 'Page, menu ouvert',
    ground: 'wide',
    props: [
      { logo, mobileMenuIconLeft: menu, isPrimaryPage: true, isHomepage: true, iconRightPresent: true, tabs: tabs() },
      { logo, mobileMenuIconLeft: menu, isPrimaryPage: true, isHomepage: true, iconRightPresent: true, tabs: tabs(), leftClicked: true },
      { logo, isPrimaryPage: true, isHomepage: true },
    ],
  },
  {
    title: "Étapes d'une demande",
    ground: 'wide',
    props: [
      {
        logo: './assets/img/Orvantis_logo_Horizontal_red.svg',
        isPrimaryPage: true,
        isHomepage: true,
        isFunnelHeader: true,
        mobileText: 'DEMANDER UN REMBOURSEMENT SANTÉ',
        textRight: 'QUITTER',
        iconRightPresent: true,
        desktopMenuIconRight: './assets/img/icons/close-circle.svg',
      },
    ],
  },
];
