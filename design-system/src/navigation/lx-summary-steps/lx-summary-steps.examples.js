/**
 * Supplies four timed events for the list of steps. The second example keeps only the first event,
 * so index 0 is also the last index and the rail has a part neither above nor below the picture.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const arrayOfSteps = [
  { icon: icon('a09-car-insurance'), text: 'Départ de Lyon', hour: '2026-12-14T08:05:00' },
  { icon: icon('pointer@1x-completed'), text: 'Panne signalée', hour: '2026-12-14T09:40:00' },
  {
    icon: icon('pointer@1x-completed'),
    text: 'Dépanneuse en route depuis le garage des Tilleuls, à Villefranche-sur-Saône',
    hour: '2026-12-14T09:55:00',
  },
  { icon: icon('f24-find-agent'), text: 'Arrivée au garage', hour: '2026-12-14T10:30:00' },
];

export default [
  { title: 'Quatre étapes', ground: 'white', props: [{ arrayOfSteps }] },
  { title: 'Avec espace, une seule étape', props: [{ arrayOfSteps: arrayOfSteps.slice(0, 1), padding: true }] },
];
