/**
 * Shows a warning as plain text, then as a sentence in four parts, where one clickable part has a
 * URL and the other only reports its tap.
 */
const leftImage = './assets/img/icons/warning.svg';

export default [
  {
    title: 'Texte, lien, texte long',
    props: [
      { leftImage, componentText: [{ text: 'La périodicité et le jour de prélèvement ne seront pas impactés par ce changement.' }] },
      {
        leftImage,
        componentText: [
          { text: 'Votre espace est en maintenance ce soir.' },
          { text: 'Consulter les horaires', clickableActive: true, url: '#lx-warning' },
          { text: 'ou' },
          { text: 'fermer', clickableActive: true },
        ],
      },
    ],
  },
];
