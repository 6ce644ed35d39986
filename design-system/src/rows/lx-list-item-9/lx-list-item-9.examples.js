/**
 * Shows one row without a background of its own, then with `backgroundColor`.
 */
const row = { padding: true, componentTitle: 'Une question ?', componentSubtitle: 'Appelez-nous', icon: 'chevron-right-circle-white' };

export default [{ title: 'Sur la couleur de la marque, sur une autre', props: [row, { ...row, backgroundColor: '#2b2624' }] }];
