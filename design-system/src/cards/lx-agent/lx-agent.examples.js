/**
 * Example data for the agent card: each example has a title and a list of property sets, built
 * from the shared `agent` and `menuItemsArray`.
 */
const icons = 'assets/img/icons/';
const agent = { overTitleText: 'Votre agent général', titleText: 'Camille Moreau', subtitle: 'Biarritz Centre' };
const menuItemsArray = [
  { image: `${icons}default.jpg`, imageRound: true, text: 'Profil de votre agent' },
  { image: `${icons}g12-phone-r.svg`, text: 'Appeler' },
  { image: `${icons}g15-appointment-red.svg`, text: 'Rendez-vous', notificationNumber: 2 },
];

/**
 * Values after a spread replace the shared ones. The last set is `agent` alone, which shows the
 * card without a menu.
 */
export default [
  { title: 'Panneau d’un agent', props: [{ ...agent, menuItemsArray }] },
  {
    title: 'Textes longs, sans menu',
    props: [
      {
        ...agent,
        titleText: 'Agence Moreau, Petit et Associés, assurances des professionnels du Pays basque',
        menuItemsArray: [
          {
            ...menuItemsArray[2],
            text: 'Rendez-vous à l’agence, par téléphone ou en visioconférence avec votre agent',
            notificationNumber: 128,
          },
        ],
      },
      agent,
    ],
  },
];
