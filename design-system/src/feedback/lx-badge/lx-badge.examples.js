/**
 * Shows the badge in its colours, then with an image, a minimum width and a text that is cut.
 * "green", "orange" and "red" stand for the element's own shades, while `#6f7072` is used as it
 * is; white and transparent badges get an outline.
 */
export default [
  {
    title: 'Couleurs',
    props: [
      { badgeText: 'Actif', backgroundColor: 'green' },
      { badgeText: 'En cours', backgroundColor: 'orange' },
      { badgeText: 'Refusé', backgroundColor: 'red' },
      { badgeText: 'Inactif', backgroundColor: '#6f7072' },
      { badgeText: 'Reçu', backgroundColor: 'white' },
      { badgeText: 'Reçu', backgroundColor: 'transparent' },
    ],
  },
  {
    title: 'Image, largeur, texte coupé',
    props: [
      { badgeImage: './assets/img/icons/green-tick.svg', backgroundColor: 'transparent' },
      { badgeText: '1', backgroundColor: 'green', widthVersion: 'normal' },
      { badgeText: 'En attente de la réponse de votre gestionnaire de contrat', backgroundColor: 'orange', isEllipsisActive: true },
    ],
  },
];
