export default [
  { title: 'À faire glisser', ground: 'sheet', props: [{ padding: true, text: 'Appeler les secours', iconSwipe: 'chevron-right-new' }] },
];
