/**
 * Shows the placeholder once, without properties, as it has none.
 */
export default [{ title: 'Carte à choisir', props: [{}] }];
