/**
 * Shows the placeholder once, without properties, as it has none.
 */
export default [{ title: 'Actions rapides', ground: 'wide', props: [{}] }];
