/**
 * Shows the large contact button closed, then with its panel open above and below it. The examples
 * share `agent` and override single properties after the spread. `agentIcon` is a bare file name,
 * while the menu pictures need whole paths, which `icon` builds.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const agent = {
  agentIcon: 'default.jpg',
  text: 'Votre agence',
  text1: 'Camille Moreau',
  text2: 'Ouverte jusqu’à 18 h',
  menuItemsArray: [
    { image: icon('g12-phone-r'), text: 'Appeler l’agence' },
    { image: icon('g01-ask-question-r'), text: 'Écrire un message', notificationNumber: 5 },
    { image: 'assets/img/icons/default.jpg', imageRound: true, text: 'Prendre rendez-vous avec Camille Moreau' },
  ],
};
const here = { '--lx-fab-button-2-container-position': 'relative' };
/**
 * Waits for the first render, as the button doesn't exist before it. The first button in the
 * shadow root is the round one, and its tap opens the panel.
 */
const open = (element) => element.componentOnReady().then(() => element.shadowRoot.querySelector('button').click());

export default [
  {
    title: 'Fermé, avec un nombre',
    props: [
      { ...agent, agentIcon: 'e12-man-agent.svg', iconSettings: { fullIcon: false, color: '#fbefec' }, style: here },
      { ...agent, showNotification: true, notificationNumber: 3, style: here },
    ],
  },
  {
    title: 'Ouvert, au-dessus et au-dessous',
    props: [
      { ...agent, style: { ...here, 'padding-top': '30rem' }, after: open },
      { ...agent, buttonBottom: true, style: { ...here, 'padding-bottom': '32rem' }, after: open },
    ],
  },
];
