/**
 * Example props for a duration slider: 1 takes `an`, higher values `ans`.
 */
const years = { leftLabel: 1, rightLabel: 30, step: 1, unit: 'an', isDoubleUnit: true, secondUnit: 'ans' };

export default [{ title: 'Une durée', ground: 'white', props: [years, { ...years, initialValue: 12, textCenter: true }] }];
