/**
 * Shows one button in its standard, small and stacked sizes, then with a picture replacing the
 * points.
 */
const button = { titleText: 'Mes points', secondaryText: '1 250' };

export default [
  {
    title: 'Une taille par usage',
    ground: 'red',
    props: [
      button,
      { ...button, isSmallSize: true },
      { ...button, isLoyaltyConfiguration: true },
      { ...button, icon: 'chevron-right-circle-white.svg' },
    ],
  },
];
