/**
 * Shows the slider untouched at 0 and preset to 7.
 */
const question = { leftLabel: 'Pas du tout', rightLabel: 'Tout à fait' };

export default [{ title: 'Une note', ground: 'white', props: [question, { ...question, initialValue: 7 }] }];
