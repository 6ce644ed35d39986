/**
 * Shows the dial with its defaults and a small one at 7 minutes.
 */
export default [{ title: 'Grand, petit', ground: 'white', props: [{}, { size: 'small', count: 7 }] }];
