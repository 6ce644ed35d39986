/**
 * Sets the size from outside, because the placeholder has no content that could give it one.
 */
export default [
  { title: 'À la taille de sa place', ground: 'white', props: [{ style: { width: '4.8rem', height: '4.8rem', 'min-width': '0' } }] },
];
