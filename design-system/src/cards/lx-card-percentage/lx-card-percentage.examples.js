/**
 * Gives the percentage card example data: both texts shown, no parts, and padding without texts.
 */
const bar = {
  topTextActive: true,
  bottomTextActive: true,
  topText: 'Épargne placée',
  dataToSet: [
    { value: 20.2, color: '#c5281c' },
    { value: 35.1, color: '#ff9f00' },
  ],
};

export default [{ title: 'Barre', props: [bar, { ...bar, dataToSet: [] }, { dataToSet: bar.dataToSet, padding: true }] }];
