/**
 * Shows the band once, its picture given by file name.
 */
export default [{ title: 'Une action', props: [{ icon: 'plus-outline-red.svg', text: 'Ajouter des supports' }] }];
