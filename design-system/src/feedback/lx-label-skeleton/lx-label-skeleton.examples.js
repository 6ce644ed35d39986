/**
 * Sets the size on the element itself, 10rem by 2rem, because the placeholder fills the place it
 * is given.
 */
export default [
  { title: 'À la taille de sa place', ground: 'white', props: [{ style: { width: '10rem', height: '2rem', 'min-width': '0' } }] },
];
