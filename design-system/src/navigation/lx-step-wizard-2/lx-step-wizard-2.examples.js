/**
 * Sample properties for the step bar, varying how far it is filled, which texts show, how long
 * they are, and the background.
 */
const names = ['Demande reçue', 'Dossier étudié', 'Expertise', 'Réponse'];
/**
 * `reached` is a count, not an index: 3 makes the steps at 0, 1 and 2 active. `isShown` decides by
 * position whether a text appears, by default for all.
 */
const stepsTo = (reached, isShown = () => true) => names.map((text, at) => ({ text, active: at < reached, statustext: isShown(at) }));
const long = stepsTo(2).map((step) => ({ ...step, text: `${step.text} par votre conseiller de l’agence des Tilleuls` }));

/**
 * The test `at === 1` leaves only "Dossier étudié" visible, though two steps are reached.
 */
export default [
  { title: 'Au début, en chemin, au bout', ground: 'white', props: [1, 3, 4].map((reached) => ({ steps: stepsTo(reached) })) },
  {
    title: 'Un seul texte, sans texte',
    ground: 'white',
    props: [{ steps: stepsTo(2, (at) => at === 1) }, { steps: stepsTo(2, () => false) }],
  },
  { title: 'Textes longs', ground: 'white', props: [{ steps: long }] },
  { title: 'Fonds et espace', props: ['white', 'grey', 'transparent'].map((colorBg) => ({ colorBg, padding: true, steps: stepsTo(2) })) },
];
