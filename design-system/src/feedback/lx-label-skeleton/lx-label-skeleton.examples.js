export default [{ title: 'À la taille de sa place', props: [{ style: { width: '10rem', height: '2rem', 'min-width': '0' } }] }];
