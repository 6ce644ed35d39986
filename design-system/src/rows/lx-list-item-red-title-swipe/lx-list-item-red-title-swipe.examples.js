/**
 * Two sample rows that differ only in `buttonColor`, the background of the revealed button.
 */
const row = {
  padding: true,
  category: 'Santé',
  title: 'Devis dentaire',
  thirdText: 'Dr Aubertin',
  swipeButton: 'Appeler',
  swipeIcon: 'call-circle',
};

export default [{ title: 'À balayer vers la gauche', ground: 'sheet', props: [row, { ...row, buttonColor: '#26713a' }] }];
