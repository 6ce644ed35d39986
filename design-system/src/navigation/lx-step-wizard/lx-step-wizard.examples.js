/**
 * Builds the example settings for the step wizard from one shared list of names, with a text
 * function deciding what each step shows.
 */
const names = ['Demande', 'Documents', 'Étude', 'Réponse'];
/**
 * `reached` counts steps, so `stepsTo(2, under)` makes steps 0 and 1 active and gives step 1 the
 * big dot.
 */
const stepsTo = (reached, texts) => names.map((name, at) => ({ active: at < reached, bigDot: at === reached - 1, ...texts(name, at) }));
const under = (name) => ({ hasBottomText: true, bottomText: name });
const dated = (name, at) => ({ ...under(name), hasTopText: at < 2, topText: ['2 déc.', '14 déc.'][at] });
/**
 * The third step has its text switched off, which leaves a gap between long texts.
 */
const long = (name, at) => ({ hasBottomText: at !== 2, bottomText: `${name} de votre remboursement de cotisation` });

export default [
  {
    title: 'Textes dessous, des deux côtés, sans texte',
    ground: 'white',
    props: [{ steps: stepsTo(2, under) }, { steps: stepsTo(2, dated) }, { steps: stepsTo(3, () => ({})) }],
  },
  { title: 'Textes longs', ground: 'white', props: [{ steps: stepsTo(4, long) }] },
  {
    title: 'Fonds et espace',
    props: ['white', 'grey', 'transparent'].map((colorBg) => ({ colorBg, padding: true, steps: stepsTo(1, under) })),
  },
];
