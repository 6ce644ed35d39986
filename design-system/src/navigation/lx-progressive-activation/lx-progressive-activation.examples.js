/**
 * Feeds the activation list with two completed and two future steps, shown in full under one
 * title, then in part and not at all under `componentText`.
 */
const progressiveActivation = [
  { status: 0, label: 'Assistance', date: 'Active depuis le 01/12/2026' },
  { status: 0, label: 'Soins courants et hospitalisation', date: 'Active depuis le 01/12/2026' },
  { status: 1, label: 'Optique et dentaire', date: 'À partir du 01/03/2027' },
  { status: 1, label: 'Chambre particulière, cures thermales et séjours de convalescence', date: 'À partir du 01/12/2027' },
];

/**
 * `slice(1, 3)` keeps one completed and one future step, so both looks stay visible. The last
 * sample sets no steps, which leaves only the title.
 */
export default [
  { title: 'En cours', ground: 'white', props: [{ progressiveActivation, componentTitle: 'Vos garanties' }] },
  {
    title: 'Avec espace, vide',
    ground: 'sheet',
    props: [
      { progressiveActivation: progressiveActivation.slice(1, 3), componentText: 'Vos garanties', padding: true },
      { componentText: 'Aucune étape', padding: true },
    ],
  },
];
