export default [{ title: 'À la taille de sa place', props: [{ style: { width: '4.8rem', height: '4.8rem', 'min-width': '0' } }] }];
