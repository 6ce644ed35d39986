/**
 * Gives both icons, because reversing the order swaps them.
 */
export default [
  {
    title: 'Trier une liste',
    ground: 'sheet',
    props: [{ padding: true, text: '12 documents', text1: 'Par date', iconArrowDown: 'ios-arrow-down', iconArrowUp: 'ios-arrow-up' }],
  },
];
