/**
 * Sets width and height on the host, since the placeholder fills the space it gets.
 */
export default [
  { title: 'À la taille de sa place', ground: 'white', props: [{ style: { width: '8rem', height: '2.4rem', 'min-width': '0' } }] },
];
