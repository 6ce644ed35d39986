/**
 * Builds example claims for the recap card, grouped under titles, each a copy of one base claim
 * with a few properties changed. This helper makes the step list: `steps(5, 2)` marks steps 0 to 2
 * as active and only step 2 as current. Every step gets the same picture, but only the current dot
 * shows it. Each call creates new objects, so no two cards share steps, in which the card sets
 * values.
 */
const steps = (count, current, iconPath) =>
  Array.from({ length: count }, (_, at) => ({ active: at <= current, current: at === current, iconPath }));
const claim = {
  leftIconPath: 'assets/img/icons/a09-car-insurance.svg',
  topText: 'AUTO',
  titleText: 'DA-393-MK RENAULT',
  badgeText: 'En cours',
  leftDateText: 'Survenu le',
  dateText: '14/12/2026',
  leftStepNameText: 'Étape :',
  stepNameText: 'Expertise du véhicule',
};
const picture = 'assets/img/icons/g25-exclamation-mark-rounded-pos-w.svg';

/**
 * Step counts choose the progress display: up to 8 steps appear as dots, so `steps(8, 4)` is the
 * last size with them, while 9 or 12 give a bar. The bar takes its picture from
 * `linearProgressBarIconPath`, not from the steps. With `steps(12, 7)`, its reached line gets 8 /
 * 12 * 77 + 4, about 55.3%.
 */
export default [
  {
    title: 'Peu d’étapes, avec une action',
    props: [
      { ...claim, progressBar: steps(5, 2), buttonText: 'Prendre rendez-vous', enableAllCardCursorPointer: true },
      {
        ...claim,
        progressBar: steps(4, 3),
        showBadgeOnRight: true,
        badgeText: 'Clos',
        badgeColor: 'grey',
        bottomLinkText: 'Revoir le dossier',
        bottomLinkIcon: 'ios-arrow-dropright',
      },
    ],
  },
  {
    title: 'Avec une alerte, des images à toucher',
    props: [
      {
        ...claim,
        topIconPath: 'assets/img/icons/g55-info-circle.svg',
        alertText: 'Il manque le constat amiable',
        alertTextBackgroundColor: 'red',
        progressBar: steps(3, 0, picture),
      },
      { ...claim, alertText: 'Votre remboursement est en route', progressBar: steps(12, 7), linearProgressBarIconPath: picture },
    ],
  },
  {
    title: 'Beaucoup d’étapes : première, dernière',
    props: [
      { ...claim, progressBar: steps(9, 0) },
      { ...claim, progressBar: steps(9, 8), cardInactive: true },
    ],
  },
  {
    title: 'Textes longs',
    props: [
      {
        ...claim,
        topText: 'ASSURANCE MULTIRISQUE HABITATION RÉSIDENCE SECONDAIRE',
        titleText: 'APPARTEMENT, BÂTIMENT C, 112 BOULEVARD DES TILLEULS ARGENTÉS, 64200 SAINT-JEAN-DE-LUZ',
        stepNameText: 'Recherche de la fuite par l’entreprise que votre expert a mandatée',
        showBadgeOnRight: true,
        badgeText: 'En attente de votre réponse',
        badgeColor: 'orange',
        progressBar: steps(8, 4),
      },
    ],
  },
];
