/**
 * Shows a padded bar of three periods, the first one selected, beside an icon.
 */
const timeArray = [{ title: '1 mois', selected: true }, { title: '6 mois' }, { title: '1 an', subtitle: 'depuis 2025' }];

export default [{ title: 'Trois périodes', ground: 'sheet', props: [{ padding: true, timeArray, iconActive: true, icon: 'monthly' }] }];
